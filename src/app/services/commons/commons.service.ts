import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids, idsPublicos } from '../cuerpo';

/** A text that the back end keeps. `contenido` is HTML. */
export interface Texto {
  llave?: string;
  contenido?: string;
}

export interface Anuncio {
  anuncioId: number | string;
  /** HTML in UTF-8, as Base64. */
  contenido?: string;
  /** "02" is a pre-approved credit offer. */
  tipoAnuncio?: string;
  /** Who offers the credit. */
  entidadId?: number | string;
  /** The member can't hide those of class "G". */
  clase?: string;
}

export type VariablePublica =
  'SN_SOREL_ACTIVE' | 'URL_REGISTRO_USUARIO' | 'OTP_COUNTDOWN_VAL_IDENTIDAD';

type RespuestaVariable = Respuesta<{ variable?: string }>;

/** Texts, system variables and announcements, which the back end keeps for the whole app. */
@Injectable({ providedIn: 'root' })
export class CommonsService {
  private readonly directa = inject(OperacionDirecta);
  private readonly config = inject(AppConfig).configuracion;

  /** The texts of one screen under one key: the app's, or those for a member when one is given. */
  ListarAdmTextoDetPublico(
    { pantalla, llave }: { pantalla: string; llave: string },
    usuario?: Usuario,
  ): Observable<Respuesta<unknown, Texto>> {
    const { adClientId, adOrgId } = this.idsDe(usuario);
    // This operation alone spells the first id so, and wants both as numbers.
    const objetoVO = {
      adClienteId: Number(adClientId),
      adOrgId: Number(adOrgId),
      pantalla,
      llave,
    };
    return this.directa.enviar('admtextodet/listarAdmTextoDetPublico-service', { objetoVO });
  }

  /** The value of a variable: the app's, or the one for a member when one is given. */
  systemVariable(variable: VariablePublica, usuario?: Usuario): Observable<RespuestaVariable> {
    const objetoVO = { ...this.idsDe(usuario), variable };
    return this.directa.enviar('publico/getSystemVariable-service', { objetoVO });
  }

  /** No screen calls it. */
  systemVariableSorel(usuario: Usuario): Observable<RespuestaVariable> {
    return this.variableDeSesion('SN_SOREL_ACTIVE', usuario);
  }

  systemVariableAnunciosActivo(usuario: Usuario): Observable<RespuestaVariable> {
    return this.variableDeSesion('SN_ANUNCIOS_ACTIVE', usuario);
  }

  systemVariableMarketplaceActivo(usuario: Usuario): Observable<RespuestaVariable> {
    return this.variableDeSesion('SN_MARKETPLACE_ACTIVE', usuario);
  }

  listAnuncios(usuario: Usuario): Observable<Respuesta<unknown, Anuncio>> {
    const { tipoIdentificacion, identificacion } = usuario;
    const objetoVO = { titular: { tipoIdentificacionId: tipoIdentificacion, identificacion } };
    return this.directa.enviar('anuncios/listar-service', { objetoVO, usuario }, { usuario });
  }

  /** Stops offering an announcement to the member ("C"), or offers it again ("A"). */
  boquearAnuncio(
    usuario: Usuario,
    { anuncioId }: Anuncio,
    estado: 'A' | 'C',
  ): Observable<Respuesta> {
    // The announcement's own id, in spite of the name.
    const objetoVO = { entidadId: anuncioId, estado };
    return this.directa.enviar('anuncios/bloquear-service', { objetoVO, usuario }, { usuario });
  }

  private variableDeSesion(variable: string, usuario: Usuario): Observable<RespuestaVariable> {
    const objetoVO = { ...ids(usuario), variable };
    return this.directa.enviar(
      'util/getSystemVariable-service',
      { objetoVO, usuario },
      { usuario },
    );
  }

  private idsDe(usuario?: Usuario) {
    return usuario ? ids(usuario) : idsPublicos(this.config);
  }
}
