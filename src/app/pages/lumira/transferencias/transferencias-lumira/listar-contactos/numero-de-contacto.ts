/** A number of the contact book as the partner takes it: without separators, and without "+57". */
export function numeroDeContacto(escrito: string): string {
  const numero = escrito.replace(/[^\d+]/g, '');
  return numero.startsWith('+57') ? numero.slice(3, 13) : numero;
}
