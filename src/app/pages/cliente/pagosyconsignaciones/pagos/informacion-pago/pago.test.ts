/*
 * Checks that a document becomes a number only through PSE and without loss: 9007199254740993 has
 * 16 digits, one too many, and stays text.
 */
import { pagadorAEnviar } from './pago';

it.each([
  ['PSE', '52223344', 52223344],
  ['PSE', '0912345678', '0912345678'],
  ['PSE', 'AB123', 'AB123'],
  ['PSE', '9007199254740993', '9007199254740993'],
  ['CAJA', '52223344', '52223344'],
])('a payment through %s sends the document %j as %j', (canalRecaudo, identification, enviado) => {
  expect(pagadorAEnviar({ identification, canalRecaudo }).identification).toBe(enviado);
});
