import type { Usuario } from '@app/models/usuario';

/** Where an application comes from. */
export const canal = ({ origenOperacion, socioNegocio, puntoVenta }: Usuario) => ({
  canalServicio: origenOperacion,
  socioNegocio,
  puntoVenta,
});

/** The back end's own records say null for what they lack; an application leaves that out. */
export const sinNulos = <Registro extends object>(registro: Registro) =>
  Object.fromEntries(Object.entries(registro).filter(([, valor]) => valor !== null)) as Registro;
