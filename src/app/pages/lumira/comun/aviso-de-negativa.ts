import {
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { leerData, motivoExterno } from '@app/services/lumira/respuesta-lumira';

/** The partner's words are fit for a member only when the service has some of its own inside. */
export function avisoDeNegativa(respuesta: Partial<RespuestaLumira>): MensajeLumira {
  const sinPalabras = leerData(respuesta)?.mensaje === null;
  return { ...errorLumira(sinPalabras ? undefined : motivoExterno(respuesta)), Tipo: 'Alerta' };
}
