import type { Datos } from '@app/commons/datos';
import {
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { codigoInterno, estaCaido, motivoInterno } from '@app/services/lumira/respuesta-lumira';
import {
  ordenEnDuda,
  sinPrueba,
  type CriterioLumira,
  type FinLumira,
} from '../../comun/fin-lumira';
import { enFormatoUSSinDecimales } from '../../comun/montos';

/** What a member needs in order to claim money that has left their product. */
export interface Debito {
  monto: string;
  idCotizacion?: string;
  lineaAtencion: string;
}

/** What "201" means for a credit is not known, and it must not pass for money that has not arrived. */
const niega = (codigo = ''): boolean => !!codigo && !/20[01]/.test(codigo);

export const abonoEnBilletera: CriterioLumira<true> = {
  // To the partner it is a transfer from the cooperative's own wallet, and may be answered as one.
  prueba: (respuesta) =>
    ['DAXRDE_200', 'DAXTDE_200'].includes(respuesta.codigoRespuesta ?? '') &&
    !codigoInterno(respuesta).includes('201'),
  // Inside is what became of the money: around a "200" an outer refusal proves nothing.
  rechaza: (respuesta) =>
    !estaCaido(respuesta) && niega(codigoInterno(respuesta) || respuesta.codigoRespuesta),
};

/**
 * Only after a plain no, of the partner or of its gateway, is it sure that a second credit does not pay
 * twice. After a 408 the web view may have sent the first one again by itself.
 */
export function esRepetible(abono: FinLumira): boolean {
  if (abono.tipo === 'fallida') return abono.falla.status < 500 && abono.falla.status !== 408;
  return abono.tipo === 'rechazada' && /_[45]\d\d$/.test(abono.respuesta.codigoRespuesta ?? '');
}

const motivo = (respuesta: Partial<RespuestaLumira>) =>
  niega(respuesta.codigoRespuesta) ? respuesta.mensaje : motivoInterno(respuesta);

/** How the credit of the wallet has ended. */
export const contarAbono = (abono: FinLumira): MensajeLumira =>
  abono.tipo === 'hecha'
    ? { Tipo: 'Confirmacion', Mensaje: '¡Transacción exitosa!', Redireccionar: '/lumira' }
    : sinPrueba(abono, {
        rechazada: (respuesta) => errorLumira(motivo(respuesta), '/recargas'),
        desconocida: ordenEnDuda('si tu recarga se realizó'),
      });

const causa = (abono: FinLumira) => contarAbono(abono).Mensaje?.replace(/\.?$/, '.');

const senas = ({ monto, idCotizacion }: Debito): string =>
  enFormatoUSSinDecimales(monto) + (idCotizacion ? `, referencia ${idCotizacion}` : '');

/** Nothing has reached the wallet, and nobody knows whether the money has left the product. */
export const debitoEnDuda = (debito: Debito): MensajeLumira => ({
  Tipo: 'Alerta',
  Mensaje: `La recarga no se completó y no pudimos confirmar si el dinero salió de tu producto (${senas(debito)}). Revisa sus movimientos antes de repetirla y, si salió, llámanos al ${debito.lineaAtencion}.`,
  Redireccionar: '/recargas',
});

/** It holds all that the last window would: the session may time out over it. */
export function preguntaDeRepeticion(
  abono: FinLumira,
  { monto, idCotizacion, lineaAtencion }: Debito,
) {
  const filas: Datos = [
    ['Monto: ', enFormatoUSSinDecimales(monto)],
    ['Referencia: ', String(idCotizacion ?? '')],
  ];
  const texto = `${causa(abono)} El dinero ya salió de tu producto y no se descontará otra vez, pero no llegó a tu billetera. Confirma para terminar la recarga con un código nuevo. Si cancelas, llámanos al ${lineaAtencion}.`;
  return { filas, texto };
}

/** The app cannot take a debit back. Whoever is not told of it would pay a second time. */
export function trasElDebito(abono: FinLumira, debito: Debito): MensajeLumira {
  const fin = contarAbono(abono);
  if (abono.tipo === 'hecha') return fin;
  const llegada =
    abono.tipo === 'rechazada' || esRepetible(abono)
      ? ' y no llegó a tu billetera:'
      : ': si no llega a tu billetera,';
  const Mensaje = `${causa(abono)} El dinero ya salió de tu producto (${senas(debito)})${llegada} llámanos al ${debito.lineaAtencion} antes de repetir la recarga.`;
  return { ...fin, Mensaje };
}
