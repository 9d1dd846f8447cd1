import { enFormatoUS } from '../../../../commons/dinero/mostrar-monto';
import type { ListaMensaje, Mensaje } from '../../../../commons/mensajemodal/mensaje';
import type { Comision } from '../../../../services/cliente/giros.service';
import type { CuentaOrigen } from '../../../../services/transferencias/cuentas';

/** The withdrawal as it is quoted and ordered. */
export interface Retiro {
  /** Only shown. */
  canal: string;
  cuenta: CuentaOrigen;
  monto: number;
}

export type Datos = [nombre: string, valor: string][];

export const datosAConfirmar = ({ canal, monto }: Retiro, comision: Comision): Datos => [
  ['Canal Retiro:', canal],
  ['Valor a retirar:', enFormatoUS(monto)],
  ['Tarifa:', enFormatoUS(comision.montoComision)],
  ['Otros conceptos:', enFormatoUS(comision.montoIva)],
];

export const datosDelCodigo = (retiro: Retiro, comision: Comision): Datos => [
  ...datosAConfirmar(retiro, comision),
  ['Total transacción:', enFormatoUS(comision.montoTotalGiro)],
];

/** Gives the code to a member who has left the page that would show it. */
export const mensajeConCodigo = (codigo: string, Lista: ListaMensaje[]): Mensaje => ({
  Tipo: 'Confirmacion',
  Titulo: 'Tu código de retiro:',
  Mensaje: codigo,
  Datos: 'Para continuar con el Retiro, entrega este código en el punto.',
  Lista,
});
