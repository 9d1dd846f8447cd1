import type { Configuracion } from '@app/commons/config/configuracion';
import type { CuentaLumira } from '@app/models/cuenta-lumira.model';
import type { Usuario } from '@app/models/usuario';
import type { Cobro } from '@app/services/transacciones/cobro';

// What one phone shows and another one scans. Other versions of the app read these texts too, field
// by field, and know of no escaping.

/** The text of the QR code by which a merchant asks for a sale's money. */
export const qrDeVenta = (cuenta: CuentaLumira, monto: string, cobro: Cobro): string =>
  [cuenta.numCuentadestinoLiquidacion, cuenta.created, monto, cobro.ibktrnTransfLumiraId].join('|');

/** Anybody can print such a code: only its key is used, to ask the back end for the charge. */
export function leerQrDeVenta(texto: string): Partial<Cobro> {
  const [productoDest, fechaTransferencia, montoTransferir, clave] = texto.split('|');
  return { montoTransferir, fechaTransferencia, productoDest, ibktrnTransfLumiraId: clave };
}

/** The text of the QR code by which a buyer tells a merchant who they are. It is never logged. */
export const qrDeComprador = (
  { mobile, nombre, identificacion }: Usuario,
  { CodigoPais, OrgUUID }: Pick<Configuracion, 'CodigoPais' | 'OrgUUID'>,
): string => [CodigoPais, mobile, '0001', nombre, identificacion, OrgUUID].join(':');

/** The buyer's identification in it, when that is one that can be charged. */
export const leerQrDeComprador = (texto: string): string | undefined =>
  identificacionValida(texto.split(':')[4]);

export const identificacionValida = (identificacion?: string): string | undefined =>
  Number(identificacion) > 0 ? identificacion : undefined;
