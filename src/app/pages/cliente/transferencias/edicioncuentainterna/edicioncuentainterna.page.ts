/*
 * Takes the account to change from cuentaFavorita and gives it to EditarInscrita with a constant
 * description of the form. Without an account the template renders nothing. Here the holder's name
 * is a row among the data, and the alias is the one field named.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { DocumentoPipe } from '@app/pipes/documento.pipe';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';
import { cuentaFavorita } from '../comun/cuenta-favorita';
import { EditarInscrita, type ClaseDeEdicion } from '../comun/editar-inscrita';

/**
 * Made by hand because the pipe is used in code, not in the template.
 */
const conPuntos = new DocumentoPipe();

/** Changes an enrolled account in the cooperative. */
@Component({
  selector: 'app-edicioncuentainterna',
  imports: [EditarInscrita],
  template: `
    @if (cuenta) {
      <app-editar-inscrita [clase]="clase" [cuenta]="cuenta" />
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EdicioncuentainternaPage {
  protected readonly cuenta = cuentaFavorita<CuentaInscrita>('edicioncuentainterna');
  protected readonly clase: ClaseDeEdicion = {
    titulo: 'EDITAR CUENTA',
    lista: 'cuentainternaPage',
    ruta: 'cuentainternaPage',
    sinNombres: 'cuentainternaPage',
    // The document goes through the pipe; an absent holder name becomes empty text.
    datos: (cuenta, { tipoDocumento }) => [
      ['Tipo documento:', tipoDocumento],
      ['Número documento:', conPuntos.transform(cuenta.identificacionDest, 'cedula')],
      ['Nombre titular de destino:', cuenta.nombreTitular ?? ''],
      ['Número de cuenta destino:', cuenta.numeroCuentaDest],
    ],
    campoAlias: 'Nuevo alias',
  };
}
