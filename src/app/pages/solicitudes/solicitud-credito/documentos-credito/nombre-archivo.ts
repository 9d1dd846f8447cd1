import { sinExtension } from '@app/services/solicitudes/credito';

/**
 * The name under which a file is stored in the folder of an application. It can't lead out of the folder,
 * and takes no other document's place there: a phone may give every photograph the same name.
 */
export function nombreParaGuardar(elegido: string, ocupados: string[]): string {
  const limpio = elegido.replace(/[/\\:\p{Cc}]/gu, '_').replace(/^[.\s]+|^$/, '_');
  const base = sinExtension(limpio);
  const tomados = new Set(ocupados.map((nombre) => sinExtension(nombre).toLowerCase()));
  let libre = base;
  for (let numero = 2; tomados.has(libre.toLowerCase()); numero++) libre = `${base}-${numero}`;
  return libre + limpio.slice(base.length);
}
