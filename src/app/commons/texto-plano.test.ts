/*
 * Checks that textoPlano decodes entities, drops the text of styles and scripts, and leaves single
 * spaces where blocks met.
 */
import { textoPlano } from './texto-plano';

it.each([
  ['<p>Tu n&uacute;mero &amp; <b>cla</b>ve</p>', 'Tu número & clave'],
  ['<p>identidad</p><p>Llama</p>', 'identidad Llama'],
  ['Lleva:<ul><li>cédula</li><li>recibo</li></ul>y<br>ven', 'Lleva: cédula recibo y ven'],
  ['Hola<style>p { color: red }</style><script>robar()</script>', 'Hola'],
])('the markup %s reads "%s"', (html, texto) => expect(textoPlano(html)).toBe(texto));
