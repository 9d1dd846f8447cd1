import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../../clientes/operacion-directa.service';
import type { Texto } from '../../commons/commons.service';
import { ids } from '../../cuerpo';
import type { TipoIdentificacion } from '../adidentificationtype.service';
import type { Codigo, DatosPersonales } from './datos-personales';

/** The code lists of the form, each in one of the back end's two tables. */
const listasPersonales = {
  profesiones: ['cucoddesc', 100004],
  estudios: ['cucoddesc', 100005],
  personasACargo: ['cucoddesc', 10042],
  operacionesExtranjeras: ['cucoddesc', 10031],
  ocupaciones: ['admcoddesc', 1000013],
  estadosCiviles: ['admcoddesc', 1000005],
  generos: ['admcoddesc', 100007],
} as const;

export type ListaPersonal = keyof typeof listasPersonales;

/** An entry of a code list. It has the id of its table. */
export interface OpcionPersonal {
  cuCoddescId?: Codigo;
  admCoddescId?: Codigo;
  description?: string;
  codechar?: string;
  value?: string;
  /** The list to which it belongs: an answer may hold entries of others. */
  codetitle?: string;
}

/** A country, a region or a city. It has the id of its kind. */
export interface Lugar {
  cCountryId?: Codigo;
  cRegionId?: Codigo;
  cCityId?: Codigo;
  name?: string;
  description?: string;
}

type Listada<Elemento> = Observable<Respuesta<unknown, Elemento>>;

/** A member's personal data, and the lists from which they are chosen. */
@Injectable({ providedIn: 'root' })
export class DatosPersonalesService {
  private readonly directa = inject(OperacionDirecta);

  getTextoIntroductorio(usuario: Usuario): Listada<Texto> {
    // This text alone spells its screen so.
    const texto = { patalla: '/informacion-general', llave: 'ACTUALIZACION-DATOS-P_INTRO' };
    return this.consultar('admtextodet/listarAdmTextoDetPublico-service', usuario, texto);
  }

  getInformacionPersonal(usuario: Usuario): Observable<Respuesta<DatosPersonales>> {
    return this.consultar('condaper/cdpcore-service', usuario, {
      identificationtype: usuario.tipoIdentificacion,
      identification: usuario.identificacion,
    });
  }

  getTipoDocumento(usuario: Usuario): Listada<TipoIdentificacion> {
    return this.consultar('adidentificationtype/listar-service', usuario);
  }

  getOpcionesPersonales(usuario: Usuario, lista: ListaPersonal): Listada<OpcionPersonal> {
    const [tabla, cuCodtitleId] = listasPersonales[lista];
    return this.consultar(`${tabla}/listar-service`, usuario, { cuCodtitleId });
  }

  /** The currencies. */
  cuentaMonedaExtranjera(usuario: Usuario): Listada<{ description?: string }> {
    return this.consultar('ccurrency/listar-service', usuario);
  }

  getOpcionPais(usuario: Usuario): Listada<Lugar> {
    return this.consultar('ccountry/listar-service', usuario);
  }

  getOpcionDepartamento(usuario: Usuario, cCountryId: Codigo): Listada<Lugar> {
    return this.consultar('cregion/listar-service', usuario, { cCountryId });
  }

  getOpcionCiudad(usuario: Usuario, cRegionId: Codigo): Listada<Lugar> {
    return this.consultar('ccity/listar-service', usuario, { cRegionId });
  }

  guardarServices(usuario: Usuario, informacion: DatosPersonales): Observable<Respuesta> {
    const { origenOperacion, adOrgId } = usuario;
    const objetoVO = {
      ...informacion,
      origen: origenOperacion,
      adOrgId,
      canalServicio: origenOperacion,
    };
    return this.directa.enviar('condaper/adpcore-service', { objetoVO, usuario }, { usuario });
  }

  private consultar<T>(ruta: string, usuario: Usuario, datos: object = {}): Observable<T> {
    const objetoVO = { ...ids(usuario), ...datos };
    return this.directa.enviar(ruta, { objetoVO, usuario }, { usuario });
  }
}
