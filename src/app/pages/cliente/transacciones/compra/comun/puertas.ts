/** The doors that both hubs of the purchases have. */
export const listasDeCompras = [
  { texto: 'Compras por pagar', imagen: 'icono_cobros_pendientes.svg', pagina: 'pendiente-compra' },
  { texto: 'Compras realizadas', imagen: 'icono_historico.svg', pagina: 'consulta-compra' },
];
