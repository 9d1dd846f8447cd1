/*
 * Describes a charge as a strict schema and builds a set of sample charges that have to pass it.
 * Each sample starts from the defaults of an open charge by the shop, and its own row then
 * overrides some of them. Times are counted back from the bank's clock, so the samples keep their
 * age whenever the book is made.
 */
import { z } from 'zod';
import { fechaHoraDax } from '@app/commons/fecha';
import type { Banco } from '../banco';
import { idsSocio, momento } from '../esquemas';

/** A charge as the back end keeps it and tells it, in the order of its members. */
export const cobro = z.strictObject({
  ibktrnTransfLumiraId: z.number(),
  ...idsSocio,
  isactive: z.literal('Y'),
  created: momento,
  createdby: z.number(),
  updated: momento,
  updatedby: z.number(),
  identificacion: z.string().nullable(),
  tipoIdentificacion: z.number().optional(),
  productoOrigen: z.string().optional(),
  tipoProductoOrigen: z.string().optional(),
  cuentaOrigenId: z.number().optional(),
  cuentaOrigenIdR: z.string().optional(),
  tipoIdentificacionDest: z.number(),
  identificacionDest: z.string(),
  tipoIdentComercio: z.number(),
  identComercio: z.string(),
  nombreTitularDest: z.string(),
  tipoProductoDest: z.string(),
  productoDest: z.string(),
  cuentaDestinoId: z.number(),
  cuentaDestinoIdR: z.string(),
  tipo: z.literal('E'),
  tipoR: z.literal('Entidad'),
  fechaTransferencia: momento,
  montoTransferir: z.number().positive(),
  estado: z.enum(['C', 'E', 'R']),
  estadoR: z.enum(['Cobro', 'Efectivo', 'Rechazado']),
  tipoOperacion: z.literal('Venta'),
  celular: z.string(),
  estadoLumira: z.literal('A'),
  ibktrnDatafonoId: z.number(),
  cBpartnerId: z.number(),
  cBpartnerLocationId: z.number(),
  nitConvenio: z.literal('NIT'),
  origenOperacion: z.string(),
  numOpOrigen: z.number().optional(),
  numOpDestino: z.number().optional(),
});

/**
 * Derived from the schema, so a field is added or changed there and the type follows.
 */
export type Cobro = z.output<typeof cobro>;

/** The business behind the demo merchant, as the back end knows it. */
export const negocio = { tipoIdentComercio: 2, identComercio: '900123456' };

/** Every charge, the oldest first. The shop has sold to Ana, and has a QR code that waits for anybody. */
export function cobrosDeDemostracion(banco: Banco): Cobro[] {
  // Both members must already exist in the bank: the exclamation marks only quiet the compiler,
  // and a missing member would throw here.
  const tienda = banco.socio('3004445566')!.usuario;
  const deAna = { identificacion: banco.socio('3001112233')!.usuario.identificacion };
  const aSuNumero = { ...deAna, celular: '4010077440' };
  // The number has to be the key that the row gets below. For 7001 the debit is 557001 and the
  // credit 667001.
  const pagado = (numero: number): Partial<Cobro> => ({
    ...deAna,
    productoOrigen: '40100458213',
    cuentaOrigenIdR: 'TIVRA AGIL',
    estado: 'E',
    estadoR: 'Efectivo',
    ...numerosDeOperacion(numero),
  });
  // The position decides the key: the first row gets 7001, the fourth 7004. A row inserted above a
  // paid one therefore shifts the number that must be passed to pagado. The last row overrides
  // nothing, so its identificacion stays null and it is open to anybody.
  const ventas: [horasAtras: number, monto: number, resto: Partial<Cobro>][] = [
    [45 * 24, 132_000, pagado(7001)],
    [9 * 24, 86_400, { ...pagado(7002), ...aSuNumero }],
    [50, 23_500, pagado(7003)],
    [20, 48_900, aSuNumero],
    [1, 15_000, {}],
  ];
  return ventas.map(([horasAtras, montoTransferir, resto], i) => {
    const fecha = fechaHoraDax(new Date(banco.ahora().getTime() - horasAtras * 3_600_000));
    // Throws on an unknown, missing or mistyped field, so a bad sample fails at once. The row's
    // own values are spread last; placed earlier, a paid sale would fall back to 'C' and 'Cobro'.
    return cobro.parse({
      ibktrnTransfLumiraId: 7001 + i,
      adClientId: tienda.adClientId,
      adOrgId: tienda.adOrgId,
      isactive: 'Y',
      created: fecha,
      createdby: tienda.userId,
      updated: fecha,
      updatedby: tienda.userId,
      identificacion: null,
      tipoIdentificacionDest: tienda.tipoIdentificacion,
      identificacionDest: tienda.identificacion,
      ...negocio,
      nombreTitularDest: tienda.nombre,
      tipoProductoDest: 'DV',
      productoDest: '700100200301',
      cuentaDestinoId: 7001,
      cuentaDestinoIdR: tienda.nombres,
      tipo: 'E',
      tipoR: 'Entidad',
      fechaTransferencia: fecha,
      montoTransferir,
      estado: 'C',
      estadoR: 'Cobro',
      tipoOperacion: 'Venta',
      celular: '0',
      estadoLumira: 'A',
      ibktrnDatafonoId: 9001,
      cBpartnerId: 5001,
      cBpartnerLocationId: 5101,
      nitConvenio: 'NIT',
      origenOperacion: 'LMRA',
      ...resto,
    });
  });
}

/** Of the debit and of the credit that pay the charge with this key. */
export const numerosDeOperacion = (clave: number) => ({
  numOpOrigen: 550_000 + clave,
  numOpDestino: 660_000 + clave,
});
