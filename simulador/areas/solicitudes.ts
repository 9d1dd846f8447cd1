/*
 * Files members' applications and says beforehand whether a member may apply. Filed records and
 * the list of barred members share one book, reached through libroSolicitudes. The validation
 * operations read the barred members, and radicar appends a record for the session's member;
 * radicar does not consult the validation, so the caller has to ask first. The builders for screen
 * texts, validations and record schemas let several kinds of application share one path with
 * different bodies.
 */
import { z } from 'zod';
import type { Banco, Sesion } from '../banco';
import { directa } from '../contrato';
import { tiposIdentificacion } from '../datos/listas';
import { documento, idsSocio, lista, objeto, usuario } from '../esquemas';

/** A record that a member has filed for the back office. */
export interface Radicada {
  /**
   * Counts up from 20481 in filing order, as radicar assigns it.
   */
  nroSolicitud: number;
  username: string;
  registro: Record<string, unknown>;
  /** What its `dataJson` holds. */
  contenido: unknown;
}

/**
 * Builds a fresh book at each call. Pass this function itself to `libro`, as the code below does,
 * so that filing and validation work on the same one.
 */
export const libroSolicitudes = () => ({
  radicadas: [] as Radicada[],
  /** Who may not apply for anything, by user name, and the reason that they are told. */
  impedidos: new Map([
    ['3002223344', 'Para solicitar un producto primero debes actualizar tus datos personales.'],
  ]),
});

/**
 * Asks only for `dataJson` in its type, so operations with different record schemas can share it;
 * the other fields are kept whole in `registro`.
 */
export function radicar(
  { objetoVO }: { objetoVO: { dataJson: string } },
  banco: Banco,
  { socio }: Sesion,
) {
  const { radicadas } = banco.libro(libroSolicitudes);
  // Must be computed before the push: the first record gets 20481 and the third 20483. Removing
  // records would make numbers repeat.
  const nroSolicitud = 20_481 + radicadas.length;
  // The schema checks only that `dataJson` is a string. Malformed JSON throws while this object is
  // being built, before the push runs, so nothing is filed and the number stays free.
  radicadas.push({
    nroSolicitud,
    username: socio.usuario.username,
    registro: objetoVO,
    contenido: JSON.parse(objetoVO.dataJson),
  });
  return { ...objeto({ nroSolicitud }), mensaje: 'Recibimos tu solicitud y ya está en estudio.' };
}

/** The texts of one screen, which a member asks for by their keys. */
export const textosDePantalla = (pantalla: string | number, textos: Record<string, string>) =>
  directa(
    'admtextodet/listarAdmTextoDetPublico-service',
    z.strictObject({
      objetoVO: z.strictObject({
        ...idsSocio,
        pantalla: z.literal(pantalla),
        llave: z.enum(Object.keys(textos)),
      }),
      usuario: usuario.optional(),
    }),
    ({ objetoVO: { llave } }) => lista([{ llave, contenido: textos[llave] }]),
  );

/**
 * Given an array, `z.literal` accepts any one of its values, so one schema can serve several
 * process types. The amount may come as a number or as text and is filed as it came.
 */
const registroComun = (...tipos: number[]) =>
  z.strictObject({
    dataJson: z.string(),
    wflTipoProcesoId: z.literal(tipos),
    ...idsSocio,
    ...documento,
    monto: z.number().or(z.string()),
    estado: z.literal('Radicación'),
    nota: z.string(),
  });

/**
 * The two arguments add the fields in which the kinds of validation differ. They affect only which
 * bodies are accepted; the answer depends on the member alone.
 */
const validacion = (proceso: z.ZodRawShape, motivo: z.ZodRawShape) =>
  directa(
    'ibktrnsolicitudcredito/validaciones-sol-credito',
    z.strictObject({
      objetoVO: z.strictObject({
        ...idsSocio,
        identificationType: z.number(),
        identification: z.string(),
        ...proceso,
        firstname: z.string(),
        lastname: z.string(),
        secondname: z.string().optional(),
        seclastname: z.string().optional(),
        ...motivo,
      }),
      usuario,
    }),
    (_cuerpo, banco, { socio }) => {
      // A user name that is not in the map gives undefined, which makes the result below true with
      // no message. A listed one gives its reason, and the result is false.
      const mensajeNoVal = banco.libro(libroSolicitudes).impedidos.get(socio.usuario.username);
      return objeto({ resultadoValidacion: !mensajeNoVal, mensajeNoVal });
    },
  );

/** What applications of every kind share, and payments and deposits with them. */
export const solicitudes = [
  directa('publico/lti-service', z.strictObject({ objetoVO: z.strictObject(idsSocio) }), () =>
    lista(tiposIdentificacion),
  ),
  directa(
    'congen/consultarFormaPago-service',
    z.strictObject({
      admSystemVariablesVO: z.strictObject({
        ...idsSocio,
        systemVariable: z.literal('FORMA_PAGO_SOL_PRODUCTO_DEFAULT'),
      }),
      usuario,
    }),
    ({ admSystemVariablesVO }) => ({
      resultado: 'OK',
      admSystemVariablesVO: { ...admSystemVariablesVO, valor: 'CAJA' },
    }),
  ),
  validacion({}, { tipoEntidadRel: z.literal('DEP'), codMotivoValidacion: z.literal('DPV') }),
  validacion(
    { proceso: z.enum(['SOL_CREDITO_VALIDACIONES_INICIALES', 'SOL_CREDITO_VALIDACIONES_POST']) },
    {
      tipoEntidadRel: z.literal('PRM'),
      codMotivoConsulta: z.literal('SC'),
      codMotivoValidacion: z.literal('CRV'),
      descMotivoConsulta: z.literal('Consulta para Solicitud de Crédito'),
    },
  ),
  // A credit or a payment; a deposit has the same two members the other way round.
  directa(
    'wflproceso/guardar-service',
    z.strictObject({ objetoVO: registroComun(1, 7), usuario }),
    radicar,
    'PUT',
  ),
  directa(
    'wflproceso/guardar-service',
    z.strictObject({ usuario, objetoVO: registroComun(8) }),
    radicar,
    'PUT',
  ),
];
