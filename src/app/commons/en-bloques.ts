const porBloque = 20;

/** A long list as short ones, of which the phone draws only those in sight. */
export const enBloques = <Elemento>(lista: readonly Elemento[]): Elemento[][] =>
  Array.from({ length: Math.ceil(lista.length / porBloque) }, (_, i) =>
    lista.slice(i * porBloque, (i + 1) * porBloque),
  );
