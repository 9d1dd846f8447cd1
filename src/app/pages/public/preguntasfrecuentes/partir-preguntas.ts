/**
 * The items of an HTML list, each a text of its own. The tags of the list go: cut apart, they would
 * indent the first item and make an empty one of their end.
 */
export const partirPreguntas = (html: string): string[] =>
  html
    .split('</li>')
    .map((pregunta) => pregunta.replace(/<\/?(ul|ol|li)\b[^>]*>/gi, '').trim())
    .filter((pregunta) => pregunta.replace(/<(?!img\b)[^>]*>/gi, '').trim() !== '');
