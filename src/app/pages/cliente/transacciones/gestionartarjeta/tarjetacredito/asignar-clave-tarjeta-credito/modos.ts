/*
 * Describes the three ways to set a credit card's PIN as data, so that one screen can serve them
 * all. Each entry joins a heading, its fields and a service method with the texts for the outcome.
 * An entry is found by the name that came with the card, and a name that isn't there gives
 * undefined.
 */
import type { TextosOperacion } from '../comun/fin-operacion';
import { paginaDetalle } from '../comun/tarjeta-recibida';

export type Campo = 'actual' | 'nueva' | 'confirmacion';

/** In what the three ways to set a card's PIN differ. */
export interface Modo extends TextosOperacion {
  encabezado: string;
  campos: { campo: Campo; label: string }[];
  operacion:
    | 'asignarClaveTarjetaCredito'
    | 'cambiarClaveTarjetaCredito'
    | 'cambiarClaveOlvidoTarjetaCredito';
}

/**
 * Shared by the first PIN and the forgotten one, where there is no current PIN to ask for.
 */
const soloLaNueva: Modo['campos'] = [
  { campo: 'nueva', label: 'Clave tarjeta*' },
  { campo: 'confirmacion', label: 'Confirmar clave tarjeta*' },
];

const textos = (proceso: string, Titulo: string, Mensaje: string): TextosOperacion => ({
  proceso,
  hecha: { Titulo, Mensaje, resumen: 'Resumen', pagina: paginaDetalle },
  pagina: paginaDetalle,
  desconocida:
    'No recibimos respuesta y no sabemos si la clave quedó guardada. Si la tarjeta no la acepta, regístrala de nuevo.',
});

const deCambio = textos(
  'Proceso de cambio de clave de la tarjeta',
  'Cambiar clave',
  'Cambio de clave exitosa',
);

/**
 * The keys are matched letter for letter, and the first starts with a capital although its
 * operacion doesn't. Because satisfies checks the entries without widening them, TipoSolicitud
 * stays the union of these three names. The lookup goes through a Map, so a name such as
 * 'constructor' finds nothing inherited.
 */
const modos = {
  AsignarClaveTarjetaCredito: {
    encabezado: 'ASIGNAR CLAVE',
    campos: soloLaNueva,
    operacion: 'asignarClaveTarjetaCredito',
    ...textos(
      'Proceso de asignación de clave de la tarjeta',
      'Asignar clave',
      'Asignacion de clave exitosa',
    ),
  },
  cambiarClaveTarjetaCredito: {
    encabezado: 'CAMBIAR CLAVE',
    campos: [
      { campo: 'actual', label: 'Clave tarjeta*' },
      { campo: 'nueva', label: 'Nueva clave tarjeta*' },
      { campo: 'confirmacion', label: 'Confirmar nueva clave tarjeta*' },
    ],
    operacion: 'cambiarClaveTarjetaCredito',
    ...deCambio,
  },
  cambiarClaveOlvidoTarjetaCredito: {
    encabezado: 'CAMBIAR CLAVE OLVIDO',
    campos: soloLaNueva,
    operacion: 'cambiarClaveOlvidoTarjetaCredito',
    ...deCambio,
  },
} satisfies Record<string, Modo>;

export type TipoSolicitud = keyof typeof modos;

/** The name comes out of an address, and may be anything. */
export const modoDe = (tipoSolicitud = ''): Modo | undefined =>
  new Map<string, Modo>(Object.entries(modos)).get(tipoSolicitud);
