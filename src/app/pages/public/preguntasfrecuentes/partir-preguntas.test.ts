import { partirPreguntas } from './partir-preguntas';

describe('the frequent questions', () => {
  it.each([
    ['<ul><li><b>¿Uno?</b> Sí</li>\n<li class="a">¿Dos?</li></ul>', ['<b>¿Uno?</b> Sí', '¿Dos?']],
    ['<div><ol><li>¿Uno?</li></ol></div>', ['<div>¿Uno?']],
    ['<ul><li><img src="a.png"></li></ul>Llámanos', ['<img src="a.png">', 'Llámanos']],
    ['<p>Sin lista</p>', ['<p>Sin lista</p>']],
    ['', []],
  ])('%j are the cards %j', (html, tarjetas) => {
    expect(partirPreguntas(html)).toEqual(tarjetas);
  });
});
