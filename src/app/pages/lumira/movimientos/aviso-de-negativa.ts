import {
  errorLumira,
  type MensajeLumira,
} from '../../../components/mensaje-lumira-modal/mensaje-lumira';
import type { RespuestaLumira } from '../../../services/lumira/lumira.service';
import { esExitosa, leerData } from '../../../services/lumira/respuesta-lumira';

/** The partner's words are fit for a member only when the service has some of its own inside. */
export function avisoDeNegativa(respuesta: RespuestaLumira): MensajeLumira {
  const sinPalabras = leerData(respuesta)?.mensaje === null || esExitosa(respuesta);
  return { ...errorLumira(sinPalabras ? undefined : respuesta.mensaje), Tipo: 'Alerta' };
}
