/*
 * Checks when the key of a signature is shown, and how the moment of signing is written.
 */
import type { Firma } from '@app/services/cliente/firmaDocumentos/firma-documentos.service';
import { conClaveALaVista, fechaFirmaDesc } from './firma';

// The kind may come as a number or as text, and 3 and '3' must count alike.
it.each([
  [3, true],
  ['3', true],
  [1, false],
  [undefined, false],
])('shows the key of a signature of kind %j: %s', (tipoFirmaId, conClave) => {
  expect(conClaveALaVista({ tipoFirmaId } as Firma)).toBe(conClave);
});

// The milliseconds are built from local parts, where month 2 is March, so the expected text holds
// in any time zone.
it.each([
  ['2026-03-04T15:04:09', '2026-03-04 15:04:09'],
  [new Date(2026, 2, 4, 15, 4, 9).getTime(), '2026-03-04 15:04:09'],
  ['ayer', 'ayer'],
  [undefined, ''],
])('tells a document signed at %j as %j', (fechaActualizacion, texto) => {
  expect(fechaFirmaDesc({ fechaActualizacion } as Firma)).toBe(texto);
});
