/*
 * Lists a member's accounts and the movements of one of them. Both operations read the session's
 * member, filter, map the rows to the shape that is sent, and pass through listar, which turns an
 * empty outcome into an error. Figures that depend on the movements or the balance are computed
 * for each answer and not stored, so they follow the account as other operations change it.
 */
import { z } from 'zod';
import { fechaDax } from '@app/commons/fecha';
import type { Asiento, Cuenta } from '../datos/cuenta';
import { central, sinDatos } from '../contrato';
import { documentoInverso, idsSocio, lista, usuario } from '../esquemas';
import { leerFecha, rangoDeFechas } from '../fechas';

const tipoLinea = z.enum(['DV', 'PR', 'CP', 'CV']);

/** A member's products, and what has moved on them. */
export const productos = [
  central(
    3002,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...idsSocio,
        ...documentoInverso,
        // One blank asks for every line.
        tipoLinea: tipoLinea.or(z.literal(' ')),
        esComercio: z.enum(['Y', 'N']),
      }),
    }),
    ({ objetoVO }, _banco, { socio }) =>
      listar(
        socio.cuentas
          .filter((cuenta) => [' ', cuenta.tipoLinea].includes(objetoVO.tipoLinea))
          .map(comoProducto),
      ),
  ),
  central(
    3003,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...idsSocio,
        identificacion: z.string(),
        numeroProducto: z.string(),
        tipoIdentificacion: z.number(),
        tipoLineaProducto: tipoLinea,
        fechaFinal: rangoDeFechas.fechaFinal,
        fechaInicial: rangoDeFechas.fechaInicial,
      }),
    }),
    ({ objetoVO }, _banco, { socio }) => {
      // A number that is not among the member's own accounts is not refused here: it yields no
      // movements, and listar then throws as it does for an empty period.
      const cuenta = socio.cuentas.find((una) => una.numeroProducto === objetoVO.numeroProducto);
      const desde = leerFecha(objetoVO.fechaInicial);
      const hasta = leerFecha(objetoVO.fechaFinal);
      // Both ends of the range are included. The filter makes a new array, so reversing it leaves
      // the account's own book in its order, on which comoProducto relies.
      return listar(
        (cuenta?.movimientos ?? [])
          .filter(({ fecha }) => fecha >= desde && fecha <= hasta)
          .map(comoMovimiento)
          .reverse(),
      );
    },
  ),
];

/** To this back end an empty list is a failure. */
function listar(elementos: unknown[]) {
  // Thrown, not returned, so callers can use the result of listar directly as their answer.
  if (elementos.length === 0) throw sinDatos();
  return lista(elementos);
}

const descripciones = { DV: 'Depósitos', PR: 'Préstamos', CP: 'Cupos', CV: 'Convenios' };

/** A product as the list tells of it. What follows from its book is worked out here. */
export function comoProducto(cuenta: Cuenta) {
  // The movements are taken out so that the book is not sent along, and the conditions so that
  // they can be spread flat. Later spreads win: a figure from segunElLibro replaces a condition of
  // the same name.
  const { condiciones, movimientos, ...datos } = cuenta;
  // The first movement counts as the opening and the last as the latest. With an empty book the
  // three fields taken from them are undefined.
  const [apertura] = movimientos;
  const ultimo = movimientos.at(-1);
  return {
    identificador: Number(cuenta.numeroProducto),
    ...datos,
    descripcionTipoLinea: descripciones[cuenta.tipoLinea],
    ...condiciones,
    ...segunElLibro(cuenta),
    valorApertura: apertura?.valor,
    fechaInicio: apertura && fechaDax(apertura.fecha),
    fechaUltimaTrx: ultimo && fechaDax(ultimo.fecha),
  };
}

function segunElLibro({ tipoLinea, tipoproducto, saldo, movimientos, condiciones }: Cuenta) {
  switch (tipoLinea) {
    case 'DV':
      // Contributions stay as long as the member does.
      return { valorDisponible: tipoproducto === 'AT' ? 0 : saldo };
    case 'PR':
      // The first movement is the opening and not an instalment: a book of 4 movements means 3
      // paid.
      return { cuotasPagadas: movimientos.length - 1 };
    case 'CP':
      // For this line the balance is what has been used. With 5,000,000 approved and a balance of
      // 1,200,000, there is 3,800,000 left.
      return {
        valorUtilizado: saldo,
        valorDisponible: Number(condiciones['valorAprobado']) - saldo,
        saldoCapital: saldo,
      };
    case 'CV':
      return {};
  }
}

/**
 * The sign moves into its own field and the amount becomes absolute: -5000 is sent as '-' and
 * 5000, while zero counts as '+'.
 */
const comoMovimiento = ({ fecha, valor, descripcion }: Asiento) => ({
  tipoMovimiento: valor < 0 ? '-' : '+',
  fechaMovimiento: fechaDax(fecha),
  valor: Math.abs(valor),
  descripcion,
});
