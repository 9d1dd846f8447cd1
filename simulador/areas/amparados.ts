/*
 * Keeps the list of people covered by a member's accounts: listing, adding, changing and removing
 * them. All four requests work on one ledger of the bank that holds every member's people
 * together, so each goes through the helpers at the end, which narrow it to the session's member
 * first. What is added or changed shows in the next listing. Refusals for a duplicate, an amount
 * too low or a person already gone come back as answers with a message.
 */
import { z } from 'zod';
import type { Banco } from '../banco';
import { directa, sinDatos } from '../contrato';
import { libroAmparados } from '../datos/amparados';
import type { Socio } from '../datos/socios';
import { idsSocio, usuario } from '../esquemas';
import { montoEnTexto } from './transferencias';

const { adClientId, adOrgId } = idsSocio;
/**
 * Identifies one registered person in the requests to change or remove; guardar has no such key,
 * since it is given out there.
 */
const llave = { ibktrnInsCuentasAmparadasId: z.number(), adOrgId, adClientId };
const texto = z.string().min(1);
const persona = {
  tipoIdentificacionAmparado: z.number(),
  identificacionAmparado: z.number(),
  primerNombre: texto,
  segundoNombre: z.string().nullish(),
  primerApellido: texto,
  segundoApellido: z.string().nullish(),
  nombreCompleto: texto,
  nomAmparadoAlias: texto,
  email: texto,
  celular: z.number(),
  genero: z.enum(['M', 'F']),
};

/** People whom members register under their accounts, each with an amount to use. */
export const amparados = [
  directa(
    'ibktrninscuentasAmparadas/listar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, userId: z.number(), numeroProducto: z.string() }),
    }),
    ({ objetoVO }, banco, { socio }) => {
      const resultados = grupoDe(banco, socio, objetoVO.numeroProducto);
      // An account with nobody under it is answered as "no data", not with an empty list.
      if (!resultados.length) throw sinDatos();
      return { resultado: 'OK', resultados };
    },
  ),
  directa(
    'ibktrninscuentasAmparadas/guardar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        adOrgId,
        adClientId,
        numCuenta: z.number(),
        numeroProducto: z.string(),
        ...persona,
        montoAsignado: montoEnTexto,
        estado: z.literal('A'),
        fechaExpedicion: z.iso.date(),
        imagenContacto: z.string().regex(/^([1-9]|1[0-2])$/),
      }),
    }),
    ({ objetoVO }, banco, { socio }) => {
      // Duplicates are sought within one account only, so the same person can be registered under
      // another account of the same member.
      const documentos = grupoDe(banco, socio, objetoVO.numeroProducto).map(
        (uno) => uno.identificacionAmparado,
      );
      if (documentos.includes(objetoVO.identificacionAmparado)) {
        return { resultado: 'ERROR', mensajeError: 'Esa persona ya está amparada en esta cuenta.' };
      }
      const libro = banco.libro(libroAmparados);
      // The request's members go first so that those after them win: the amount typed as text is
      // replaced by a number, and the owner comes from the session. The key counter is raised
      // before use and isn't lowered on removal, so a key isn't given out twice.
      libro.personas.push({
        ...objetoVO,
        userId: socio.usuario.userId,
        ibktrnInsCuentasAmparadasId: ++libro.ultimaLlave,
        montoAsignado: Number(objetoVO.montoAsignado),
        montoUsado: 0,
      });
      return { resultado: 'OK' };
    },
    'PUT',
  ),
  directa(
    'ibktrninscuentasAmparadas/actualizar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...llave,
        numCuenta: z.number(),
        ...persona,
        // A typed amount is text; one that stays comes back as it was listed.
        montoAsignado: montoEnTexto.or(z.number()),
        estado: z.literal('A'),
      }),
    }),
    ({ objetoVO }, banco, { socio }) => {
      const amparado = buscar(banco, socio, objetoVO.ibktrnInsCuentasAmparadasId);
      if (!amparado) return noExiste;
      const montoAsignado = Number(objetoVO.montoAsignado);
      // The amount may go down as far as what has been spent: with 200,000 used, 200,000 is
      // accepted and 150,000 refused.
      if (montoAsignado < Number(amparado.montoUsado)) {
        return { resultado: 'ERROR', mensajeError: 'El monto no puede ser menor que lo ya usado.' };
      }
      // Changes the ledger's own object. Members the request doesn't carry, such as montoUsado and
      // numeroProducto, keep their values, and the numeric amount goes last to replace the text.
      Object.assign(amparado, objetoVO, { montoAsignado });
      return { resultado: 'OK' };
    },
  ),
  directa(
    'ibktrninscuentasAmparadas/borrar-service',
    z.strictObject({ usuario, objetoVO: z.strictObject({ ...llave, userId: z.number() }) }),
    ({ objetoVO }, banco, { socio }) => {
      const amparado = buscar(banco, socio, objetoVO.ibktrnInsCuentasAmparadasId);
      if (!amparado) return noExiste;
      const libro = banco.libro(libroAmparados);
      // The array is replaced, not altered, so it has to be read from the ledger again after a
      // removal. Comparing identities works because buscar returns the ledger's own object.
      libro.personas = libro.personas.filter((uno) => uno !== amparado);
      return { resultado: 'OK' };
    },
  ),
];

const noExiste = { resultado: 'ERROR', mensajeError: 'El amparado ya no está en tu grupo.' };

const amparadosDe = (banco: Banco, socio: Socio) =>
  banco.libro(libroAmparados).personas.filter(({ userId }) => userId === socio.usuario.userId);

const grupoDe = (banco: Banco, socio: Socio, cuenta: string) =>
  amparadosDe(banco, socio).filter(({ numeroProducto }) => numeroProducto === cuenta);

/**
 * Somebody else's key gives undefined, the same as one that doesn't exist, so a member can't reach
 * another's people.
 */
const buscar = (banco: Banco, socio: Socio, llave: number) =>
  amparadosDe(banco, socio).find(
    ({ ibktrnInsCuentasAmparadasId }) => ibktrnInsCuentasAmparadasId === llave,
  );
