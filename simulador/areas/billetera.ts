import { z } from 'zod';
import { billetera } from '../contrato';

export const clienteBilletera = [
  billetera(
    'DAXCCL',
    z.strictObject({ tipo: z.literal('CELULAR'), identificador: z.string().startsWith('(+57)') }),
    ({ identificador }, banco) => {
      const cliente = banco.socio(identificador.replace('(+57)', ''))?.billetera;
      return cliente
        ? {
            codigoRespuesta: 'DAXCCL_200',
            mensaje: 'Transacción exitosa',
            data: JSON.stringify(cliente),
          }
        : { codigoRespuesta: 'DAXCCL_404', mensaje: 'Cliente no encontrado', data: '' };
    },
  ),
];
