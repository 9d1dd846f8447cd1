import { b64DecodeUnicode } from './base64';

it.each(['wqFBaG9ycmEgbcOhcyE=', 'wqFBaG9y\ncmEgbcOhcyE'])('reads the accents of %j', (base64) => {
  expect(b64DecodeUnicode(base64)).toBe('¡Ahorra más!');
});

it.each(['<p>hola</p>', 'wqFB_G9y', '4Q=='])('refuses %j, which is no text in Base64', (base64) => {
  expect(() => b64DecodeUnicode(base64)).toThrow();
});
