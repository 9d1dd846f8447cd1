import { fechaDax, fechaHoraDax, leerDia } from '@app/commons/fecha';
import type { DatosEquipo } from '@app/plataforma/equipo';

/** What a newcomer has entered and accepted by the end of the registration. */
export interface RegistroCliente {
  /** An `adIdentificationtypeId`. */
  identificacionTipo: number;
  identificacion: string;
  /** The mobile number, which becomes the user name. */
  telefono: string;
  correo: string;
  primernombre: string;
  segundonombre?: string;
  /** The first surname. */
  apellidos: string;
  segundoapellido?: string;
  /** "2026-12-31", as the date field gives it. */
  fecha_expedicion: string;
  ciudad_expedicion?: string;
  genero: string;
  clave: string;
  /** The terms of consent as the back end listed them, each marked. */
  resultadosList: unknown;
}

/** The same for a client without a user, whose gender and city were picked from lists. */
export interface RegistroSimplificado extends Omit<
  RegistroCliente,
  'genero' | 'ciudad_expedicion' | 'clave' | 'resultadosList'
> {
  genero: { value: string };
  ciudad_expedicion: { locode: string };
}

/** The record from which the back end makes the client, the user and its first phone. */
export function clienteNuevo(registro: RegistroCliente, equipo: DatosEquipo) {
  const fechaExpedicion = fechaDax(leerDia(registro.fecha_expedicion));
  return {
    tipoPersona: '01',
    tipoIdentificacion: registro.identificacionTipo,
    identificacion: registro.identificacion,
    numeroCelular: registro.telefono,
    username: registro.telefono,
    celularNumero: registro.telefono,
    correoElectronico: registro.correo,
    email: registro.correo,
    primerNombre: registro.primernombre,
    segundoNombre: registro.segundonombre,
    primerApellido: registro.apellidos,
    segundoApellido: registro.segundoapellido,
    firstname: registro.primernombre,
    lastname: registro.apellidos,
    fechaExpedicion,
    genero: registro.genero,
    codigoCiudadExpedicion: registro.ciudad_expedicion,
    password: registro.clave,
    isactive: 'Y',
    // The back end expects the document's date here too.
    created: fechaExpedicion,
    snRegistrado: 'Y',
    celularModel: equipo.model,
    celularPlatform: equipo.platform,
    celularSerial: equipo.serial,
    celularUuid: equipo.uuid,
    ultimoIngreso: fechaHoraDax(new Date()),
    descripcion: 'PRIMER DISPOSITIVO MOVIL REGISTRADO',
    origenOperacion: 'APPS',
  };
}

export const usuarioNuevo = (registro: RegistroCliente) => ({
  firstname: registro.primernombre,
  lastname: registro.apellidos,
  identificationType: registro.identificacionTipo,
  identification: registro.identificacion,
  email: registro.correo,
  username: registro.telefono,
  password: registro.clave,
  origenOperacion: 'APPS',
});

export const clienteSimplificado = (registro: RegistroSimplificado) => ({
  tipoPersona: '01',
  tipoIdentificacion: registro.identificacionTipo,
  identificacion: registro.identificacion,
  primerNombre: registro.primernombre,
  segundoNombre: registro.segundonombre,
  primerApellido: registro.apellidos,
  segundoApellido: registro.segundoapellido,
  fechaExpedicion: fechaDax(leerDia(registro.fecha_expedicion)),
  genero: registro.genero.value,
  codigoCiudadExpedicion: registro.ciudad_expedicion.locode,
  correoElectronico: registro.correo,
  numeroCelular: registro.telefono,
});
