import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { RespuestaIngreso, Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids, idsPublicos } from '../cuerpo';

/** Deposits, loans, credit lines and agreements. */
export type TipoLinea = 'DV' | 'PR' | 'CP' | 'CV';

/**
 * One of the member's products. Pages hand it on whole, with members that they do not read. The back
 * end writes its dates, terms and payment methods as they are shown.
 */
export interface Producto {
  /** The record's own identifier. */
  identificador?: number | string;
  tipoLinea?: string;
  /** Of a deposit: AM (term), AP (contractual), AT (contributions) or AV (demand). */
  tipoproducto?: string;
  codigoProducto?: number | string;
  numeroProducto?: string;
  nombreLinea?: string;
  descripcionTipoLinea?: string;
  /** What the back end has to say about the product. */
  mensajes?: string;

  saldo?: Monto;
  saldoCapital?: Monto;
  valorApertura?: Monto;
  valorAprobado?: Monto;
  valorCuota?: Monto;
  valorDisponible?: Monto;
  valorMora?: Monto;
  valorPendiente?: Monto;
  valorUtilizado?: Monto;

  fechaInicio?: string;
  fechaProxPago?: string;
  fechaUltimaTrx?: string;
  fechaVencimiento?: string;

  cuotasPagadas?: number | string;
  diasMora?: number | string;
  formaPago?: string;
  periodicidadCouta?: string;
  plazo?: number | string;
  tasa?: number | string;
}

export interface MovimientoProducto {
  /** "+" or "-". */
  tipoMovimiento?: string;
  fechaMovimiento?: string;
  valor?: Monto;
  descripcion?: string;
}

/** The member's products and their movements. */
@Injectable({ providedIn: 'root' })
export class ProductoService {
  private readonly dax = inject(DaxClientService);
  private readonly directa = inject(OperacionDirecta);
  private readonly config = inject(AppConfig).configuracion;

  /** Products of one line, or of all lines when it is left empty. */
  listarTipoProductos(
    usuario: Usuario,
    tipoLinea: TipoLinea | '',
    esComercio: 'Y' | 'N' = 'N',
  ): Observable<Respuesta<unknown, Producto>> {
    const { identificacion, tipoIdentificacion } = usuario;
    const objetoVO = {
      ...ids(usuario),
      identificacion,
      tipoIdentificacion,
      // One blank asks for every line.
      tipoLinea: tipoLinea || ' ',
      esComercio,
    };
    return this.dax.daxService({ usuario, objetoVO }, 3002, 'B', usuario);
  }

  /** Movements of a product; the dates are "DD/MM/YYYY HH:mm:ss". */
  productoDetalle(
    usuario: Usuario,
    producto: Producto,
    { fechaInicial, fechaFinal }: { fechaInicial: string; fechaFinal: string },
  ): Observable<Respuesta<unknown, MovimientoProducto>> {
    const objetoVO = {
      ...ids(usuario),
      identificacion: usuario.identificacion,
      numeroProducto: producto.numeroProducto,
      tipoIdentificacion: usuario.tipoIdentificacion,
      tipoLineaProducto: producto.tipoLinea,
      fechaFinal,
      fechaInicial,
    };
    return this.dax.daxService({ usuario, objetoVO }, 3003, 'B', usuario);
  }

  /** Who owns a product. */
  consultarProducto(
    usuario: Usuario,
    numeroProducto: string,
  ): Observable<Respuesta<{ identificacion: string }>> {
    const objetoVO = { ...ids(usuario), numeroProducto };
    return this.directa.enviar('producto/consultar-service', { usuario, objetoVO }, { usuario });
  }

  /** Has the merchant's products copied to where the transaction authorizer finds them. */
  copiarProductosComercio({ usuario }: RespuestaIngreso): Observable<Respuesta> {
    const objetoVO = { ...idsPublicos(this.config), esComercio: 'Y' };
    return this.directa.enviar(
      'producto/copiarProductosCoreAlAutorizador',
      { usuario, objetoVO },
      { usuario },
    );
  }
}
