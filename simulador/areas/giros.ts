/*
 * Handles money orders sent through an agent, against one book, libroCorresponsal. Code 1002 reads
 * the agent's quota, 1003 quotes the total with the fee, 1008 issues the order with its code, and
 * 1009 records the people involved. Code 1007 reads back what 1009 recorded, to offer a sender's
 * earlier beneficiaries. Orders and history are separate lists in the book: 1008 adds to giros,
 * 1009 to historial.
 */
import { randomInt } from 'node:crypto';
import { z } from 'zod';
import { sumarMontos } from '@app/commons/dinero/sumar-montos';
import { fechaHoraDax } from '@app/commons/fecha';
import { central, sinDatos } from '../contrato';
import { libroCorresponsal, sinCupo } from '../datos/corresponsal';
import { dia, idsSocio, lista, movil, objeto, usuario } from '../esquemas';
import { montoEnTexto } from './transferencias';

const agente = { identificacionCorresp: z.string(), tipoIdentifCorresp: z.number() };
/**
 * Codes 1007 and 1009 share these members, so an order is recorded under the same document that
 * later looks it up.
 */
const ordenante = { tipoDocumentoOrdenante: z.literal('1'), documentoOrdenante: z.string() };
/**
 * Code 1003 quotes this fee and 1008 demands the same figures as literals, so changing them here
 * changes both. An order with any other fee fails its schema.
 */
const tarifaGiro = { codigoTarifa: 31, montoComision: 4700, montoIva: 893 };

/** Money orders, which an agent sends for people who need be no members. */
export const giros = [
  central(
    1002,
    z.strictObject({
      tipoOperacion: z.literal(6),
      sedpeCupoCorrespDTO: z.strictObject({
        ...idsSocio,
        isactive: z.literal('Y'),
        ...agente,
        cupoTotal: z.literal(0),
        cupoDisponible: z.literal(0),
        cupoUtilizado: z.literal(0),
      }),
      usuario,
    }),
    (_cuerpo, banco) => {
      const { cupoTotal, cupoDisponible } = banco.libro(libroCorresponsal);
      // The used part is worked out and not read from the book: a total of 1000000 with 400000
      // available gives 600000. The zeros in the body are placeholders that the answer fills in.
      const cupoUtilizado = sumarMontos([cupoTotal, -cupoDisponible]);
      return { resultado: 'OK', sedpeCupoCorrespDTO: { cupoTotal, cupoDisponible, cupoUtilizado } };
    },
  ),

  central(
    1003,
    z.strictObject({
      tipoOperacion: z.literal(5),
      sedpeComisionesDTO: z.strictObject({
        userId: z.number(),
        ...idsSocio,
        ...agente,
        canalServicio: z.literal('APPM'),
        tipoTransaccion: z.literal('GR'),
        montoGiro: montoEnTexto,
      }),
      usuario,
    }),
    ({ sedpeComisionesDTO: { montoGiro } }) => {
      const { montoComision, montoIva } = tarifaGiro;
      // The amount arrives as text and must become a number to be added. An order of 100000 costs
      // 100000 + 4700 + 893 = 105593.
      const montoTotalGiro = sumarMontos([Number(montoGiro), montoComision, montoIva]);
      return { resultado: 'OK', sedpeComisionesDTO: { ...tarifaGiro, montoTotalGiro } };
    },
  ),

  central(
    1007,
    z.strictObject({ objetoVO: z.strictObject({ ...idsSocio, ...ordenante }), usuario }),
    ({ objetoVO }, banco) => {
      // New entries go at the end, and the Map below relies on that. A later entry replaces the
      // value under its key but keeps the key's first place, so entries for A, B and A again give
      // the second A, then B.
      const anteriores = banco
        .libro(libroCorresponsal)
        .historial.filter((giro) => giro.documentoOrdenante === objetoVO.documentoOrdenante);
      // A sender with no earlier orders is told that there is no data, not given an empty list.
      if (!anteriores.length) throw sinDatos();
      // Each beneficiary once, with the latest number.
      return lista([
        ...new Map(anteriores.map((giro) => [giro.documentoBeneficiario, giro])).values(),
      ]);
    },
  ),

  central(
    1008,
    z.strictObject({
      tipoOperacion: z.literal(2),
      sedpeGiroDTO: z.strictObject({
        ...idsSocio,
        canalServicio: z.literal('APPM'),
        codigoComision: z.literal(tarifaGiro.codigoTarifa),
        fechaExpedicion: dia,
        identificacionBene: z.string(),
        identificacionCorresp: z.string(),
        identificacionOrde: z.string(),
        montoComision: z.literal(tarifaGiro.montoComision),
        montoGiro: montoEnTexto,
        montoIva: z.literal(tarifaGiro.montoIva),
        montoTotalGiro: z.number(),
        primerApellido: z.string(),
        primerNombre: z.string(),
        segundoApellido: z.string().optional(),
        segundoNombre: z.string().optional(),
        tipoIdentifBene: z.literal('1'),
        tipoIdentifCorresp: z.number(),
        tipoIdentifOrdenane: z.literal('1'),
        numeroCelularOrde: movil,
        userId: z.number(),
      }),
      usuario,
    }),
    ({ sedpeGiroDTO: { identificacionOrde, identificacionBene, montoGiro } }, banco, { socio }) => {
      const libro = banco.libro(libroCorresponsal);
      const monto = Number(montoGiro);
      // The quota has to accept the amount before anything is recorded. On a refusal no code is
      // drawn and no order is added.
      if (!libro.recibir(monto)) return sinCupo;
      // The upper bound is exclusive, so codes run from 10000000 to 99999999. They have eight
      // digits and no leading zero.
      const codigoOtp = String(randomInt(10_000_000, 100_000_000));
      libro.giros.push({
        codigoOtp,
        ordenante: identificacionOrde,
        beneficiario: identificacionBene,
        monto,
      });
      // The signed-in member is the agent here, so the agent's name stands for the point of sale.
      const nombrePunto = socio.usuario.nombre;
      return { resultado: 'OK', sedpeGiroDTO: { codigoOtp, nombrePunto, identificacionBene } };
    },
  ),

  central(
    1009,
    z.strictObject({
      objetoVO: z.strictObject({
        ...idsSocio,
        estado: z.literal('C'),
        ...ordenante,
        tipoDocumentoBeneficiario: z.literal(''),
        documentoBeneficiario: z.string(),
        numeroCelularOrdenante: movil,
        numeroCelularBeneficiario: z.literal(''),
        valorGiro: montoEnTexto,
        codigoGiro: z.string(),
        primerNombreBeneficiario: z.string(),
        segundoNombreBeneficiario: z.string().optional(),
        primerApellidoBeneficiario: z.string(),
        segundoApellidoBeneficiario: z.string().optional(),
      }),
      usuario,
    }),
    ({ objetoVO }, banco) => {
      // The body is kept whole, so 1007 can hand a beneficiary back with the names that were
      // typed. This leaves the orders and the quota alone.
      banco.libro(libroCorresponsal).historial.push(objetoVO);
      return objeto({ created: fechaHoraDax(banco.ahora()) });
    },
  ),
];
