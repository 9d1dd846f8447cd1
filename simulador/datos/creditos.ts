/*
 * Supplies the loan catalogue and the starting state of the credit book. The parts refer to each
 * other by value: a line's tipoPrestamo picks its list of purposes, its tipoCredito picks its
 * documents, and the pre-approved offer repeats the ids of a line, a periodicity and a purpose.
 * The catalogue is shared and constant, while the book is built anew on each call and is meant to
 * change.
 */
import type { Oferta } from '@app/services/solicitudes/credito';

/**
 * The code is the id plus 22, as text: 179 gives '201', 180 gives '202' and 279 gives '301'. The
 * ranges come as pairs, the minimum first.
 */
const linea = (
  prdProductoId: number,
  nombreProducto: string,
  condiciones: { tipoPrestamo: string; tipoCredito: 'P' | 'R'; tasa: number },
  [montoMinimo, montoMaximo]: [number, number],
  [plazoMinimo, plazoMaximo]: [number, number],
) => ({
  prdProductoId,
  codigoProducto: String(prdProductoId + 22),
  nombreProducto,
  tipoComportamiento: 'PR',
  ...condiciones,
  montoMinimo,
  montoMaximo,
  plazoMinimo,
  plazoMaximo,
});

/** Terms are counted in days. */
export const lineasDeCredito = [
  linea(
    179,
    'LIBRE INVERSION',
    { tipoPrestamo: 'CONSUMO', tipoCredito: 'P', tasa: 21.5 },
    [500_000, 40_000_000],
    [180, 1800],
  ),
  linea(
    180,
    'EDUCATIVO',
    { tipoPrestamo: 'EDUCACION', tipoCredito: 'P', tasa: 12.5 },
    [300_000, 15_000_000],
    [90, 720],
  ),
  linea(
    279,
    'CUPO ROTATIVO',
    { tipoPrestamo: 'CONSUMO', tipoCredito: 'R', tasa: 24 },
    [500_000, 10_000_000],
    [360, 1080],
  ),
];

/**
 * The length of one period is periodos counted in units of tipoPeriodo: a fortnight is 15 of 'D',
 * a quarter 3 of 'M'. Read both fields together, since the number alone does not tell the length.
 */
export const periodicidadesDeCredito = [
  {
    admPeriodicidadId: 18,
    codigo: 'M',
    nombre: 'MENSUAL',
    nombreSustantivo: 'Meses',
    periodos: 1,
    tipoPeriodo: 'M',
  },
  {
    admPeriodicidadId: 19,
    codigo: 'Q',
    nombre: 'QUINCENAL',
    nombreSustantivo: 'Quincenas',
    periodos: 15,
    tipoPeriodo: 'D',
  },
  {
    admPeriodicidadId: 20,
    codigo: 'S',
    nombre: 'SEMANAL',
    nombreSustantivo: 'Semanas',
    periodos: 7,
    tipoPeriodo: 'D',
  },
  {
    admPeriodicidadId: 21,
    codigo: 'T',
    nombre: 'TRIMESTRAL',
    nombreSustantivo: 'Trimestres',
    periodos: 3,
    tipoPeriodo: 'M',
  },
];

/** By the type of loan. */
export const destinosDeCredito: Record<string, { prdCodDescId: number; description: string }[]> = {
  CONSUMO: [
    { prdCodDescId: 300001, description: 'Libre inversión consumo' },
    { prdCodDescId: 300002, description: 'Compra de cartera' },
    { prdCodDescId: 300003, description: 'Mejoras de vivienda' },
  ],
  EDUCACION: [
    { prdCodDescId: 300011, description: 'Matrícula' },
    { prdCodDescId: 300012, description: 'Libros y equipos' },
  ],
};

/**
 * The two entries mirror each other: payment on the 5th goes with a cut on the 20th, and payment
 * on the 20th with a cut on the 5th.
 */
export const diasDePago = [
  { cpoPeriodicidadId: 1, diaPago: 5, diaCorte: 20 },
  { cpoPeriodicidadId: 2, diaPago: 20, diaCorte: 5 },
];

/** By the type of credit. */
export const documentosDeCredito = {
  P: [
    { admDocumentoNombre: 'Documento de identidad', obligatorio: 'Y' },
    { admDocumentoNombre: 'Certificado de ingresos', obligatorio: 'N' },
  ],
  R: [{ admDocumentoNombre: 'Documento de identidad', obligatorio: 'Y' }],
};

/**
 * Infinity stands for no upper limit, so a plain comparison with hasta works for every channel;
 * only cash has a ceiling. JSON would turn Infinity into null, so compare before the list is
 * serialised.
 */
export const canalesDeDesembolso = [
  { canalDesembolso: 'ACT', nombre: 'Abono a cuenta propia', hasta: Infinity },
  { canalDesembolso: 'AC3', nombre: 'Abono a cuenta de terceros', hasta: Infinity },
  { canalDesembolso: 'TRN', nombre: 'Transferencia a otro banco', hasta: Infinity },
  { canalDesembolso: 'CHE', nombre: 'Cheque', hasta: Infinity },
  { canalDesembolso: 'EFE', nombre: 'Efectivo', hasta: 5_000_000 },
];

/**
 * A function and not a constant, so that each member in the book gets an offer object of their
 * own. The product id, code and name repeat the first credit line, and 18 and 300001 are the
 * monthly periodicity and the first purpose for CONSUMO; change them together. The rate of 16.9 is
 * lower than that line's 21.5.
 */
const ofertaAnunciada = (): Oferta => ({
  nombreProducto: 'LIBRE INVERSION',
  prdProductoId: 179,
  codigoProducto: '201',
  tipoCredito: 'P',
  montoAprobado: 1_500_000,
  montoMinimo: 500_000,
  cuota: 12,
  plazo: 12,
  tasa: 16.9,
  formaPago: 'A',
  admPeriodicidadId: 18,
  descripcionPeriodicidad: 'MENSUAL',
  destinoCreditoId: 300001,
  descripcionDestinoCredito: 'Libre inversión consumo',
});

/**
 * Every call gives separate maps and arrays, so two books never share state. Three members start
 * with an offer, and nothing stands against anybody until an entry is put in estados.
 */
export const libroCreditos = () => ({
  /** Those that have not been taken yet, by user name. */
  ofertas: new Map(
    ['3001112233', '3002223344', '3003334455'].map((socio) => [socio, ofertaAnunciada()]),
  ),
  /** What stands against a member, by user name. */
  estados: new Map<string, { resultado: string; mensaje: string }>(),
  ultimoNumero: 7300,
  /** The names of the stored files, by their folder. */
  carpetas: new Map<string | undefined, Set<string>>(),
  solicitudes: [] as Record<string, unknown>[],
  /** What the identity service demands. */
  identidad: { activo: true, conCodigo: true, conPreguntas: true, segundos: 120 },
});

export const textosDeCredito = {
  marco:
    '<h2>Solicitud de crédito</h2><p>Al continuar declaras que la información que entregas es cierta, y autorizas a la cooperativa a:</p>' +
    '<ul><li>Consultar y reportar tu historial en las centrales de riesgo.</li><li>Verificar tu identidad con un código y algunas preguntas.</li><li>Guardar los documentos que adjuntes.</li></ul>' +
    '<p>La simulación es informativa: <b>el crédito queda sujeto a estudio y aprobación</b>.</p>',
  preaprobado:
    '<h2>Crédito pre-aprobado</h2><p>Esta oferta es personal y se puede tomar <b>una sola vez</b>. Puedes pedir un monto menor al aprobado.</p>' +
    '<p>Al aceptarla autorizas el débito automático de las cuotas y el reporte del crédito a las centrales de riesgo.</p>',
  reprobado:
    '<p>No pudimos confirmar tu identidad. Acércate a una de nuestras oficinas para continuar.</p>',
};
