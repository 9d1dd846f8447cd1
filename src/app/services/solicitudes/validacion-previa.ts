import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { ids } from '../cuerpo';

/** Whether the member may apply, and the reason when not. */
export type RespuestaValidacion = Respuesta<{
  resultadoValidacion?: boolean | null;
  mensajeNoVal?: string;
}>;

/** Why the member is looked into. The members travel in this order. */
export interface MotivoValidacion {
  tipoEntidadRel: 'DEP' | 'PRM';
  codMotivoConsulta?: string;
  codMotivoValidacion: 'DPV' | 'CRV';
  descMotivoConsulta?: string;
}

/** The last word is the second name, and all before it the first. */
export function partirNombre(nombre?: string): [primero?: string, segundo?: string] {
  if (!nombre) return [];
  const corte = nombre.lastIndexOf(' ');
  return corte > 0 ? [nombre.slice(0, corte), nombre.slice(corte + 1)] : [nombre];
}

export function registroValidacion(usuario: Usuario, motivo: MotivoValidacion, proceso?: string) {
  const [firstname, secondname] = partirNombre(usuario.nombres);
  const [lastname, seclastname] = partirNombre(usuario.apellidos);
  return {
    ...ids(usuario),
    identificationType: usuario.tipoIdentificacion,
    identification: usuario.identificacion,
    proceso,
    firstname,
    lastname,
    secondname,
    seclastname,
    ...motivo,
  };
}
