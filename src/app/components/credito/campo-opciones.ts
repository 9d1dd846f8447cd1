/*
 * Shows a choice list fed by an `Opciones` object, which holds the list, the chosen item and the
 * reason when there is no list. The template writes a choice into that object before it emits
 * `cambio`, so a parent that handles the event already reads the new choice there. A missing list
 * and an empty one are told apart on screen, and only the missing one offers a retry.
 */
import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { armarMensaje } from '@app/commons/mensajemodal/mensaje';
import { ElegirOpcion } from '../elegir-opcion/elegir-opcion';
import type { Opciones } from './opciones';

/** A list field that says so when it has nothing to offer, or why it has no list, and asks again. */
@Component({
  selector: 'app-campo-opciones',
  imports: [ElegirOpcion],
  template: `
    @let campo = opciones();
    <app-elegir-opcion
      [label]="label()"
      [opciones]="campo.lista() ?? []"
      [texto]="campo.texto"
      [disabled]="!campo.lista()?.length"
      [elegida]="campo.elegida()"
      (elegidaChange)="campo.elegida.set($event); cambio.emit()"
    />
    @if (campo.sinLista()) {
      <p class="falta" role="alert">
        No pudimos cargar las opciones. {{ motivo() }}
        <button type="button" class="enlace" (click)="campo.cargar()">Reintentar</button>
      </p>
    } @else if (campo.lista()?.length === 0) {
      <p class="falta" role="status">No hay opciones disponibles.</p>
    }
  `,
  host: { class: 'grupo' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CampoOpciones<Opcion> {
  readonly label = input.required<string>();
  readonly opciones = input.required<Opciones<Opcion>>();
  readonly cambio = output();

  /**
   * `&&` hands a falsy `sinLista` straight back, so `armarMensaje` runs only when there is a
   * reason to put into words.
   */
  protected readonly motivo = computed(() => {
    const sinLista = this.opciones().sinLista();
    return sinLista && armarMensaje(sinLista.aviso).Mensaje;
  });
}
