import { z } from 'zod';
import { publica } from '../contrato';
import { idsAjustes, lista, objeto } from '../esquemas';

const textos: Record<string, string> = {
  TERMINOS_Y_CONDICIONES_APP:
    '<h2>Términos legales</h2><p>Al usar la app aceptas el <b>reglamento de la Sucursal Virtual</b> de la cooperativa.</p>' +
    '<ul><li>Tu contraseña es personal: no la compartas con nadie.</li><li>La cooperativa nunca te pide un código por teléfono.</li></ul>',
  'REGIS-CUENTA-INT_ADI_INTRO':
    '<p>Inscribe la cuenta de otro asociado para enviarle plata sin volver a escribir sus datos.</p>',
};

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
