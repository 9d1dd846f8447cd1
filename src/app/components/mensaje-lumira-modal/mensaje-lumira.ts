import type { Datos } from '@app/commons/datos';
import type { ListaMensaje } from '@app/commons/mensajemodal/mensaje';

/** What one of the wallet's windows shows, and where it leads. */
export interface MensajeLumira {
  /** Chooses the picture. "Carga" has no button. */
  Tipo: 'Carga' | 'Alerta' | 'Info' | 'Confirmacion' | 'ConfirmacionSms' | 'Error' | 'Crear';
  /** Only for screen readers: the wallet's logo stands in its place. */
  Titulo?: string;
  Mensaje?: string;
  /**
   * "Mensaje", also when left out, has the picture; "Detalle" has the list; "Completo" has both;
   * "Informacion" has the list and asks to confirm it.
   */
  Ventana?: 'Mensaje' | 'Mensaje_confirma' | 'Detalle' | 'Completo' | 'Informacion';
  Lista?: ListaMensaje;
  /** The page that replaces all others once the member has closed the window. */
  Redireccionar?: string;
}

export const listaLumira = (filas: Datos, titulo_lista = ''): ListaMensaje => ({
  titulo_lista,
  datos: filas.map(([titulo_dato, informacion_dato]) => ({ titulo_dato, informacion_dato })),
});

/** What the partner says of a refusal. It does not always say something. */
export const errorLumira = (texto?: string | null, Redireccionar?: string): MensajeLumira => ({
  Tipo: 'Error',
  Titulo: 'Hubo un problema',
  Mensaje: texto || 'Se ha producido un error',
  Redireccionar,
});

/** A request that has failed on its way. */
export const errorDeTransporte = errorLumira('Operación no autorizada', '/home');

/** The receipt of a movement. */
export const resumenLumira = (filas: Datos): MensajeLumira => ({
  Tipo: 'Info',
  Ventana: 'Detalle',
  Lista: listaLumira(filas, 'TRANSACCIÓN EXITOSA'),
  Redireccionar: '/lumira',
});
