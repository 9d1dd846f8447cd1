import { ajustesSimulados } from './ajustes.simulador';
import type { Ajustes } from './tipo';

/**
 * Settings of the build for the simulated servers, which write theirs into the page, because they
 * take free ports. A build for real servers puts another file in this place.
 */
const escritos = document.querySelector<HTMLMetaElement>('meta[name="ajustes"]')?.content;

export const ajustes: Ajustes = escritos
  ? (JSON.parse(escritos) as Ajustes)
  : ajustesSimulados('http://banco.test', 'http://afuera.test');
