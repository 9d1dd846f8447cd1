/** A call that failed. `status` is 0 when no answer came. */
export interface Falla {
  status: number;
  /** The answer's body. */
  error: unknown;
}

/** The back end's other way to answer an empty list. */
export const sinDatos = ({ error }: Pick<Falla, 'error'>): boolean =>
  error === 'No existen datos para listar';

/** The member's session is over, mostly because another phone has signed in. */
export const sesionTerminada = ({ status, error }: Falla): boolean =>
  status === 406 || (status === 500 && error === ' Tu sesión ha expirado ');
