/*
 * Runs written document numbers through the mask alone, without a field: points and blanks go,
 * letters stay.
 */
import { maskitoTransform } from '@maskito/core';
import { mascaraNumero } from './mascara-numero';

it.each([
  ['52.223.344', '52223344'],
  [' 52 223 344\u00a0', '52223344'],
  ['AV 123.456', 'AV123456'],
])('a document written as %j is sent as %j', (escrito, enviado) =>
  expect(maskitoTransform(escrito, mascaraNumero)).toBe(enviado),
);
