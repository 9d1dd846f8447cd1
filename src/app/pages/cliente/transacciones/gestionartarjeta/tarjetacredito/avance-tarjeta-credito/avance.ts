/*
 * Turns the advance form into the order that the service takes, and holds the words for how it
 * ends. A form is accepted whole or not at all, so the page needs just one check before sending.
 */
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import type {
  Avance,
  CuentaDeAvance,
} from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import type { TextosOperacion } from '../comun/fin-operacion';
import { vencimientoDe } from '../comun/meses';
import { paginaDetalle, paginaLista } from '../comun/tarjeta-recibida';

/** The form as it stands on the screen. */
export interface FormularioAvance {
  monto: string;
  numCuotas: string;
  mes?: string;
  anio?: number;
  codigoSeguridad: string;
  destino?: CuentaDeAvance;
  observaciones: string;
}

export const largoCodigo = 4;

/**
 * A whole number above zero, with leading zeros allowed: '012' passes and is later sent as 12,
 * while '', '0', '-3' and '1.5' don't.
 */
export const sonCuotas = (texto: string): boolean => /^0*[1-9]\d*$/.test(texto);

/** The advance that the form asks for; absent while something is missing or wrong. */
export function leerAvance(formulario: FormularioAvance): Avance | undefined {
  const { numCuotas, mes, anio, codigoSeguridad, destino, observaciones } = formulario;
  const monto = montoAEnviar(formulario.monto);
  // Remarks are required like the rest, so empty text stops the advance.
  if (!monto || !mes || !anio || !destino || !observaciones) return undefined;
  if (!sonCuotas(numCuotas) || codigoSeguridad.length !== largoCodigo) return undefined;
  // The year comes before the month: 2030 and 'Diciembre' give '3012'.
  const vencimiento = vencimientoDe(anio, mes);
  return { monto, cuotas: Number(numCuotas), vencimiento, codigoSeguridad, destino, observaciones };
}

export const textosAvance: TextosOperacion = {
  proceso: 'Procesando avance',
  hecha: {
    Titulo: '¡Avance Exitoso!',
    Mensaje: 'El avance se realizó de forma exitosa.',
    resumen: 'Resumen del avance',
    pagina: paginaLista,
  },
  pagina: paginaDetalle,
  desconocida:
    'No recibimos respuesta y no sabemos si el avance se realizó. Antes de repetirlo, búscalo en los movimientos de la tarjeta.',
};
