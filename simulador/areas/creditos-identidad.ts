import { z } from 'zod';
import type { Banco } from '../banco';
import { directa, publica } from '../contrato';
import { libroCreditos, textosDeCredito } from '../datos/creditos';
import type { Socio } from '../datos/socios';
import { documento, idsSocio, objeto, usuario } from '../esquemas';
import { consulta } from './creditos';
import { textosDePantalla } from './solicitudes';

const codigoCanal = z.literal('APPM');

/** What the preparation gave, with the code added. */
const devuelto = {
  detalle: z.strictObject({
    entry: z.tuple([
      z.strictObject({ key: z.literal('transaccion'), value: z.string() }),
      z.strictObject({ key: z.literal('otp'), value: z.string().optional() }),
    ]),
  }),
  socioHomologacion: z.string(),
  socioHomologacionId: z.number(),
};

/** The service that proves who applies for a credit. */
export const creditosIdentidad = [
  textosDePantalla('/evidente', { EVIDENTE_VAL_PREGUNTAS: textosDeCredito.reprobado }),
  publica(
    'publico/getSystemVariable-service',
    z.strictObject({
      objetoVO: z.strictObject({ ...idsSocio, variable: z.literal('OTP_COUNTDOWN_VAL_IDENTIDAD') }),
    }),
    (_cuerpo, banco) => objeto({ variable: String(banco.libro(libroCreditos).identidad.segundos) }),
  ),
  directa(
    'evidente/preparar-cuestionario',
    consulta({
      codigoCanal,
      ...documento,
      fechaExpedicion: z.iso.datetime({ precision: 3 }).optional(),
      primerNombre: z.string(),
      primerApellido: z.string(),
      tipoPersona: z.literal('01'),
      codMotivoConsulta: z.literal('SC'),
      descMotivoConsulta: z.literal('Consulta para Solicitud de Crédito'),
      celular: z.string(),
      ipOrigen: z.string(),
      cBpartnerLocationId: z.number().optional(),
    }),
    (_cuerpo, banco, { socio }) => {
      const { activo, conCodigo, conPreguntas } = banco.libro(libroCreditos).identidad;
      if (!activo) return objeto({ isactive: 'N' });
      return {
        ...objeto({ isactive: 'Y' }),
        satisfactorio: true,
        preguntas: {
          codigoRespuesta: 'OK',
          idenRequiereOTP: String(conCodigo),
          idenRequiereCuestionario: String(conPreguntas),
          detalle: { entry: [{ key: 'transaccion', value: `T-${socio.usuario.userId}` }] },
          socioHomologacion: 'VELORA',
          socioHomologacionId: 14,
        },
      };
    },
  ),
  directa(
    'evidente/obtener-cuestionario',
    z.strictObject({
      objetoVO: z.strictObject({ ...idsSocio, codigoCanal }),
      preguntas: z.strictObject({
        codigoRespuesta: z.literal('OK'),
        idenRequiereOTP: z.string(),
        idenRequiereCuestionario: z.string(),
        ...devuelto,
      }),
      usuario,
    }),
    ({ preguntas }, banco, { socio }) => {
      const { conCodigo, conPreguntas } = banco.libro(libroCreditos).identidad;
      if (conCodigo && !esSuCodigo(banco, socio, preguntas.detalle.entry[1].value)) {
        const mensajeError = 'No recibimos a tiempo tu código de verificación.';
        return { satisfactorio: false, mensajeError, btnRegresar: true };
      }
      return {
        satisfactorio: true,
        preguntas: {
          idenRequiereCuestionario: String(conPreguntas),
          id: 'C-1',
          registro: 88_120,
          consultaCentralCabId: 5_531,
          Pregunta: preguntasPara(socio).map(({ texto, opciones }, lugar) => ({
            id: `P${lugar + 1}`,
            texto,
            orden: lugar + 1,
            Respuesta: opciones.toSorted().map((opcion) => ({ id: opcion, texto: opcion })),
          })),
        },
      };
    },
  ),
  directa(
    'evidente/validar-cuestionario',
    z.strictObject({
      objetoVO: z.strictObject({
        ...idsSocio,
        id: z.literal('C-1'),
        consultaCentralCabId: z.literal(5_531),
        codigoCanal,
        preguntas: z.array(
          z.strictObject({ id: z.string(), idRespuesta: z.string(), orden: z.number() }),
        ),
        registro: z.literal(88_120),
      }),
      preguntas: z.strictObject(devuelto),
      usuario,
    }),
    ({ objetoVO }, _banco, { socio }) => ({
      satisfactorio: preguntasPara(socio).every(({ opciones: [cierta] }, lugar) =>
        objetoVO.preguntas.some(
          ({ orden, idRespuesta }) => orden === lugar + 1 && idRespuesta === cierta,
        ),
      ),
    }),
  ),
];

/** The code's own dialog has used it up by then; it is still the last one sent. */
export const esSuCodigo = (banco: Banco, { usuario }: Socio, codigo?: string): boolean =>
  !!codigo &&
  banco.codigos.findLast(({ username }) => username === usuario.username)?.codigo === codigo;

/** The first option is the true one. Whoever tries the app can tell it from what the app shows. */
const preguntasPara = ({ usuario }: Socio) => [
  {
    texto: '¿Cuáles son tus apellidos?',
    opciones: [usuario.apellidos, 'Gómez Arango', 'Vélez Ospina'],
  },
  {
    texto: '¿En qué cifras termina tu celular?',
    opciones: [usuario.mobile.slice(-4), '1080', '7719'],
  },
  {
    texto: '¿En cuál de estas entidades tienes ahorros?',
    opciones: ['Velora', 'Banco Cordillera', 'Ninguna de las anteriores'],
  },
  {
    texto: '¿Con qué documento te identificas?',
    opciones: ['Cédula de ciudadanía', 'Cédula de extranjería', 'Pasaporte'],
  },
];
