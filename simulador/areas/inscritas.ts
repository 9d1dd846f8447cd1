/*
 * Keeps the list of accounts to which a member sends money, and serves the lists needed to fill in
 * a new one. Codes 2001 to 2003 read the list, 2007 and 2008 add to it, 2009 replaces a record and
 * 2010 removes one. They all work on the array inside the signed-in member, so a change shows in
 * the next reading. Adding goes through guardar, which numbers the record, and the later changes
 * find it by that number through lugarDe.
 */
import { z } from 'zod';
import { central, directa, sinDatos } from '../contrato';
import { inscribir, type Inscrita } from '../datos/inscritas';
import { bancos, referencias, tiposIdentificacion } from '../datos/listas';
import type { Socio } from '../datos/socios';
import { idsSocio, lista, objeto, usuario } from '../esquemas';

/**
 * Ids come as numbers or as text. Codes 504 and 505 turn them into numbers before they search, so
 * 12 and '12' find the same entry.
 */
const identificador = z.union([z.number(), z.string()]);

/**
 * The extra members go between the two identification members because the place in a schema
 * counts: buscarOperacion compares the order of a body with it.
 */
const consulta = <Tipo extends z.core.$ZodLooseShape>(tipo: Tipo) =>
  z.strictObject({
    usuario,
    objetoVO: z.strictObject({
      ...idsSocio,
      identificacion: z.string(),
      ...tipo,
      tipoIdentificacion: z.number(),
    }),
  });

/** The whole record. An account in the cooperative has no bank, one in a bank no product here. */
const registro = z.strictObject({
  ...idsSocio,
  created: z.string(),
  createdby: z.number(),
  envioemail: z.null(),
  bancoIdDest: identificador.optional(),
  cuentaOrigenId: z.string().optional(),
  estado: z.literal('A'),
  estadoR: z.literal('Activada'),
  ibktrnInsCuentasId: z.number(),
  identificacion: z.string(),
  identificacionDest: z.string().min(1),
  imagenContacto: z.string().regex(/^([1-9]|1[0-2])$/),
  isactive: z.literal('Y'),
  nombreTitular: z.string().min(1),
  numCuentaDestAlias: z.string().min(1),
  numeroCuentaDest: z.string().min(1),
  origenOperacion: z.literal('APPM'),
  tipo: z.enum(['E', 'O']),
  tipoProductoDest: z.string().optional(),
  tipoCuentaDest: z.string().optional(),
  tipoCuentaDestR: z.string().optional(),
  tipoIdentificacion: z.number(),
  tipoIdentificacionDest: identificador,
  tipoR: z.enum(['Entidad', 'Otra entidad']),
});
/**
 * A new account has no number or creation data yet. The number is worked out in guardar.
 */
const nueva = registro.omit({
  created: true,
  createdby: true,
  envioemail: true,
  ibktrnInsCuentasId: true,
});
/**
 * An account in the cooperative: the members about a bank are refused, as the schema stays strict.
 * Code 2007 applies required(), so cuentaOrigenId and tipoProductoDest, optional in the record,
 * must then be given.
 */
const interna = nueva.omit({ bancoIdDest: true, tipoCuentaDest: true, tipoCuentaDestR: true });
/**
 * An account in another bank, the reverse of the above: 2008 makes the bank and the kind of
 * account compulsory.
 */
const externa = nueva.omit({ cuentaOrigenId: true, tipoProductoDest: true });

/** Accounts to which a member sends money, and what a member chooses from to enrol one. */
export const inscritas = [
  central(2001, consulta({ tipo: z.literal('E') }), (_cuerpo, _banco, { socio }) =>
    listar(socio.inscritas.filter(({ tipo }) => tipo === 'E')),
  ),
  central(2002, consulta({ tipo: z.literal('O') }), (_cuerpo, _banco, { socio }) =>
    listar(socio.inscritas.filter(({ tipo }) => tipo === 'O')),
  ),
  central(2003, consulta({}), (_cuerpo, _banco, { socio }) => listar(socio.inscritas)),

  central(
    2007,
    z.strictObject({ usuario, objetoVO: interna.required() }),
    ({ objetoVO }, _banco, { socio }) => guardar(socio, objetoVO),
  ),
  central(
    2008,
    z.strictObject({ usuario, objetoVO: externa.required() }),
    ({ objetoVO }, _banco, { socio }) => guardar(socio, objetoVO),
  ),
  central(
    2009,
    z.strictObject({ usuario, objetoVO: registro }),
    ({ objetoVO }, _banco, { socio }) => {
      const lugar = lugarDe(socio, objetoVO);
      if (lugar < 0) return noExiste;
      // The body replaces the record and is not merged into it, so an optional member that it
      // leaves out is gone. The record keeps its place in the list.
      socio.inscritas[lugar] = objetoVO;
      return { resultado: 'OK' };
    },
  ),
  central(
    2010,
    z.strictObject({ usuario, objetoVO: registro.omit({ tipoProductoDest: true }) }),
    ({ objetoVO }, _banco, { socio }) => {
      const lugar = lugarDe(socio, objetoVO);
      // This check must precede the splice, since splice(-1, 1) would remove the member's last
      // account.
      if (lugar < 0) return noExiste;
      socio.inscritas.splice(lugar, 1);
      return { resultado: 'OK' };
    },
  ),

  central(503, z.strictObject({ usuario, objetoVO: z.strictObject(idsSocio) }), () =>
    lista(tiposIdentificacion),
  ),
  central(
    504,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, adIdentificationtypeId: identificador }),
    }),
    ({ objetoVO }) =>
      objeto(
        tiposIdentificacion.find(
          ({ adIdentificationtypeId }) =>
            adIdentificationtypeId === Number(objetoVO.adIdentificationtypeId),
        ),
      ),
  ),
  central(
    505,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, admBancoId: identificador }),
    }),
    ({ objetoVO }) =>
      objeto(bancos.find(({ admBancoId }) => admBancoId === Number(objetoVO.admBancoId))),
  ),
  directa(
    'admbanco/listar-service',
    z.strictObject({ usuario, objetoVO: z.strictObject(idsSocio) }),
    () => lista(bancos),
  ),
  directa(
    'adreflist/listar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, adReferenceId: z.string() }),
    }),
    ({ objetoVO }) => lista(referencias[objetoVO.adReferenceId] ?? []),
  ),
];

/**
 * Codes 2009 and 2010 give this answer when the number is no longer in the member's list, as after
 * a removal.
 */
const noExiste = { resultado: 'ERROR', mensajeError: 'La cuenta ya no está inscrita.' };

/**
 * A member with no accounts of the wanted kind gets the no-data rejection. The lists of banks and
 * references differ: they may be answered empty.
 */
function listar(inscritas: Inscrita[]) {
  if (!inscritas.length) throw sinDatos();
  return lista(inscritas);
}

function guardar(socio: Socio, cuenta: z.output<typeof interna> | z.output<typeof externa>) {
  // Numbers start at 71, because 70 stands in when the list is empty. With 71 and 74 enrolled, the
  // next is 75. They are counted for each member apart, so the same number can belong to accounts
  // of two members.
  const ultima = Math.max(70, ...socio.inscritas.map((inscrita) => inscrita.ibktrnInsCuentasId));
  socio.inscritas.push(inscribir(ultima + 1, cuenta));
  return { resultado: 'OK' };
}

/**
 * Searches one member's list, since the number means nothing without the member. It gives -1 when
 * there is no such account, and callers must test for that before using the index.
 */
const lugarDe = (socio: Socio, { ibktrnInsCuentasId }: Pick<Inscrita, 'ibktrnInsCuentasId'>) =>
  socio.inscritas.findIndex((inscrita) => inscrita.ibktrnInsCuentasId === ibktrnInsCuentasId);
