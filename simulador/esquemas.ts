import { z } from 'zod';

/** Whose document it is. */
export const documento = { tipoIdentificacion: z.number(), identificacion: z.string() };
/** The same with its number first: the order of members is part of a body's contract. */
export const documentoInverso = { identificacion: z.string(), tipoIdentificacion: z.number() };
export const movil = z.string().regex(/^3\d{9}$/);
/** "31/12/2026" */
export const dia = z.string().regex(/^\d\d\/\d\d\/\d{4}$/);
/** "31/12/2026 23:59:59" */
export const momento = z.string().regex(/^\d\d\/\d\d\/\d{4} \d\d:\d\d:\d\d$/);
/** Where a member is served. Not every record has it. */
export const puntoDeVenta = {
  socioNegocio: z.string().optional(),
  puntoVenta: z.string().optional(),
};

/** The signed-in member, whole and as the password check gave it, with what the sign-in adds. */
export const usuario = z.strictObject({
  adClientId: z.number(),
  adOrgId: z.number(),
  userId: z.number(),
  username: z.string(),
  ...documento,
  nombre: z.string(),
  nombres: z.string(),
  apellidos: z.string(),
  mobile: z.string(),
  email: z.string(),
  remoteAddress: z.string(),
  ultimoAcceso: z.string(),
  defaultRol: z.number(),
  perfilProducto: z.string(),
  keyUser: z.string(),
  fechaExpedicion: z.string().optional(),
  ...puntoDeVenta,
  cBpartnerIdentification: z.string().optional(),
  cBpartnerName: z.string().optional(),
  token: z.string(),
  origenOperacion: z.literal('APPM'),
  cuCustumermasterId: z.number(),
});

/** The phone, as the device checks report it. */
export const celular = {
  celularUuid: z.string(),
  celularModel: z.string(),
  celularPlatform: z.string(),
  celularSerial: z.string(),
};

/** The member's ids, which are numbers, and those of the settings, which are texts. */
export const idsSocio = { adClientId: z.literal(1000000), adOrgId: z.literal(14) };
export const idsAjustes = { adClientId: z.literal('0'), adOrgId: z.literal('14') };

/** A one-record answer. */
export const objeto = (objetoVO: unknown) => ({ resultado: 'OK', objetoVO });
/** An answer with a list, where most operations put it. */
export const lista = (resultado: unknown[]) => ({ resultado: 'OK', resultadosList: { resultado } });
