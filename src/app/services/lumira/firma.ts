/** What a request to the partner wallet is signed with. */
export interface DatosFirma {
  host: string;
  uri: string;
  region: string;
  accessKey: string;
  secretKey: string;
}

const servicio = 'execute-api';
const algoritmo = 'AWS4-HMAC-SHA256';

/** The headers that sign this very text, sent at this moment. */
export async function firmar(
  cuerpo: string,
  { host, uri, region, accessKey, secretKey }: DatosFirma,
  ahora = new Date(),
): Promise<Record<string, string>> {
  // One reading of the clock: date and scope must never fall on two days.
  const fecha = ahora.toISOString().replace(/[-:]|\.\d+/g, '');
  // "20260201T003000Z" gives "20260201".
  const dia = fecha.slice(0, 8);
  const ambito = `${dia}/${region}/${servicio}/aws4_request`;
  // The canonical request of AWS Signature Version 4, where each line counts. The first empty text
  // is the query string, the second closes the block of headers. Header names are in lower case
  // and alphabetical order, and the list after them must name the same ones.
  const peticion = [
    'POST',
    uri,
    '',
    `host:${host}`,
    `x-amz-date:${fecha}`,
    '',
    'host;x-amz-date',
    await sha256(cuerpo),
  ].join('\n');
  const porFirmar = [algoritmo, fecha, ambito, await sha256(peticion)].join('\n');
  const firma = hexadecimal(
    await hmac(await getSignatureKey(secretKey, dia, region, servicio), porFirmar),
  );
  // `host` is signed but not returned, so the request must really go to that host or the signature
  // won't match.
  return {
    'Content-Type': 'application/x-amz-json-1.0',
    'X-Amz-Date': fecha,
    Authorization: `${algoritmo} Credential=${accessKey}/${ambito}, SignedHeaders=host;x-amz-date, Signature=${firma}`,
  };
}

/**
 * Chains four HMACs, each result being the key of the next. The order of the parts is fixed by the
 * standard; a key holds for one day, region and service.
 */
export async function getSignatureKey(
  clave: string,
  dia: string,
  region: string,
  servicio: string,
): Promise<Uint8Array<ArrayBuffer>> {
  let llave = codificar(`AWS4${clave}`);
  for (const parte of [dia, region, servicio, 'aws4_request']) llave = await hmac(llave, parte);
  return llave;
}

const codificar = (texto: string) => new TextEncoder().encode(texto);

const sha256 = async (texto: string) =>
  hexadecimal(new Uint8Array(await crypto.subtle.digest('SHA-256', codificar(texto))));

async function hmac(llave: Uint8Array<ArrayBuffer>, texto: string) {
  const clave = await crypto.subtle.importKey(
    'raw',
    llave,
    { name: 'HMAC', hash: 'SHA-256' },
    false,
    ['sign'],
  );
  return new Uint8Array(await crypto.subtle.sign('HMAC', clave, codificar(texto)));
}

/**
 * The padding keeps two digits for each byte: 10 gives "0a", not "a".
 */
const hexadecimal = (bytes: Uint8Array) =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
