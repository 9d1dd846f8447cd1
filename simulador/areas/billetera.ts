/*
 * Looks a wallet up by phone number and gives its record as JSON text, or a 404 code with empty
 * data; both answers are built here because `servicioLumira` would put an object inside the data
 * of a refusal.
 */
import { z } from 'zod';
import { billetera } from '../contrato';
import { billeteras, registroDe } from '../datos/billeteras';

export const clienteBilletera = [
  billetera(
    'DAXCCL',
    z.strictObject({ tipo: z.literal('CELULAR'), identificador: z.string().startsWith('(+57)') }),
    ({ identificador }, banco) => {
      const cliente = banco.libro(billeteras).deCelular(identificador);
      return cliente
        ? {
            codigoRespuesta: 'DAXCCL_200',
            mensaje: 'Transacción exitosa',
            data: JSON.stringify(registroDe(cliente)),
          }
        : { codigoRespuesta: 'DAXCCL_404', mensaje: 'Cliente no encontrado', data: '' };
    },
  ),
];
