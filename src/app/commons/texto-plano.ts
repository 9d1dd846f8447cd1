const bloques = 'br, p, div, li, tr, td, th, h1, h2, h3, h4, h5, h6';

/** The words of the back end's HTML, for where no markup can be shown. */
export function textoPlano(html: string): string {
  // A document that is only parsed runs nothing and fetches nothing.
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const oculto of body.querySelectorAll('script, style')) oculto.remove();
  for (const bloque of body.querySelectorAll(bloques)) {
    bloque.before(' ');
    bloque.after(' ');
  }
  return body.textContent.replace(/\s+/g, ' ').trim();
}
