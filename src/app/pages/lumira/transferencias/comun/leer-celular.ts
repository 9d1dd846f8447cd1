/**
 * The ten digits of a mobile number, however it was written: with its country, separators or an extension.
 * One that has more or fewer is not cut to them, since it could become somebody else's.
 */
export function leerCelular(escrito: string): string {
  const numero = escrito.replace(/[,;].*/, '').replace(/[^\d+]/g, '');
  return /^(?:(?:\+|00)?57)?(\d{10})$/.exec(numero)?.[1] ?? numero;
}
