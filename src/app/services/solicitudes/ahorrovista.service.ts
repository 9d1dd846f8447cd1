import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { ids } from '../cuerpo';
import { canal, sinNulos } from './apertura';
import {
  SolicitudesService,
  type MontosApertura,
  type ProductoOfrecido,
} from './solicitudes.service';
import { estadoRadicado, tipoProceso, type RespuestaRadicacion } from './wflproceso.service';

/** An answer to whether a card is wanted; "Y" asks for one. */
export interface OpcionTarjeta {
  name: string;
  value: string;
}

export interface SolicitudVista {
  producto: ProductoOfrecido;
  montos: MontosApertura;
  /** The `value` of the member's answer; absent when the product has no card. */
  tarjeta?: string;
  /** "2026-12-31". */
  fechaInicio: string;
  otp?: string;
}

/** Applications for a savings account. */
@Injectable({ providedIn: 'root' })
export class AhorrovistaService {
  private readonly solicitudes = inject(SolicitudesService);

  getCombos(usuario: Usuario): Observable<Respuesta<unknown, OpcionTarjeta>> {
    return this.solicitudes.pedir('adreflist/listar-service', usuario, { adReferenceId: 100994 });
  }

  putConfirmacionApertura(
    usuario: Usuario,
    { producto, montos, tarjeta, fechaInicio, otp }: SolicitudVista,
    formaPago?: string,
  ): Observable<RespuestaRadicacion> {
    const conTarjeta = tarjeta === 'Y';
    const proceso = {
      clasificacion: 'AV',
      formaPago,
      wflTipoProcesoId: tipoProceso.ahorroVista,
      ...ids(usuario),
      tipoIdentificacion: usuario.tipoIdentificacion,
    };
    const solicitud = {
      snSolicitartarjeta: conTarjeta,
      ctaExentaGravamen: false,
      identificacion: usuario.identificacion,
      ...canal(usuario),
      nota: 'Solicitud de AHORRO A LA VISTA',
      estado: estadoRadicado,
    } as const;
    const apertura = (monto: MontosApertura['valorMontoApertura']) => ({
      montoApertura: monto,
      monto,
      otp,
      codigoProducto: producto.codigoProducto,
      prdProductoId: montos.prdProductoId,
      fechaInicio,
      terminosYcondiciones: 'Y',
    });
    const ahoAlaVistaData = {
      ...proceso,
      snSolicitarTarjetaNo: conTarjeta ? 'N' : 'Y',
      snSolicitarTarjetaSi: tarjeta,
      ...solicitud,
      ...apertura(montos.valorMontoApertura),
    };
    const objetoVO = {
      ...proceso,
      ...solicitud,
      nombre: usuario.nombre,
      // The amount travels in the content alone.
      ...apertura(0),
      dataJson: JSON.stringify({ ahoAlaVistaData: sinNulos(ahoAlaVistaData) }),
    };
    return this.solicitudes.radicarApertura(usuario, objetoVO);
  }
}
