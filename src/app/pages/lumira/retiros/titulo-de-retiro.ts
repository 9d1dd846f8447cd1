/*
 * Makes the title: "Baloto" gives "RETIROS BALOTO", no network just "RETIROS".
 */
import type { RedDePuntos } from '../comun/mapa';

export const tituloDeRetiro = (red: RedDePuntos | undefined): string =>
  red ? `RETIROS ${red.toUpperCase()}` : 'RETIROS';
