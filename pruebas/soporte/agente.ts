import type { Simulador } from '../../simulador/simulador';
import { tienda } from './app';

const rolCorresponsal = 140001;

/** Makes the demo's shop an agent's point: the sign-in admits no agent, so no demo member is one. */
export function nombrarAgente({ banco }: Simulador): void {
  banco.socio(tienda)!.usuario.defaultRol = rolCorresponsal;
}
