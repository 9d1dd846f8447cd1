import type { Criterio } from '@app/commons/ordenes/veredicto';
import { diceOK, esRegistro } from '@app/commons/respuestas/respuesta';

/** For marking a charge as paid and for calling a sale off: any answer but "OK" is a no. */
export const cobroGuardado: Criterio<true> = {
  prueba: diceOK,
  rechaza: (respuesta) => !diceOK(respuesta) && esRegistro(respuesta),
};
