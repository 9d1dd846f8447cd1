/*
 * Lists the mobile operators and sells airtime, paid from the member's first account through
 * sacar, the same withdrawal step and fee that transfers use. The operator codes in the list and
 * in the purchase schema must agree, or a listed operator could not be bought from.
 */
import { z } from 'zod';
import { central } from '../contrato';
import { idsSocio, lista, movil, usuario } from '../esquemas';
import { montoEnTexto, sacar, tarifa } from './transferencias';

/** Airtime for mobile phones. */
export const recargas = [
  central(
    501,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, adReferenceId: z.literal('800730') }),
    }),
    () =>
      lista([
        { name: 'Ondacel', value: 'OND' },
        { name: 'Móvil Andina', value: 'MAN' },
        { name: 'Telesierra', value: 'TSI' },
      ]),
  ),
  central(
    8012,
    z.strictObject({
      cuerpo: z.strictObject({
        destino: z.strictObject({
          linea: movil,
          referenciaExterna: z.literal(1506628654817),
          valor: montoEnTexto,
        }),
        servicio: z.strictObject({ operador: z.enum(['OND', 'MAN', 'TSI']) }),
      }),
      usuario,
    }),
    ({ cuerpo: { destino } }, banco, { socio }) => {
      // The request names no account: the first one pays.
      const [cuenta] = socio.cuentas;
      sacar(banco, cuenta, {
        monto: Number(destino.valor),
        costo: tarifa.total,
        descripcion: `Recarga celular ${destino.linea}`,
      });
      // Read after the withdrawal, so the number reflects the book as sacar left it: 12 movements
      // give 770012. The assertion counts on sacar not returning normally when there is no
      // account.
      return { resultado: 'OK', numeroOperacion: 770_000 + cuenta!.movimientos.length };
    },
  ),
];
