/*
 * Tells members where they can send money and what it costs, moves it, and lists what was moved. A
 * transfer goes through `transferir`: `sacar` checks and charges the source, the destination is
 * credited if some member here owns it, and a record is added to the sender's list. That list is
 * what the history request reads. The accounts are shared with other areas, which can also use the
 * amount format, the fee and `sacar` from here.
 */
import { z } from 'zod';
import { fechaHoraDax } from '@app/commons/fecha';
import type { Banco } from '../banco';
import { central, directa, Rechazo, sinDatos } from '../contrato';
import { asentar, type Cuenta } from '../datos/cuenta';
import type { Socio } from '../datos/socios';
import { dia, documento, idsSocio, lista, momento, objeto, usuario } from '../esquemas';
import { leerFecha, rangoDeFechas } from '../fechas';

/**
 * Lets through 1500 and 1500.50, but not 0.50, 007 or 1,500. Code that turns the text into a
 * number can therefore count on at least 1 and never on NaN.
 */
export const montoEnTexto = z.string().regex(/^[1-9]\d*(\.\d{1,2})?$/);

const consultaPropia = z.strictObject({
  usuario,
  objetoVO: z.strictObject({ ...idsSocio, userId: z.number(), ...documento }),
});
const consultaDepositos = z.strictObject({
  usuario,
  objetoVO: z.strictObject({
    ...idsSocio,
    userId: z.number(),
    ...documento,
    tipoLinea: z.literal('DV'),
  }),
});

/** The record of a transfer. Own accounts leave three of its members out. */
const registro = z.strictObject({
  ...idsSocio,
  bancoIdDest: z.union([z.number(), z.string()]).optional(),
  cuentaDestinoId: z.number(),
  cuentaDestinoIdR: z.string(),
  cuentaOrigenId: z.number(),
  cuentaOrigenIdR: z.string(),
  fechaTransferencia: momento,
  fechaTransferenciaDate: dia,
  identificacion: z.string(),
  identificacionDest: z.string(),
  isactive: z.literal('Y'),
  montoTransferir: montoEnTexto,
  nombreTitularDest: z.string().optional(),
  productoDest: z.string(),
  productoOrigen: z.string(),
  tipo: z.string(),
  tipoCuentaDest: z.string().optional(),
  tipoIdentificacion: z.number(),
  tipoIdentificacionDest: z.union([z.number(), z.string()]),
  // An account in another bank has none.
  tipoProductoDest: z.string().optional(),
  tipoProductoOrigen: z.string(),
  tipoR: z.string(),
  origenOperacion: z.literal('APPM'),
});
const transferencia = z.strictObject({ usuario, objetoVO: registro });
/**
 * The record is strict and stays so after `omit`, so a transfer between own accounts that brings
 * one of these three members is refused.
 */
const transferenciaPropia = z.strictObject({
  usuario,
  objetoVO: registro.omit({ bancoIdDest: true, nombreTitularDest: true, tipoCuentaDest: true }),
});

/**
 * The amount is text unless the caller passes another schema. Since the withdrawal variant allows
 * only RT with a number, an RT request with a text amount fits neither branch of its union.
 */
const pedidoDeTarifa = (
  canal: 'APPM' | 'RCMO',
  tipos: ('TR' | 'CN' | 'RT' | 'RC')[],
  montoGiro: z.ZodType<string | number> = montoEnTexto,
) =>
  z.strictObject({
    tipoOperacion: z.literal(5),
    sedpeComisionesDTO: z.strictObject({
      userId: z.number(),
      ...idsSocio,
      canalServicio: z.literal(canal),
      identificacionOrde: z.string(),
      tipoIdentifOrdenane: z.number(),
      tipoTransaccion: z.enum(tipos),
      montoGiro,
      numeroProducto: z.string().optional(),
    }),
    usuario,
  });

/** Money that moves from one account to another, and where it can go. */
export const transferencias = [
  central(8002, consultaDepositos, (_cuerpo, _banco, { socio }) => depositos(socio)),
  directa(
    'transferencia/listar-cuentaso-service',
    consultaDepositos,
    (_cuerpo, _banco, { socio }) => depositos(socio),
  ),
  central(8003, consultaPropia, (_cuerpo, _banco, { socio }) =>
    socio.cuentas.map((cuenta) => ({ ...comoCuenta(socio, cuenta), tipo: 'P' })),
  ),
  central(
    8004,
    z.strictObject({ usuario, objetoVO: z.strictObject({ ...idsSocio, ...documento }) }),
    ({ objetoVO }, banco) => {
      // Searches all members, not just the one in the session, because the money may go to
      // somebody else. An unknown document gives an empty list.
      const socio = conDocumento(banco, objetoVO);
      return socio ? depositos(socio) : [];
    },
  ),
  central(
    8005,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, ...documento, tipoLinea: z.string() }),
    }),
    ({ objetoVO }, banco) => {
      const socio = conDocumento(banco, objetoVO);
      if (!socio) return lista([]);
      const productos = socio.cuentas
        .filter(({ tipoLinea }) => tipoLinea === objetoVO.tipoLinea)
        .map((cuenta) => comoCuenta(socio, cuenta));
      // The name comes back even when no account has the requested `tipoLinea`; an unknown
      // document gets a list without it.
      return { ...lista(productos), objetoVO: { nombreCompleto: socio.usuario.nombre } };
    },
  ),
  central(
    405,
    z.strictObject({ usuario, objetoVO: z.strictObject({ ...idsSocio, mobile: z.string() }) }),
    ({ objetoVO }, banco) => {
      // The mobile number is looked up as a username.
      const socio = banco.socio(objetoVO.mobile);
      if (!socio) throw new Rechazo(404, 'No se encuentran datos de la consulta');
      const { tipoIdentificacion, identificacion, nombre } = socio.usuario;
      return objeto({
        identificationType: tipoIdentificacion,
        identification: identificacion,
        name: nombre,
      });
    },
  ),
  central(
    1006,
    z.union([
      pedidoDeTarifa('APPM', ['TR', 'CN']),
      // A withdrawal asks with a number.
      pedidoDeTarifa('APPM', ['RT'], z.number().positive()),
    ]),
    darTarifa,
  ),
  central(1005, pedidoDeTarifa('RCMO', ['RC']), darTarifa),

  central(8007, transferenciaPropia, ({ objetoVO }, banco, { socio }) =>
    transferir(banco, socio, objetoVO, 0),
  ),
  central(8009, transferencia, ({ objetoVO }, banco, { socio }) =>
    transferir(banco, socio, objetoVO, tarifa.total),
  ),
  central(8010, transferencia, ({ objetoVO }, banco, { socio }) =>
    transferir(banco, socio, objetoVO, tarifa.total),
  ),

  directa(
    'transferencia/listar-service',
    z.strictObject({
      objetoVO: z.strictObject({ ...idsSocio, ...documento, ...rangoDeFechas }),
      usuario,
    }),
    ({ objetoVO }, _banco, { socio }) => {
      const desde = leerFecha(objetoVO.fechaInicial);
      const hasta = leerFecha(objetoVO.fechaFinal);
      const halladas = socio.transferencias.filter(({ fechaTransferencia }) => {
        // The stored date is text written by `fechaHoraDax`, so it has to be parsed before it can
        // be compared.
        const fecha = leerFecha(fechaTransferencia);
        return fecha >= desde && fecha <= hasta;
      });
      if (!halladas.length) throw sinDatos();
      // Transfers are stored oldest first and answered newest first.
      return lista(halladas.toReversed());
    },
  ),
];

/** What a transfer to somebody else costs. */
export const tarifa = { comision: 2500, iva: 475, total: 2975 };

/**
 * Must stay a function declaration: the table above takes it as a value while it is being built,
 * when a `const` down here would not be ready. The amount may be text, so it is converted before
 * the sum: 100000 gives 102,975, where joining texts would not.
 */
function darTarifa({ sedpeComisionesDTO }: { sedpeComisionesDTO: { montoGiro: string | number } }) {
  return {
    resultado: 'OK',
    sedpeComisionesDTO: {
      codigoTarifa: 12,
      montoComision: tarifa.comision,
      montoIva: tarifa.iva,
      montoTotalGiro: Number(sedpeComisionesDTO.montoGiro) + tarifa.total,
    },
  };
}

/**
 * Type and number must both match, as the same number may exist under two types of document.
 */
export const conDocumento = (
  { socios }: Banco,
  documento: { tipoIdentificacion: number; identificacion: string },
) =>
  socios.find(
    ({ usuario }) =>
      usuario.tipoIdentificacion === documento.tipoIdentificacion &&
      usuario.identificacion === documento.identificacion,
  );

const depositos = (socio: Socio) =>
  socio.cuentas
    .filter(({ tipoproducto }) => tipoproducto === 'AV')
    .map((cuenta) => comoCuenta(socio, cuenta));

/**
 * Both ids are the last six digits as a number: 123456789 gives 456789. Two accounts may share
 * them, so transfers find accounts by `numeroProducto`.
 */
const comoCuenta = ({ usuario }: Socio, cuenta: Cuenta) => ({
  id: Number(cuenta.numeroProducto) % 1_000_000,
  prdProductoId: Number(cuenta.numeroProducto) % 1_000_000,
  descripcion: cuenta.nombreLinea,
  numeroProducto: cuenta.numeroProducto,
  identificacion: usuario.identificacion,
  tipoIdentificacion: usuario.tipoIdentificacion,
  tipoLinea: cuenta.tipoLinea,
  nombreCompleto: usuario.nombre,
});

/** Takes an amount and its cost out of an account, or nothing when there is too little in it. */
export function sacar(
  banco: Banco,
  cuenta: Cuenta | undefined,
  { monto, costo, descripcion }: { monto: number; costo: number; descripcion: string },
): void {
  // A missing account is refused just like one with too little money. The balance may be used up
  // entirely: 100,000 with a cost of 2,975 needs 102,975. The check comes before both entries, so
  // a refusal leaves the account untouched.
  if (!cuenta || cuenta.saldo < monto + costo) {
    throw new Rechazo(500, 'La cuenta no permite sobregiro');
  }
  const fecha = banco.ahora();
  asentar(cuenta, { fecha, valor: -monto, descripcion });
  // The cost is an entry of its own with the same date. A transfer between own accounts costs 0
  // and leaves no such entry.
  if (costo) asentar(cuenta, { fecha, valor: -costo, descripcion: 'Tarifa' });
}

/**
 * The order matters: `sacar` throws when it refuses, so nothing is credited or recorded unless the
 * money has left the source.
 */
function transferir(
  banco: Banco,
  socio: Socio,
  orden: Omit<z.output<typeof registro>, 'bancoIdDest' | 'nombreTitularDest' | 'tipoCuentaDest'>,
  costo: number,
) {
  const monto = Number(orden.montoTransferir);
  const fecha = banco.ahora();
  // Only the member's own accounts are searched. If none matches, `sacar` receives undefined and
  // refuses.
  const origen = socio.cuentas.find(
    ({ numeroProducto }) => numeroProducto === orden.productoOrigen,
  );
  sacar(banco, origen, {
    monto,
    costo,
    descripcion: `Transferencia a ${orden.cuentaDestinoIdR}`,
  });
  // Any member's account can be the destination. Spaces around the number are ignored on both
  // sides, while the source has to match exactly.
  const destino = banco.socios
    .flatMap(({ cuentas }) => cuentas)
    .find(({ numeroProducto }) => numeroProducto.trim() === orden.productoDest.trim());
  // An account that nobody here has, such as one in another bank, is no error: the money leaves
  // and the transfer is recorded. The destination receives the amount without the cost.
  if (destino) {
    const descripcion = `Transferencia de ${socio.usuario.nombre}`;
    asentar(destino, { fecha, valor: monto, descripcion });
  }

  // The number counts the sender's own transfers, so it must be worked out before the push: the
  // first is 880001. Two members can have the same number.
  const hecha = {
    estado: 'P',
    estadoR: 'Procesada',
    numOpOrigen: 880_000 + socio.transferencias.length + 1,
    cuentaOrigenIdR: orden.cuentaOrigenIdR,
    productoOrigen: orden.productoOrigen,
    cuentaDestinoIdR: orden.cuentaDestinoIdR,
    productoDest: orden.productoDest,
    montoTransferir: monto,
    fechaTransferencia: fechaHoraDax(fecha),
  };
  socio.transferencias.push(hecha);
  return objeto(hecha);
}
