/*
 * Shows a datum as a read-only field that opens a searchable picker on a click or Enter, and puts
 * the choice into the shared Formulario. Professions, occupations and countries come from the
 * lists the form already holds, while regions and cities are asked of Catalogos at each touch, by
 * the code of the place that contains them. Either way the list passes through the same loading
 * window before the picker opens. A containing place not yet chosen, or a failed read, puts a
 * message under the field instead.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
} from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { addIcons } from 'ionicons';
import { caretDownSharp } from 'ionicons/icons';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { Consultas } from '@app/commons/respuestas/consultas';
import type { Listado } from '@app/commons/respuestas/listado';
import type { TipoLista } from '@app/commons/select-modal/lista';
import { SelectModalService } from '@app/commons/select-modal/select-modal.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { esDato } from './borrador';
import { Catalogos, type Opcion } from './catalogos';
import { Formulario } from './formulario';
import { invitaciones, type Campo } from './hojas';

// Runs when the module loads, since ion-icon finds the caret in the template by this registered
// name.
addIcons({ 'caret-down-sharp': caretDownSharp });

/** Milliseconds for which the loading window stands before every picker, also with its list at hand. */
const pausa = 4000;

interface Buscador {
  Titulo: string;
  /** The picker treats the places of every address alike. */
  Tipo: TipoLista;
  /**
   * The loading window's text; its Tipo is left out because Consultas.buscar is handed the message
   * without one.
   */
  carga: Omit<Mensaje, 'Tipo'>;
  /** For a list that is read at each touch: the place that it lies in, and how it is asked for. */
  dentroDe?: { miembro: string; lista: 'regiones' | 'ciudades'; falta: string };
}

const textoDeEspera = 'Un momento por favor';

/**
 * Keyed by the field's miembro. Each member that hojas marks as 'lista larga' needs an entry here,
 * or the field fails as soon as its picker is looked up.
 */
const buscadores: Record<string, Buscador> = {
  professionId: { Titulo: 'Profesión', Tipo: 'profesion', carga: { Titulo: textoDeEspera } },
  occupation: {
    Titulo: 'Ocupación',
    Tipo: 'ocupacion',
    carga: { Titulo: 'Datos ocupación', Mensaje: textoDeEspera },
  },
  cCountryId: {
    Titulo: 'País',
    Tipo: 'PaisResidencia',
    carga: { Titulo: 'Datos país', Mensaje: textoDeEspera },
  },
  cRegionId: {
    Titulo: 'Departamento',
    Tipo: 'dptoResidencia',
    carga: { Titulo: 'Datos departamento', Mensaje: textoDeEspera },
    dentroDe: { miembro: 'cCountryId', lista: 'regiones', falta: 'Seleccione un País' },
  },
  cCityId: {
    Titulo: 'Municipio',
    Tipo: 'ciudadResidencia',
    carga: { Titulo: 'Datos municipio', Mensaje: textoDeEspera },
    dentroDe: { miembro: 'cRegionId', lista: 'ciudades', falta: 'Seleccione un departamento' },
  },
};

/** A datum that is picked from a list so long that it is searched. */
@Component({
  selector: 'app-campo-lista-larga',
  imports: [IonIcon, IonInput],
  template: `
    <ion-input
      [label]="campo().etiqueta"
      labelPlacement="stacked"
      fill="outline"
      [readonly]="true"
      [disabled]="campo().miembro === 'cCityId' && contenedor() === undefined"
      [placeholder]="invitaciones[campo().miembro]"
      [value]="formulario.elegida(campo())?.description ?? ''"
      (click)="elegir()"
      (keydown.enter)="elegir()"
    >
      <ion-icon slot="end" name="caret-down-sharp" aria-hidden="true" />
    </ion-input>
    @if (falta()) {
      <p class="falta" role="alert">{{ falta() }}</p>
    }
  `,
  styles: `
    ion-icon {
      color: var(--velora-tenue);
      font-size: 0.8125rem;
    }
  `,
  host: { class: 'grupo' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CampoListaLarga {
  private readonly catalogos = inject(Catalogos);
  private readonly selector = inject(SelectModalService);
  private readonly consultas = new Consultas();
  private readonly ocupado = new Ocupado();
  protected readonly formulario = inject(Formulario);

  readonly campo = input.required<Campo>();

  private readonly buscador = computed(() => buscadores[this.campo().miembro]!);
  /** The code of the place that this one lies in, once that is chosen. */
  protected readonly contenedor = computed(() => {
    const { dentroDe } = this.buscador();
    // Only miembro is swapped and entrada stays, so the region of the work address looks at the
    // country of the work address and not at that of the residence.
    const codigo =
      dentroDe && this.formulario.valor({ ...this.campo(), miembro: dentroDe.miembro });
    return esDato(codigo) ? codigo : undefined;
  });
  /**
   * Falls back to empty whenever the containing place changes: "Seleccione un País" goes away once
   * a country is picked, without another touch on this field.
   */
  protected readonly falta = linkedSignal({ source: this.contenedor, computation: () => '' });
  protected readonly invitaciones = invitaciones;

  protected elegir(): Promise<void> {
    return this.ocupado.correr(async () => {
      this.falta.set('');
      const { Titulo, Tipo } = this.buscador();
      const Objeto = await this.listar();
      // An undefined list keeps the picker shut, but an empty one is truthy and still opens it.
      // Leaving without a choice changes nothing in the form.
      const eleccion = Objeto && (await this.selector.elegir({ Titulo, Tipo, Objeto }));
      if (eleccion) this.formulario.elegir(this.campo(), eleccion.objeto);
    });
  }

  /** Says why when there is no list to pick from. */
  private async listar(): Promise<Opcion[] | undefined> {
    const { carga, dentroDe } = this.buscador();
    const contenedor = this.contenedor();
    if (dentroDe && contenedor === undefined) {
      this.falta.set(dentroDe.falta);
      return undefined;
    }
    // A list at hand is wrapped as a successful read, so that both kinds go through the same
    // window and pause. Formulario.opciones has already dropped the retired entries.
    const pedida = dentroDe
      ? this.catalogos[dentroDe.lista](contenedor!)
      : Promise.resolve({
          ok: true as const,
          lista: this.formulario.opciones(this.campo().miembro),
        });
    const listado = await this.consultas.buscar(carga, pedida.then(conPausa));
    if (listado?.ok) return listado.lista;
    // A failed read gets this text. When buscar gives nothing at all, the method ends without a
    // message of its own.
    if (listado)
      this.falta.set('No pudimos cargar la lista. Toca el campo para intentarlo de nuevo.');
    return undefined;
  }
}

async function conPausa(listado: Listado<Opcion>): Promise<Listado<Opcion>> {
  // The pause begins once the list has arrived and adds to the reading time: a read of 1 second
  // makes about 5 in all. A failure is passed on at once.
  if (listado.ok) await new Promise((seguir) => setTimeout(seguir, pausa));
  return listado;
}
