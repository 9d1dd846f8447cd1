/*
 * Takes an agent's cash deposit through three requests: find the member by document, list the
 * deposits that can receive it, and credit one. Each request looks the member up again from the
 * document it carries, so none relies on what an earlier one found. The member who receives comes
 * from `conDocumento`, while the `socio` given to the last handler is the agent.
 */
import { z } from 'zod';
import type { Banco } from '../banco';
import { central } from '../contrato';
import { libroCorresponsal, sinCupo } from '../datos/corresponsal';
import { asentar } from '../datos/cuenta';
import { documento, idsSocio, lista, movil, usuario } from '../esquemas';
import { conDocumento, montoEnTexto, tarifa } from './transferencias';

const partes = z.strictObject({
  ...idsSocio,
  tipoIdentificacionPDA: z.number(),
  identificacionPDA: z.string(),
  ...documento,
});

/**
 * Only accounts of type `AV` count. An unknown document gives an empty list, so callers treat it
 * like a member without deposits.
 */
const depositosDe = (banco: Banco, documento: z.output<typeof partes>) =>
  conDocumento(banco, documento)?.cuentas.filter(({ tipoproducto }) => tipoproducto === 'AV') ?? [];

/** Cash that an agent pays into a member's deposit. */
export const cargas = [
  central(7001, z.strictObject({ usuario, objetoVO: partes }), ({ objetoVO }, banco) => {
    const socio = conDocumento(banco, objetoVO)?.usuario;
    if (!socio) return { resultado: 'ERROR', mensajeError: 'El cliente no existe.' };
    // The first two words are taken: `Ana María` gives both names, and a single word leaves the
    // second undefined.
    const [primerNombre, segundoNombre] = socio.nombres.split(' ');
    const [primerApellido, segundoApellido] = socio.apellidos.split(' ');
    return {
      resultado: 'OK',
      cliente: {
        telefonoMovil: socio.mobile,
        primerNombre,
        segundoNombre,
        primerApellido,
        segundoApellido,
      },
    };
  }),

  central(
    7002,
    z.strictObject({ usuario, objetoVO: partes.extend({ tipoLinea: z.literal('DV') }) }),
    ({ objetoVO }, banco) => {
      const depositos = depositosDe(banco, objetoVO).map(
        ({ numeroProducto, tipoLinea, nombreLinea }) => ({
          numeroProducto,
          tipoLinea,
          nombreLinea,
        }),
      );
      if (!depositos.length) return { mensajeError: '' };
      const { tipoIdentificacion, identificacion } = objetoVO;
      return { ...lista(depositos), objetoVO: { tipoIdentificacion, identificacion } };
    },
  ),

  central(
    7005,
    z.strictObject({
      usuario,
      objetoVO: partes.extend({
        tipoOperacion: z.literal('CN'),
        tipoLinea: z.literal('DV'),
        numeroProducto: z.string(),
        monto: montoEnTexto,
        identDepositante: z.string().regex(/^\d{1,15}$/),
        celularDepositante: movil,
        numeroOperacionExt: z.literal(''),
        origenOperacion: z.literal('APPM'),
      }),
    }),
    ({ objetoVO }, banco, { socio: { usuario: agente } }) => {
      // The search covers the `AV` accounts of the member named in the request, so the number of
      // another kind of account, or of someone else's, gives `PRD01`.
      const cuenta = depositosDe(banco, objetoVO).find(
        ({ numeroProducto }) => numeroProducto === objetoVO.numeroProducto,
      );
      if (!cuenta) return { codigoError: 'PRD01', mensajeError: 'El depósito no existe.' };
      const valor = Number(objetoVO.monto);
      // Has to come before `asentar`: when the ledger does not take the amount, the request ends
      // with `sinCupo` and the deposit is not credited.
      if (!banco.libro(libroCorresponsal).recibir(valor)) return sinCupo;
      // The depositor pays the fee, in cash.
      asentar(cuenta, { fecha: banco.ahora(), valor, descripcion: `Carga en ${agente.nombre}` });
      // The operation number is 660000 plus the entries that the deposit holds by now, so with 5
      // of them it is 660005.
      return {
        resultado: 'OK',
        numeroOperacion: 660_000 + cuenta.movimientos.length,
        objetoVO: { nombrePunto: agente.nombre, comision: tarifa.comision, iva: tarifa.iva },
      };
    },
  ),
];
