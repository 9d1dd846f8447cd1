/** "****5678": a product's number where it only has to be recognised. Some end in blanks. */
export const numeroOculto = (numeroProducto: string | null | undefined): string =>
  `****${String(numeroProducto ?? '')
    .trim()
    .slice(-4)}`;
