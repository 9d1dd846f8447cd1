/*
 * Supplies the starting book of people covered by one member's account. Each call builds new
 * person objects from a shared set of owner fields plus the person's own, so a caller may change
 * its copy without affecting a later call. The last key given out travels with the list, so that
 * new keys can continue from it.
 */
import type { Amparado } from '@app/services/grupo-amparados.service';

type AmparadoGuardado = Amparado & { userId: number; numeroProducto: string };

const deAna = {
  userId: 101,
  numeroProducto: '40100458213',
  adClientId: 1000000,
  adOrgId: 14,
  tipoIdentificacionAmparado: 1,
};

/** Ana covers her son and her mother, who was registered before there were pictures. */
export function libroAmparados(): { personas: AmparadoGuardado[]; ultimaLlave: number } {
  // The second person leaves out the optional names and the picture, which exercises code that has
  // to cope without them.
  const personas = [
    {
      ...deAna,
      ibktrnInsCuentasAmparadasId: 21,
      numCuenta: 40100458301,
      identificacionAmparado: 1037654210,
      primerNombre: 'Santiago',
      segundoNombre: 'José',
      primerApellido: 'Vélez',
      segundoApellido: 'Ríos',
      nombreCompleto: 'Santiago José Vélez Ríos',
      nomAmparadoAlias: 'Santi',
      email: 'santiago@correo.example',
      celular: 3015550142,
      genero: 'M',
      montoAsignado: 350_000,
      montoUsado: 128_500,
      imagenContacto: '4',
    },
    {
      ...deAna,
      ibktrnInsCuentasAmparadasId: 22,
      numCuenta: 40100458302,
      identificacionAmparado: 32456789,
      primerNombre: 'Inés',
      primerApellido: 'Cardona',
      nombreCompleto: 'Inés Cardona',
      nomAmparadoAlias: 'Mamá',
      email: 'ines@correo.example',
      celular: 3015550177,
      genero: 'F',
      montoAsignado: 600_000,
      montoUsado: 0,
    },
  ];
  // Must equal the highest ibktrnInsCuentasAmparadasId above; a lower number could lead to a key
  // being given twice.
  return { personas, ultimaLlave: 22 };
}
