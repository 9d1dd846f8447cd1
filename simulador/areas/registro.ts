/*
 * Takes a newcomer from a phone number to a member of the bank. A code is sent to the phone,
 * typing it back puts the number in a set of proven numbers, and crearCliente requires the number
 * to be in that set before it adds a member with one empty deposit account. The document check and
 * the lists of consents only inform the app on the way; crearCliente repeats the document check
 * itself. Refusals are returned as results with a message, not thrown.
 */
import { z } from 'zod';
import { unirNombres } from '@app/commons/persona';
import type { Banco } from '../banco';
import { centralAbierto, publica } from '../contrato';
import { abrir } from '../datos/cuenta';
import { crearSocio } from '../datos/socios';
import { dia, documento, idsAjustes, lista, movil, objeto } from '../esquemas';

const visitante = z.strictObject({ ...idsAjustes, origenOperacion: z.literal('APPM') });
/**
 * Shared by the request for a code and its confirmation. The 'LG' here also sets these bodies
 * apart from the withdrawal request on the same path, which carries 'RT'.
 */
const motivo = {
  numeroCelular: movil,
  tipoTransaccion: z.literal('LG'),
  canalServicio: z.literal('APPM'),
};

/**
 * Used twice on one path; the literal code and operation type are what distinguish the two
 * requests, so each pair has to stay unique.
 */
const listaDeCodigos = (code: string, tipoOperacion: string, entradas: object[]) =>
  publica(
    'cs-core/op-admcoddesc-service',
    z.strictObject({
      objetoVO: z.strictObject({ ...idsAjustes, code: z.literal(code) }),
      tipoOperacion: z.literal(tipoOperacion),
      usuario: z.strictObject({ userId: z.literal('0') }),
    }),
    () => lista(entradas),
  );

/**
 * The phone number comes under three names, each checked for its form but not against the others;
 * crearCliente goes by `username`. The object is strict, so a field that the app adds must be
 * added here too, or the request no longer fits.
 */
const clienteNuevo = z.strictObject({
  ...idsAjustes,
  tipoPersona: z.literal('01'),
  ...documento,
  numeroCelular: movil,
  username: movil,
  celularNumero: movil,
  correoElectronico: z.string(),
  email: z.string(),
  primerNombre: z.string(),
  segundoNombre: z.string().optional(),
  primerApellido: z.string(),
  segundoApellido: z.string().optional(),
  firstname: z.string(),
  lastname: z.string(),
  fechaExpedicion: dia,
  genero: z.string(),
  codigoCiudadExpedicion: z.string(),
  password: z.string().regex(/^\d{4}$/),
  isactive: z.literal('Y'),
  created: dia,
  snRegistrado: z.literal('Y'),
  celularModel: z.string(),
  celularPlatform: z.string(),
  celularSerial: z.string(),
  celularUuid: z.string(),
  ultimoIngreso: z.string(),
  descripcion: z.literal('PRIMER DISPOSITIVO MOVIL REGISTRADO'),
  origenOperacion: z.literal('APPS'),
  esCoreExterno: z.enum(['Y', 'N']),
  resultadosList: z.strictObject({
    resultado: z
      .array(
        z.strictObject({ value: z.string(), obligatorio: z.string(), checked: z.literal(true) }),
      )
      .nonempty(),
  }),
});

/** The numbers whose code has been typed. */
const celularesProbados = () => new Set<string>();

const rechazo = (mensajeError: string) => ({ resultado: 'ERROR', mensajeError });

/** A newcomer becomes a client. */
export const registro = [
  publica(
    'publico/validar-username-service',
    z.strictObject({ objetoVO: z.strictObject({ adOrgId: idsAjustes.adOrgId, username: movil }) }),
    ({ objetoVO: { username } }, banco) =>
      banco.socio(username)
        ? objeto({ username })
        : { resultado: 'ERROR', codigoError: 'IBKWS0109' },
  ),
  publica(
    'cli-sedpe/op-sedpe-pservice',
    z.strictObject({
      esCoreExterno: z.enum(['Y', 'N']),
      tipoOperacion: z.literal(8),
      sedpeGenerarOTPDTO: z.strictObject({
        userId: z.literal(''),
        ...idsAjustes,
        tipoIdentif: z.literal(''),
        identificacion: z.literal(''),
        numeroProducto: z.literal(''),
        ...motivo,
      }),
      usuario: visitante,
    }),
    ({ sedpeGenerarOTPDTO }, banco) => {
      // The 6 matches the confirmation below, whose schema takes exactly six digits; change one
      // and the other must follow.
      banco.enviarCodigo(sedpeGenerarOTPDTO.numeroCelular, 6);
      return { resultado: 'OK' };
    },
  ),
  publica(
    'cli-sedpe/op-sedpe-pservice',
    z.strictObject({
      tipoOperacion: z.literal('9'),
      sedpeGenerarOTPDTO: z.strictObject({
        ...idsAjustes,
        ...motivo,
        codigoOtp: z.string().regex(/^\d{6}$/),
      }),
      usuario: visitante,
    }),
    ({ sedpeGenerarOTPDTO: { numeroCelular, codigoOtp } }, banco) => {
      // The code has to be accepted before the number is recorded, since the record is all that
      // crearCliente looks at later.
      if (!banco.usarCodigo(numeroCelular, codigoOtp)) return rechazo('El código no es válido.');
      // The factory function passed here must be the one that crearCliente passes, so that both
      // reach the same set. Adding a number twice changes nothing.
      banco.libro(celularesProbados).add(numeroCelular);
      return { resultado: 'OK' };
    },
  ),

  publica(
    'publico/cid-service',
    z.strictObject({
      objetoVO: visitante.extend({ identificationType: z.string(), identification: z.string() }),
    }),
    ({ objetoVO }, banco) =>
      esDeUnSocio(banco, objetoVO.identification)
        ? rechazo('El documento ya está registrado.')
        : { resultado: 'OK' },
  ),
  listaDeCodigos('106', 'LISTAR', [{ value: 'AVISO_PRIVACIDAD' }]),
  listaDeCodigos('105', 'LISTAR_EXTERNO', [{ value: 'TRATAMIENTO_DATOS', obligatorio: 'SI' }]),

  centralAbierto(
    4011,
    'W',
    z.strictObject({ tipoOperacion: z.literal(1), objetoVO: clienteNuevo }),
    ({ objetoVO }, banco) => crearCliente(objetoVO, banco),
  ),
];

/**
 * Defined below the list that uses it, which works because the handlers call it only when a
 * request arrives, after the module has loaded.
 */
const esDeUnSocio = ({ socios }: Banco, identificacion: string) =>
  socios.some(({ usuario }) => usuario.identificacion === identificacion);

/**
 * Every check comes before the first change, so a refused request leaves the bank as it was.
 */
function crearCliente(nuevo: z.output<typeof clienteNuevo>, banco: Banco) {
  const { username, tipoIdentificacion, identificacion, email } = nuevo;
  if (!banco.libro(celularesProbados).has(username))
    return rechazo('El celular no está verificado.');
  // The phone number and the document must both be new: a known document with a fresh number is
  // refused as well.
  if (banco.socio(username) || esDeUnSocio(banco, identificacion)) {
    return rechazo('El cliente ya existe.');
  }
  // Taken from the number of members before the new one is added: with 3 members the id is 1003
  // and the account number 40100901003. Ids stay distinct as long as members are not removed from
  // the list.
  const userId = 1000 + banco.socios.length;
  const deposito = abrir(
    {
      tipoLinea: 'DV',
      tipoproducto: 'AV',
      codigoProducto: '101',
      numeroProducto: `4010090${userId}`,
      nombreLinea: 'TIVRA AGIL',
      condiciones: {},
    },
    { hace: 0, apertura: 0, cadaMes: [] },
  );
  // The phone used to register becomes the first entry in the member's list of phones, so it needs
  // no separate registration through 611.
  banco.socios.push(
    crearSocio(
      userId,
      username,
      unirNombres(nuevo.primerNombre, nuevo.segundoNombre),
      unirNombres(nuevo.primerApellido, nuevo.segundoApellido),
      { clave: nuevo.password, telefonos: [nuevo.celularUuid], cuentas: [deposito] },
      { tipoIdentificacion, identificacion, email },
    ),
  );
  return { resultado: 'OK', mensaje: 'Ingresa con tu número de celular y tu contraseña.' };
}
