import type { Datos } from '@app/commons/datos';
import { esNumeroDeDocumento, unirNombres } from '@app/commons/persona';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { RespuestaPersona } from '@app/services/public/publicos.service';

/** What a newcomer has typed to be found by. */
export interface DocumentoPresentado {
  celular: string;
  tipo: TipoIdentificacion;
  numero: string;
  /** "2026-12-31" */
  fechaExpedicion: string;
}

/** A newcomer whom the back end has found by their document. */
export interface Solicitante extends DocumentoPresentado {
  persona: RespuestaPersona;
}

/** The one type whose own mask does not count. */
const tipoSinMascara = 5;

export function esNumeroDelTipo(
  numero: string,
  { adIdentificationtypeId, mask }: TipoIdentificacion,
): boolean {
  if (!numero || !mask || adIdentificationtypeId === tipoSinMascara) {
    return esNumeroDeDocumento(numero);
  }
  try {
    return new RegExp(`^(?:${mask})$`).test(numero);
  } catch {
    // A mask that is no regular expression here.
    return esNumeroDeDocumento(numero);
  }
}

export const esCorreoDeRegistro = (texto: string): boolean =>
  /^[a-z\d+_.-]+[a-z\d]@[a-z\d-]+\.[a-z]+(\.[a-z]{2,63})?$/i.test(texto);

/** No client is made without these. */
export const estaCompleta = ({ primerNombre, primerApellido, genero }: RespuestaPersona): boolean =>
  !!primerNombre && !!primerApellido && !!genero;

const generos = new Map([
  ['M', 'Masculino'],
  ['F', 'Femenino'],
]);

export const datosAVerificar = ({ persona }: Solicitante): Datos => [
  ['Primer nombre:', persona.primerNombre ?? ''],
  ['Segundo nombre:', persona.segundoNombre ?? ''],
  ['Primer apellido:', persona.primerApellido ?? ''],
  ['Segundo apellido:', persona.segundoApellido ?? ''],
  ['Género:', generos.get(persona.genero ?? '') ?? ''],
];

export const datosAConfirmar = ({ persona, ...documento }: Solicitante, correo: string): Datos => [
  ['Número celular:', documento.celular],
  ['Tipo documento:', documento.tipo.name],
  ['Documento:', documento.numero],
  ['Nombres:', unirNombres(persona.primerNombre, persona.segundoNombre)],
  ['Apellidos:', unirNombres(persona.primerApellido, persona.segundoApellido)],
  ['Fecha expedición:', documento.fechaExpedicion],
  ['Correo electrónico:', correo],
];

/** The record that the next pages complete with the consent and the password. */
export const comoRegistro = ({ persona, ...documento }: Solicitante, correo: string) => ({
  correo,
  primernombre: persona.primerNombre,
  segundonombre: persona.segundoNombre,
  apellidos: persona.primerApellido,
  segundoapellido: persona.segundoApellido,
  identificacion: documento.numero,
  identificacionTipo: documento.tipo.adIdentificationtypeId,
  telefono: documento.celular,
  fecha_expedicion: documento.fechaExpedicion,
  ciudad_expedicion: persona.ciudadExpedicion,
  genero: persona.genero,
});
