import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { sinDatos, type Falla } from '@app/commons/respuestas/falla';
import { leerLista, type Respuesta } from '@app/commons/respuestas/respuesta';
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
  value?: string;
  /** It names what is stored, but can't be chosen any more. */
  retirada?: boolean;
}

/** The lists by the member of the record that takes their codes, where one does. */
export type Listas = Partial<Record<string, Opcion[]>>;

/** Reads the lists of the form. A call that fails is thrown. */
@Injectable()
export class Catalogos {
  private readonly servicio = inject(DatosPersonalesService);
  private readonly usuario = socioActual();

  /** Every list, with the regions and cities that name the stored addresses. */
  async para(datos: DatosPersonales): Promise<Listas> {
    const { servicio, usuario } = this;
    const guardados = (miembro: string) => [
      ...new Set(direcciones.map((entrada) => valorEn(datos, { entrada, miembro })).filter(esDato)),
    ];
    const juntar = async (listas: Promise<Opcion[]>[]) => (await Promise.all(listas)).flat();
    const pedidas = {
      identificationtype: listar(servicio.getTipoDocumento(usuario)).then((tipos) =>
        tipos.map((tipo) => ({ codigo: tipo.adIdentificationtypeId, description: tipo.name })),
      ),
      professionId: this.personal('profesiones'),
      occupation: this.personal('ocupaciones', 'Occupation'),
      academiclevel: this.personal('estudios'),
      maritalstatus: this.personal('estadosCiviles', 'MaritalStatus'),
      dependents: this.personal('personasACargo'),
      sex: this.personal('generos', 'GENEROS'),
      operaciones: this.personal('operacionesExtranjeras'),
      monedas: listar(servicio.cuentaMonedaExtranjera(usuario)),
      cCountryId: lugares(servicio.getOpcionPais(usuario), 'cCountryId'),
      cRegionId: juntar(guardados('cCountryId').map((pais) => this.regiones(pais))),
      cCityId: juntar(guardados('cRegionId').map((region) => this.ciudades(region))),
    };
    const leidas = Object.entries(pedidas).map(
      async ([nombre, lista]) => [nombre, await lista] as const,
    );
    return Object.fromEntries(await Promise.all(leidas));
  }

  regiones(pais: Codigo): Promise<Opcion[]> {
    return lugares(this.servicio.getOpcionDepartamento(this.usuario, pais), 'cRegionId');
  }

  ciudades(region: Codigo): Promise<Opcion[]> {
    return lugares(this.servicio.getOpcionCiudad(this.usuario, region), 'cCityId');
  }

  private async personal(lista: ListaPersonal, titulo?: string): Promise<Opcion[]> {
    const entradas = await listar(this.servicio.getOpcionesPersonales(this.usuario, lista));
    return entradas
      .filter(({ codetitle }) => !titulo || codetitle === titulo)
      .map(({ cuCoddescId, admCoddescId, description, value, codechar }) => ({
        codigo: titulo ? admCoddescId : cuCoddescId,
        description,
        value,
        retirada: lista === 'estudios' && codechar === '6',
      }));
  }
}

async function listar<Elemento>(
  llamada: Observable<Respuesta<unknown, Elemento>>,
): Promise<Elemento[]> {
  try {
    return leerLista(await firstValueFrom(llamada)) ?? [];
  } catch (falla) {
    // A country without regions, for instance.
    if (sinDatos(falla as Falla)) return [];
    throw falla;
  }
}

async function lugares(
  llamada: Observable<Respuesta<unknown, Lugar>>,
  id: 'cCountryId' | 'cRegionId' | 'cCityId',
): Promise<Opcion[]> {
  return (await listar(llamada)).map((lugar) => ({
    codigo: lugar[id],
    name: lugar.name,
    description: (id !== 'cCityId' && lugar.description) || lugar.name,
  }));
}
