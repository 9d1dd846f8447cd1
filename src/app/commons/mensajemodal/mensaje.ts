import type { Parametros } from '../config/app-config';

export type TipoMensaje = 'Carga' | 'Alerta' | 'Confirmacion' | 'Error';

/** What a message window shows, and where it leads. */
export interface Mensaje {
  Tipo: TipoMensaje;
  Titulo?: string;
  Mensaje?: string;
  /** A second text under the first. */
  Datos?: string;
  /** Lists of details, such as a receipt. */
  Lista?: ListaMensaje[];
  /** A picture other than the kind's own. */
  Imagen?: string;
  /** "Aceptar" when left out. */
  Titulo_btn?: string;
  /**
   * "root" replaces all pages with `NavegarPagina`, "push" opens it over the present one, "pop" only
   * closes. When left out the window closes, and leads to `login` if it tells of an ended session.
   */
  MetodoNavegacion?: 'root' | 'push' | 'pop';
  NavegarPagina?: string;
  Parametros?: Parametros;
  /** Given, whatever its value, it adds a second button. */
  Boton_extra?: unknown;
  Titulo_btnExtra?: string;
  MetodoNavegacionExtra?: 'root' | 'push' | 'pop';
  NavegarPaginaExtra?: string;
  /** The failed call that the message tells of. It may choose the text. */
  Error?: unknown;
}

export interface ListaMensaje {
  titulo_lista: string;
  datos: { titulo_dato: string; informacion_dato: string }[];
}

export const imagenes: Record<TipoMensaje, string> = {
  Carga: 'assets/img/base_app/loading.gif',
  Alerta: 'assets/img/base_app/Mensaje/icono_alerta.svg',
  Confirmacion: 'assets/img/base_app/Mensaje/icono_correcto.svg',
  Error: 'assets/img/base_app/Mensaje/icono_error.svg',
};

/** The message as its window shows it: with the texts of a failed call, and the kind's picture. */
export function armarMensaje(mensaje: Mensaje): Mensaje {
  const imagen = mensaje.Imagen ?? imagenes[mensaje.Tipo];
  return { ...mensaje, ...textosDeFalla(mensaje), Imagen: imagen };
}

export const sinServicio = 'En este momento no tenemos servicio. Inténtalo nuevamente por favor.';
const generico = {
  Mensaje: 'Al parecer se ha presentado un error.',
  Datos:
    'Por favor cierra y abre nuevamentente la aplicación, si el error continúa comunícate con uno de nuestros asesores.',
};

function textosDeFalla({ Error: falla, Mensaje, MetodoNavegacion }: Mensaje): Partial<Mensaje> {
  if (falla === undefined || falla === null) return {};
  const { status, error: cuerpo } = falla as { status?: number; error?: unknown };
  const texto = textoDelCuerpo(cuerpo);
  const esPagina = texto?.startsWith('<!doctype html>');
  switch (status) {
    case 0:
      return Mensaje === undefined ? generico : {};
    case 400:
    case 401:
    case 404:
    case 405:
      if (texto === undefined) return generico;
      return { Mensaje: esPagina ? sinServicio : texto };
    case 406:
      return {
        ...(texto === undefined ? generico : { Mensaje: esPagina ? sesionEnOtroEquipo : texto }),
        NavegarPagina: 'login',
        // No page stays open beneath the sign-in page.
        MetodoNavegacion: MetodoNavegacion === 'push' ? 'root' : MetodoNavegacion,
      };
    case 500:
      if (!texto) return generico;
      if (texto === ' Tu sesión ha expirado ') {
        return {
          Mensaje: 'Esta sesión ha finalizado, está activa en otro dispositivo.',
          Datos: '',
        };
      }
      return { Mensaje: esPagina ? sinServicio : texto };
    default:
      // Something else than a failed call tells nothing that a member could read.
      return cuerpo === undefined ? generico : {};
  }
}

const sesionEnOtroEquipo = 'Esta sesión ha finalizado, ésta activa en otro dispositivo.';

/** The body for the member to read; absent when it is a record that says nothing. */
export function textoDelCuerpo(cuerpo: unknown): string | undefined {
  if (cuerpo === null || cuerpo === undefined) return '';
  if (typeof cuerpo === 'string') return cuerpo;
  const { mensaje, mensajeError, message } = cuerpo as Record<string, unknown>;
  const texto = mensaje || mensajeError || message;
  return typeof texto === 'string' ? texto : undefined;
}
