/*
 * Turns the service's various replies into lists of one shape, Opcion, with a code and a text to
 * show. The page calls para once, with the member's record, and hands the result to Formulario;
 * the long-list fields later call regiones and ciudades for a place just chosen. Each read ends
 * either in a list or in the reason why there is none, and a reason is passed up unchanged. One
 * missing list is enough for para to give no lists at all.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, type Listado, type SinLista } from '@app/commons/respuestas/listado';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import type {
  Codigo,
  DatosPersonales,
} from '@app/services/cliente/datosPersonales/datos-personales';
import {
  DatosPersonalesService,
  type ListaPersonal,
  type Lugar,
} from '@app/services/cliente/datosPersonales/datos-personales.service';
import { direcciones, esDato, valorEn } from './borrador';

/** An entry of any of the form's lists. */
export interface Opcion {
  codigo?: Codigo;
  /** What a field shows of it. */
  description?: string;
  /** By which a place is searched. */
  name?: string;
  /**
   * Lets code tell entries apart without their codes: Formulario looks for 'CONYUGE' here to know
   * whether the member has a spouse.
   */
  value?: string;
  /** It names what is stored, but can't be chosen any more. */
  retirada?: boolean;
}

/** The lists by the member of the record that takes their codes, where one does. */
export type Listas = Partial<Record<string, Opcion[]>>;

/** Reads the lists of the form. */
@Injectable()
export class Catalogos {
  private readonly servicio = inject(DatosPersonalesService);
  private readonly usuario = socioActual();

  /** Every list, with the regions and cities that name the stored addresses; or why one is missing. */
  async para(datos: DatosPersonales): Promise<{ ok: true; listas: Listas } | SinLista> {
    const { servicio, usuario } = this;
    // Gathers the distinct codes that the stored addresses hold for a member. Addresses in
    // countries 1, 1 and 2 give [1, 2], hence two region reads and not three.
    const guardados = (miembro: string) => [
      ...new Set(direcciones.map((entrada) => valorEn(datos, { entrada, miembro })).filter(esDato)),
    ];
    // Building this object starts every read, so they overlap; the loop below merely collects
    // them. The keys matter: Formulario finds a field's list by its miembro.
    const pedidas = {
      identificationtype: listar(servicio.getTipoDocumento(usuario), (tipos) =>
        tipos.map((tipo) => ({ codigo: tipo.adIdentificationtypeId, description: tipo.name })),
      ),
      professionId: this.personal('profesiones'),
      occupation: this.personal('ocupaciones', 'Occupation'),
      academiclevel: this.personal('estudios'),
      maritalstatus: this.personal('estadosCiviles', 'MaritalStatus'),
      dependents: this.personal('personasACargo'),
      sex: this.personal('generos', 'GENEROS'),
      operaciones: this.personal('operacionesExtranjeras'),
      monedas: listar(servicio.cuentaMonedaExtranjera(usuario), (monedas) => monedas),
      cCountryId: lugares(servicio.getOpcionPais(usuario), 'cCountryId'),
      cRegionId: juntar(guardados('cCountryId').map((pais) => this.regiones(pais))),
      cCityId: juntar(guardados('cRegionId').map((region) => this.ciudades(region))),
    };
    const listas: Listas = {};
    for (const [nombre, pedida] of Object.entries(pedidas)) {
      const listado = await pedida;
      // The lists are looked at in the order written above, so with several failures the first in
      // that order is the one reported.
      if (!listado.ok) return listado;
      listas[nombre] = listado.lista;
    }
    return { ok: true, listas };
  }

  regiones(pais: Codigo): Promise<Listado<Opcion>> {
    return lugares(this.servicio.getOpcionDepartamento(this.usuario, pais), 'cRegionId');
  }

  ciudades(region: Codigo): Promise<Listado<Opcion>> {
    return lugares(this.servicio.getOpcionCiudad(this.usuario, region), 'cCityId');
  }

  /**
   * With a titulo, only the entries under that codetitle stay and the code is taken from
   * admCoddescId; without one, every entry stays and cuCoddescId is used. The choice must match
   * what the record stores, since Formulario compares codes with ===.
   */
  private personal(lista: ListaPersonal, titulo?: string): Promise<Listado<Opcion>> {
    return listar(this.servicio.getOpcionesPersonales(this.usuario, lista), (entradas) =>
      entradas
        .filter(({ codetitle }) => !titulo || codetitle === titulo)
        .map(({ cuCoddescId, admCoddescId, description, value, codechar }) => ({
          codigo: titulo ? admCoddescId : cuCoddescId,
          description,
          value,
          retirada: lista === 'estudios' && codechar === '6',
        })),
    );
  }
}

async function listar<Elemento>(
  llamada: Observable<Respuesta<unknown, Elemento>>,
  opciones: (lista: Elemento[]) => Opcion[],
): Promise<Listado<Opcion>> {
  // The mapping runs on a successful list only; a failure goes back as it came.
  const listado = leerListado(await leer(llamada));
  return listado.ok ? { ok: true, lista: opciones(listado.lista) } : listado;
}

/**
 * Joins the lists in the order of the requests, or gives the first failure in that order. With no
 * requests, as when no address has a country yet, it gives a successful empty list.
 */
async function juntar(pedidas: Promise<Listado<Opcion>>[]): Promise<Listado<Opcion>> {
  const lista: Opcion[] = [];
  for (const listado of await Promise.all(pedidas)) {
    if (!listado.ok) return listado;
    lista.push(...listado.lista);
  }
  return { ok: true, lista };
}

/**
 * The id names both the level of the place and the property that holds its code. Cities are shown
 * by name in any case; countries and regions by description, or by name when that is empty.
 */
function lugares(
  llamada: Observable<Respuesta<unknown, Lugar>>,
  id: 'cCountryId' | 'cRegionId' | 'cCityId',
): Promise<Listado<Opcion>> {
  return listar(llamada, (lista) =>
    lista.map((lugar) => ({
      codigo: lugar[id],
      name: lugar.name,
      description: (id !== 'cCityId' && lugar.description) || lugar.name,
    })),
  );
}
