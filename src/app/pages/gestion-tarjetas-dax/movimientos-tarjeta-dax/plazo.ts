/*
 * Has the calculations and messages behind a change of instalments, apart from the component's
 * state. It builds the counts to choose from and the rows of an open movement, then judges the
 * back end's answer and words the result.
 */
import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { alertaDeFalla } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { hechaSiDiceOK, juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { LineaDax } from '@app/models/linea-dax';
import type { MovimientoDax } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';

/** From one instalment to as many as the line allows. */
export const crearListaCuotas = ({ plazo }: LineaDax): number[] =>
  Array.from({ length: Number(plazo) }, (_, lugar) => lugar + 1);

/**
 * Missing figures count as 0 and the result never drops below it: a term of 12 with 3 billed
 * leaves 9, while a term of 2 with 3 billed leaves 0.
 */
const calcularCuotasPendientes = ({ plazo, cuotasFacturadas }: MovimientoDax): number =>
  Math.max(Number(plazo ?? 0) - Number(cuotasFacturadas ?? 0), 0);

/**
 * The date serves as the label of the first row. The monthly instalment is shown as it came, not
 * worked out from the term.
 */
export const filasDe = (movimiento: MovimientoDax): Datos => [
  [movimiento.fechaMovimiento ?? '', enFormatoUS(movimiento.valor)],
  ['Plazo', String(movimiento.plazo ?? '')],
  ['Cuotas pendientes', String(calcularCuotasPendientes(movimiento))],
  ['Cuota mensual', enFormatoUS(movimiento.valorCuota)],
];

/**
 * The operation number may be absent from an accepted answer.
 */
type RespuestaCambio = Respuesta<Partial<Pick<MovimientoDax, 'numeroOperacion'>>>;

export const juzgarCambio = (lectura: Lectura<RespuestaCambio>): Veredicto<RespuestaCambio> =>
  juzgarOrden<RespuestaCambio, RespuestaCambio>(lectura, hechaSiDiceOK);

/** Tells how a change of instalments ended. Only a lost answer leads away, to read the line anew. */
export const contarCambio = (veredicto: Veredicto<RespuestaCambio>): Mensaje =>
  contarFin(veredicto, {
    pagina: 'gestionar-trj-Dax',
    // Without an operation number the sentence simply ends after N°. MetodoNavegacion is set to
    // undefined explicitly, as a success stays on the page.
    hecha: ({ objetoVO }) => ({
      Titulo: '¡Actualización Exitosa!',
      Mensaje: `Se realizó la modificación del plazo de forma exitosa con número de modificación N° ${objetoVO?.numeroOperacion ?? ''}`,
      MetodoNavegacion: undefined,
    }),
    desconocida:
      'No recibimos respuesta y no sabemos si el plazo cambió. Abre de nuevo la tarjeta y míralo en sus movimientos.',
    fallida: alertaDeFalla,
  });
