import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Datos } from '@app/commons/datos';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import { errorLumira, resumenLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { BilleteraService, type Costos } from '@app/services/lumira/billetera.service';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { leerData, motivoExterno } from '@app/services/lumira/respuesta-lumira';
import { ordenEnDuda, porCodigoExterno, sinPrueba } from '../../comun/fin-lumira';
import { PasosLumira, type Cotizacion } from '../../comun/pasos-lumira';
import { enFormatoUSSinDecimales } from '../../comun/montos';

/** A transfer as it stood on the screen, and in what its kind differs from the others. */
export interface Transferencia {
  monto: string;
  cotizacion: Cotizacion;
  alCotizar?: () => Promise<unknown>;
  porConfirmar: (costos: Costos) => Datos;
  /** Stands under the data to confirm. */
  nota?: string;
  /** Where the back arrow of the code dialog leads. */
  ruta: string;
  /** The text of the loading window while the order is on its way. */
  carga: string;
  orden: (otp: string) => Observable<RespuestaLumira>;
  /** Where a refused order leads. */
  siRechaza: string;
  /** The recipient, as the summary names them. */
  destinatario: Datos;
}

/** The partner names the amount in one way for wallets and in another for banks. */
interface Comprobante {
  valorTotal?: Monto;
  valorTotalTransaccion?: Monto;
  fecha?: string;
  idOperacion?: number | string;
  transacciones?: Comprobante[];
}

export const cotizacionEntreBilleteras: Cotizacion = {
  tipoOperacion: 'TR',
  tipoTransaccion: 'RET',
  referencia: 'Transferencia otros lumira',
  carga: 'Cargando',
  siRechaza: '/transferencias',
};

/** Takes a transfer from its quote to its summary. */
@Injectable({ providedIn: 'root' })
export class Transferir {
  private readonly pasos = inject(PasosLumira);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly titular = inject(BilleteraService).titular;

  enviarPlata(transferencia: Transferencia): Promise<void> {
    const { monto, cotizacion, porConfirmar, nota, ruta, carga, orden, siRechaza } = transferencia;
    return this.pasos.mover(async () => {
      const costos = await this.pasos.cotizar(cotizacion, monto);
      if (!costos) return;
      await transferencia.alCotizar?.();
      if (!(await this.mensajes.confirmar(porConfirmar(costos), nota))) return;
      const otp = await this.pasos.pedirCodigo('debito', ruta);
      if (!otp) return;
      const fin = await this.pasos.ordenar(carga, orden(otp), porCodigoExterno);
      await this.pasos.contar(
        fin.tipo === 'hecha'
          ? resumenLumira(this.resumen(transferencia, fin.prueba))
          : sinPrueba(fin, {
              rechazada: (respuesta) => errorLumira(motivoExterno(respuesta), siRechaza),
              desconocida: ordenEnDuda('si tu transferencia se realizó'),
            }),
      );
    });
  }

  private resumen(
    { destinatario, monto }: Transferencia,
    respuesta: Partial<RespuestaLumira>,
  ): Datos {
    const data = leerData<Comprobante>(respuesta) ?? {};
    const { valorTotal, valorTotalTransaccion, fecha, idOperacion } =
      data.transacciones?.[0] ?? data;
    const { mobile, IP } = this.titular();
    return [
      ['Producto Origen: ', mobile],
      ...destinatario,
      [
        'Valor transferido: ',
        enFormatoUSSinDecimales(valorTotalTransaccion ?? valorTotal ?? monto),
      ],
      ['Fecha: ', fecha ?? ''],
      ['IP: ', IP ?? ''],
      ['Id Operación: ', String(idOperacion ?? '')],
    ];
  }
}
