import { comprobarEnvios, idsSocia, socia } from '../../envio.testing';
import type { CuentaOrigen } from '../../transferencias/cuentas';
import { CompraService } from './compra.service';

describe('CompraService', () => {
  const ahora = '04/03/2026 05:06:07';
  const destino = { identificacionDest: '900111', tipoIdentificacionDest: 2, productoDest: '7001' };
  const punto = { ibktrnDatafonoId: 53, cBpartnerId: 31, cBpartnerLocationId: 42 };
  const clave = { ibktrnTransfLumiraId: 7, adClientId: 8, adOrgId: 9 };
  const cobro = {
    ...clave,
    ...destino,
    ...punto,
    createdby: 3,
    updatedby: 4,
    tipo: 'E',
    tipoR: 'Entidad',
    montoTransferir: 500,
    celular: '0',
    tipoOperacion: 'Venta',
  };

  beforeEach(() => vi.setSystemTime(new Date(2026, 2, 4, 5, 6, 7)));
  afterEach(() => vi.useRealTimers());

  comprobarEnvios(CompraService, [
    [
      '801 B',
      (compras) => compras.cuentasOrigen(socia),
      {
        usuario: socia,
        objetoVO: { ...idsSocia, userId: 77, tipoIdentificacion: 1, identificacion: '52123456' },
      },
    ],
    ['805 B', (compras) => compras.listar(socia, cobro), { usuario: socia, objetoVO: clave }],
    [
      '806 B',
      (compras) => compras.listarService(socia),
      { usuario: socia, objetoVO: { ...idsSocia, identificacion: '52123456' } },
    ],
    [
      '807 B',
      (compras) => compras.registrarPago(socia, { numeroProducto: '0042 ' } as CuentaOrigen, cobro),
      {
        usuario: socia,
        objetoVO: {
          ibktrnTransfLumiraId: 7,
          ...idsSocia,
          isactive: 'Y',
          created: ahora,
          createdby: 3,
          updated: ahora,
          updatedby: 4,
          ...destino,
          productoOrigen: '0042 ',
          tipo: 'E',
          tipoR: 'Entidad',
          fechaTransferencia: ahora,
          montoTransferir: 500,
          estado: 'E',
          estadoR: 'Efectivo',
          celular: '0',
          estadoLumira: 'A',
          ...punto,
          nitConvenio: 'NIT',
          origenOperacion: 'OPERACION',
        },
      },
    ],
  ]);
});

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
