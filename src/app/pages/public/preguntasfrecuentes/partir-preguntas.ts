/**
 * The items of an HTML list, each with its own markup but without the list's: an item that stands outside
 * any list misleads a screen reader. What shows nothing, as the list's end, is none.
 */
export const partirPreguntas = (html: string): string[] =>
  html
    .split('</li>')
    .map((pregunta) => pregunta.replace(/^\s*(<(ul|ol|li)\b[^>]*>\s*)+/i, ''))
    .filter((pregunta) => pregunta.replace(/<(?!img\b)[^>]*>/gi, '').trim() !== '');
