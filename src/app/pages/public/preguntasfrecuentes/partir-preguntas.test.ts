import { partirPreguntas } from './partir-preguntas';

describe('the frequent questions', () => {
  it.each([
    ['<ul><li><b>¿Uno?</b> Sí</li><li>¿Dos?</li>\n</ul>', ['<ul><li><b>¿Uno?</b> Sí', '<li>¿Dos?']],
    ['<li>Necesitas:<ul><li>tu cédula</li></ul></li>', ['<li>Necesitas:<ul><li>tu cédula']],
    ['<li><img src="a.png"></li></ul>Llámanos', ['<li><img src="a.png">', '</ul>Llámanos']],
    ['<p>Sin lista</p>', ['<p>Sin lista</p>']],
    ['', []],
  ])('%j are the cards %j', (html, tarjetas) => {
    expect(partirPreguntas(html)).toEqual(tarjetas);
  });
});
