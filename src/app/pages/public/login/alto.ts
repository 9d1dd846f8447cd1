import type { Parametros } from '../../../commons/config/app-config';
import type { Mensaje } from '../../../commons/mensajemodal/mensaje';

interface Opciones {
  /** The password was not good for a sign-in: it has to be typed again. */
  vaciarClave?: boolean;
  /** The member stays signed in for the road to which the message's button leads. */
  conSesion?: boolean;
  /** A page that opens in place of a message. */
  pagina?: string;
  parametros?: Parametros;
}

/** Why a sign-in goes no further. */
export class Alto {
  constructor(
    readonly mensaje?: Mensaje,
    readonly opciones: Opciones = {},
  ) {}
}
