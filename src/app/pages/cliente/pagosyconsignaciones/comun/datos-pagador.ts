/*
 * Draws the fields that describe a payer while keeping no copy of what is typed. Values are read
 * from the PagadorIndicado that the parent passes in, and changes go back to it through elegirTipo
 * and escribir. A lookup can therefore rewrite several fields at once, and they show it without
 * any code here.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { mascaraNumero } from '@app/components/campo-numero/mascara-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { Tecleado } from './pagador';
import type { PagadorIndicado } from './pagador-indicado';

export type EtiquetasPagador = Record<keyof Tecleado | 'tipo', string>;

/** The fields that ask who pays. */
@Component({
  selector: 'app-datos-pagador',
  imports: [ElegirOpcion, IonInput, Mascara, Valor],
  template: `
    <app-elegir-opcion
      [label]="etiquetas().tipo"
      [opciones]="tipos()"
      [texto]="nombreTipo"
      [elegida]="pagador().tipo()"
      (elegidaChange)="pagador().elegirTipo($event)"
    />
    @for (campo of campos; track campo.nombre) {
      <ion-input
        [label]="etiquetas()[campo.nombre]"
        labelPlacement="floating"
        fill="outline"
        [inputmode]="campo.teclado"
        [autocapitalize]="campo.teclado === 'text' ? 'words' : 'off'"
        autocomplete="off"
        [enterkeyhint]="$last ? 'done' : 'next'"
        [appMascara]="campo.nombre === 'documento' ? mascaraNumero : undefined"
        [valor]="pagador().tecleado()[campo.nombre]"
        (valorChange)="pagador().escribir(campo.nombre, $event)"
        (ionBlur)="dejar(campo.nombre)"
      />
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DatosPagador {
  readonly etiquetas = input.required<EtiquetasPagador>();
  readonly tipos = input.required<TipoIdentificacion[]>();
  readonly pagador = input.required<PagadorIndicado>();

  protected readonly nombreTipo = ({ name }: TipoIdentificacion) => name;
  protected readonly mascaraNumero = mascaraNumero;
  /**
   * The order here is the order on screen, and the last entry gets the "done" key on the keyboard.
   * Each nombre indexes both the labels and the typed values, so it must be a key of Tecleado; `as
   * const` keeps the names literal for that.
   */
  protected readonly campos = [
    { nombre: 'documento', teclado: 'numeric' },
    { nombre: 'nombre', teclado: 'text' },
    { nombre: 'segundoNombre', teclado: 'text' },
    { nombre: 'apellido', teclado: 'text' },
    { nombre: 'segundoApellido', teclado: 'text' },
    { nombre: 'correo', teclado: 'email' },
    { nombre: 'telefono', teclado: 'tel' },
  ] as const;

  /**
   * Leaving the document field starts the lookup, since a half-typed number is not worth asking
   * about. Choosing a type starts it too, in elegirTipo, so the two can be filled in either order.
   */
  protected dejar(campo: keyof Tecleado): void {
    if (campo === 'documento') void this.pagador().validarDatos();
  }
}
