/*
 * Builds the products of four demonstration members, with dates relative to today. Each list calls
 * `abrir` directly or through `ahorro`, `aportes` and `credito`, which fill in the fields that
 * such products share. Rows in `cadaMes` hold a day of the month, a signed amount and a
 * description. Money that moves between a member's own products is written by hand on both sides,
 * so those days and amounts must be changed together.
 */
import { fechaDax } from '@app/commons/fecha';
import { abrir, enElMes, type Cuenta } from './cuenta';

/** One product of every kind, with a loan in arrears. */
export const productosDeAna = (): Cuenta[] => [
  ahorro('TIVRA AGIL', '40100458213', 400_000, [
    [2, 2_850_000, 'Pago de nómina'],
    [5, -925_000, 'Canon de arrendamiento'],
    [8, -187_430, 'Pago de servicios públicos'],
    [10, -285_000, 'Cuota crédito educativo'],
    [12, -412_600.5, 'Compra en supermercado'],
    [15, -60_000, 'Aporte social'],
    [16, -100_000, 'Ahorro navideño'],
    [20, -200_000, 'Retiro en cajero'],
    [25, -318_900, 'Compra con tarjeta débito'],
    [28, 2_137.25, 'Intereses'],
  ]),
  // The back end fills some numbers up with blanks.
  ahorro('TIVRA MAS', '4010077440   ', 50_000, [
    [18, 150_000, 'Consignación en oficina'],
    [28, 410.5, 'Intereses'],
  ]),
  abrir(
    {
      tipoLinea: 'DV',
      tipoproducto: 'AP',
      codigoProducto: '103',
      numeroProducto: '40300011872',
      nombreLinea: 'AHORRO NAVIDAD',
      condiciones: { tasa: 4.5, valorCuota: 100_000, fechaVencimiento: fechaDax(enElMes(5, 1)) },
    },
    { hace: 7, apertura: 100_000, cadaMes: [[16, 100_000, 'Ahorro navideño']] },
  ),
  aportes('40200007719'),
  abrir(
    {
      tipoLinea: 'DV',
      tipoproducto: 'AM',
      codigoProducto: '104',
      numeroProducto: '40400002950',
      nombreLinea: 'CDAT INVERSION',
      condiciones: { tasa: 8.5, fechaVencimiento: fechaDax(enElMes(7, 1)) },
    },
    { hace: 5, apertura: 10_000_000, cadaMes: [[28, 70_833.33, 'Intereses']] },
  ),
  credito('CREDITO LIBRE INVERSION', '50100031284', { hastaHace: 2 }),
  credito('CREDITO EDUCATIVO', '50200008841'),
  abrir(
    {
      tipoLinea: 'CP',
      codigoProducto: '301',
      numeroProducto: '60100019305',
      nombreLinea: 'CUPO ROTATIVO',
      condiciones: {
        tasa: 24,
        formaPago: 'Caja',
        valorAprobado: 5_000_000,
        valorPendiente: 180_000,
        fechaProxPago: fechaDax(enElMes(1, 5)),
      },
    },
    {
      hace: 6,
      apertura: 900_000,
      cadaMes: [
        [5, -300_000, 'Abono a capital'],
        [21, 350_000, 'Utilización del cupo'],
      ],
    },
  ),
  abrir(
    {
      tipoLinea: 'CV',
      codigoProducto: '401',
      numeroProducto: '70100002216',
      nombreLinea: 'CONVENIO EXEQUIAL',
      condiciones: {
        plazo: '12 meses',
        formaPago: 'Caja',
        periodicidadCouta: 'Mensual',
        valorCuota: 38_500,
        valorPendiente: 38_500,
      },
    },
    { hace: 6, apertura: 462_000, cadaMes: [[6, -38_500, 'Pago de cuota']] },
  ),
];

/**
 * The number '40100612094' is the one that Ana has enrolled, there with a blank at its end. The
 * 285,000 taken on the 10th equals the instalment in `credito`, and the 60,000 on the 15th is the
 * contribution in `aportes`.
 */
export const productosDeCarlos = (): Cuenta[] => [
  ahorro('TIVRA AGIL', '40100612094', 250_000, [
    [3, 1_750_000, 'Pago de nómina'],
    [9, -640_000, 'Canon de arrendamiento'],
    [10, -285_000, 'Cuota crédito de vehículo'],
    [15, -60_000, 'Aporte social'],
    [22, -395_700, 'Compra en supermercado'],
  ]),
  aportes('40200009105'),
  credito('CREDITO VEHICULO', '50300004417'),
];

export const productosDeLucia = (): Cuenta[] => [
  ahorro('TIVRA AGIL', '40100733508', 120_000, [[4, 80_000, 'Consignación en oficina']]),
];

/**
 * A month of these rows adds 2,450,500 to the account: 6,400,500 in sales less 3,950,000 to
 * suppliers.
 */
export const productosDeLaTienda = (): Cuenta[] => [
  ahorro('TIVRA COMERCIO', '40100900127', 1_000_000, [
    [7, 3_420_000, 'Ventas con tarjeta'],
    [14, -2_100_000, 'Pago a proveedores'],
    [21, 2_980_500, 'Ventas con tarjeta'],
    [28, -1_850_000, 'Pago a proveedores'],
  ]),
];

/**
 * A constant, unlike `credito`, so it cannot be used until the module has loaded; the lists above
 * are functions and call it later.
 */
const ahorro = (
  nombreLinea: string,
  numeroProducto: string,
  apertura: number,
  cadaMes: [dia: number, valor: number, descripcion: string][],
): Cuenta =>
  abrir(
    {
      tipoLinea: 'DV',
      tipoproducto: 'AV',
      codigoProducto: '101',
      numeroProducto,
      nombreLinea,
      condiciones: { tasa: 0.5 },
    },
    { hace: 8, apertura, cadaMes },
  );

const aportes = (numeroProducto: string): Cuenta =>
  abrir(
    {
      tipoLinea: 'DV',
      tipoproducto: 'AT',
      codigoProducto: '102',
      numeroProducto,
      nombreLinea: 'APORTES SOCIALES',
      condiciones: {
        formaPago: 'Débito automático',
        periodicidadCouta: 'Mensual',
        valorCuota: 60_000,
        valorPendiente: 0,
      },
    },
    { hace: 8, apertura: 60_000, cadaMes: [[15, 60_000, 'Aporte social']] },
  );

/** A loan that is paid on the 10th of every month, or was until some months ago. */
function credito(
  nombreLinea: string,
  numeroProducto: string,
  { hastaHace = 0 }: { hastaHace?: number } = {},
): Cuenta {
  // The monthly payment to capital below is 250,000 of this 285,000; at that pace the opening
  // 6,000,000 lasts the 24 months in `plazo`.
  const valorCuota = 285_000;
  const hoy = new Date();
  // Due dates that went unpaid, oldest first. With `hastaHace` 2 the offsets are -1 and 0: the
  // 10th of last month and of this one. With 0 the list is empty.
  const vencidas = Array.from({ length: hastaHace }, (_, mes) => enElMes(mes + 1 - hastaHace, 10));
  // This month's date may still lie ahead: on the 5th only last month's counts, on the 15th both
  // do.
  const enMora = vencidas.filter((fecha) => fecha <= hoy);
  // The oldest overdue date starts the count of days; without one it is today, which makes
  // `diasMora` 0.
  const [desde = hoy] = enMora;
  // Two missed instalments give 570,000 in arrears and 855,000 pending, because the coming one is
  // added; none missed gives 0 and 285,000.
  return abrir(
    {
      tipoLinea: 'PR',
      codigoProducto: '201',
      numeroProducto,
      nombreLinea,
      condiciones: {
        tasa: 12.5,
        plazo: '24 meses',
        formaPago: 'Débito automático',
        periodicidadCouta: 'Mensual',
        valorCuota,
        valorPendiente: valorCuota * (enMora.length + 1),
        valorMora: valorCuota * enMora.length,
        diasMora: Math.floor((hoy.getTime() - desde.getTime()) / 86_400_000),
        fechaProxPago: fechaDax(enElMes(1, 10)),
      },
    },
    {
      hace: 12,
      apertura: 6_000_000,
      cadaMes: [[10, -250_000, 'Abono a capital']],
      hastaHace,
    },
  );
}
