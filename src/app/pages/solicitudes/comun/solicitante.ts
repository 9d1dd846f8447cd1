/*
 * Shows the signed-in member's document type, number and name as three labelled rows. The type
 * comes from the parent, the other two from the session, and a computed list joins them with their
 * labels for the card to draw.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import type { Datos } from '@app/commons/datos';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Ficha } from '@app/components/ficha/ficha';

/** Who applies: always the member who is signed in. */
@Component({
  selector: 'app-solicitante',
  imports: [Ficha],
  template: '<app-ficha [datos]="datos()" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Solicitante {
  private readonly usuario = socioActual();

  /** The name of the member's kind of document. */
  readonly tipoDocumento = input.required<string>();
  /**
   * Matched by position, so a parent that brings its own labels must give all three in this order.
   */
  readonly rotulos = input<[tipo: string, numero: string, nombre: string]>([
    'Tipo Documento:',
    'Número documento *',
    'Nombre *',
  ]);

  protected readonly datos = computed<Datos>(() => {
    const [tipo, numero, nombre] = this.rotulos();
    return [
      [tipo, this.tipoDocumento()],
      [numero, this.usuario.identificacion ?? ''],
      [nombre, this.usuario.nombre ?? ''],
    ];
  });
}
