/*
 * Decides what a member can do with a credit card, as a list of buttons in the order they are
 * shown. An action either opens a page or changes the card's state through a service call, and the
 * latter brings its question and all its result texts along. The detail page draws the list from
 * validarEstado and carries out what is chosen.
 */
import type { TarjetaCredito } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import type { TipoSolicitud } from '../asignar-clave-tarjeta-credito/modos';
import type { TextosOperacion } from '../comun/fin-operacion';
import { paginaLista } from '../comun/tarjeta-recibida';

interface Boton {
  texto: string;
  /** It waits for no other order. */
  urgente?: boolean;
}

/** Leads to a page of its own. */
interface Enlace extends Boton {
  abre: string;
  tipoSolicitud?: TipoSolicitud;
}

/** Is carried out on the card's detail, after a yes. */
export interface CambioDeEstado extends Boton, TextosOperacion {
  pregunta: string;
  /**
   * Names the method of the service that the detail page calls, so both must change together.
   */
  operacion: 'activarTarjetaCredito' | 'bloquearTarjetaCredito';
}

/**
 * The detail page tells the two apart by the presence of operacion, so a link must never have that
 * field.
 */
export type Accion = Enlace | CambioDeEstado;

const activar: CambioDeEstado = {
  texto: 'Activar tarjeta',
  pregunta: '¿Ya tienes la tarjeta contigo y deseas activarla?',
  operacion: 'activarTarjetaCredito',
  proceso: 'Proceso de activación de la tarjeta',
  hecha: {
    Titulo: '¡Activación Exitosa!',
    Mensaje: 'Activación de tarjeta exitosa',
    resumen: 'Resumen de la activación',
    pagina: paginaLista,
  },
  pagina: paginaLista,
  desconocida:
    'No recibimos respuesta y no sabemos si la tarjeta quedó activa. Mira su estado en la lista.',
};

/**
 * Being urgent, it goes out through ordenarSinTurno, where an activation goes through ordenar.
 */
const bloquear: CambioDeEstado = {
  texto: 'Bloquear tarjeta',
  urgente: true,
  pregunta: '¿Deseas bloquear la tarjeta? No podrás desbloquearla desde la app.',
  operacion: 'bloquearTarjetaCredito',
  proceso: 'Proceso de bloqueo de la tarjeta',
  hecha: {
    Titulo: '¡Bloqueo Exitoso!',
    Mensaje: 'Bloqueo de tarjeta exitosa',
    resumen: 'Resumen de bloqueo',
    pagina: paginaLista,
  },
  pagina: paginaLista,
  desconocida:
    'No recibimos respuesta y no sabemos si la tarjeta quedó bloqueada. Mira su estado en la lista.',
};

const clave = (texto: string, tipoSolicitud: TipoSolicitud): Enlace => ({
  texto,
  abre: 'ClavesTarjetaCredito',
  tipoSolicitud,
});

const siempre: Enlace[] = [
  { texto: 'Movimientos', abre: 'MovimientosTarjetaCredito' },
  { texto: 'Solicitar avance', abre: 'AvanceTarjetaCredito' },
];

/** What can be done with a card in its state. */
export function validarEstado({ estado, snClave }: TarjetaCredito): Accion[] {
  // This test comes first, so a card in state P is offered no key and no block, whatever its
  // snClave says.
  if (estado === 'P') return [activar, ...siempre];
  // Only an explicit false means that there is no key yet. When snClave is absent, the card gets
  // the buttons to change or recover one.
  if (snClave === false)
    return [clave('Asignar clave', 'AsignarClaveTarjetaCredito'), ...siempre, bloquear];
  return [
    ...siempre,
    clave('Cambiar clave', 'cambiarClaveTarjetaCredito'),
    clave('Olvidé mi clave', 'cambiarClaveOlvidoTarjetaCredito'),
    bloquear,
  ];
}
