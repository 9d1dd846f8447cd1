import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { BilleteraService } from './billetera.service';
import type { RespuestaLumira } from './lumira.service';

/** Somebody whose bills the partner collects. */
export interface Convenio {
  /** In capitals. */
  nombre: string;
  convenioId: number | string;
}

/** Which bill is meant: the one with a barcode, or else the one with a typed reference. */
export interface Recibo {
  codigoBarras?: string;
  referenciaManual?: string;
}

export interface Factura {
  amount: number | string;
  productId: number | string;
}

export interface PagoDeFactura extends Recibo {
  convenio: Convenio;
  factura: Factura;
}

const tipoDeRecibo = ({ codigoBarras }: Recibo) => (codigoBarras ? 'bar' : 'ref');

/** The partner's operations that find a bill, and pay it from a wallet. */
@Injectable({ providedIn: 'root' })
export class PagosLumiraService {
  private readonly billetera = inject(BilleteraService);

  listarConvenios(categoria: string): Observable<RespuestaLumira> {
    return this.billetera.pedir('DAXCCC', { categoria });
  }

  /** The agreements that have the key of a barcode. */
  buscarConvenios(categoria: string, ean: string): Observable<RespuestaLumira> {
    return this.billetera.pedir('DAXCCE', { categoria, ean });
  }

  consultarFactura(convenio: Convenio, recibo: Recibo): Observable<RespuestaLumira> {
    const { SO, IP, nombreDispositivo } = this.billetera.titular();
    return this.billetera.pedir('DAXCFA', {
      tipoConsulta: tipoDeRecibo(recibo),
      codigoBarras: recibo.codigoBarras ?? null,
      referenciaManual: recibo.referenciaManual ?? null,
      productId: convenio.convenioId,
      SO,
      IP,
      nombreDispositivo,
    });
  }

  pagarFactura(pago: PagoDeFactura, otp: string): Observable<RespuestaLumira> {
    const titular = this.billetera.titular();
    return this.billetera.pedir('DAXPFA', {
      huellaDispositivo: titular.huellaDispositivo,
      idCuenta: titular.idCuenta,
      ahorroId: titular.ahorroId,
      clienteId: titular.clienteId,
      productId: pago.factura.productId,
      tipoPago: tipoDeRecibo(pago),
      codigoBarras: pago.codigoBarras,
      referenciaManual: pago.referenciaManual ?? null,
      valor: pago.factura.amount,
      infoDispositivo: titular.infoDispositivo,
      SO: titular.SO,
      IP: titular.IP,
      canal: '1',
      nombreConvenio: pago.convenio.nombre,
      otp,
      celular: titular.celular,
      tipoValidacion: '1',
      tipoTransaccion: '2',
    });
  }
}
