/** Route of the page on which a payment or a deposit ends. */
export const portalPagos = 'Pagos-Y-Consignaciones';
