import { createHash, createHmac } from 'node:crypto';
import type { Request } from 'express';
import { z } from 'zod';
import type { Ajustes } from '../../src/ajustes/tipo';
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
export function leerPeticionFirmada(
  request: Request,
  ajustes: Ajustes,
): { operacion: Operacion; cuerpo: unknown } {
  const texto = request.body as string;
  const sobre = z.union([consultaCliente, peticion]).safeParse(JSON.parse(texto));
  if (!sobre.success || JSON.stringify(sobre.data) !== texto) {
    throw new FaltaDeContrato(`The partner wallet does not understand ${texto}`);
  }
  const recibido: unknown = JSON.parse(sobre.data.data);
  const operacion = buscarOperacion(sobre.data.codigoServicio, recibido);
  if (!operacion) throw new FaltaDeContrato(`The wallet has no ${sobre.data.codigoServicio}.`);
  if (!firmaValida(request, ajustes)) {
    throw new FaltaDeContrato(`${operacion.nombre} has a wrong signature.`);
  }
  return { operacion, cuerpo: revisar(operacion.nombre, operacion.cuerpo, recibido) };
}

const sha256 = (texto: string) => createHash('sha256').update(texto).digest('hex');
const hmac = (llave: Buffer, texto: string) => createHmac('sha256', llave).update(texto).digest();

/** Computes the signature from what has arrived, without the app's code: that would agree with itself. */
function firmaValida(request: Request, ajustes: Ajustes): boolean {
  const fecha = request.get('X-Amz-Date') ?? '';
  const ambito = [fecha.slice(0, 8), 'us-east-1', 'execute-api', 'aws4_request'];
  // The name that the partner goes by, not the address that the request was sent to.
  const cabeceras = `host:${new URL(ajustes.UrlSorel).hostname}\nx-amz-date:${fecha}\n`;
  const canonica = `POST\n/lumira\n\n${cabeceras}\nhost;x-amz-date\n${sha256(request.body as string)}`;
  const porFirmar = `AWS4-HMAC-SHA256\n${fecha}\n${ambito.join('/')}\n${sha256(canonica)}`;
  const llave = ambito.reduce<Buffer>(hmac, Buffer.from(`AWS4${ajustes.UrlSorelSecretKey}`));
  const credencial = [ajustes.UrlSorelAccessKey, ...ambito].join('/');
  const firma = hmac(llave, porFirmar).toString('hex');
  return (
    /^\d{8}T\d{6}Z$/.test(fecha) &&
    request.get('Content-Type') === 'application/x-amz-json-1.0' &&
    request.get('Authorization') ===
      `AWS4-HMAC-SHA256 Credential=${credencial}, SignedHeaders=host;x-amz-date, Signature=${firma}`
  );
}
