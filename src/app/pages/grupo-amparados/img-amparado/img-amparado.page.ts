/*
 * Completes the record built by the earlier steps with the chosen picture and saves it. There is
 * no separate save button: the picker's event starts the order at once. The picker is disabled
 * while the record lacks a document type, and the handler checks the same condition before it
 * sends.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { GrupoAmparadosService, type ConContacto } from '@app/services/grupo-amparados.service';
import { ElegirAvatar } from '@app/components/avatar/elegir-avatar';
import { conCuenta, recibido } from '../comun/grupo';
import { contarRegistro } from './fin-registro';

/** The last step of registering a covered person: a tap on a picture saves them. */
@Component({
  selector: 'app-img-amparado',
  imports: [ElegirAvatar],
  template: `
    <app-elegir-avatar
      titulo="Seleccionar imagen"
      encabezado="Elige una imagen para tu amparado"
      ruta="listaCuentas"
      [disabled]="!datos?.documentoAmparado"
      (elegida)="imagenSeleccionada($event)"
    />
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ImgAmparadoPage {
  private readonly servicio = inject(GrupoAmparadosService);
  private readonly ordenes = inject(Ordenes);
  private readonly usuario = socioActual();

  /**
   * The contact step adds montoAsignado, so asking for it tells a finished record from one of an
   * earlier step.
   */
  protected readonly datos = recibido<ConContacto>('dataConfiguracion', {
    montoAsignado: 'valor',
  });

  protected async imagenSeleccionada(imagenContacto: string): Promise<void> {
    if (!this.datos?.documentoAmparado) return;
    // A copy, so datos stays as received and another tap after a failure simply starts from it
    // with the new picture.
    const amparado = { ...this.datos, imagenContacto };
    await this.ordenes.ordenar(validando, async () => {
      const lectura = await leer(this.servicio.guardarAmparado(this.usuario, amparado));
      // The account is added only when the message leads to the group, as after a failed call. A
      // success leads to the accounts and passes through unchanged.
      return conCuenta(contarRegistro(lectura), amparado);
    });
  }
}
