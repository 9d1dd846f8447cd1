/*
 * Describes the accounts inside the cooperative to ListaInscritas as one constant object. The
 * rows, the failed deletion and the pages to go on to are all set in it, so a change for this list
 * alone belongs here. No state is kept.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { eliminando } from '../comun/eliminar-inscrita';
import { ListaInscritas, type ClaseDeLista } from '../comun/lista-inscritas';

/** The enrolled accounts in the cooperative. */
@Component({
  selector: 'app-cuentainterna',
  imports: [ListaInscritas],
  template: '<app-lista-inscritas [clase]="clase" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CuentainternaPage {
  protected readonly clase: ClaseDeLista = {
    titulo: 'CUENTAS INTERNAS',
    listar: 'listarCuentasInternas',
    // The alias comes first and has no label.
    filas: ({ numCuentaDestAlias = '', numeroCuentaDest }) => [
      ['', numCuentaDestAlias],
      ['Número cuenta:', numeroCuentaDest],
    ],
    iconoEliminar: 'trash',
    eliminacion: {
      carga: eliminando,
      // One message serves whatever the failure is, with the failure itself passed along as Error.
      fallida: (falla) =>
        errorHacia('home', {
          Datos: 'No fue posible eliminar la cuenta, inténtalo nuevamente.',
          Error: falla,
        }),
    },
    edicion: 'edicioncuentainterna',
    registro: 'registrocuenta',
    parametroLista: 'listaCuentasInternas',
  };
}
