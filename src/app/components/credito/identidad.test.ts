/*
 * Checks the two decisions about proving a member's identity: what follows on the preparation, and
 * what follows on asking for the questions. The tables compare mostly the `paso` reached, while
 * the refusals are checked by the message and the page it leads to. Both functions are plain, so
 * the rows pass answers in directly and need no service.
 */
import type { PreguntaIdentidad } from '@app/services/solicitudes/cuestionario';
import { trasPedirPreguntas, trasPreparar } from './identidad';

/**
 * The least that counts as an active service which agrees. Rows that need another verdict override
 * it after the spread.
 */
const activo = { objetoVO: { isactive: 'Y' }, satisfactorio: true };
/**
 * The demands are the texts "true" and "false", not booleans, which is why a row can also pass a
 * word that is neither.
 */
const exige = (
  idenRequiereOTP: string,
  idenRequiereCuestionario: string,
  codigoRespuesta = 'OK',
) => ({
  ...activo,
  preguntas: { codigoRespuesta, idenRequiereOTP, idenRequiereCuestionario },
});

describe('after the preparation', () => {
  // The first four rows belong together: "N" lets the member pass even beside a refusal, whereas
  // an empty record beside a refusal or an error stops them.
  it.each([
    ['an inactive service lets the member pass', { objetoVO: { isactive: 'N' } }, 'seguir'],
    ['even if it refuses', { objetoVO: { isactive: 'N' }, satisfactorio: false }, 'seguir'],
    ['a refusal with an empty record stops', { objetoVO: {}, satisfactorio: false }, 'parar'],
    ['so does an error with one', { objetoVO: {}, resultado: 'ERROR' }, 'parar'],
    ['a service that demands nothing lets them pass', exige('false', 'false'), 'seguir'],
    ['a code comes before the questions', exige('true', 'true'), 'codigo'],
    ['questions can come alone', exige('false', 'true'), 'preguntas'],
    ['a service that could not prepare stops', exige('false', 'false', 'KO'), 'parar'],
    ['an unknown demand stops', exige('quizás', 'false'), 'parar'],
    [
      'an answer without a verdict stops',
      { ...exige('false', 'false'), satisfactorio: undefined },
      'parar',
    ],
    ['an empty answer stops', {}, 'parar'],
    ['no answer stops', null, 'parar'],
  ])('%s', (_caso, respuesta, paso) => expect(trasPreparar(respuesta).paso).toBe(paso));

  it.each([undefined, true])(
    'a refusal has a way back only when btnRegresar (%s) is given',
    (btnRegresar) => {
      // `satisfactorio: false` has to follow the spread, or the `true` of `activo` would win.
      const respuesta = {
        ...activo,
        satisfactorio: false,
        mensajeError: 'Sin historia.',
        btnRegresar,
      };
      expect(trasPreparar(respuesta)).toMatchObject({
        aviso: { Mensaje: 'Sin historia.', NavegarPagina: 'solicitudes', Boton_extra: btnRegresar },
      });
    },
  );
});

describe('after asking for the questions', () => {
  // Six questions are two more than may be asked, so the cut after the fourth shows. Only `id` is
  // filled in, hence the cast.
  const seis = [1, 2, 3, 4, 5, 6].map((id) => ({ id }) as PreguntaIdentidad);

  // The first three rows carry no `satisfactorio`, so they also cover the fallback in which the
  // rest of the answer decides whether it is a refusal.
  it.each([
    [
      'only the first four are asked',
      { preguntas: { Pregunta: seis } },
      { preguntas: seis.slice(0, 4) },
    ],
    [
      'none may be needed after all',
      { preguntas: { idenRequiereCuestionario: 'false' } },
      { paso: 'seguir' },
    ],
    [
      'a questionnaire without any lets nobody pass',
      { preguntas: { Pregunta: [] } },
      { paso: 'parar' },
    ],
    [
      "a refusal leads to the road's own exit",
      { satisfactorio: false },
      { aviso: { NavegarPagina: 'home' } },
    ],
  ])('%s', (_caso, respuesta, siguiente) =>
    expect(trasPedirPreguntas(respuesta, 'home')).toMatchObject(siguiente),
  );
});
