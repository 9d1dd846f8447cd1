import { comprobarEnvios, socia } from '../../envio.testing';
import { CompraService } from './compra.service';

describe('CompraService marks a charge with its date in the one form that is taken', () => {
  const cobro = (fechaTransferencia: number | string) => ({
    ibktrnTransfLumiraId: 7,
    fechaTransferencia,
    estado: 'E',
  });
  const fechas: [recibida: number | string, enviada: string][] = [
    ['2026-03-04T05:06:07', '04/03/2026 05:06:07'],
    [new Date(2026, 2, 4, 17, 6, 7).getTime(), '04/03/2026 17:06:07'],
    ['04/03/2026 05:06:07', '04/03/2026 05:06:07'],
    ['ayer', 'ayer'],
  ];

  comprobarEnvios(
    CompraService,
    fechas.map(([recibida, enviada]) => [
      '809 B',
      (compras) => compras.actualizarPagoLumira(socia, cobro(recibida)),
      { usuario: socia, objetoVO: cobro(enviada) },
    ]),
  );
});
