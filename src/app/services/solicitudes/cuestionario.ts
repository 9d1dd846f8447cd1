import { leerMomento } from '@app/commons/fecha';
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

export const registroPreparacion = (usuario: Usuario, codigoCanal: string) => ({
  ...ids(usuario),
  codigoCanal,
  tipoIdentificacion: usuario.tipoIdentificacion,
  identificacion: usuario.identificacion,
  fechaExpedicion: leerMomento(usuario.fechaExpedicion ?? '')?.toISOString(),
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
