import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import type { ListaMensaje, Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import type { Cotizada } from '../comun/cotizar-y-ordenar';

/** The withdrawal as it is quoted and ordered. */
export interface Retiro {
  /** Only shown. */
  canal: string;
  cuenta: CuentaOrigen;
  monto: number;
}

export const datosAConfirmar = ({ canal, monto, comision }: Cotizada<Retiro>): Datos => [
  ['Canal Retiro:', canal],
  ['Valor a retirar:', enFormatoUS(monto)],
  ['Tarifa:', enFormatoUS(comision.montoComision)],
  ['Otros conceptos:', enFormatoUS(comision.montoIva)],
];

export const datosDelCodigo = (retiro: Cotizada<Retiro>): Datos => [
  ...datosAConfirmar(retiro),
  ['Total transacción:', enFormatoUS(retiro.comision.montoTotalGiro)],
];

/** Gives the code to a member who has left the page that would show it. */
export const mensajeConCodigo = (codigo: string, Lista: ListaMensaje[]): Mensaje => ({
  Tipo: 'Confirmacion',
  Titulo: 'Tu código de retiro:',
  Mensaje: codigo,
  Datos: 'Para continuar con el Retiro, entrega este código en el punto.',
  Lista,
});
