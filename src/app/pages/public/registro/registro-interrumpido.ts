import { errorHacia } from '@app/commons/ordenes/mensajes';

/** For a page of the registration that is opened without what the earlier ones have gathered. */
export const registroInterrumpido = errorHacia('login', {
  Tipo: 'Alerta',
  Mensaje: 'No encontramos los datos de tu registro. Por favor inícialo de nuevo.',
});
