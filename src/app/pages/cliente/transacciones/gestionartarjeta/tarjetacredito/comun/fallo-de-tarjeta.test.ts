/*
 * Puts failures of several statuses through falloDeTarjeta and armarMensaje, then checks the text
 * shown and where the message leads. Plain words from the back end are kept, markup and blanks
 * give way to the usual text, and an ended session leads to the login.
 */
import { armarMensaje, sinServicio } from '@app/commons/mensajemodal/mensaje';
import { salidaPrincipal } from '@app/commons/mensajemodal/salida';
import { falloDeTarjeta } from './fallo-de-tarjeta';

const seQueda = { accion: 'quedarse' };
const aLogin = { accion: 'root', pagina: 'login' };

it.each([
  [409, 'La tarjeta no admite avances.', 'La tarjeta no admite avances.', seQueda],
  [403, '<html>Forbidden</html>', sinServicio, seQueda],
  [403, ' ', sinServicio, seQueda],
  [401, 'Tu sesión ha expirado.', 'Tu sesión ha expirado.', aLogin],
  [403, 'Tú sesión ha expirado.', 'Tú sesión ha expirado.', aLogin],
  [
    500,
    ' Tu sesión ha expirado ',
    'Esta sesión ha finalizado, está activa en otro dispositivo.',
    aLogin,
  ],
])('tells a %i with "%s"', (status, error, texto, salida) => {
  const ventana = armarMensaje(falloDeTarjeta({ status, error }));
  expect(ventana.Mensaje).toBe(texto);
  expect(salidaPrincipal(ventana)).toEqual(salida);
});
