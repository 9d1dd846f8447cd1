/*
 * Decides from the back end's answers whether a member may go on, must first type a code or answer
 * questions, or has to stop. `trasPreparar` judges the first answer and `trasPedirPreguntas` the
 * questionnaire, and both return a `paso` with what that step needs. Nothing here calls a service
 * or opens a window: a stop only carries the message to show. The checks run in a fixed order,
 * because an earlier one settles cases that a later one would judge otherwise.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import type { Falla } from '@app/commons/respuestas/falla';
import { esNegativa, textoRechazo } from '@app/commons/respuestas/respuesta';
import type {
  BloqueCuestionario,
  Cuestionario,
  PreguntaIdentidad,
  RespuestaEvidente,
} from '@app/services/solicitudes/cuestionario';

/** Of a longer questionnaire only the first ones are asked. */
const preguntasPorHacer = 4;

/**
 * `aviso` exists only beside "parar", so `paso` has to be tested before it is read.
 */
type Desenlace = { paso: 'seguir' } | { paso: 'parar'; aviso: Mensaje };

/** What follows on the preparation. An answer that can't be understood lets nobody pass. */
export function trasPreparar(
  respuesta: RespuestaEvidente<BloqueCuestionario> | null,
): Desenlace | { paso: 'codigo' | 'preguntas'; bloque: BloqueCuestionario } {
  if (!respuesta) return noDisponible;
  const { objetoVO: servicio, satisfactorio, preguntas: bloque } = respuesta;
  // A refusal shows either in the flag or in the rest of the answer, so both are looked at.
  const negada = satisfactorio === false || esNegativa(respuesta);
  // The empty record that comes with a refusal does not say that the service is switched off.
  if (negada && !servicio?.isactive) return rechazo(respuesta, 'solicitudes');
  // This stands before the next check because a service that is switched off lets the member pass
  // even when its answer is a refusal.
  if (servicio && servicio.isactive !== 'Y') return { paso: 'seguir' };
  // A `false` gets this far only from a service marked "Y", since the two checks above have dealt
  // with the others.
  if (satisfactorio === false) return rechazo(respuesta, 'solicitudes');
  // The strict comparison stops an answer whose verdict is absent, too.
  if (satisfactorio !== true || bloque?.codigoRespuesta !== 'OK') return noDisponible;
  // The code goes first when both are demanded. `bloque` travels along, so the demand for
  // questions can still be read from it afterwards.
  if (bloque.idenRequiereOTP === 'true') return { paso: 'codigo', bloque };
  // The demand is text: "quizás" is neither "true" nor "false", and so it stops the member.
  if (bloque.idenRequiereOTP !== 'false') return noDisponible;
  return bloque.idenRequiereCuestionario === 'true'
    ? { paso: 'preguntas', bloque }
    : { paso: 'seguir' };
}

/** What follows once the questionnaire has been asked for. A refusal leads to `salida`. */
export function trasPedirPreguntas(
  respuesta: RespuestaEvidente<Cuestionario> | null,
  salida: string,
): Desenlace | { paso: 'contestar'; cuestionario: Cuestionario; preguntas: PreguntaIdentidad[] } {
  if (!respuesta) return noDisponible;
  // `satisfactorio` decides whenever it is given. Only null or undefined leaves the verdict to
  // `esNegativa`.
  const aprobada = respuesta.satisfactorio ?? !esNegativa(respuesta);
  if (!aprobada) return rechazo(respuesta, salida);
  const cuestionario = respuesta.preguntas;
  // This must come before the look at the list, because an answer that needs no questions may
  // bring none and would otherwise stop the member.
  if (cuestionario?.idenRequiereCuestionario === 'false') return { paso: 'seguir' };
  if (!Array.isArray(cuestionario?.Pregunta) || !cuestionario.Pregunta.length) return noDisponible;
  const preguntas = cuestionario.Pregunta.slice(0, preguntasPorHacer);
  return { paso: 'contestar', cuestionario, preguntas };
}

export const fallaDeIdentidad = (falla: Falla, salida: string): Mensaje =>
  errorHacia(salida, { Tipo: 'Alerta', Titulo: 'Pagar Créditos', Error: falla });

export const sinCuentaRegresiva = errorHacia('solicitudes', {
  Tipo: 'Alerta',
  Titulo: 'variables del sistema',
  Mensaje: 'No se puedo obtener respuesta de las variables del sistema',
  Titulo_btn: 'Cancelar',
});

/**
 * It is declared below the functions that return it, which works because they run only once the
 * module has loaded.
 */
const noDisponible: Desenlace = {
  paso: 'parar',
  aviso: {
    Tipo: 'Error',
    Titulo: 'Simular Crédito',
    Mensaje: 'El servicio no se encuentra disponible',
  },
};

/**
 * The title stands after the spread so that it replaces any that `rechazado` brings. The main
 * button leads to `salida`, the extra one back to the simulation, and a null `btnRegresar` becomes
 * undefined.
 */
const rechazo = (respuesta: RespuestaEvidente<unknown>, salida: string): Desenlace => ({
  paso: 'parar',
  aviso: errorHacia(salida, {
    ...rechazado(textoRechazo(respuesta)),
    Titulo: 'Simular Crédito',
    Titulo_btn: 'Cancelar',
    Boton_extra: respuesta.btnRegresar ?? undefined,
    Titulo_btnExtra: 'Regresar',
    MetodoNavegacionExtra: 'root',
    NavegarPaginaExtra: 'simular-credito',
  }),
});
