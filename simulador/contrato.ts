import type { z } from 'zod';
import type { Banco, Sesion } from './banco';

/** How a caller must present itself, which decides about headers and tokens. */
export type Acceso =
  /** Central service without a session. */
  | 'A'
  | 'W'
  /** Central service of a signed-in member. */
  | 'B'
  /** Direct operation with the content type alone. */
  | 'publica'
  /** Direct operation with a member's headers. */
  | 'usuario'
  /** The same with the content type that the HTTP client chooses: a file's, or a record's. */
  | 'archivo'
  /** Direct operation with the HTTP client's own headers. */
  | 'sin cabeceras'
  /** Signed request to the partner wallet. */
  | 'firmada';

export interface Operacion {
  /** The service code, or the path of a direct operation. */
  nombre: string;
  acceso: Acceso;
  metodo: 'POST' | 'PUT';
  cuerpo: z.ZodType;
  responder(cuerpo: never, banco: Banco, sesion: Sesion | undefined): unknown;
}

type Responder<Cuerpo, S> = (cuerpo: Cuerpo, banco: Banco, sesion: S) => unknown;

/** A numbered central service that needs a session. */
export const central = <E extends z.ZodType>(
  codigo: number,
  cuerpo: E,
  responder: Responder<z.output<E>, Sesion>,
): Operacion => ({ nombre: String(codigo), acceso: 'B', metodo: 'POST', cuerpo, responder });

/** A numbered central service that anybody may call. */
export const centralAbierto = <E extends z.ZodType>(
  codigo: number,
  acceso: 'A' | 'W',
  cuerpo: E,
  responder: Responder<z.output<E>, undefined>,
): Operacion => ({ nombre: String(codigo), acceso, metodo: 'POST', cuerpo, responder });

/** A direct operation with a member's headers. */
export const directa = <E extends z.ZodType>(
  ruta: string,
  cuerpo: E,
  responder: Responder<z.output<E>, Sesion>,
  metodo: 'POST' | 'PUT' = 'POST',
): Operacion => ({ nombre: ruta, acceso: 'usuario', metodo, cuerpo, responder });

/** A direct operation with the content type alone. */
export const publica = <E extends z.ZodType>(
  ruta: string,
  cuerpo: E,
  responder: Responder<z.output<E>, undefined>,
): Operacion => ({ nombre: ruta, acceso: 'publica', metodo: 'POST', cuerpo, responder });

/** An operation of the partner wallet; its record arrives as JSON text. */
export const billetera = <E extends z.ZodType>(
  codigo: string,
  cuerpo: E,
  responder: Responder<z.output<E>, undefined>,
): Operacion => ({ nombre: codigo, acceso: 'firmada', metodo: 'POST', cuerpo, responder });

/** Thrown by an operation that answers with a failure. */
export class Rechazo extends Error {
  constructor(
    readonly estado: number,
    readonly cuerpo: unknown,
  ) {
    super(String(cuerpo));
  }
}

export const sinDatos = () => new Rechazo(404, 'No existen datos para listar');
export const sinSesion = () =>
  new Rechazo(406, 'No se encontró sesión activa, debes volver a ingresar.');
