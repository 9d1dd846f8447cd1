type Numero = string | null | undefined;

/** Of a product's number, which may end in blanks. */
export const ultimosCuatro = (numeroProducto: Numero): string =>
  String(numeroProducto ?? '')
    .trim()
    .slice(-4);

/** "****5678": a product's number where it only has to be recognised. */
export const numeroOculto = (numeroProducto: Numero): string =>
  `****${ultimosCuatro(numeroProducto)}`;
