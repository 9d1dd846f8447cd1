import type { Configuracion } from '../../../../commons/config/configuracion';
import type { ListaMensaje, Mensaje } from '../../../../commons/mensajemodal/mensaje';
import { sesionTerminada, type Falla } from '../../../../commons/respuestas/falla';

/**
 * An error that leads to a page, whose route is given, once it has been read. When the session has
 * ended it leads to the sign-in.
 */
export const errorHacia = (pagina: string, mensaje: Partial<Mensaje>): Mensaje => ({
  Tipo: 'Error',
  Titulo: 'Lo sentimos',
  MetodoNavegacion: 'root',
  NavegarPagina: mensaje.Error && sesionTerminada(mensaje.Error as Falla) ? 'login' : pagina,
  ...mensaje,
});

export const sinRed = {
  Mensaje: 'Esta aplicación solo funciona con una conexión a internet.',
  Datos: 'Revisa el dispositivo e intenta de nuevo',
};

/** A list that could not be read. Without a network nobody knows whether it is empty. */
export const listaSinLeer = (pagina: string, falla: Falla, siNoHay?: string): Mensaje =>
  errorHacia(pagina, {
    Error: falla,
    ...(falla.status === 0 ? sinRed : { Mensaje: siNoHay }),
  });

/** The list that every receipt shows: the cooperative first, the app last. */
export const recibo = (
  { Nombre, OrigenOperacionUsuario }: Configuracion,
  filas: [titulo: string, valor: string][],
): ListaMensaje[] => [
  {
    titulo_lista: 'Resumen de la transacción',
    datos: [['Entidad: ', Nombre], ...filas, ['Origen: ', OrigenOperacionUsuario]].map(
      ([titulo_dato = '', informacion_dato = '']) => ({ titulo_dato, informacion_dato }),
    ),
  },
];
