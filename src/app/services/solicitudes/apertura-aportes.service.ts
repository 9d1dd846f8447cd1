import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import type { Producto } from '../cliente/producto.service';
import { documentoDe, ids } from '../cuerpo';
import { canal, sinNulos } from './apertura';
import {
  SolicitudesService,
  type Plan,
  type RespuestaPeriodicidades,
  type RespuestaTextos,
} from './solicitudes.service';
import { estadoRadicado, tipoProceso, type RespuestaRadicacion } from './wflproceso.service';

export interface SolicitudAportes extends Plan {
  /** Both as the back end gave them. */
  monto: Monto;
  cuota: Monto;
  /** Absent without automatic debit. */
  cuentaDebito?: Producto;
}

const pantalla = '/aportes-ordinarios';

/** Applications for contributions to the cooperative's capital. */
@Injectable({ providedIn: 'root' })
export class AperturaAportesService {
  private readonly solicitudes = inject(SolicitudesService);

  listarPeriodicidad(usuario: Usuario): Observable<RespuestaPeriodicidades> {
    // Contributions have no list of their own, and take the monthly ones of term deposits.
    const filtro = { codigoProducto: 'AM', tipoPeriodo: 'M' };
    return this.solicitudes.pedir('admperiodicidad/listar-service', usuario, filtro);
  }

  mostrarTerminosYCondiciones(usuario: Usuario): Observable<RespuestaTextos> {
    const llave = 'TERMINOS_Y_CONDICIONES_APORTES';
    return this.solicitudes.pedir('admtextodet/listar-service', usuario, { pantalla, llave });
  }

  /** The member's products of every line. */
  listarCuentasInternas(usuario: Usuario): Observable<Respuesta<unknown, Producto>> {
    return this.solicitudes.pedir('producto/listar-service', usuario, {
      ...documentoDe(usuario),
      tipoLinea: ' ',
    });
  }

  /** The back end's record of this screen. Nothing is filed unless it has one. */
  validarUsoDeOTP(usuario: Usuario): Observable<Respuesta> {
    return this.solicitudes.pedir('admpantalla/listar-service', usuario, { pantalla });
  }

  guardarAportes(
    usuario: Usuario,
    { producto, monto, cuota, periodicidad, cuentaDebito }: SolicitudAportes,
  ): Observable<RespuestaRadicacion> {
    const { prdProductoId, codigoProducto } = producto;
    const solicitante = { ...documentoDe(usuario), nombre: usuario.nombre };
    const tramite = { monto, nota: 'Solicitud de Aportes', estado: estadoRadicado } as const;
    const contenido = {
      ...solicitante,
      prdProductoId,
      montoApertura: monto,
      cuotaAhorro: cuota,
      periodicidadPagoCuota: periodicidad.tipoPeriodo,
      terminosYcondiciones: true,
      prdProductoIdCuentas: prdProductoId,
      clasificacion: 'AT',
      wflTipoProcesoId: tipoProceso.aportes,
      ...ids(usuario),
      ...tramite,
      codigoProducto,
      ...canal(usuario),
      cuentaDebitoAutomatico: cuentaDebito ? cuentaDebito.numeroProducto : false,
      productoDebitoAutomatico: cuentaDebito ? cuentaDebito.codigoProducto : '',
    };
    const objetoVO = {
      ...ids(usuario),
      ...solicitante,
      ...canal(usuario),
      clasificacion: 'AT',
      montoApertura: monto,
      wflTipoProcesoId: tipoProceso.aportes,
      ...tramite,
      terminosYcondiciones: 'Y',
      // Here it tells whether; in the content, which account.
      cuentaDebitoAutomatico: !!cuentaDebito,
      periodicidadPagoCuota: periodicidad.tipoPeriodo,
      cuotaAhorro: cuota,
      prdProductoId,
      codigoProducto,
      dataJson: JSON.stringify(sinNulos(contenido)),
    };
    return this.solicitudes.radicarApertura(usuario, objetoVO);
  }
}
