import { z } from 'zod';
import { directa, type Operacion } from '../contrato';
import { documentosDeCredito, libroCreditos } from '../datos/creditos';
import { idsSocio, lista, usuario } from '../esquemas';
import { consulta } from './creditos';

const { adClientId, adOrgId } = idsSocio;
const enCarpeta = { name: z.string(), complementoRuta: z.string().optional() };

const deArchivo = (operacion: Operacion): Operacion => ({ ...operacion, acceso: 'archivo' });

/** The documents that go with an application for a credit. */
export const creditosDocumentos = [
  directa(
    'prddocumento/listar-service',
    consulta({
      prdProductoId: z.number(),
      tipoContrato: z.enum(['P', 'R']),
      tipoUtilizacion: z.literal('E'),
    }),
    ({ objetoVO }) => lista(documentosDeCredito[objetoVO.tipoContrato]),
  ),
  deArchivo(
    directa(
      'util/subir-service',
      z.strictObject({
        data: z.strictObject({ usuario, objetoVO: z.strictObject({ ...idsSocio, ...enCarpeta }) }),
        file: z.strictObject({
          nombre: z.string(),
          bytes: z.number().max(1024 * 1024),
          contenido: z.string(),
        }),
      }),
      ({ data: { objetoVO }, file }, banco) => {
        const { carpetas } = banco.libro(libroCreditos);
        const carpeta = carpetas.get(objetoVO.complementoRuta) ?? new Set();
        if (!file.bytes) return { resultado: 'ERROR', data: 'El archivo está vacío.' };
        carpetas.set(objetoVO.complementoRuta, carpeta.add(file.nombre));
        return { resultado: 'OK' };
      },
    ),
  ),
  deArchivo(
    directa(
      'util/eliminar-service',
      z.strictObject({ usuario, objetoVO: z.strictObject({ ...enCarpeta, adOrgId, adClientId }) }),
      ({ objetoVO: { name, complementoRuta } }, banco) => {
        banco.libro(libroCreditos).carpetas.get(complementoRuta)?.delete(name);
        return { resultado: 'OK' };
      },
    ),
  ),
];
