/**
 * The ten digits of a mobile number, however it was written: with its country, separators or an extension.
 * One that has more or fewer is not cut to them, since it could become somebody else's.
 */
export function leerCelular(escrito: string): string {
  // An extension begins with "," or ";". Between the ten digits they only separate.
  const numero = escrito.replace(/^((?:\D*\d){10}.*?)[,;].*/, '$1').replace(/[^\d+]/g, '');
  return /^(?:(?:\+|00)?57)?(\d{10})$/.exec(numero)?.[1] ?? numero;
}
