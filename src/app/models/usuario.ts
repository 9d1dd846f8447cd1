/**
 * The signed-in member as the password check gives it. It goes whole into most request bodies, so it
 * also carries members that the app never reads.
 */
export interface Usuario {
  adClientId: number | string;
  adOrgId: number | string;
  userId: number | string;
  /** The member's mobile number. */
  username: string;
  token: string;
  tipoIdentificacion?: number | string;
  identificacion?: string;
  nombre?: string;
  nombres?: string;
  apellidos?: string;
  mobile?: string;
  email?: string;
  remoteAddress?: string;
  ultimoAcceso?: string;
  /** A role number. As text it matches no role. */
  defaultRol?: unknown;
  perfilProducto?: string;
  keyUser?: string;
  socioNegocio?: string;
  puntoVenta?: string;
  cBpartnerId?: number | string;
  cBpartnerIdentification?: string;
  cBpartnerLocationId?: number | string;
  cBpartnerName?: string;
  fechaExpedicion?: string;
  fechaNacimiento?: string;
  origenOperacion?: string;
  cuCustumermasterId?: number | string;
}

/** The answer of the password check; while it is kept, somebody is signed in. */
export interface RespuestaIngreso {
  resultado?: string;
  mensaje?: string;
  mensajeError?: string;
  codigoError?: string;
  usuario: Usuario;
}
