/*
 * Lists, deletes and creates the named amounts of the member that the handler receives, so a
 * request cannot reach those of someone else. They sit together in one array for all the member's
 * accounts, told apart by `numeroProducto`. Deleting and creating change that array in place, and
 * the next listing shows it.
 */
import { z } from 'zod';
import { directa, sinDatos } from '../contrato';
import { idsSocio, usuario } from '../esquemas';

const { adClientId, adOrgId } = idsSocio;

/** Amounts with a name that members set aside inside their accounts. */
export const bolsillos = [
  directa(
    'ibktrninsBolsillo/listar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, userId: z.number(), numeroProducto: z.string() }),
    }),
    ({ objetoVO }, _banco, { socio }) => {
      const resultados = socio.bolsillos.filter(
        ({ numeroProducto }) => numeroProducto === objetoVO.numeroProducto,
      );
      // An account with none is answered by throwing `sinDatos()`, not with an empty list.
      if (!resultados.length) throw sinDatos();
      return { resultado: 'OK', resultados };
    },
  ),
  directa(
    'ibktrninsBolsillo/borrar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ibktrnInsBolsilloId: z.number(),
        adOrgId,
        adClientId,
        userId: z.number(),
        numeroProducto: z.string(),
      }),
    }),
    ({ objetoVO }, _banco, { socio }) => {
      // The account must match as well as the id, so a right id under another account deletes
      // nothing.
      const lugar = socio.bolsillos.findIndex(
        (bolsillo) =>
          bolsillo.ibktrnInsBolsilloId === objetoVO.ibktrnInsBolsilloId &&
          bolsillo.numeroProducto === objetoVO.numeroProducto,
      );
      // Without this return, `splice(-1, 1)` would remove the last one in the list.
      if (lugar < 0) return { resultado: 'ERROR', mensajeError: 'El bolsillo no existe.' };
      socio.bolsillos.splice(lugar, 1);
      return { resultado: 'OK' };
    },
  ),
  directa(
    'ibktrninsBolsillo/guardar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ibktrnInsCuentasAmparadasId: z.literal(18),
        adOrgId,
        adClientId,
        numeroProducto: z.string(),
        bolsillo: z.string().min(1),
        montoAsignado: z.string().regex(/^\d+(\.\d{1,2})?$/),
        estado: z.literal('A'),
        fecha_expedicion: z.literal('03-03-2019'),
      }),
    }),
    ({ objetoVO }, _banco, { socio }) => {
      const { numeroProducto, bolsillo, montoAsignado } = objetoVO;
      // The id is one more than that of the last element, or 31 when the list is empty, so it
      // counts on the list staying in ascending order.
      socio.bolsillos.push({
        ibktrnInsBolsilloId: (socio.bolsillos.at(-1)?.ibktrnInsBolsilloId ?? 30) + 1,
        nombre: bolsillo,
        montoAsignado: Number(montoAsignado),
        numeroProducto,
      });
      return { resultado: 'OK' };
    },
    'PUT',
  ),
];
