/*
 * Sends money from a wallet to another wallet or to a bank account, and keeps, lists and deletes
 * favourite recipients. Both kinds of transfer follow one order: find the wallet, check the code,
 * check the balance, write the entries and, if asked, keep the recipient. The checks throw before
 * the first entry, so a refused transfer leaves balances and favourites alone. Favourites live in
 * the wallet itself, which transfers reach by account and the favourites' own services by client.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { fechaHoraIso } from '@app/commons/fecha';
import type { FavoritoLumira } from '@app/services/lumira/favorito-lumira';
import type { Banco } from '../banco';
import { billeteras, type Billetera } from '../datos/billeteras';
import {
  celularLumira,
  costosDe,
  exigirBilletera,
  exigirCodigo,
  exigirSaldo,
  montoLumira,
  Negativa,
  servicioLumira,
} from './billetera-comun';

/**
 * The keys are the values that `DAXCPA` accepts, so its lookup finds a list for each of them. A
 * bank's `valor1` is its name in capitals, as in `BANCO ALTAMIRA`.
 */
const parametros = {
  BANCOS: ['Banco Altamira', 'Banco del Valle Verde', 'Banco Meridiano Sur', 'Caja Tres Ríos'].map(
    (nombre) => ({ nombre, valor1: nombre.toUpperCase() }),
  ),
  TIPOS_IDENTIFICACION: [
    { nombre: 'Cédula de ciudadanía', valor1: 'CC' },
    { nombre: 'Cédula de extranjería', valor1: 'CE' },
    { nombre: 'NIT', valor1: 'NIT' },
    { nombre: 'Pasaporte', valor1: 'PA' },
  ],
};

/**
 * The sender's number must have the full form, but the destination only needs the prefix; whether
 * a wallet answers to it is left to `deCelular`.
 */
const aBilletera = z.strictObject({
  idCuenta: z.string(),
  monto: montoLumira,
  numeroCelularDestino: z.string().startsWith('(+57)'),
  motivo: z.string().min(1),
  ahorroId: z.string(),
  clienteId: z.string(),
  canal: z.literal('1'),
  referencia1: z.string().startsWith('Transferencia a '),
  otp: z.string().length(6),
  huellaDispositivo: z.string(),
  celular: celularLumira,
  IP: z.string(),
  SO: z.string(),
  nombreDispositivo: z.string(),
  infoDispositivo: z.string(),
  guardarFavorito: z.enum(['Y', 'N']),
  nombreReceptor: z.string().nullable(),
});

/**
 * `monto` is what is sent to the bank; the costs are not part of the form and are added by
 * `enviarABanco`.
 */
const aBanco = z.strictObject({
  otp: z.string().length(6),
  celular: celularLumira,
  clienteId: z.string(),
  ahorroId: z.string(),
  tipoValidacion: z.literal('1'),
  tipoTransaccion: z.literal('2'),
  idCuenta: z.string(),
  tipoDispersion: z.literal('EF'),
  huellaDispositivo: z.string(),
  nombreBanco: z.string().min(1),
  tipoCuenta: z.enum(['AHORROS', 'CORRIENTE']),
  numeroCuenta: z.string().min(5),
  nombreReceptor: z.string().min(1),
  tipoDocumento: z.string().min(1),
  numeroIdentificacion: z.string().min(1),
  monto: montoLumira,
  referencia1: z.literal('Transferencia a otra entidad'),
  SO: z.string(),
  IP: z.string(),
  nombreDispositivo: z.string(),
  canal: z.literal('LUMIRA'),
  infoDispositivo: z.string(),
  guardarFavorito: z.enum(['Y', 'N']),
});

/** Takes the place of an earlier favourite for the same number. */
function guardarFavorito(billetera: Billetera, nuevo: Omit<FavoritoLumira, 'favoritoId'>): void {
  // Both fields are compared because each kind of favourite lacks one of them. Two for the same
  // wallet have equal `celular` and no `numeroCuenta`, so the earlier one drops out; one for a
  // bank account differs in both and stays.
  const otros = billetera.favoritos.filter(
    ({ celular, numeroCuenta }) => celular !== nuevo.celular || numeroCuenta !== nuevo.numeroCuenta,
  );
  // The new favourite goes last under a new id, so the id of the one it replaces no longer finds
  // anything.
  billetera.favoritos = [...otros, { favoritoId: randomUUID(), ...nuevo }];
}

function enviarABilletera(envio: z.output<typeof aBilletera>, banco: Banco) {
  const libro = banco.libro(billeteras);
  const origen = exigirBilletera(banco, envio.idCuenta);
  // Tried against the number kept in the sending wallet, so a code sent to another phone does not
  // serve.
  exigirCodigo(banco, origen.celular, envio.otp);
  const destino = libro.deCelular(envio.numeroCelularDestino);
  if (!destino) throw new Negativa(404, 'El número de destino no tiene una billetera.');
  // Compares the objects themselves, so it relies on both lookups giving the same object for the
  // same wallet.
  if (destino === origen) throw new Negativa(400, 'No puedes enviarte dinero a ti mismo.');
  const monto = Number(envio.monto);
  // Only the amount has to be covered, in line with `costosDe`, where `TR` comes to zero.
  exigirSaldo(origen, monto);

  // The two entries cancel out, so the wallets together hold as much as before. The sender's
  // operation number is the one returned.
  const idOperacion = libro.asentar(origen, -monto, `Transferencia a ${destino.cliente.nombre}`);
  libro.asentar(destino, monto, `Transferencia de ${origen.cliente.nombre}`);
  if (envio.guardarFavorito === 'Y') {
    // The name typed by the sender goes first; null gives way to the name of the wallet's owner.
    const nombreReceptor = envio.nombreReceptor ?? destino.cliente.nombre;
    guardarFavorito(origen, {
      tipoFavorito: 'transLumira',
      nombreReceptor,
      celular: destino.celular,
    });
  }
  return { valorTotal: monto, fecha: fechaHoraIso(banco.ahora()), idOperacion };
}

function enviarABanco(envio: z.output<typeof aBanco>, banco: Banco) {
  const origen = exigirBilletera(banco, envio.idCuenta);
  exigirCodigo(banco, origen.celular, envio.otp);
  const monto = Number(envio.monto);
  // For 200000 the costs are 3000 + 570 + 800 = 4370, so the wallet must hold 204370 and is
  // debited that much, while the answer tells of 200000.
  const total = monto + costosDe('RJ', monto).costoTransaccion;
  exigirSaldo(origen, total);

  const { nombreReceptor, tipoDocumento, numeroIdentificacion } = envio;
  const { nombreBanco, tipoCuenta, numeroCuenta } = envio;
  const idOperacion = banco.libro(billeteras).asentar(origen, -total, `Envío a ${nombreBanco}`);
  if (envio.guardarFavorito === 'Y') {
    const titular = { nombreReceptor, tipoDocumento, numeroIdentificacion };
    const cuenta = { nombreBanco, tipoCuenta, numeroCuenta };
    guardarFavorito(origen, { tipoFavorito: 'transOtros', ...titular, ...cuenta });
  }
  const fecha = fechaHoraIso(banco.ahora());
  return { transacciones: [{ valorTotalTransaccion: monto, fecha, idOperacion }] };
}

/**
 * Finds the wallet by client and does not run `vencerRetiros`, which favourites do not depend on.
 */
function exigirCliente(banco: Banco, clienteId: string): Billetera {
  const billetera = banco.libro(billeteras).deCliente(clienteId);
  if (!billetera) throw new Negativa(500, 'El cliente no existe.');
  return billetera;
}

/** Money that leaves a wallet for another one or for a bank, and the recipients kept from it. */
export const transferenciasBilletera = [
  servicioLumira('DAXTDE', aBilletera, enviarABilletera),
  servicioLumira('DAXTBA', aBanco, enviarABanco),
  servicioLumira(
    'DAXCPA',
    z.strictObject({ parametroId: z.enum(['BANCOS', 'TIPOS_IDENTIFICACION']) }),
    ({ parametroId }) => ({ parametro: parametros[parametroId] }),
  ),
  servicioLumira(
    'DAXCFV',
    z.strictObject({ clienteId: z.string(), tipoFavorito: z.string() }),
    ({ clienteId, tipoFavorito }, banco) =>
      exigirCliente(banco, clienteId).favoritos.filter(
        (favorito) => !tipoFavorito || favorito.tipoFavorito === tipoFavorito,
      ),
  ),
  servicioLumira(
    'DAXEFV',
    z.strictObject({ clienteId: z.string(), favoritoId: z.string() }),
    ({ clienteId, favoritoId }, banco) => {
      const billetera = exigirCliente(banco, clienteId);
      // An id that is not there removes nothing and still succeeds: with no return value,
      // `servicioLumira` answers 200 with an empty object.
      billetera.favoritos = billetera.favoritos.filter((uno) => uno.favoritoId !== favoritoId);
    },
  ),
];
