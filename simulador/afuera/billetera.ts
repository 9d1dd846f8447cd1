import type { Request } from 'express';
import { z } from 'zod';
import type { Ajustes } from '../../src/ajustes/tipo';
import { firmar } from '@app/services/lumira/firma';
import { buscarOperacion } from '../areas';
import { FaltaDeContrato, revisar } from '../entrada';
import type { Operacion } from '../contrato';

const consultaCliente = z.strictObject({
  codigoApp: z.literal('LUMIRA'),
  codigoServicio: z.literal('DAXCCL'),
  usuario: z.string(),
  tenant: z.literal('LUMIRA'),
  data: z.string(),
});

const peticion = z.strictObject({
  codigoApp: z.literal('LUMIRA'),
  codigoServicio: z.string(),
  canal: z.literal('APP'),
  sucursal: z.null(),
  // A newcomer who opens a wallet has no user yet.
  usuario: z.string().optional(),
  tenant: z.literal('LUMIRA'),
  tokenConvenio: z.null(),
  tokenTransaccional: z.null(),
  data: z.string(),
});

/** Finds out what a request to the partner wallet asks for, and refuses it when it is not as agreed. */
export async function leerPeticionFirmada(
  request: Request,
  ajustes: Ajustes,
): Promise<{ operacion: Operacion; cuerpo: unknown }> {
  const texto = request.body as string;
  const sobre = z.union([consultaCliente, peticion]).safeParse(JSON.parse(texto));
  if (!sobre.success || JSON.stringify(sobre.data) !== texto) {
    throw new FaltaDeContrato(`The partner wallet does not understand ${texto}`);
  }
  const recibido: unknown = JSON.parse(sobre.data.data);
  const operacion = buscarOperacion(sobre.data.codigoServicio, recibido);
  if (!operacion) throw new FaltaDeContrato(`The wallet has no ${sobre.data.codigoServicio}.`);
  if (!(await firmaValida(request, ajustes))) {
    throw new FaltaDeContrato(`${operacion.nombre} has a wrong signature.`);
  }
  return { operacion, cuerpo: revisar(operacion.nombre, operacion.cuerpo, recibido) };
}

/** Computes the signature again from what has arrived. */
async function firmaValida(request: Request, ajustes: Ajustes): Promise<boolean> {
  const fecha = request.get('X-Amz-Date') ?? '';
  const esperadas = await firmar(
    request.body as string,
    {
      // The name that the partner goes by, not the address that the request was sent to.
      host: new URL(ajustes.UrlSorel).hostname,
      uri: '/lumira',
      region: 'us-east-1',
      accessKey: ajustes.UrlSorelAccessKey,
      secretKey: ajustes.UrlSorelSecretKey,
    },
    new Date(fecha.replace(/^(\d{4})(\d\d)(\d\dT\d\d)(\d\d)(\d\dZ)$/, '$1-$2-$3:$4:$5')),
  );
  return Object.entries(esperadas).every(([nombre, valor]) => request.get(nombre) === valor);
}
