/*
 * Credits a wallet from a cooperative's session, lists its entries over a span of days and tells
 * whether a month's statement can be had yet. Each request first gets the wallet through
 * `exigirBilletera`, which calls `vencerRetiros` before anything is read from it. The running
 * balance is worked out from the entries at each listing.
 */
import { z } from 'zod';
import { fechaHoraDax } from '@app/commons/fecha';
import { billeteras } from '../datos/billeteras';
import { leerFecha } from '../fechas';
import { diaLumira } from './billetera-apertura';
import {
  celularLumira,
  exigirBilletera,
  exigirCodigo,
  montoLumira,
  Negativa,
  servicioLumira,
} from './billetera-comun';

const deUnPeriodo = <Periodo extends z.ZodRawShape>(periodo: Periodo) =>
  z.strictObject({
    huellaDispositivo: z.string(),
    idCuenta: z.string(),
    ...periodo,
    clienteId: z.string(),
  });

/** What a cooperative credits to a wallet, and what the partner tells of all its entries. */
export const movimientosBilletera = [
  servicioLumira(
    'DAXRDE',
    z.strictObject({
      tipo: z.literal('NIT'),
      identificador: z.string().optional(),
      idCuenta: z.string(),
      idAutenticacionAliado: z.string(),
      monto: montoLumira,
      numeroCelularDestino: celularLumira,
      motivo: z.literal('RECARGA LUMIRA DESDE ENTIDAD'),
      ahorroId: z.string(),
      clienteId: z.string(),
      canal: z.literal('1'),
      nombreConvenio: z.string().optional(),
      otp: z.string(),
      tipoTransaccion: z.literal('2'),
      tipoValidacion: z.literal('1'),
      IP: z.string(),
      SO: z.string(),
      nombreDispositivo: z.string(),
      infoDispositivo: z.string(),
      cuentaCompensatoria: celularLumira,
    }),
    ({ idCuenta, idAutenticacionAliado, numeroCelularDestino, otp, monto }, banco) => {
      const billetera = exigirBilletera(banco, idCuenta);
      // An unknown session is refused before the code is tried and before anything is credited.
      if (!banco.sesiones.has(idAutenticacionAliado))
        throw new Negativa(403, 'La sesión no es válida.');
      exigirCodigo(banco, numeroCelularDestino, otp);
      banco.libro(billeteras).asentar(billetera, Number(monto), 'Recarga desde Entidad');
    },
  ),
  servicioLumira(
    'DAXCMO',
    deUnPeriodo({ fechaInicio: diaLumira, fechaFin: diaLumira }),
    ({ idCuenta, fechaInicio, fechaFin }, banco) => {
      const { movimientos, celular } = exigirBilletera(banco, idCuenta);
      // The hour 24 stands for the midnight that ends `fechaFin`. Together with `<` in the filter,
      // it keeps the whole last day inside the span.
      const [desde, hasta] = [leerFecha(fechaInicio), leerFecha(`${fechaFin} 24`)];
      // The sum runs before the filter, so entries older than the span still count. Values of
      // 50000, -20000 and 10000 get the ids 1, 2 and 3 and the balances 50000, 30000 and 40000; if
      // the span holds the last two, the list gives 3 with 40000 and then 2 with 30000.
      let saldo = 0;
      const listaMovimientos = movimientos
        .map((movimiento, i) => ({
          ...movimiento,
          idMovimiento: i + 1,
          saldoFinal: (saldo += movimiento.valor),
        }))
        .filter(({ fecha }) => fecha >= desde && fecha < hasta)
        .map((movimiento) => ({
          ...movimiento,
          fecha: fechaHoraDax(movimiento.fecha),
          referencia1: celular,
        }))
        .reverse();
      return { listaMovimientos };
    },
  ),
  servicioLumira(
    'DAXGEX',
    deUnPeriodo({
      ano: z.union([z.string().regex(/^\d{4}$/), z.number()]),
      mes: z.string().regex(/^(0[1-9]|1[0-2])$/),
    }),
    ({ idCuenta, ano, mes }, banco) => {
      exigirBilletera(banco, idCuenta);
      // `Date` counts months from 0, so this is the first day of the following month: 2026 and
      // `03` give 1 April 2026, and March is refused until then. `12` rolls over to January.
      if (new Date(Number(ano), Number(mes)) > banco.ahora()) {
        throw new Negativa(552, 'El extracto de ese mes aún no está disponible.');
      }
    },
  ),
];
