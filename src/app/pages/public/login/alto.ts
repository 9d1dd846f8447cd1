import type { Parametros } from '@app/commons/config/app-config';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { Usuario } from '@app/models/usuario';

interface Opciones {
  /** The password was not good for a sign-in: it has to be typed again. */
  vaciarClave?: boolean;
  /** The member stays signed in for the road to which the message's button leads. */
  conSesion?: boolean;
  /** A page that opens in place of a message. */
  pagina?: string;
  parametros?: Parametros;
  /** The back end has opened a session for this record. The page goes on with it, or it is closed. */
  usuario?: Usuario;
}

/** Why a sign-in goes no further. */
export class Alto {
  constructor(
    readonly mensaje?: Mensaje,
    readonly opciones: Opciones = {},
  ) {}
}
