import type { Lectura } from '@app/commons/respuestas/lectura';
import {
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { esNegada } from '@app/services/lumira/respuesta-lumira';
import { sinPrueba, type Juicio } from '../../comun/juzgar-orden';

const abono: Juicio = {
  // To the partner it is a transfer from the cooperative's own wallet, and may be answered as one.
  hecha: ({ codigoRespuesta }) => ['DAXRDE_200', 'DAXTDE_200'].includes(codigoRespuesta),
  rechazada: ({ mensaje }) => errorLumira(mensaje, '/recargas'),
  duda: 'si tu recarga se realizó',
};

/** Nothing has reached the wallet, and nobody knows whether the money has left the product. */
export const debitoEnDuda = (lineaAtencion: string): MensajeLumira => ({
  Tipo: 'Alerta',
  Mensaje: `La recarga no se completó y no pudimos confirmar si el dinero salió de tu producto. Revisa sus movimientos antes de repetirla y, si salió, llámanos al ${lineaAtencion}.`,
  Redireccionar: '/recargas',
});

/** How the credit of the wallet has ended. */
export function contarAbono(lectura: Lectura<RespuestaLumira>): MensajeLumira {
  if (lectura.ok && abono.hecha(lectura.valor)) {
    return { Tipo: 'Confirmacion', Mensaje: '¡Transacción exitosa!', Redireccionar: '/lumira' };
  }
  return sinPrueba(lectura, abono);
}

/**
 * Whether the partner has credited nothing because of the one-time code. It has no status for that, only
 * words. After any other end a second credit might pay twice.
 */
export function rechazoElCodigo(lectura: Lectura<RespuestaLumira>): boolean {
  if (!lectura.ok || abono.hecha(lectura.valor) || !esNegada(lectura.valor)) return false;
  const texto = lectura.valor.mensaje ?? '';
  return (
    /c[oó]digo|\botp\b/i.test(texto) && /(in|no (es )?)v[aá]lid|incorrect|venci|expir/i.test(texto)
  );
}

export const faltaOtroCodigo: MensajeLumira = {
  Tipo: 'Alerta',
  Mensaje:
    'El código no fue aceptado. El dinero ya salió de tu producto y no se descontará otra vez: te enviaremos un código nuevo para terminar la recarga.',
};

/** The app cannot take a debit back. Whoever is not told of it would pay a second time. */
export function trasElDebito(fin: MensajeLumira, lineaAtencion: string): MensajeLumira {
  if (fin.Tipo === 'Confirmacion') return fin;
  const causa = fin.Mensaje?.replace(/\.?$/, '.');
  const Mensaje = `${causa} El dinero ya salió de tu producto: si no llega a tu billetera, llámanos al ${lineaAtencion} antes de repetir la recarga.`;
  return { ...fin, Mensaje };
}
