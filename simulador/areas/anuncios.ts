/*
 * Lists the bank's announcements for the signed-in member and lets that member hide one or bring
 * it back. The hidden ids are kept on the member, so the second request decides what the next
 * listing leaves out, for that member alone.
 */
import { z } from 'zod';
import { directa } from '../contrato';
import { anunciosDelBanco } from '../datos/anuncios';
import { usuario } from '../esquemas';

export const anuncios = [
  directa(
    'anuncios/listar-service',
    z.strictObject({
      objetoVO: z.strictObject({
        titular: z.strictObject({ tipoIdentificacionId: z.number(), identificacion: z.string() }),
      }),
      usuario,
    }),
    (_cuerpo, _banco, { socio }) => ({
      resultado: 'OK',
      resultadosList: {
        resultados: anunciosDelBanco
          .filter(({ anuncioId }) => !socio.anunciosOcultos.has(anuncioId))
          .map((anuncio) => ({ ...anuncio, contenido: enBase64(anuncio.contenido) })),
      },
    }),
  ),
  directa(
    'anuncios/bloquear-service',
    z.strictObject({
      // The announcement's own id, in spite of the name.
      objetoVO: z.strictObject({ entidadId: z.string(), estado: z.enum(['A', 'C']) }),
      usuario,
    }),
    ({ objetoVO: { entidadId, estado } }, _banco, { socio }) => {
      // "C" hides and "A" shows again; repeating either changes nothing.
      if (estado === 'C') socio.anunciosOcultos.add(entidadId);
      else socio.anunciosOcultos.delete(entidadId);
      return { resultado: 'OK', satisfactorio: true };
    },
  ),
];

/**
 * Buffer.from reads the text as UTF-8, so accented letters have to be decoded as UTF-8 after the
 * base64.
 */
const enBase64 = (texto: string): string => Buffer.from(texto).toString('base64');
