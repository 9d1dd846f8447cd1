/*
 * Runs each kind of answer through juzgarOperacion, contarOperacion, conTarjeta and armarMensaje
 * in turn, with the texts of the cash advance, and checks the type of the message and where it
 * leads. A 504 counts as an unknown outcome and leads away from the form, while a 400 is a plain
 * failure and stays on it.
 */
import { armarMensaje } from '@app/commons/mensajemodal/mensaje';
import { salidaPrincipal } from '@app/commons/mensajemodal/salida';
import { textosAvance } from '../avance-tarjeta-credito/avance';
import { contarOperacion, juzgarOperacion } from './fin-operacion';
import { conTarjeta } from './tarjeta-recibida';

const contestada = (valor: object) => ({ ok: true, valor }) as const;
const fallida = (status: number) => ({ ok: false, falla: { status, error: 'Falló' } }) as const;
/**
 * The parameters come from conTarjeta, which adds the card only when the message leads to the
 * detail page.
 */
const alDetalle = {
  accion: 'root',
  pagina: 'detalle-tarjeta',
  parametros: { detalleTarjeta: '{"tarjetaId":5}' },
};

it.each([
  [
    'an approval, whatever stands beside its "OK"',
    contestada({ resultado: 'OK', codigoError: '0' }),
    'Confirmacion',
    { accion: 'root', pagina: 'listartarjetacredito' },
  ],
  ['a refusal', contestada({ resultado: 'ERROR', mensajeError: 'Sin cupo' }), 'Error', alDetalle],
  ['an answer that says nothing', contestada({}), 'Alerta', alDetalle],
  ['a gateway that gave up', fallida(504), 'Alerta', alDetalle],
  ['a failed call', fallida(400), 'Error', { accion: 'quedarse' }],
  ['an ended session', fallida(406), 'Error', { accion: 'root', pagina: 'login' }],
])('tells %s, and leads on from it', (_caso, lectura, tipo, salida) => {
  const mensaje = armarMensaje(
    conTarjeta(contarOperacion(juzgarOperacion(lectura), textosAvance), { tarjetaId: 5 }),
  );
  expect(mensaje.Tipo).toBe(tipo);
  expect(salidaPrincipal(mensaje)).toEqual(salida);
});
