import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import { BilleteraService } from './billetera.service';
import type { RespuestaLumira } from './lumira.service';

export interface MovimientoLumira {
  descripcion?: string | null;
  /** With a minus for money that has gone out. */
  valor?: Monto;
  /** As it is shown. */
  fecha?: string | null;
  idMovimiento?: number | string | null;
  idOperacion?: number | string | null;
  saldoFinal?: Monto;
  referencia1?: string | null;
  referencia2?: string | null;
}

/** What the partner tells of a wallet's past. */
@Injectable({ providedIn: 'root' })
export class MovimientosLumiraService {
  private readonly billetera = inject(BilleteraService);

  /** The days are "31-12-2026". */
  listarMovimientos(fechaInicio: string, fechaFin: string): Observable<RespuestaLumira> {
    return this.pedir('DAXCMO', { fechaInicio, fechaFin });
  }

  /** Has a month's statement sent to the address that the partner knows. */
  generarExtracto(ano: number | string, mes: string): Observable<RespuestaLumira> {
    return this.pedir('DAXGEX', { ano, mes });
  }

  private pedir(codigoServicio: string, periodo: object): Observable<RespuestaLumira> {
    const { huellaDispositivo, idCuenta, clienteId } = this.billetera.titular();
    const datos = { huellaDispositivo, idCuenta, ...periodo, clienteId };
    return this.billetera.pedir(codigoServicio, datos);
  }
}
