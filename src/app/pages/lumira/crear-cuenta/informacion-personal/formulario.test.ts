import type { DatosPersonales } from '@app/services/lumira/apertura-lumira.service';
import { diaConocido, estanCompletos } from './formulario';

const completos: DatosPersonales = {
  tipoDocumento: 'C',
  numeroDocumento: '52112',
  fechaExpedicion: '1910-01-01',
  genero: 'F',
  email: 'Ana.Rios+banco@correo.com.co',
  check1: true,
  check2: true,
  check3: true,
  check4: true,
};

describe('the personal data', () => {
  it('are complete without a date of birth', () => {
    expect(estanCompletos(completos)).toBe(true);
  });

  it.each<Partial<DatosPersonales>>([
    { numeroDocumento: '5211' },
    { numeroDocumento: '52112233445' },
    { fechaExpedicion: '' },
    { fechaExpedicion: '1909-12-31' },
    { fechaNacimiento: '2999-01-01' },
    { genero: '' },
    { email: 'ana@Correo.com' },
    { email: 'ana@correo' },
    { email: 'ana rios@correo.com' },
    // A pattern that tries every way to cut it would hang the page on this one.
    { email: 'a'.repeat(200) },
    { check1: false },
    { check4: false },
  ])('are not with %o', (cambio) => {
    expect(estanCompletos({ ...completos, ...cambio })).toBe(false);
  });

  it.each([
    ['2008-03-14T00:00:00-05:00', '2008-03-14'],
    ['14/03/2008', ''],
    [undefined, ''],
  ])('take the date %s of the member’s record as "%s"', (fecha, dia) => {
    expect(diaConocido(fecha)).toBe(dia);
  });
});
