import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { documentoDe, ids } from '../cuerpo';
import { canal, sinNulos } from './apertura';
import {
  SolicitudesService,
  type Plan,
  type ProductoOfrecido,
  type RespuestaPeriodicidades,
  type RespuestaTextos,
} from './solicitudes.service';
import { estadoRadicado, tipoProceso, type RespuestaRadicacion } from './wflproceso.service';

/** The deposit that a member has in mind. */
export interface Deposito extends Plan {
  monto: number;
  plazo: number;
}

/** What the back end works out for a deposit. */
export interface Rendimiento {
  fechaVenc?: string;
  plazoDias?: number | string;
  /** Of each period. */
  montoInteres?: Monto;
  montoRteFuente?: Monto;
  /** All the interest. */
  montoTotal?: Monto;
  tasaInteres?: number | string | null;
}

export interface Simulacion extends Deposito {
  rendimiento: Rendimiento;
}

/** An account that the interest can be paid into. */
export interface DestinoIntereses {
  numeroProducto: string;
  nombreLinea: string;
  codigoProducto: number | string;
  destinoIntereses: string;
}

export interface SolicitudCDAT extends Simulacion {
  destino: DestinoIntereses;
  renovacionAutomatica: boolean;
  formaPago?: string;
  otp?: string;
}

export const llavesCDAT = {
  introduccion: 'CDAT_SIMULADOR_INTRO',
  terminos: 'CDAT_SOLICITUD_TERMI-CONDI',
  renovacion: 'CDAT_SOLICITUD_RENO-AUT',
  producto: 'CDAT_SOLICITUD_INTRO',
};

/** The organisation that keeps the introduction, whichever the member belongs to. */
export const organizacionDeTextos = { adClientId: 0, adOrgId: 4 };

/** Simulations of term deposits, and applications for them. */
@Injectable({ providedIn: 'root' })
export class SolicitudCDATService {
  private readonly solicitudes = inject(SolicitudesService);

  listaProductoLinea(usuario: Usuario): Observable<Respuesta<unknown, ProductoOfrecido>> {
    const filtro = { tipoComportamiento: 'DV', snPermiteApertura: 'Y', clasificacion: 'AM' };
    return this.solicitudes.pedir('prdproducto/listar-service', usuario, filtro);
  }

  listarPeriodicidad(usuario: Usuario): Observable<RespuestaPeriodicidades> {
    return this.solicitudes.pedir('admperiodicidad/listar-service', usuario, {
      codigoProducto: 'AM',
    });
  }

  listarDestinosIntereses(usuario: Usuario): Observable<Respuesta<unknown, DestinoIntereses>> {
    return this.solicitudes.pedir('producto/listar-productos-service', usuario, {
      ...documentoDe(usuario),
      tipoLinea: ' ',
      proceso: 'DEST_INTERESES',
      origen: usuario.origenOperacion,
    });
  }

  listarPlazosDisponibles(usuario: Usuario, idProducto: number | string): Observable<Respuesta> {
    return this.solicitudes.pedir('prdproducto/conprosol-service', usuario, {
      codigo_producto: idProducto,
    });
  }

  mostrarTextoIntroductorio(usuario: Usuario): Observable<RespuestaTextos> {
    return this.texto(usuario, llavesCDAT.introduccion, organizacionDeTextos);
  }

  mostrarTerminosYCondiciones(usuario: Usuario): Observable<RespuestaTextos> {
    return this.texto(usuario, llavesCDAT.terminos);
  }

  mostrarAyudaRenovacion(usuario: Usuario): Observable<RespuestaTextos> {
    return this.texto(usuario, llavesCDAT.renovacion);
  }

  mostrarAyudaProducto(usuario: Usuario): Observable<RespuestaTextos> {
    return this.texto(usuario, llavesCDAT.producto);
  }

  simularCDAT(
    usuario: Usuario,
    { producto, monto, plazo, periodicidad }: Deposito,
  ): Observable<Respuesta<Rendimiento>> {
    return this.solicitudes.pedir('cdat/simulador-service', usuario, {
      identificacion: usuario.identificacion,
      tipoIdentificacion: usuario.tipoIdentificacion,
      ...canal(usuario),
      periodoCapitalizacion: periodicidad.codigo,
      plazo,
      codigoProducto: producto.codigoProducto,
      prdProductoId: producto.prdProductoId,
      clasificacion: 'AM',
      montoApertura: monto,
    });
  }

  guardarSolicitud(usuario: Usuario, solicitud: SolicitudCDAT): Observable<RespuestaRadicacion> {
    const { producto, monto, rendimiento, destino, formaPago, otp } = solicitud;
    // The product's code, in spite of the name.
    const prdProductoId = producto.codigoProducto;
    const vigencia = {
      plazo: solicitud.plazo,
      periodoCapitalizacion: solicitud.periodicidad.codigo,
      fechaVencimiento: rendimiento.fechaVenc,
      plazoDias: rendimiento.plazoDias,
    };
    const intereses = {
      montoInteresPorPeriodo: rendimiento.montoInteres,
      montoReteFuente: rendimiento.montoRteFuente,
      montoTotalPagarIntereses: rendimiento.montoTotal,
      tasaInteres: rendimiento.tasaInteres || 0,
    };
    const cdatData = {
      prdProductoId,
      monto,
      ...vigencia,
      ...intereses,
      tipoIdentificacion: usuario.tipoIdentificacion,
      identification: usuario.identificacion,
      otp,
      formaPago,
    };
    const objetoVO = {
      clasificacion: 'AM',
      montoApertura: monto,
      formaPago,
      productoDestinoInteres: destino.codigoProducto,
      cuentaDestinoInteres: destino.numeroProducto,
      destinoIntereses: destino.destinoIntereses,
      renovacionAutomatica: solicitud.renovacionAutomatica,
      prdProductoId,
      ...vigencia,
      otp,
      ...intereses,
      nombre: usuario.nombre,
      terminosYcondiciones: 'Y',
      adClientId: usuario.adClientId,
      wflTipoProcesoId: tipoProceso.cdat,
      adOrgId: usuario.adOrgId,
      ...documentoDe(usuario),
      ...canal(usuario),
      dataJson: JSON.stringify(sinNulos(cdatData)),
      monto,
      nota: 'Solicitud de CDATs',
      estado: estadoRadicado,
      codigoProducto: producto.codigoProducto,
    } as const;
    return this.solicitudes.radicarApertura(usuario, objetoVO);
  }

  private texto(usuario: Usuario, llave: string, duenio = ids(usuario)) {
    const ruta = 'admtextodet/listarAdmTextoDetPublico-service';
    return this.solicitudes.pedir<RespuestaTextos>(ruta, usuario, {
      ...duenio,
      admPantallaId: '/cdat',
      llave,
    });
  }
}
