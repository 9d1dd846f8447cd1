/*
 * Holds four fixed people and looks them up by document number. Two are plain records; the other
 * two are copies of `julian` that each carry one flag, cancelled or listed.
 */
import { unirNombres } from '@app/commons/persona';

/** Somebody whom the civil registry knows, a member or not. */
export interface Persona {
  documento: string;
  nombre1: string;
  nombre2?: string;
  apellido1: string;
  apellido2: string;
  genero: 'M' | 'F';
  /** "2026-12-31" */
  expedicion: string;
  /** The document is no longer in force. */
  cancelada?: true;
  /** On a sanctions list. */
  listada?: true;
}

export const rosa: Persona = {
  documento: '43123456',
  nombre1: 'ROSA',
  nombre2: 'ELENA',
  apellido1: 'DÍAZ',
  apellido2: 'MORA',
  genero: 'F',
  expedicion: '2005-03-14',
};
export const julian: Persona = {
  documento: '71234567',
  nombre1: 'JULIÁN',
  apellido1: 'OSPINA',
  apellido2: 'VÉLEZ',
  genero: 'M',
  expedicion: '1999-08-02',
};
/**
 * The spread comes first so that the later fields replace those of `julian`; surnames, gender and
 * date of issue stay his.
 */
export const cancelado: Persona = {
  ...julian,
  documento: '70000001',
  nombre1: 'HERNÁN',
  cancelada: true,
};
export const listado: Persona = {
  ...julian,
  documento: '70000002',
  nombre1: 'RAMIRO',
  listada: true,
};

/**
 * Compares the whole text, so blanks or dots in the number find nobody and give undefined.
 */
export const personaCon = (documento: string): Persona | undefined =>
  [rosa, julian, cancelado, listado].find((persona) => persona.documento === documento);

export const nombreDe = ({ nombre1, nombre2, apellido1, apellido2 }: Persona): string =>
  unirNombres(nombre1, nombre2, apellido1, apellido2);
