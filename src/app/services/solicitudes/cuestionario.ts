import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { ids } from '../cuerpo';
import type { Id } from './credito';

export const motivoConsulta = {
  codMotivoConsulta: 'SC',
  descMotivoConsulta: 'Consulta para Solicitud de Crédito',
};

/** What the identity service demands. It travels back whole, with members that the app never reads. */
export interface BloqueCuestionario {
  codigoRespuesta?: string;
  /** These two are the texts "true" and "false". */
  idenRequiereOTP?: string;
  idenRequiereCuestionario?: string;
  detalle?: { entry?: { key: string; value?: string }[] };
  socioHomologacion?: unknown;
  socioHomologacionId?: unknown;
}

export interface OpcionPregunta {
  id: Id;
  texto: string;
}

export interface PreguntaIdentidad extends OpcionPregunta {
  orden: Id;
  Respuesta: OpcionPregunta[];
}

export interface Cuestionario {
  idenRequiereCuestionario?: string;
  id?: Id;
  registro?: Id;
  consultaCentralCabId?: Id;
  Pregunta?: PreguntaIdentidad[];
}

export interface PreguntaContestada {
  id: Id;
  idRespuesta: Id;
  orden: Id;
}

export interface RespuestaEvidente<Preguntas> extends Respuesta<{ isactive?: string }> {
  preguntas?: Preguntas | null;
  /** Given with a refusal after which the member may go back to the simulation. */
  btnRegresar?: unknown;
}

/**
 * A calendar day as the moment at which it starts in Colombia, wherever the phone is. A text names its
 * day, whatever time or zone follows. Milliseconds are a midnight in Colombia or in UTC, and both fall on
 * the same day of UTC.
 */
function inicioDelDia(fecha?: string | number): string | undefined {
  const texto = String(fecha).trim();
  const iso = /^-?\d{9,}$/.test(texto)
    ? new Date(Number(texto)).toJSON()
    : texto.replace(/^(\d\d)\/(\d\d)\/(\d{4})/, '$3-$2-$1');
  const dia = /^\d{4}-\d\d-\d\d/.exec(iso)?.[0];
  return dia && `${dia}T05:00:00.000Z`;
}

export const registroPreparacion = (usuario: Usuario, codigoCanal: string) => ({
  ...ids(usuario),
  codigoCanal,
  tipoIdentificacion: usuario.tipoIdentificacion,
  identificacion: usuario.identificacion,
  fechaExpedicion: inicioDelDia(usuario.fechaExpedicion),
  // Whole, in spite of the names.
  primerNombre: usuario.nombres,
  primerApellido: usuario.apellidos,
  tipoPersona: '01',
  ...motivoConsulta,
  celular: usuario.mobile,
  ipOrigen: usuario.remoteAddress,
  cBpartnerLocationId: usuario.cBpartnerLocationId,
});

/** The pair is added also when there is no code: it then has the key alone. */
export const conCodigo = (bloque: BloqueCuestionario, otp?: string): BloqueCuestionario => ({
  ...bloque,
  detalle: {
    ...bloque.detalle,
    entry: [...(bloque.detalle?.entry ?? []), { key: 'otp', value: otp }],
  },
});
