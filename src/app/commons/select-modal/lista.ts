/** Which text of an item is shown and searched, by the kind of list. */
export const campos = {
  PaisLaboral: 'name',
  dptoLaboral: 'name',
  ciudadLaboral: 'name',
  PaisResidencia: 'name',
  dptoResidencia: 'name',
  ciudadResidencia: 'name',
  PaisAdicional: 'name',
  dptoAdicional: 'name',
  ciudadAdicional: 'name',
  profesion: 'description',
  ocupacion: 'description',
} as const;

export type TipoLista = keyof typeof campos;

export interface ElementoLista {
  name?: string | null;
  description?: string | null;
}

export interface Lista<Elemento extends ElementoLista = ElementoLista> {
  Titulo: string;
  Objeto: Elemento[];
  Tipo: TipoLista;
}

export interface Eleccion<Elemento extends ElementoLista = ElementoLista> {
  objeto: Elemento;
  tipo: TipoLista;
}

/** Whether a text contains another, whatever the case and the accents of either. */
export const contiene = (texto: string, buscado: string): boolean =>
  llano(texto).includes(llano(buscado));

const llano = (texto: string): string =>
  texto
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()
    .trim();
