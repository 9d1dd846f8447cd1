/*
 * Builds the records of a money order and lays them out as rows of label and value. The tariff and
 * the identities found are copied into the field names of the service, and the row functions then
 * read those records for the steps, the confirmation and the receipt. Amounts are formatted when a
 * row or the text message is made, so the records keep them as they came. Nothing here holds state
 * or looks anything up, and even the time of the message is passed in.
 */
import type { Datos } from '@app/commons/datos';
import { conPuntos } from '@app/commons/dinero/mostrar-monto';
import { hora } from '@app/commons/fecha';
import type { Comision } from '@app/commons/ordenes/comision';
import type {
  BeneficiarioGiro,
  CotizacionGiro,
  CupoCorresponsal,
  GiroOrdenado,
  OrdenanteGiro,
} from '@app/services/cliente/giros.service';
import type { Identidad } from '@app/services/public/publicos.service';
import { comoCedula } from '../comun/punto';
import { comoValor } from '@app/pipes/mi-currency.pipe';

/** The `code` of the citizen's card, the one document with which money orders go. */
export const cedula = '1';

/** What the agent reads off the sender's document. */
export interface DocumentoOrdenante {
  /**
   * For the agent to read; what goes into the order as the type of document is `cedula`.
   */
  nombreTipo: string;
  numero: string;
  /** "2026-12-31" */
  expedicion: string;
}

/** A money order between two people who have passed their checks. */
export interface Giro {
  /**
   * The full name is required here because the confirmation shows it, and likewise for the
   * beneficiary.
   */
  ordenante: OrdenanteGiro & { nombre_ordenante: string };
  beneficiario: BeneficiarioGiro & { nombre_completo_beneficiario: string };
  cotizacion: CotizacionGiro;
}

/**
 * Only the amount is the agent's. The total is taken over from the tariff, not added up here, so
 * the screens show the figure that was quoted.
 */
export const comoCotizacion = (monto: string, comision: Comision): CotizacionGiro => ({
  codigo_comision: comision.codigoTarifa,
  valor_giro: monto,
  valor_comision: comision.montoComision,
  valor_IVA: comision.montoIva,
  valor_total: comision.montoTotalGiro,
});

/**
 * The number and the day of issue are those the agent typed, the names those the lookup found. The
 * day stays as "2026-12-31"; the other form, "31/12/2026", serves only the check of identity.
 */
export const comoOrdenante = (
  { numero, expedicion }: DocumentoOrdenante,
  { nombreTitular, nombre1, nombre2, apellido1, apellido2 }: Identidad,
): Giro['ordenante'] => ({
  id_documento_ordenante: cedula,
  numero_documento_ordenante: numero,
  fecha_expedicion_ordenante: expedicion,
  nombre_ordenante: nombreTitular,
  nombre1,
  nombre2,
  apellido1,
  apellido2,
  // Asked for together with the beneficiary.
  numero_celular_ordenante: '',
});

/**
 * Needs an identity that has passed its checks: the names are copied without a look at whether
 * they are there.
 */
export const comoBeneficiario = (numero: string, identidad: Identidad): Giro['beneficiario'] => ({
  numero_documento_beneficiario: numero,
  nombre_completo_beneficiario: identidad.nombreTitular,
  primer_nombre_beneficiario: identidad.nombre1,
  segundo_nombre_beneficiario: identidad.nombre2,
  primer_apellido_beneficiario: identidad.apellido1,
  segundo_apellido_beneficiario: identidad.apellido2,
});

/**
 * Both arguments may be absent while the point's data are still loading; the three labels then
 * stand with empty values, so the rows keep their number and order.
 */
export const datosDelPunto = (nombre = '', cupo?: CupoCorresponsal): Datos => [
  ['Nombre punto:', nombre],
  ['Cupo asignado:', cupo ? comoValor(cupo.cupoTotal) : ''],
  ['Cupo disponible:', cupo ? comoValor(cupo.cupoDisponible) : ''],
];

/**
 * Shared by the charges and the receipt, which spread these two rows between the amount and
 * whatever follows.
 */
const datosDeTarifa = ({ valor_comision, valor_IVA }: CotizacionGiro): Datos => [
  ['Tarifa:', comoValor(valor_comision)],
  ['Otros conceptos:', comoValor(valor_IVA)],
];

export const datosDeCobros = (cotizacion: CotizacionGiro): Datos => [
  ['Valor giro:', comoValor(cotizacion.valor_giro)],
  ...datosDeTarifa(cotizacion),
];

export const datosDelDocumento = (documento: DocumentoOrdenante): Datos => [
  ['Tipo documento:', documento.nombreTipo],
  ['Número de documento:', comoCedula(documento.numero)],
  ['Fecha de expedición:', documento.expedicion],
];

/**
 * Three cards in the order in which they are shown; the last has no title. The sender's phone
 * comes from the step of the beneficiary, so an order built before it would show an empty one.
 */
export const fichasDelEnvio = ({
  ordenante,
  beneficiario,
  cotizacion,
}: Giro): [titulo: string, datos: Datos][] => [
  [
    'Quien envía el giro',
    [
      ['Nombre:', ordenante.nombre_ordenante],
      ['Celular:', ordenante.numero_celular_ordenante],
    ],
  ],
  [
    'Quien cobra el giro',
    [
      ['Nombre:', beneficiario.nombre_completo_beneficiario],
      ['Documento:', comoCedula(beneficiario.numero_documento_beneficiario)],
    ],
  ],
  ['', [...datosDeCobros(cotizacion), ['Total transacción:', comoValor(cotizacion.valor_total)]]],
];

/**
 * Made twice for one order: first with an empty `fecha`, as soon as the order is placed, and again
 * with the day on which the history saved it. The beneficiary's document is the one in the answer
 * to the order, not the one typed, and is left empty if the answer has none.
 */
export const datosDelRecibo = (
  cotizacion: CotizacionGiro,
  { identificacionBene }: GiroOrdenado,
  { empresa, fecha, origen }: Record<'empresa' | 'fecha' | 'origen', string>,
): Datos => [
  ['Empresa:', empresa],
  ['Tipo de transacción:', 'Envío Giro'],
  ['Valor Giro:', comoValor(cotizacion.valor_giro)],
  ...datosDeTarifa(cotizacion),
  ['Total transacción:', comoValor(cotizacion.valor_total)],
  ['Documento beneficiario:', identificacionBene ?? ''],
  ['Fecha y hora:', fecha],
  ['Origen:', origen],
];

/** The text message that brings the sender the code. */
export const avisoDeGiro = (
  { valor_giro, valor_comision, valor_IVA }: CotizacionGiro,
  { codigoOtp, nombrePunto }: GiroOrdenado,
  ahora: Date,
): string =>
  `Envio Giro Valor Total $${conPuntos(valor_giro)}, Comision $${conPuntos(valor_comision)}, IVA $${conPuntos(valor_IVA)}, ` +
  `codigo cobro ${codigoOtp} (vigencia 30 dias), Hora ${hora(ahora)}, ${nombrePunto?.toLowerCase() ?? ''}`;
