import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import type { Producto } from '../cliente/producto.service';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { documentoDe, ids } from '../cuerpo';
import { canal, sinNulos } from './apertura';
import {
  SolicitudesService,
  type Periodicidad,
  type ProductoOfrecido,
  type RespuestaPeriodicidades,
  type RespuestaTextos,
} from './solicitudes.service';
import { estadoRadicado, tipoProceso, type RespuestaRadicacion } from './wflproceso.service';

export interface SolicitudContractual {
  formaPago?: string;
  productoLinea: ProductoOfrecido;
  periodicidad: Periodicidad;
  /** As it was typed. */
  plazoMes: string;
  /** What is saved in each period. */
  valorAhorro: number;
  /** Absent without automatic debit. */
  cuentaDebito?: Producto;
  renovacionAuto: boolean;
  otp?: string;
}

const siNo = (valor: unknown) => (valor ? 'Y' : 'N');

/** Applications for saving a fixed amount in each period of a term. */
@Injectable({ providedIn: 'root' })
export class SolicitudahorrocontractualService {
  private readonly directa = inject(OperacionDirecta);
  private readonly solicitudes = inject(SolicitudesService);

  getPeriodicidadCuota(usuario: Usuario): Observable<RespuestaPeriodicidades> {
    const objetoVO = { ...ids(usuario), codigoProducto: 'AP' };
    const ruta = 'admperiodicidad/listar-service';
    return this.directa.enviar(ruta, { objetoVO, usuario }, { usuario });
  }

  /** The member's products of every line. */
  getCuotasInternas(usuario: Usuario): Observable<Respuesta<unknown, Producto>> {
    const objetoVO = { ...ids(usuario), ...documentoDe(usuario), tipoLinea: '' };
    return this.directa.enviar('producto/listar-service', { objetoVO, usuario }, { usuario });
  }

  getTextoTermYCondiciones(usuario: Usuario): Observable<RespuestaTextos> {
    return this.solicitudes.getTextAyuda(usuario, '/contractuales', 'CONFIR_APERTURA_CONTRAC');
  }

  enviarDatosSolicitudAhorroContractual(
    usuario: Usuario,
    datos: SolicitudContractual,
  ): Observable<RespuestaRadicacion> {
    const { valorAhorro, cuentaDebito, otp } = datos;
    const codigoProducto = String(datos.productoLinea.codigoProducto);
    const solicitud = {
      debitoAuto: siNo(cuentaDebito),
      renovacionAuto: siNo(datos.renovacionAuto),
      terminosYcondiciones: 'Y',
      excentoGravamen: 'N',
      codigoDocumento: 'N',
      ...documentoDe(usuario),
      nombre: usuario.nombre,
      // The product's code, in spite of the name.
      prdProductoId: codigoProducto,
      cuotaAhorro: valorAhorro,
      periodicidadPagoCuota: datos.periodicidad.tipoPeriodo,
      plazo: datos.plazoMes,
      debitoAutomatico: !!cuentaDebito,
      formaPago: datos.formaPago,
      clasificacion: 'AP',
      montoApertura: valorAhorro,
      periodoCapitalizacion: 'V',
      wflTipoProcesoId: tipoProceso.ahorroContractual,
      ...ids(usuario),
      monto: valorAhorro,
      nota: 'Solicitud de Ahorro Contractual',
      estado: estadoRadicado,
      ...canal(usuario),
      canalServicio: 'APPM',
      codigoProducto,
      productoDebitoAutomatico: cuentaDebito?.codigoProducto,
      cuentaDebitoAutomatico: cuentaDebito?.numeroProducto,
    } as const;
    const dataJson = JSON.stringify(sinNulos({ ...solicitud, otp }));
    // This filing wants it so. The member's other requests must go on with their own.
    const solicitante = { ...usuario, cBpartnerId: 1 };
    return this.solicitudes.radicarApertura(solicitante, { ...solicitud, dataJson, otp });
  }
}
