import { z } from 'zod';
import { publica } from '../contrato';
import { idsAjustes, objeto } from '../esquemas';

/** What the app reads before anybody has signed in. */
export const publico = [
  publica(
    'publico/getSystemVariable-service',
    z.strictObject({ objetoVO: z.strictObject({ ...idsAjustes, variable: z.string() }) }),
    ({ objetoVO }, banco) => objeto({ variable: banco.variables[objetoVO.variable] }),
  ),
];
