/*
 * Turns an HTTP request into the operation it asks for, its checked body and a way to find the
 * caller. `leerPeticion` reads ordinary requests itself and hands those for the central service to
 * `leerCentral`, which unpacks a second layer of JSON. Both look the operation up before checking
 * its headers and body, because those rules depend on it. A departure from the contract throws
 * `FaltaDeContrato`; the session is looked up only when `identificar` is called, so a malformed
 * request is reported before a missing session.
 */
import type { Request } from 'express';
import { z } from 'zod';
import { buscarOperacion } from './areas';
import type { Banco, Sesion } from './banco';
import { sinSesion, type Acceso, type Operacion } from './contrato';
import { idsAjustes } from './esquemas';
import { leerFormulario } from './formulario';

/** The app has sent something that the real servers would not understand. */
export class FaltaDeContrato extends Error {}

interface Peticion {
  operacion: Operacion;
  cuerpo: unknown;
  /** Finds the caller's session, or refuses a caller without one. */
  identificar: () => Sesion | undefined;
}

const rutaCentral = 'centralizador/consumir';
const tipoPropio = 'application/json;charset=utf-8;';

const deSocio = (acceso: Acceso) => acceso === 'usuario' || acceso === 'archivo';

/** A request to the central service: two records, each as JSON text. */
const sobreCentral = z.strictObject({
  infoServicioCentralizado: z.string(),
  objeto: z.string(),
});
const cabeceraCentral = z.strictObject({
  header: z.enum(['A', 'B', 'W']),
  codigo: z.number(),
  username: z.string().optional(),
  serial: z.string(),
  token: z.string().optional(),
  ...idsAjustes,
});

/** Finds out what a request asks for, and refuses it when it is not exactly as agreed. */
export function leerPeticion(request: Request, banco: Banco): Peticion {
  const ruta = request.path.replace('/bmovilservices/dax/', '');
  // Needs the body as raw bytes: a body already parsed into an object would no longer give its
  // JSON text here.
  const texto = (request.body as Buffer).toString('utf8');
  if (ruta === rutaCentral) return leerCentral(request, texto, banco);

  const recibido = request.is('multipart') ? leerFormulario(request) : leerJson(texto, ruta);
  const operacion = buscarOperacion(ruta, recibido);
  if (!operacion) throw new FaltaDeContrato(`No operation answers at "${ruta}".`);
  revisarCabeceras(request, operacion);
  const cuerpo = revisar(ruta, operacion.cuerpo, recibido);
  const identificar = () =>
    deSocio(operacion.acceso)
      ? buscarSesion(banco, request.get('Authorization'), request.get('X-Http-userNameStr'))
      : undefined;
  return { operacion, cuerpo, identificar };
}

function leerCentral(request: Request, texto: string, banco: Banco): Peticion {
  const sobre = revisar(rutaCentral, sobreCentral, leerJson(texto, rutaCentral));
  const cabecera = revisar(
    rutaCentral,
    cabeceraCentral,
    leerJson(sobre.infoServicioCentralizado, rutaCentral),
  );
  // Operations are looked up by text, while the header carries the code as a number.
  const nombre = String(cabecera.codigo);
  const recibido = leerJson(sobre.objeto, nombre);
  const operacion = buscarOperacion(nombre, recibido);
  if (!operacion) throw new FaltaDeContrato(`No central service has the code ${nombre}.`);
  // Only operations whose access is one of the header's letters can be reached through the
  // envelope.
  exigir(cabecera.header === operacion.acceso, nombre, `wants the letter ${operacion.acceso}`);
  // The envelope carries its own token and user name, so the member's HTTP headers and the usual
  // content type must be absent.
  revisarCabeceras(request, { nombre, acceso: 'sin cabeceras', metodo: 'POST' });
  const cuerpo = revisar(nombre, operacion.cuerpo, recibido);
  const identificar = () =>
    operacion.acceso === 'B' ? buscarSesion(banco, cabecera.token, cabecera.username) : undefined;
  return { operacion, cuerpo, identificar };
}

function revisarCabeceras(
  request: Request,
  { nombre, acceso, metodo }: Pick<Operacion, 'nombre' | 'acceso' | 'metodo'>,
): void {
  exigir(request.method === metodo, nombre, `wants the verb ${metodo}`);
  const propias = deSocio(acceso);
  for (const cabecera of [
    'X-Http-adClientIdStr',
    'X-Http-adOrgIdStr',
    'X-Http-userNameStr',
    'Authorization',
  ]) {
    // Works both ways: a header is refused where it is not due, just as it is missed where it is.
    // An empty one counts as absent.
    exigir(
      !!request.get(cabecera) === propias,
      nombre,
      `${propias ? 'misses' : 'has'} ${cabecera}`,
    );
  }
  // An upload has the member's headers but its own content type; for it, as for 'sin cabeceras',
  // the usual type is refused.
  const conTipo = acceso !== 'sin cabeceras' && acceso !== 'archivo';
  exigir(
    (request.get('Content-Type') === tipoPropio) === conTipo,
    nombre,
    `has the content type "${request.get('Content-Type')}"`,
  );
}

/** The record with exactly the members of the contract, in its order. */
export function revisar<E extends z.ZodType>(
  nombre: string,
  esquema: E,
  recibido: unknown,
): z.output<E> {
  const { success, data, error } = esquema.safeParse(recibido);
  if (!success) {
    const faltas = error.issues.map(({ path, message }) => `${path.join('.')}: ${message}`);
    throw new FaltaDeContrato(`${nombre} is off contract: ${faltas.join('; ')}`);
  }
  // A checked record has the members in the order of its contract.
  exigir(
    JSON.stringify(data) === JSON.stringify(recibido),
    nombre,
    `wants its members in another order: ${JSON.stringify(recibido)}`,
  );
  return data;
}

function buscarSesion(banco: Banco, token?: string, username?: string): Sesion {
  const sesion = banco.sesiones.get(token ?? '');
  // With neither a session nor a name, both sides are undefined and equal, so the second test is
  // what refuses that caller.
  if (sesion?.socio.usuario.username !== username || !sesion) throw sinSesion();
  return sesion;
}

function leerJson(texto: string, nombre: string): unknown {
  try {
    return JSON.parse(texto);
  } catch {
    throw new FaltaDeContrato(`${nombre} got no JSON: ${texto.slice(0, 100)}`);
  }
}

function exigir(cumplido: boolean, nombre: string, falta: string): void {
  if (!cumplido) throw new FaltaDeContrato(`${nombre} ${falta}.`);
}
