import { z } from 'zod';
import { publica } from '../contrato';
import { textos } from '../datos/textos';
import { idsAjustes, lista, objeto } from '../esquemas';

/** What the app reads before anybody has signed in. */
export const publico = [
  publica(
    'publico/getSystemVariable-service',
    z.strictObject({ objetoVO: z.strictObject({ ...idsAjustes, variable: z.string() }) }),
    ({ objetoVO }, banco) => objeto({ variable: banco.variables[objetoVO.variable] }),
  ),

  publica(
    'admtextodet/listarAdmTextoDetPublico-service',
    z.strictObject({
      objetoVO: z.strictObject({
        // The app's, or a member's.
        adClienteId: z.literal([0, 1000000]),
        adOrgId: z.literal(14),
        pantalla: z.string(),
        llave: z.string(),
      }),
    }),
    ({ objetoVO: { llave } }) => lista([{ llave, contenido: textos[llave] }]),
  ),
];
