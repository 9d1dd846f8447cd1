import { computed, Injectable, linkedSignal, signal } from '@angular/core';
import type { DatosPersonales } from '@app/services/cliente/datosPersonales/datos-personales';
import {
  cambiar,
  empezar,
  esDato,
  sinDireccionesVacias,
  valorEn,
  type Dato,
  type Sitio,
} from './borrador';
import type { Listas, Opcion } from './catalogos';

/** The member's record while it is being edited. The page provides one, which its fields share. */
@Injectable()
export class Formulario {
  private readonly leidos = signal<DatosPersonales>({});
  private readonly iniciales = computed(() => empezar(this.leidos()));
  private readonly datos = linkedSignal(this.iniciales);
  private readonly listas = signal<Listas>({});

  readonly conConyuge = computed(
    () => this.elegida({ miembro: 'maritalstatus' })?.value === 'CONYUGE',
  );
  /** Whether the member has an additional address, or has begun one by its country. */
  readonly conOtraDireccion = computed(
    () => !!this.leidos().ibkcuaddressOTR || esDato(this.datos().ibkcuaddressOTR?.cCountryId),
  );
  /** What was typed of a spouse counts only while the member has one. */
  readonly aGuardar = computed<DatosPersonales>(() => {
    const datos = sinDireccionesVacias(this.datos(), this.leidos());
    return this.conConyuge()
      ? datos
      : { ...datos, ibkcufamilygroup: this.leidos().ibkcufamilygroup };
  });

  abrir(leidos: DatosPersonales, listas: Listas): void {
    this.leidos.set(leidos);
    this.listas.set(listas);
  }

  valor(sitio: Sitio): Dato {
    return valorEn(this.datos(), sitio);
  }

  /** What stood there when the form opened. */
  guardado(sitio: Sitio): Dato {
    return valorEn(this.iniciales(), sitio);
  }

  poner(sitio: Sitio, valor: Dato): void {
    this.datos.update((datos) => cambiar(datos, sitio, valor));
  }

  opciones(lista: string): Opcion[] {
    return this.listas()[lista]?.filter(({ retirada }) => !retirada) ?? [];
  }

  elegida(sitio: Sitio): Opcion | undefined {
    const valor = this.valor(sitio);
    return esDato(valor)
      ? this.listas()[sitio.miembro]?.find(({ codigo }) => codigo === valor)
      : undefined;
  }

  /** A place may come from a list that was read after the form opened. */
  elegir(sitio: Sitio, opcion: Opcion): void {
    this.poner(sitio, opcion.codigo);
    if (this.elegida(sitio)) return;
    const { miembro } = sitio;
    this.listas.update((listas) => ({
      ...listas,
      [miembro]: [...(listas[miembro] ?? []), opcion],
    }));
  }
}
