/*
 * Edits or shows one field of the form, in the way that its tipo asks for. What is typed goes
 * through escribir, which keeps the raw text for the input and puts a value converted by leer into
 * the shared Formulario. The hint is computed from that same draft, so it follows each keystroke.
 * Emptying a number, a date or an amount puts an earlier value back, while emptying plain text
 * stores the empty text.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
} from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { leerMonto } from '@app/commons/dinero/leer-monto';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';
import { Casilla } from '@app/components/casilla/casilla';
import type { Dato } from './borrador';
import { CampoListaLarga } from './campo-lista-larga';
import { Formulario } from './formulario';
import { invitaciones, type Campo } from './hojas';

/**
 * Types that are not named here get the plain 'text' keyboard.
 */
const teclados: Partial<Record<Campo['tipo'], 'email' | 'tel'>> = {
  correo: 'email',
  telefono: 'tel',
};

/**
 * One datum of the member's record. A field that is typed into starts empty; its hint is always what
 * would be saved.
 */
@Component({
  selector: 'app-campo-personal',
  imports: [
    CampoListaLarga,
    CampoMonto,
    Casilla,
    IonInput,
    IonSelect,
    IonSelectOption,
    Mascara,
    Valor,
  ],
  templateUrl: './campo-personal.html',
  styles: `
    :host {
      display: contents;
    }
    dl {
      display: flex;
      gap: 12px;
      justify-content: space-between;
      margin: 0;
      padding: 0 2px 12px;
      border-bottom: 1px solid var(--velora-linea);
    }
    dt {
      color: var(--velora-tenue);
    }
    dd {
      margin: 0;
      font-weight: 600;
      text-align: end;
      overflow-wrap: anywhere;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CampoPersonal {
  protected readonly formulario = inject(Formulario);

  readonly campo = input.required<Campo>();

  protected readonly valor = computed(() => this.formulario.valor(this.campo()));
  /**
   * A code is shown by its description when the lists know it, which also covers the fixed
   * document type. A 'lista' whose code is not found shows its invitation, or nothing if it has
   * none, but not the bare code. Other types show the value itself.
   */
  protected readonly pista = computed(() => {
    const { tipo, miembro } = this.campo();
    const valor = this.valor();
    if (tipo === 'monto' || tipo === 'total') return enFormatoUS(valor ?? 0);
    if (tipo === 'fecha' || tipo === 'fecha fija') return dia(valor);
    const sinNombre = tipo === 'lista' ? invitaciones[miembro] : valor;
    return this.formulario.elegida(this.campo())?.description ?? String(sinNombre ?? '');
  });
  /** The phone's date field shows no hint. */
  protected readonly tecleado = linkedSignal(() =>
    this.campo().tipo === 'fecha' ? dia(this.formulario.guardado(this.campo())) : '',
  );
  protected readonly teclado = computed(() => teclados[this.campo().tipo] ?? 'text');
  /** More digits than these do not fit into a number. */
  protected readonly soloDigitos = { mask: /^\d{0,15}$/ };
  /** An amount that is wiped digit by digit goes back to this, and does not keep its first digit. */
  protected alEntrar: Dato;

  protected escribir(texto: string): void {
    const campo = this.campo();
    this.tecleado.set(texto);
    this.formulario.poner(campo, this.leer(campo, texto));
  }

  private leer(campo: Campo, texto: string): Dato {
    switch (campo.tipo) {
      case 'numero':
        // The test is on the text, so "0" counts as typed and stores 0; only an empty field goes
        // back to the value the form opened with.
        return texto ? Number(texto) : this.formulario.guardado(campo);
      case 'fecha':
        return texto || this.formulario.guardado(campo);
      case 'monto':
        // Text that leerMonto can't read is stored as 0.
        return texto ? Number(leerMonto(texto) ?? 0) : this.alEntrar;
      case 'monto como texto':
        return texto ? conDosDecimales(texto) : this.alEntrar;
      default:
        return texto;
    }
  }
}

/**
 * Cuts the text and converts no time zone, so the day can't shift: "1990-05-17T00:00:00" gives
 * "1990-05-17". Null gives an empty text.
 */
const dia = (fecha: Dato): string => String(fecha ?? '').slice(0, 10);

/**
 * Expects a decimal comma: "1500" gives "1500,00", "1500,5" gives "1500,50" and ",5" gives "0,50".
 * Decimals beyond two are kept, as padEnd only adds.
 */
function conDosDecimales(monto: string): string {
  const [entero, decimales = ''] = monto.split(',');
  return `${entero || 0},${decimales.padEnd(2, '0')}`;
}
