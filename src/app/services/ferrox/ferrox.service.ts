import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { unaRespuesta } from '../clientes/una-respuesta';

export type CabecerasFerrox = Record<string, string>;

/** The answer to a sign-in, and to the registration of a user. */
export interface RespuestaSeguridad {
  resultado?: string;
  mensaje?: string;
  mensajeError?: string;
  usuario?: { token?: string };
}

/** `codigo` is "200" when the transaction was carried out; otherwise `mensaje` tells why not. */
export interface RespuestaFerrox {
  codigo?: string;
  mensaje?: string;
  entidadesAsociado?: EntidadFerrox[];
  productosVista?: ProductoFerrox[];
  idCotizacion?: string;
  costoTransaccion?: number;
}

export interface EntidadFerrox {
  codigo: string;
  nombre: string;
  cuentaCompensatoria: string;
}

export interface ProductoFerrox {
  /** "AHOR" is a demand deposit, "CUPO" a credit line. */
  tipoProducto: string;
  numeroProducto: string;
  saldoDisponible: number;
}

/** What a caller sends. Its members keep their order, and the client's own follow them. */
interface Pedido {
  [miembro: string]: unknown;
  tipoIdentificacion?: number | string;
  codEntidad?: string;
  codMedioPago?: string;
  codCanal?: string;
}

const letras = new Map(Object.entries({ 1: 'CC', 2: 'CE', 3: 'NIT', 4: 'TI', 5: 'PA' }));

/** The authorizer's name for one of the cooperative's kinds of document. */
const homologarTipoIdentificacion = ({ tipoIdentificacion }: Pedido) =>
  letras.get(String(tipoIdentificacion)) ?? tipoIdentificacion;

/** And for one of the partner wallet's. */
const homologarTipoIdentificacionSorel2Ferrox = ({ tipoIdentificacion }: Pedido) =>
  tipoIdentificacion === 'C' ? 'CC' : tipoIdentificacion;

/**
 * Client of the transaction authorizer, which knows the members' products at their cooperatives. It
 * keeps no token: a transaction follows an `autenticar` of its own.
 */
@Injectable({ providedIn: 'root' })
export class FerroxService {
  private readonly http = inject(HttpClient);
  private readonly sesion = inject(SesionEnCurso);
  private readonly config = inject(AppConfig).configuracion;

  /** Signs the app's own service account in. */
  autenticar(): Observable<RespuestaSeguridad | null> {
    const { userFerrox: username, passFerrox: password, entidadFerrox: codEntidad } = this.config;
    return this.enviar('/seguridad/autenticarCognito', { username, password, codEntidad });
  }

  /** The headers that carry the token of a sign-in, the service account's or the member's. */
  definirHeader(ingreso: Pick<RespuestaSeguridad, 'usuario'> | null | undefined): CabecerasFerrox {
    const token = ingreso?.usuario?.token;
    return token ? { Authorization: token } : {};
  }

  consultaProductos(pedido: Pedido, cabeceras: CabecerasFerrox) {
    return this.procesar(this.consulta('CPVD', pedido), cabeceras);
  }

  /** Moves nothing. */
  cotizarRetiro(pedido: Pedido, cabeceras: CabecerasFerrox) {
    return this.procesar({ ...this.retiro(pedido), cotizar: true }, cabeceras);
  }

  retiroDeposito(pedido: Pedido, cabeceras: CabecerasFerrox) {
    return this.procesar(this.retiro(pedido), cabeceras);
  }

  crearUsuario(pedido: Pedido): Observable<RespuestaSeguridad | null> {
    const tipoIdentificacion = homologarTipoIdentificacionSorel2Ferrox(pedido);
    return this.enviar('/seguridad/registrarUsuario', { ...pedido, tipoIdentificacion });
  }

  consultaEntidades(pedido: Pedido, cabeceras: CabecerasFerrox) {
    return this.procesar(this.consulta('ENAS', pedido), cabeceras);
  }

  registrarBilletera(pedido: Pedido, cabeceras: CabecerasFerrox) {
    const registro = {
      ...pedido,
      codTransaccion: 'RBIL',
      tipoIdentificacion: homologarTipoIdentificacionSorel2Ferrox(pedido),
      codEntidad: this.config.entidadFerrox,
    };
    return this.procesar(registro, cabeceras);
  }

  private consulta(codTransaccion: string, pedido: Pedido): object {
    return {
      ...pedido,
      codTransaccion,
      codEntidad: pedido.codEntidad || this.config.entidadFerrox,
      tipoIdentificacion: homologarTipoIdentificacion(pedido),
    };
  }

  private retiro(pedido: Pedido): object {
    return {
      ...pedido,
      codTransaccion: 'RETI',
      codEntidad: pedido.codEntidad || this.config.entidadFerrox,
      codMedioPago: pedido.codMedioPago || this.config.codMedioPagoFerrox,
      codCanal: pedido.codCanal || this.config.codCanalFerrox,
    };
  }

  private procesar(cuerpo: object, cabeceras: CabecerasFerrox): Observable<RespuestaFerrox | null> {
    return this.enviar('/procesarTransaccion/procesar', cuerpo, cabeceras);
  }

  private enviar<T>(ruta: string, cuerpo: object, headers?: CabecerasFerrox): Observable<T> {
    const peticion = this.http.post<T>(this.config.UrlFerrox + ruta, cuerpo, { headers });
    return unaRespuesta(peticion, this.sesion.vigenciaDelSocio());
  }
}
