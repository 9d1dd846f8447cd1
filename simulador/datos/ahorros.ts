/**
 * Builds the catalogue of savings products, together with the choices and HTML texts that go with
 * it. The helper turns a few terms into a nested product record and writes its yes/no settings as
 * 'Y' or 'N'. A term that is left out counts as 0 or false, so product 111 gets 'N' for an opening
 * amount and 0 for its instalment. The numeric id is 9000 plus the code, so '101' gives 9101, and
 * a code has to be numeric. The lists and texts are computed once, when the module loads.
 */
const linea = (
  clasificacion: 'AV' | 'AT' | 'AP' | 'AM',
  codigoProducto: string,
  nombreProducto: string,
  { apertura = 0, cuota = 0, tarjeta = false, renovable = false } = {},
) => ({
  producto: {
    prdProductoId: 9000 + Number(codigoProducto),
    codigoProducto,
    clasificacion,
    nombreProducto,
    descripcionProducto: nombreProducto,
  },
  montos: {
    manejaMontoApertura: apertura ? 'Y' : 'N',
    valorMontoApertura: apertura,
    valorMinimoCuota: cuota,
  },
  configuracion: {
    snSolictarTarjeta: tarjeta ? 'Y' : 'N',
    snMarcarExentoGmf: 'N',
    snRenovacionAuto: renovable ? 'Y' : 'N',
  },
});

/** The savings products that are open for applications, with their terms. */
export const lineasDeAhorro = [
  linea('AV', '101', 'Tivra Ágil', { apertura: 50_000, tarjeta: true }),
  linea('AV', '111', 'Ahorro Semilla'),
  linea('AT', '102', 'Aportes Sociales', { apertura: 120_000, cuota: 60_000 }),
  linea('AT', '112', 'Aportes Voluntarios', { apertura: 40_000, cuota: 20_000 }),
  linea('AP', '103', 'Ahorro Navidad', { renovable: true }),
  linea('AP', '113', 'Ahorro Educativo'),
  linea('AM', '104', 'CDAT Inversión', { renovable: true }),
  linea('AM', '114', 'CDAT Renta Fija'),
];

/** Without `dias` the period is the whole term. */
export const periodicidades = [
  { codigo: 'Q', nombre: 'Quincenal', tipoPeriodo: 'Q', dias: 15 },
  { codigo: 'M', nombre: 'Mensual', tipoPeriodo: 'M', dias: 30 },
  { codigo: 'T', nombre: 'Trimestral', tipoPeriodo: 'M', dias: 90 },
  { codigo: 'S', nombre: 'Semanal', tipoPeriodo: 'S', dias: 7 },
  { codigo: 'V', nombre: 'Al vencimiento', tipoPeriodo: 'V' },
];

/**
 * The values are the same 'Y' and 'N' that the product records hold in snSolictarTarjeta, so the
 * two have to change together.
 */
export const opcionesTarjeta = [
  { name: 'Sí', value: 'Y', description: 'Con tarjeta débito' },
  { name: 'No', value: 'N', description: 'Sin tarjeta' },
];

/**
 * Stands above the texts because they call it while the module loads, and a const that is read
 * before its declaration throws. The empty join keeps commas out from between the list items.
 * Clauses go in as HTML, so a literal < or & must be written as an entity.
 */
const terminos = (producto: string, ...clausulas: string[]) =>
  `<p><b>Condiciones de ${producto}</b></p><ul>${clausulas.map((una) => `<li>${una}</li>`).join('')}</ul>`;

export const textosVista = {
  'SOLI-PRODUCTO_ADI_INTRO':
    '<p>Una cuenta para el día a día: consigna y retira <b>cuando quieras</b>, sin cuota de manejo.</p>',
  TERMINOS_Y_CONDICIONES_AHORRO_VISTA: terminos(
    'la cuenta de ahorros',
    'Los intereses se liquidan sobre el saldo diario y se abonan cada mes.',
    'La apertura queda sujeta al estudio de la cooperativa.',
  ),
};

export const textosContractual = {
  SOLICITUD_CONTRACTUAL_INTRO:
    '<p>Ponte una meta: elige <b>cuánto ahorrar y cada cuánto</b>, y recibe tu plata con intereses al final del plazo.</p>',
  CONFIR_APERTURA_CONTRAC: terminos(
    'tu ahorro programado',
    'Te comprometes a pagar la cuota en cada periodo.',
    'Si retiras antes del plazo, se reconoce la tasa de la cuenta de ahorros.',
  ),
};

export const introduccionAportes =
  '<p>Tus aportes son <b>tu parte de la cooperativa</b> y respaldan tus créditos.</p>';

export const terminosAportes = terminos(
  'los aportes',
  'Se devuelven cuando te retiras de la cooperativa.',
  'La asamblea decide cada año su revalorización.',
);

/**
 * The wide key type lets a caller look up any string, so the compiler does not notice a key that
 * is absent here.
 */
export const textosCDAT: Record<string, string> = {
  CDAT_SIMULADOR_INTRO:
    '<p>Invierte desde <b>$ 500.000</b> a una tasa fija, por un plazo de 1 a 36 meses.</p>',
  CDAT_SOLICITUD_INTRO: '<p>Entre más largo el plazo de tu CDAT, mejor es la tasa.</p>',
  'CDAT_SOLICITUD_RENO-AUT':
    '<p>Al vencer, tu CDAT se renueva por el mismo plazo, con la tasa vigente ese día.</p>',
  'CDAT_SOLICITUD_TERMI-CONDI': terminos(
    'tu CDAT',
    'El capital no se puede retirar antes del vencimiento.',
    'A los intereses se les aplica la retención en la fuente.',
  ),
};
