/*
 * Pins the exact text that a member's data adds to the portal's address: the order of the fields,
 * their encoding, and the difference between a field left out and one sent empty.
 */
import { datosDelSocio, direccionPse } from './portal-pse';

describe('the address of the PSE portal', () => {
  // An empty mobile is not sent at all, while the unknown type 4 still sends a bare tipoId.
  it.each([
    [
      {
        email: 'a+b@c.co',
        identificacion: '52111',
        tipoIdentificacion: 1,
        nombre: 'Ana & Cía',
        mobile: '3001112233',
      },
      '&celular=3001112233&nombres=Ana%20%26%20C%C3%ADa&tipoId=CC&numeroId=52111&correo=a%2Bb%40c.co',
    ],
    [{ mobile: '', tipoIdentificacion: '2', identificacion: '9' }, '&tipoId=CE&numeroId=9'],
    [{ tipoIdentificacion: 4 }, '&tipoId='],
    [{}, ''],
  ])('tells of %o "%s"', (usuario, agregado) => {
    expect(direccionPse('https://pse/?m=b', datosDelSocio(usuario))).toBe(
      `https://pse/?m=b${agregado}`,
    );
  });
});
