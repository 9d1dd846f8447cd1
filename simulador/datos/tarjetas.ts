/*
 * Supplies the starting books for debit cards, credit cards and the Dax line, with the sums made
 * from their charges. Each book is made anew by its function, with dates counted back from that
 * moment, and its records name their owner by `userId`, by which `deSocio` picks out one member's.
 * Debt is not stored: `deudaDe` adds it up from the movements, so adding a charge or a payment is
 * enough to change it.
 */
import { restarDias } from '@app/commons/fecha';
import type { Socio } from './socios';

/** In the demonstration only Ana has cards. */
const ana = 101;

/**
 * Returns a new array with the very same records, so a change to a record found here is a change
 * to the book. A member without records gets an empty array.
 */
export const deSocio = <Registro extends { userId: number }>(
  registros: Registro[],
  { usuario }: Socio,
): Registro[] => registros.filter(({ userId }) => userId === usuario.userId);

const hace = (dias: number) => restarDias(new Date(), dias);

export interface Bloqueo {
  userId: number;
  ibktrnBloqueoId: number;
  /**
   * Links the block to a debit card; the card's own record has no state.
   */
  numeroTarjeta: string;
  /** Standing for a while, standing for good, or lifted. */
  estado: 'E' | 'R' | 'D';
  motivoBloqueo: string;
  fecha: Date;
}

export const motivosDeBloqueo = [
  { name: 'PERDIDA', value: '01', description: 'Pérdida' },
  { name: 'ROBO', value: '02', description: 'Robo' },
  { name: 'VOLUNTARIO', value: '03', description: 'Voluntario' },
  { name: 'DETERIORO', value: '04', description: 'Deterioro' },
];

export const libroDebito = () => ({
  tarjetas: ['9170010045821301', '9170010077440302', '9170010045820199'].map((numeroTarjeta) => ({
    userId: ana,
    numeroTarjeta,
  })),
  bloqueos: [
    {
      userId: ana,
      ibktrnBloqueoId: 1,
      numeroTarjeta: '9170010045820199',
      estado: 'R',
      motivoBloqueo: '01',
      fecha: hace(140),
    },
    {
      userId: ana,
      ibktrnBloqueoId: 2,
      numeroTarjeta: '9170010077440302',
      estado: 'E',
      motivoBloqueo: '03',
      fecha: hace(9),
    },
  ] as Bloqueo[],
});

/** A charge to a card or to a line, or with a minus a payment. */
export interface Consumo {
  numero: number;
  fecha: Date;
  descripcion: string;
  valor: number;
  /**
   * Number of instalments, and 0 for a payment, for which `cuotasFacturadas` then gives 0. A
   * purchase of 68 days ago over 12 instalments gives 2.
   */
  plazo: number;
}

/**
 * Rows are listed oldest first, so the numbers rise with the dates: from 730101 the fifth row gets
 * 730105.
 */
const consumos = (
  primero: number,
  filas: [hace: number, descripcion: string, valor: number, plazo: number][],
): Consumo[] =>
  filas.map(([dias, descripcion, valor, plazo], lugar) => ({
    numero: primero + lugar,
    fecha: hace(dias),
    descripcion,
    valor,
    plazo,
  }));

/**
 * Sums whole cents, since adding fractions directly could leave a residue. The charges of 'Velora
 * Clásica' less its payment give 139,588,050 cents, or 1,395,880.5; without movements the debt is
 * 0.
 */
export const deudaDe = (movimientos: Consumo[]): number =>
  movimientos.reduce((centavos, { valor }) => centavos + Math.round(valor * 100), 0) / 100;

/** One instalment is billed every thirty days. */
export const cuotasFacturadas = ({ fecha, plazo }: Consumo, hoy: Date): number =>
  Math.min(plazo, Math.floor((hoy.getTime() - fecha.getTime()) / (30 * 86_400_000)));

export interface TarjetaCredito {
  userId: number;
  tarjetaId: number;
  nombreProducto: string;
  numeroTarjeta: string;
  /** Waiting for its activation, active, or blocked. */
  estado: 'P' | 'A' | 'B';
  clave?: string;
  codigoSeguridad: string;
  /** Year and month, two digits each. */
  vencimiento: string;
  cupo: number;
  movimientos: Consumo[];
}

/** Every card has the security code 4321, and expires in December of next year. */
export function libroCredito() {
  // The coming year, cut to two digits, stands before the month: during 2026 the expiry is '2712'.
  const comun = {
    userId: ana,
    codigoSeguridad: '4321',
    vencimiento: `${(new Date().getFullYear() + 1) % 100}12`,
  };
  const tarjetas: TarjetaCredito[] = [
    {
      ...comun,
      tarjetaId: 501,
      nombreProducto: 'Velora Clásica',
      numeroTarjeta: '9180********4417',
      estado: 'A',
      clave: '2468',
      cupo: 4_000_000,
      movimientos: consumos(730_101, [
        [68, 'Tiquetes aéreos', 1_260_000, 12],
        [41, 'Librería El Faro', 184_500, 1],
        [33, 'Pago a la tarjeta', -420_000, 0],
        [12, 'Supermercado La Cosecha', 312_480.5, 1],
        [0, 'Droguería Central', 58_900, 1],
      ]),
    },
    {
      ...comun,
      tarjetaId: 502,
      nombreProducto: 'Velora Oro',
      numeroTarjeta: '9180********9052',
      estado: 'P',
      cupo: 9_000_000,
      movimientos: [],
    },
  ];
  return { tarjetas, ultimaOperacion: 840_000 };
}

export const libroDax = () => ({
  lineas: [
    {
      userId: ana,
      nombreLinea: 'TARJETA DAX',
      numeroProducto: '60200047719',
      valorAprobado: 3_000_000,
      plazo: 24,
      movimientos: consumos(910_201, [
        [120, 'Almacén de calzado', 240_000, 3],
        [75, 'Electrodomésticos del Valle', 1_200_000, 6],
        [50, 'Pago en oficina', -380_000, 0],
        [28, 'Óptica Visión Clara', 450_000, 3],
        [19, 'Pago por PSE', -410_000, 0],
        [4, 'Papelería El Lápiz', 86_400, 1],
      ]),
    },
  ],
  ultimaModificacion: 5_200,
});
