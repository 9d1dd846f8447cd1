interface Puntos {
  digitos: number;
  tamanio: string;
}

/**
 * The size of the dots that stand for the typed digits, after their number has changed. It shrinks so
 * that they fit, and stays while single digits are deleted, so that the row does not jump.
 */
export function tamanioRadio(
  digitos: number,
  antes: Puntos = { digitos: 0, tamanio: '25px' },
): string {
  const vaciada = digitos === 0 && antes.digitos > 1;
  if (vaciada) return '20px';
  if (digitos < antes.digitos) return antes.tamanio;
  if (digitos > 8) return '10px';
  if (digitos === 8) return '15px';
  return digitos > 4 ? '20px' : antes.tamanio;
}
