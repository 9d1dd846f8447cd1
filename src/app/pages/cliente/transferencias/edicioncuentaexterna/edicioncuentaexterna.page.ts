/*
 * Takes the account to change from cuentaFavorita and gives it to EditarInscrita with a constant
 * description of the form. Without an account the template renders nothing. The form component
 * does the editing; this class only supplies texts, page names and rows.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';
import { cuentaFavorita } from '../comun/cuenta-favorita';
import { EditarInscrita, type ClaseDeEdicion } from '../comun/editar-inscrita';

/** Changes an enrolled account in another bank. */
@Component({
  selector: 'app-edicioncuentaexterna',
  imports: [EditarInscrita],
  template: `
    @if (cuenta) {
      <app-editar-inscrita [clase]="clase" [cuenta]="cuenta" />
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EdicioncuentaexternaPage {
  /**
   * Read once, while the page is built, so it stays the same for the life of the page.
   */
  protected readonly cuenta = cuentaFavorita<CuentaInscrita>('edicioncuentaexterna');
  protected readonly clase: ClaseDeEdicion = {
    titulo: 'EDITAR CUENTA EXTERNA',
    lista: 'cuentaexterna',
    ruta: 'gestionarcuenta',
    sinNombres: 'home',
    conBanco: true,
    // The document type and bank come in the second argument, the rest from the account itself.
    datos: (cuenta, { tipoDocumento, banco }) => [
      ['Banco destino', banco],
      ['Tipo cuenta destino', cuenta.tipoCuentaDestR ?? ''],
      ['Tipo documento destino', tipoDocumento],
      ['Número documento destino', cuenta.identificacionDest ?? ''],
      ['Número cuenta destino', cuenta.numeroCuentaDest],
    ],
    campoTitular: 'Nuevo nombre titular cuenta destino',
    campoAlias: 'Alias cuenta destino',
  };
}
