import type { Datos } from '@app/commons/datos';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import type { Comision } from '@app/commons/ordenes/comision';
import type { Falla } from '@app/commons/respuestas/falla';
import { filasTarifa } from '@app/components/cobros/tarifa';
import { filasCompra } from '@app/components/cobros/textos';
import type { Cobro } from '@app/services/transacciones/cobro';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { nombreComercial } from '@app/components/elegir-cuenta/nombre-cuenta';
import type { Pago } from './pago-de-cobro';

/** In what paying a scanned charge differs from paying one of the list. */
export interface ClaseDePago {
  /** When the fee is asked for: for the amount alone, or with the chosen account. */
  cotiza: 'al abrir' | 'al continuar';
  botones: Record<'editar' | 'cancelar', string>;
  sinCobro: (falla: Falla) => Mensaje;
  /** Where the member is led when their accounts can't be read. */
  salidaSinCuentas: string;
  /** Which record is written back: the one just read, or the one that the page was handed. */
  aPagar: (leido: Cobro, recibido: Cobro) => Cobro;
  aTransferir: Pago['aTransferir'];
}

/** What the back end has told of a purchase. Nothing of a QR code's own text is in it. */
export interface Compra {
  cobro: Cobro;
  cuentas: CuentaOrigen[];
  comision?: Comision;
}

export const textoCuenta = (cuenta: CuentaOrigen): string =>
  `${nombreComercial(cuenta)} - ${cuenta.numeroProducto}`;

/** The fee stands in the step that follows its quote. */
export function filasPago({ cotiza }: ClaseDePago, compra?: Compra, cuenta?: CuentaOrigen): Datos {
  if (!compra) return [];
  const conTarifa = cotiza === 'al abrir' ? !cuenta : !!cuenta;
  const filas: Datos = [
    ['Larimbo comercio:', compra.cobro.cuentaDestinoIdR ?? ''],
    ...filasCompra(compra.cobro),
    ...(conTarifa ? filasTarifa(compra.comision) : []),
  ];
  if (!cuenta) return filas;
  const origen = `${nombreComercial(cuenta)} - ${ultimosCuatro(cuenta.numeroProducto)}`;
  return [...filas, ['Número cuenta:', origen]];
}
