/*
 * Gives the paid and pending lists one portal, empty text, row title, state label and detail page.
 * Each page spreads it into its own settings and adds its titles.
 */
import type { ClaseDeCobros } from '@app/components/cobros/lista-cobros';
import { estadoDe } from '@app/services/transacciones/cobro';

/**
 * A rejected sale has no label.
 */
const estados = { pagado: 'Efectiva', pendiente: 'Pendiente', rechazado: undefined };

/** What the two lists of sales have in common. */
export const listaDeVentas = {
  portal: 'ventaPage',
  vacia: 'Al momento no tienes ventas registradas',
  nombre: (cobro) => cobro.celular,
  estado: (cobro) => {
    // An undetermined state is passed on as it is, without a lookup.
    const estado = estadoDe(cobro);
    return estado && estados[estado];
  },
  detalle: { pagina: 'verificarventaPage', parametro: 'historicoVenta' },
} satisfies Partial<ClaseDeCobros>;
