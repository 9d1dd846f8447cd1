import type { Usuario } from '../../models/usuario';

/** The applicant is always the member who is signed in. */
export const titular = ({ tipoIdentificacion, identificacion }: Usuario) => ({
  tipoIdentificacion,
  identificacion,
});

/** Where an application comes from. */
export const canal = ({ origenOperacion, socioNegocio, puntoVenta }: Usuario) => ({
  canalServicio: origenOperacion,
  socioNegocio,
  puntoVenta,
});

/** The back end's own records say null for what they lack; an application leaves that out. */
export const sinNulos = <Registro extends object>(registro: Registro) =>
  Object.fromEntries(Object.entries(registro).filter(([, valor]) => valor !== null)) as Registro;
