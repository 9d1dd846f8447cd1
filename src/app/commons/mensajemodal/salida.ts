/*
 * Turns a window's record into the step that follows it. Both buttons share `salida`, each with
 * its own method and page; where the method names no destination, `segunLaSesion` looks whether
 * the text tells of an ended session.
 */
import type { Parametros } from '../config/app-config';
import type { Mensaje } from './mensaje';

/** What follows when a message window closes. */
export type Salida =
  { accion: 'quedarse' } | { accion: 'root' | 'push'; pagina: string; parametros?: Parametros };

/** Texts that tell, exactly as they stand here, that the session has ended. */
const sesionTerminada = {
  sinError: [
    ' Tú sesión no es permitida ',
    ' Esta sesión ha finalizado, está activa en otro dispositivo.',
    'Tu sesión ha expirado.',
  ],
  conError: [
    ' Tú sesión no es permitida ',
    ' Tú sesión ha expirado ',
    'Tú sesión ha expirado.',
    'No se encontró sesión activa, debes volver a ingresar.',
    'Las credenciales expiraron, debes salir y reingresar a la aplicación.',
    'Se acabo de presentar un error desconocido.',
    'Esta sesión ha finalizado, está activa en otro dispositivo.',
  ],
};

/** Whether a text is one of them, with an error or without. */
export const diceSesionTerminada = (texto = ''): boolean =>
  [...sesionTerminada.sinError, ...sesionTerminada.conError].includes(texto);

/** Where the main button of a window leads. */
export const salidaPrincipal = (ventana: Mensaje): Salida =>
  salida(ventana, ventana.MetodoNavegacion, ventana.NavegarPagina);

/**
 * `Parametros` and the text come from the same record as for the main button, so both buttons pass
 * on the same parameters.
 */
export const salidaExtra = (ventana: Mensaje): Salida =>
  salida(ventana, ventana.MetodoNavegacionExtra, ventana.NavegarPaginaExtra);

function salida(
  ventana: Mensaje,
  metodo: Mensaje['MetodoNavegacion'],
  pagina: string | undefined,
): Salida {
  // Chooses the list of texts. An empty record as `Error` counts as an error too.
  const conError = ventana.Error !== undefined && ventana.Error !== null;
  switch (metodo) {
    case 'root':
    case 'push':
      // A method without a page only closes, and the text is not looked at.
      if (pagina === undefined) return { accion: 'quedarse' };
      return { accion: metodo, pagina, parametros: ventana.Parametros };
    case 'pop':
      // With an error the window just closes, even if its text tells of an ended session; without
      // one the text still decides.
      return conError ? { accion: 'quedarse' } : segunLaSesion(ventana, conError);
    case undefined:
      return segunLaSesion(ventana, conError);
  }
}

function segunLaSesion({ Mensaje = '' }: Mensaje, conError: boolean): Salida {
  const textos = conError ? sesionTerminada.conError : sesionTerminada.sinError;
  // The comparison is exact, with accents, full stops and outer spaces. A missing text becomes '',
  // which is in neither list, so the window only closes.
  return textos.includes(Mensaje) ? { accion: 'root', pagina: 'login' } : { accion: 'quedarse' };
}
