/*
 * Accepts a text message and appends it to the bank's mailbox, where other code can read it by
 * passing the same abrirBuzon function to `libro`; nothing is really sent.
 */
import { z } from 'zod';
import { directa } from '../contrato';
import { usuario } from '../esquemas';

/** The text messages that have been sent. */
export const abrirBuzon = (): { destino: string; asunto: string; mensaje: string }[] => [];

export const sms = [
  directa(
    'envios-sms/mensajes-service',
    z.strictObject({ destino: z.string(), asunto: z.string(), mensaje: z.string(), usuario }),
    ({ destino, asunto, mensaje }, banco) => {
      banco.libro(abrirBuzon).push({ destino, asunto, mensaje });
      return { resultado: 'OK' };
    },
  ),
];
