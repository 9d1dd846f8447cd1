import { partirPreguntas } from './partir-preguntas';

describe('the frequent questions', () => {
  it.each([
    ['<ul>\n<li class="a"><b>¿Uno?</b> Sí</li><li>¿Dos?</li>\n</ul>', ['<b>¿Uno?</b> Sí', '¿Dos?']],
    ['<li>Necesitas:<ul><li>tu cédula</li></ul></li>', ['Necesitas:<ul><li>tu cédula']],
    ['<li><img src="a.png"></li></ul>Llámanos', ['<img src="a.png">', '</ul>Llámanos']],
    ['<p>Sin lista</p>', ['<p>Sin lista</p>']],
    ['', []],
  ])('%j are the cards %j', (html, tarjetas) => {
    expect(partirPreguntas(html)).toEqual(tarjetas);
  });
});
