import type { Usuario } from '@app/models/usuario';

/** What the PSE portal fills its form with, in the order in which it is told. */
export interface DatosPse {
  celular?: string;
  nombres?: string;
  tipoId?: string;
  numeroId?: string;
  correo?: string;
  valor?: string;
}

const tiposDelPortal: Record<string, string> = { 1: 'CC', 2: 'CE', 3: 'NIT' };

/** Empty for a type that the portal does not know. */
const convertirTipoIdentificacion = (tipo: number | string): string => tiposDelPortal[tipo] ?? '';

export function datosDelSocio(usuario: Partial<Usuario>): DatosPse {
  const { mobile, nombre, tipoIdentificacion, identificacion, email } = usuario;
  return {
    celular: mobile || undefined,
    nombres: nombre || undefined,
    tipoId: tipoIdentificacion ? convertirTipoIdentificacion(tipoIdentificacion) : undefined,
    numeroId: identificacion || undefined,
    correo: email || undefined,
  };
}

/** The portal's own address ends in a query already. */
export const direccionPse = (portal: string, datos: DatosPse): string =>
  portal +
  Object.entries(datos)
    .filter(([, valor]) => valor !== undefined)
    .map(([nombre, valor]: [string, string]) => `&${nombre}=${encodeURIComponent(valor)}`)
    .join('');
