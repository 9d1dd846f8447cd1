/** The items of an HTML list, each with its own markup. What shows nothing, as the list's end, is none. */
export const partirPreguntas = (html: string): string[] =>
  html
    .split('</li>')
    .filter((pregunta) => pregunta.replace(/<(?!img\b)[^>]*>/gi, '').trim() !== '');
