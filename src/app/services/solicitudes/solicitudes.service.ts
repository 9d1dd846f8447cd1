import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import type { TipoIdentificacion } from '../cliente/adidentificationtype.service';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import type { Texto } from '../commons/commons.service';
import { ids } from '../cuerpo';
import { sinNulos } from './apertura';
import {
  registroValidacion,
  type MotivoValidacion,
  type RespuestaValidacion,
} from './validacion-previa';
import { WflprocesoService, type RegistroProceso } from './wflproceso.service';

/** A deposit: on demand, contributions, contractual or for a term. */
type Clasificacion = 'AV' | 'AT' | 'AP' | 'AM';

/** A product that is open for applications. */
export interface ProductoOfrecido {
  prdProductoId: number | string;
  codigoProducto: number | string;
  nombreProducto: string;
  descripcionProducto?: string;
}

/** What it takes to open a product. */
export interface MontosApertura {
  prdProductoId?: number | string;
  /** "Y" when the product takes an opening amount. */
  manejaMontoApertura?: string;
  valorMontoApertura?: Monto;
  valorMinimoCuota?: Monto;
}

/** Each is "Y" when the product offers it. */
export interface ConfiguracionProducto {
  snSolictarTarjeta?: string;
  snRenovacionAuto?: string;
}

export interface Periodicidad {
  codigo: string;
  nombre: string;
  tipoPeriodo?: string;
}

/** A product, and how often something is paid into it or out of it. */
export interface Plan {
  producto: ProductoOfrecido;
  periodicidad: Periodicidad;
}

export type RespuestaTextos = Respuesta<unknown, Texto>;
export type RespuestaPeriodicidades = Respuesta<unknown, Periodicidad>;
type RespuestaConfiguracion = Respuesta & { ibkconfProductoVO?: ConfiguracionProducto };
export type RespuestaFormaPago = Respuesta & { admSystemVariablesVO?: { valor?: string } };

/** What applications share: the lookups before them, and the filing of those for savings. */
@Injectable({ providedIn: 'root' })
export class SolicitudesService {
  private readonly directa = inject(OperacionDirecta);
  private readonly procesos = inject(WflprocesoService);

  /** A screen is named by its path, or by its number. */
  getTextAyuda(
    usuario: Usuario,
    pantalla: string | number,
    llave: string,
  ): Observable<RespuestaTextos> {
    const objetoVO = { ...ids(usuario), pantalla, llave };
    const ruta = 'admtextodet/listarAdmTextoDetPublico-service';
    return this.directa.enviar(ruta, { objetoVO }, { usuario });
  }

  getTipoDocumento(usuario: Usuario): Observable<Respuesta<unknown, TipoIdentificacion>> {
    return this.directa.enviar('publico/lti-service', { objetoVO: ids(usuario) }, { usuario });
  }

  getProductoLinea(
    usuario: Usuario,
    clasificacion: Clasificacion,
  ): Observable<Respuesta<unknown, ProductoOfrecido>> {
    const objetoVO = { ...ids(usuario), snPermiteApertura: 'Y', clasificacion };
    return this.directa.enviar('prdproducto/listar-service', { objetoVO, usuario }, { usuario });
  }

  getValidacionMonto(
    usuario: Usuario,
    prdProductoId: number | string,
  ): Observable<Respuesta<unknown, MontosApertura>> {
    return this.pedir('csol-core/conppaho-service', usuario, { prdProductoId });
  }

  /** The payment form that an application carries; the member does not choose it. */
  getFormaPago(usuario: Usuario): Observable<RespuestaFormaPago> {
    const admSystemVariablesVO = {
      ...ids(usuario),
      systemVariable: 'FORMA_PAGO_SOL_PRODUCTO_DEFAULT',
    };
    const ruta = 'congen/consultarFormaPago-service';
    return this.directa.enviar(ruta, { admSystemVariablesVO, usuario }, { usuario });
  }

  getValidacionProducto(
    usuario: Usuario,
    prdProductoId: number | string,
  ): Observable<RespuestaConfiguracion> {
    const ibkconfProductoVO = { ...ids(usuario), prdProductoId };
    const ruta = 'producto/consultarConfiguracion-service';
    return this.directa.enviar(ruta, { usuario, ibkconfProductoVO }, { usuario });
  }

  /** The check before a savings product of any kind, in spite of its name. */
  validacionSolCredito(usuario: Usuario): Observable<RespuestaValidacion> {
    return this.validarSolicitante(usuario, { tipoEntidadRel: 'DEP', codMotivoValidacion: 'DPV' });
  }

  /** Asks whether the member may apply at all. Without a process the back end picks the checks. */
  validarSolicitante(
    usuario: Usuario,
    motivo: MotivoValidacion,
    proceso?: string,
  ): Observable<RespuestaValidacion> {
    const objetoVO = registroValidacion(usuario, motivo, proceso);
    const ruta = 'ibktrnsolicitudcredito/validaciones-sol-credito';
    return this.directa.enviar(ruta, { objetoVO, usuario }, { usuario });
  }

  radicarApertura<Registro extends RegistroProceso>(usuario: Usuario, registro: Registro) {
    return this.procesos.radicar({ usuario, objetoVO: sinNulos(registro) });
  }

  /** The form of most lookups: the member, then a record that opens with their ids. */
  pedir<T>(ruta: string, usuario: Usuario, datos: object): Observable<T> {
    const objetoVO = { ...ids(usuario), ...datos };
    return this.directa.enviar(ruta, { usuario, objetoVO }, { usuario });
  }
}
