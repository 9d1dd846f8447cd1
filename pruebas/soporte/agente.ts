import { rolCorresponsal } from '../../simulador/datos/socios';
import type { Simulador } from '../../simulador/simulador';
import { tienda } from './app';

/** The demo member whom the user lookup calls an agent, and the password check a client. */
export const agente = '3006660101';

/** Makes the demo's shop an agent in its own record too, which the sign-in would not admit. */
export function nombrarAgente({ banco }: Simulador): void {
  banco.socio(tienda)!.usuario.defaultRol = rolCorresponsal;
}
