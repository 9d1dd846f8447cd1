import type { Datos } from '../datos';
import type { Configuracion } from '../config/configuracion';
import { fallo, sinRed } from '../mensajemodal/mensajes-comunes';
import type { ListaMensaje, Mensaje } from '../mensajemodal/mensaje';
import { sesionTerminada, type Falla } from '../respuestas/falla';

/**
 * An error that leads to a page, whose route is given, once it has been read. When the session has
 * ended it leads to the sign-in.
 */
export function errorHacia(pagina: string, mensaje: Partial<Mensaje>): Mensaje {
  const falla = mensaje.Error as Falla | undefined;
  return {
    Tipo: 'Error',
    Titulo: 'Lo sentimos',
    MetodoNavegacion: 'root',
    NavegarPagina: falla && sesionTerminada(falla) ? 'login' : pagina,
    ...mensaje,
    // Some failures have no text of their own.
    Mensaje: mensaje.Mensaje ?? (falla && fallo(falla).Mensaje),
  };
}

/** The same for a failed call. */
export const falloHacia = (pagina: string, falla: Falla): Mensaje =>
  errorHacia(pagina, { Error: falla, ...(falla.status === 0 && sinRed) });

/** The list that every receipt shows: the cooperative first, the app last. */
export const recibo = (
  { Nombre, OrigenOperacionUsuario }: Configuracion,
  filas: Datos,
): ListaMensaje[] => [
  {
    titulo_lista: 'Resumen de la transacción',
    datos: [['Entidad: ', Nombre], ...filas, ['Origen: ', OrigenOperacionUsuario]].map(
      ([titulo_dato = '', informacion_dato = '']) => ({ titulo_dato, informacion_dato }),
    ),
  },
];
