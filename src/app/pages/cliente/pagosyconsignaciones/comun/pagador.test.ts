/*
 * Checks the pure functions behind the payer's fields: when typed data amount to a payer, and how
 * a lookup's result is merged into them. No component or service is needed, since the functions
 * take and return plain objects.
 */
import { completar, pagadorTecleado, sabidoDe, sinTeclear } from './pagador';

describe('who pays', () => {
  const cedula = { adIdentificationtypeId: 9, code: 'CC', name: 'Cédula' };
  const lleno = {
    ...sinTeclear,
    documento: '123',
    nombre: 'Ana',
    apellido: 'Ríos',
    correo: 'a@b.co',
    telefono: '300',
  };

  it('is named by the code of the document type, and needs no second names', () => {
    expect(pagadorTecleado(cedula, lleno, 'PSE')).toMatchObject({
      identificationType: 'CC',
      segundoNombre: undefined,
    });
  });

  it.each(['documento', 'nombre', 'apellido', 'correo', 'telefono'])(
    'is nobody with a blank %s',
    (campo) => {
      expect(pagadorTecleado(cedula, { ...lleno, [campo]: ' ' }, 'PSE')).toBeUndefined();
    },
  );

  // "María" came from the earlier lookup but "Luz" was typed over it, so "Luz" stays. The mail
  // still equals what that lookup filled in, so it is emptied.
  it('keeps what the member has typed, and nothing of the person looked up before', () => {
    const tecleado = { ...lleno, segundoNombre: 'Luz' };
    expect(
      completar(tecleado, sabidoDe({ firstname: 'Eva', lastname: 'Mejía Duque', phone: '311' }), {
        segundoNombre: 'María',
        correo: lleno.correo,
      }),
    ).toEqual({
      ...tecleado,
      nombre: 'Eva',
      apellido: 'Mejía',
      segundoApellido: 'Duque',
      correo: '',
      telefono: '311',
    });
    // With no earlier lookup, an empty mail from the back end does not erase the typed one.
    expect(completar(lleno, sabidoDe({ email: '' }), {}).correo).toBe(lleno.correo);
  });
});
