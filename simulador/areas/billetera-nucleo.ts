/*
 * Gives a wallet's balance, sends one-time codes and tells what an operation would cost. Nothing
 * here moves money: the services that do so check the code and the balance again themselves,
 * against the same `billeteras` ledger.
 */
import { z } from 'zod';
import { billeteras } from '../datos/billeteras';
import {
  celularLumira,
  costosDe,
  exigirBilletera,
  exigirSaldo,
  montoLumira,
  Negativa,
  servicioLumira,
} from './billetera-comun';

/**
 * A code can be asked for without an account, with `IC` and type 1, or for one, with the other
 * codes. The second form also admits a space after the phone number.
 */
const pedidoDeCodigo = z.union([
  z.strictObject({
    canal: z.literal('SMS'),
    celular: celularLumira,
    codigoTransaccion: z.literal('IC'),
    tipoTransaccion: z.literal('1'),
  }),
  z.strictObject({
    canal: z.literal('SMS'),
    idCuenta: z.string(),
    celular: z.string().regex(/^\(\+57\)\d{10} ?$/),
    codigoTransaccion: z.enum(['RH', 'RD', 'DP']),
    tipoTransaccion: z.enum(['2', '3']),
  }),
]);

/** What all the wallet's pages need: the balance, one-time codes and costs. */
export const nucleoBilletera = [
  servicioLumira(
    'DAXCSA',
    z.strictObject({
      idCuenta: z.string(),
      ahorroId: z.string(),
      clienteId: z.string(),
      actualizarLocal: z.literal(true),
      numeroCelular: celularLumira,
      huellaDispositivo: z.string(),
      tipoProducto: z.literal('AHORRO'),
    }),
    ({ idCuenta, huellaDispositivo }, banco) => {
      const { huella, saldo } = exigirBilletera(banco, idCuenta);
      // The wallet remembers one device, the last that `DAXRHU` stored.
      if (huella !== huellaDispositivo) throw new Negativa(502, 'Dispositivo no reconocido.');
      return { saldoDeposito: saldo };
    },
  ),
  servicioLumira('DAXGOT', pedidoDeCodigo, ({ celular }, banco) =>
    banco.libro(billeteras).enviarCodigo(celular),
  ),
  servicioLumira(
    'DAXCCT',
    z.strictObject({
      tipoOperacion: z.enum(['TR', 'RJ', 'CR']),
      idCuenta: z.string(),
      monto: montoLumira,
      clienteId: z.string(),
      tipoTransaccion: z.enum(['RET', 'CON']),
      numeroCelular: celularLumira,
      canal: z.literal('LUMIRA'),
      ahorroId: z.string(),
      referencia: z.string(),
      IP: z.string(),
      SO: z.string(),
      infoDispositivo: z.string(),
    }),
    ({ tipoOperacion, tipoTransaccion, idCuenta, monto }, banco) => {
      const billetera = exigirBilletera(banco, idCuenta);
      const costos = costosDe(tipoOperacion, Number(monto));
      // `CON` gives the costs whatever the wallet holds; `RET` also needs them covered. For `RJ`
      // and 100000 they are 3000 + 570 + 400 = 3970, so the wallet must hold 103970.
      if (tipoTransaccion === 'RET')
        exigirSaldo(billetera, Number(monto) + costos.costoTransaccion);
      return costos;
    },
  ),
];
