/*
 * Keeps a member's security questions and checks the answers to them. The questions live on the
 * session's member as an ordered list, and a row number is a place in that list counted from 1.
 * Operation 604 gives out the texts of two rows, 605 compares the answers for those same rows, and
 * 607 replaces the whole list, so a change there shows in the next 604 and 605. Operation 611 adds
 * a phone to the same member, while the catalogue and the password message depend on no member.
 */
import { z } from 'zod';
import { llavesIngreso as llaves } from '@app/services/security/llaves-ingreso';
import { central, publica } from '../contrato';
import { celular, idsAjustes, idsSocio, lista, usuario } from '../esquemas';

/**
 * Only suggestions: 607 takes whatever question texts it is sent and does not compare them with
 * this list.
 */
const catalogo = [
  '¿Cuál fue tu primer trabajo?',
  '¿Cuál fue el primer concierto al que fuiste?',
  '¿Cómo se llamaba tu primer colegio?',
  '¿Cómo se llamaba tu primera mascota?',
  '¿Cuál fue la marca de tu primer carro?',
  '¿Cómo te decían en el colegio?',
  '¿En qué barrio creciste?',
  '¿En qué ciudad se conocieron tus padres?',
  '¿A dónde fuiste en tu primer viaje en avión?',
  '¿Cuál es tu comida preferida?',
  '¿Cuál es tu equipo preferido?',
  '¿Cuál es tu película preferida?',
  '¿Cuál es el segundo nombre de tu madre?',
  '¿Cuál es el segundo apellido de tu abuelo materno?',
  '¿Cómo se llama tu mejor amigo de la infancia?',
];

/** Two of the five that a member has, by their row. */
const filasPreguntadas = [2, 5] as const;

/** The security questions, the phones that they open, and the way out of a forgotten password. */
export const preguntas = [
  central(604, usuario, (_datos, _banco, { socio }) => {
    // The ids go out with the texts because 605 accepts just these two, each in its own place: id1
    // must be 2 and id2 must be 5.
    const [id1, id2] = filasPreguntadas;
    // Rows count from 1 and the array from 0, so row 2 reads index 1 and row 5 reads index 4. A
    // row that is not there gives undefined instead of throwing.
    const texto = (id: number) => socio.preguntas[id - 1]?.question;
    return {
      resultado: 'OK',
      [llaves.preguntas]: { id1, question1: texto(id1), id2, question2: texto(id2) },
    };
  }),

  central(
    605,
    z.strictObject({
      [llaves.cliente]: idsSocio.adClientId,
      [llaves.organizacion]: idsSocio.adOrgId,
      [llaves.origen]: z.literal('APPS'),
      [llaves.userId]: z.number(),
      [llaves.direccionIp]: z.string(),
      [llaves.preguntas]: z.strictObject({
        adUserId: z.number(),
        registrarEquipo: z.literal('N'),
        id1: z.literal(filasPreguntadas[0]),
        question1: z.string(),
        answer1: z.string(),
        id2: z.literal(filasPreguntadas[1]),
        question2: z.string(),
        answer2: z.string(),
      }),
    }),
    (datos, _banco, { socio }) => {
      const { id1, answer1, id2, answer2 } = datos[llaves.preguntas];
      // The match is exact, so case, accents and spaces count. A missing row has an undefined
      // answer, which no string equals, and therefore fails.
      const acierta = (id: number, answer: string) => socio.preguntas[id - 1]?.answer === answer;
      // Both answers must be right, and the result does not say which one was wrong.
      return { resultado: acierta(id1, answer1) && acierta(id2, answer2) ? 'OK' : 'ERROR' };
    },
  ),

  central(606, z.strictObject({ usuario, objetoVO: z.strictObject(idsSocio) }), () =>
    lista(catalogo.map((question) => ({ question }))),
  ),

  central(
    607,
    z.strictObject({
      objetoVO: z.strictObject({
        ...idsSocio,
        username: z.string(),
        adUserId: z.number(),
        cuCustumermasterId: z.number(),
        defaultAdRoleId: z.number(),
        questionVOList: z
          .array(z.strictObject({ answer: z.string(), id: z.number(), question: z.string() }))
          .length(5),
      }),
      usuario,
    }),
    ({ objetoVO }, _banco, { socio }) => {
      // The order received becomes the row order, and the `id` sent with each question is dropped.
      // The schema's length of five is what guarantees that rows 2 and 5 exist afterwards.
      socio.preguntas = objetoVO.questionVOList.map(({ question, answer }) => ({
        question,
        answer,
      }));
      return { resultado: 'OK' };
    },
  ),

  central(
    611,
    z.strictObject({
      objetoVO: z.strictObject({
        adUserId: z.number(),
        userId: z.number(),
        adOrgId: idsSocio.adOrgId,
        isactive: z.literal('Y'),
        created: z.string(),
        createdby: z.literal('0'),
        adClientId: idsSocio.adClientId,
        snRegistrado: z.enum(['Y', 'N']),
        ...celular,
        celularNumero: z.string(),
        ultimoIngreso: z.string(),
        descripcion: z.literal('REGISTRADO DESDE DISPOSITIVO MOVIL'),
      }),
      usuario,
    }),
    ({ objetoVO }, _banco, { socio }) => {
      // With 'N' the request succeeds too, but the phone is not remembered.
      if (objetoVO.snRegistrado === 'Y') socio.telefonos.push(objetoVO.celularUuid);
      return { resultado: 'OK' };
    },
  ),

  publica(
    'publico/osc-un-service',
    z.strictObject({ ...idsAjustes, username: z.string(), origen: z.literal('ruvik') }),
    // The same for a user name that nobody has: it tells a stranger nothing.
    () => 'Te enviamos un correo con los pasos para recuperar tu contraseña.',
  ),
];
