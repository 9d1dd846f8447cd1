/*
 * Describes the external accounts to ListaInscritas as one constant object, which the template
 * binds once. That component gets the call to list with, the rows to show, the outcome of a failed
 * deletion and the pages to go on to. No state is kept here.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { sesionTerminada } from '@app/commons/respuestas/falla';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { ListaInscritas, type ClaseDeLista } from '../comun/lista-inscritas';

/** The enrolled accounts in other banks. */
@Component({
  selector: 'app-cuentaexterna',
  imports: [ListaInscritas],
  template: '<app-lista-inscritas [clase]="clase" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CuentaexternaPage {
  protected readonly clase: ClaseDeLista = {
    titulo: 'CUENTAS EXTERNAS',
    listar: 'listarCuentasExternas',
    // The default stands in for an undefined alias only; a null would reach the row as it is.
    filas: ({ numCuentaDestAlias = '', numeroCuentaDest }) => [
      ['Número cuenta destino:', numeroCuentaDest],
      ['Alias cuenta:', numCuentaDestAlias],
    ],
    iconoEliminar: 'close',
    eliminacion: {
      carga: validando,
      sinConfirmacion: true,
      // The session check comes first, so an ended session leads to login whatever its status.
      fallida: (falla) => {
        if (sesionTerminada(falla)) return errorHacia('login', { Error: falla });
        if (falla.status !== 500) {
          return errorHacia('gestionarcuenta', { Mensaje: 'No fue posible eliminar la cuenta' });
        }
        return errorHacia('gestionarcuenta', {
          Titulo: 'Problemas con el servidor',
          Mensaje: 'Al parecer esta fuera de servicio, intenta mas tarde.',
        });
      },
    },
    edicion: 'edicioncuentaexterna',
    registro: 'registrocuentaexterna',
    parametroLista: 'listaCuentasExternas',
  };
}
