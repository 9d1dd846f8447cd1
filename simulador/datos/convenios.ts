/** Somebody whose bills the partner wallet collects. */
export interface Convenio {
  convenioId: string;
  nombre: string;
  categoria: string;
  /** The thirteen digits that follow "415" in the barcodes of its bills. */
  ean: string;
}

const porCategoria = {
  'SERVICIOS PUBLICOS Y PRIVADOS': [
    'ACUEDUCTO AGUAS CLARAS',
    'ACUEDUCTO VEREDAL EL ROBLE',
    'ASEO CIUDAD VERDE',
    'CABLE Y FIBRA DEL CAFETAL',
    'ELECTRIFICADORA DEL PARAMO',
    'EMPRESA DE AGUA DE SAN ROQUE',
    'ENERGIA DEL VALLE ALTO',
    'GAS NATURAL LA LLAMA',
    'INTERNET RURAL TUCAN',
    'MEDICINA PREPAGADA BUEN VIVIR',
    'TELEFONIA COLIBRI',
    'TELEVISION POR CABLE ORQUIDEA',
  ],
  OTROS: ['ALMACENES LA CEIBA', 'CATALOGO FLOR DE MAYO', 'MUEBLES EL NOGAL'],
  'SERVICIOS FINANCIEROS': ['FINANCIERA EL YARUMO', 'SEGUROS LA ATALAYA'],
  'INSTITUCIONES EDUCATIVAS Y DEPORTIVAS': ['CLUB DE NATACION NUTRIAS', 'COLEGIO LOS ARRAYANES'],
  'CONJUNTOS RESIDENCIALES': ['CONJUNTO MIRADOR DEL LAGO', 'EDIFICIO LOS GUAYACANES'],
};

export const convenios: Convenio[] = Object.entries(porCategoria)
  .flatMap(([categoria, nombres]) => nombres.map((nombre) => ({ nombre, categoria })))
  .map((convenio, i) => ({
    convenioId: String(3001 + i),
    ...convenio,
    ean: String(7707200000001 + i),
  }));

/** Any reference of four digits or more has a bill. Its last two say how much: "1234" is $54,000. */
export const valorDeFactura = (referencia: string): number | undefined =>
  /^\d{4,}$/.test(referencia) ? 20_000 + Number(referencia.slice(-2)) * 1000 : undefined;
