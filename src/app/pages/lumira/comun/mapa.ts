import type { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { comoParametros } from './parametros';

/** The networks of points that hand out and take in cash. */
export type RedDePuntos = 'Baloto' | 'Tivra';

/** Opens the map of service points. With `linkSeleccion` a point can be picked for that page. */
export function abrirMapa(
  navegacion: Navegacion,
  sitiosInteres: RedDePuntos | 'Todos',
  linkSeleccion?: string,
): void {
  void navegacion.adelante('localizacion-puntos', comoParametros({ sitiosInteres, linkSeleccion }));
}

/** The network of the point that was picked on the map. */
export const redDelPunto = (tipoLocalizacion: string | undefined): RedDePuntos | undefined =>
  (['Baloto', 'Tivra'] as const).find((red) => red.toLowerCase() === tipoLocalizacion);
