/*
 * Orders a cash withdrawal from the wallet, looks one up and cancels it. Each method reads the
 * wallet holder at the moment of the call, builds the record of its operation and hands it to
 * BilleteraService with the service code. The lookup and the cancellation need the `idOperacion`
 * of the withdrawal, which the caller must have kept.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { BilleteraService } from './billetera.service';
import type { RespuestaLumira } from './lumira.service';

/** The partner's operations on the codes with which cash is taken out of a wallet. */
@Injectable({ providedIn: 'root' })
export class RetirosLumiraService {
  private readonly billetera = inject(BilleteraService);

  retirar(monto: string, otp: string): Observable<RespuestaLumira> {
    const titular = this.billetera.titular();
    // The keys here are `ip`, `so` and `celular`, while `cancelar` sends `IP`, `SO` and
    // `numeroCelular` for the same values, so one record can't be shared between them.
    return this.billetera.pedir('DAXRDI', {
      ahorroId: titular.ahorroId,
      clienteId: titular.clienteId,
      monto,
      idCuenta: titular.idCuenta,
      celular: titular.celular,
      canalRetiro: '1',
      canal: '1',
      referencia1: 'consignacion',
      infoDispositivo: titular.infoDispositivo,
      ip: titular.IP,
      so: titular.SO,
      otp,
      tipoValidacion: '1',
      tipoTransaccion: '2',
      tipoTransaccionEntidad: 'RE',
      nombreDispositivo: titular.nombreDispositivo,
      huellaDispositivo: titular.huellaDispositivo,
    });
  }

  consultar(idOperacion: string): Observable<RespuestaLumira> {
    const { idCuenta, celular } = this.billetera.titular();
    return this.billetera.pedir('DAXCMV', { idCuenta, idOperacion, numeroCelular: celular });
  }

  /**
   * Takes no one-time code, unlike `retirar`.
   */
  cancelar(idOperacion: string): Observable<RespuestaLumira> {
    const { idCuenta, nombreDispositivo, celular, IP, SO } = this.billetera.titular();
    const datos = { idCuenta, idOperacion, nombreDispositivo, numeroCelular: celular, IP, SO };
    return this.billetera.pedir('DAXCTT', datos);
  }
}
