import type { Monto } from '../../commons/dinero/mostrar-monto';
import type { Mensaje } from '../../commons/mensajemodal/mensaje';
import { rechazado } from '../../commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '../../commons/ordenes/mensajes';
import { MiCurrencyPipe } from '../../pipes/mi-currency.pipe';
import type { Cobro } from '../../services/transacciones/cobro';
import type { Datos } from '../datos-confirmar/datos-confirmar';

const montos = new MiCurrencyPipe();

/** "$1,500,000.00". */
export const pesos = (monto: Monto): string => `$${montos.transform(monto)}`;

/** As the back end tells it. */
export const fechaDe = ({ fechaTransferencia }: Cobro): string => String(fechaTransferencia ?? '');

export const filasCompra = (cobro: Cobro): Datos => [
  ['Fecha y hora de la compra:', fechaDe(cobro)],
  ['Valor compra:', pesos(cobro.montoTransferir)],
];

export const sinLector = rechazado('El lector de código QR no esta disponible en este momento.');

export const sinCelular = (pagina: string): Mensaje =>
  errorHacia(pagina, {
    Mensaje:
      'No existe un número de telefono móvil registrado en esta cuenta, por favor actualiza tus datos en la sucursal digital.',
  });
