/** An amount set aside inside one account. */
export interface Bolsillo {
  ibktrnInsBolsilloId: number;
  nombre: string;
  montoAsignado: number;
  numeroProducto: string;
}

/**
 * A new list on each call, so changed amounts do not leak into another book. Both pockets belong
 * to the same account.
 */
export const bolsillosDeAna = (): Bolsillo[] => [
  {
    ibktrnInsBolsilloId: 31,
    nombre: 'Viaje a San Andrés',
    montoAsignado: 1_200_000,
    numeroProducto: '40100458213',
  },
  {
    ibktrnInsBolsilloId: 32,
    nombre: 'Matrícula',
    montoAsignado: 450_000,
    numeroProducto: '40100458213',
  },
];
