/*
 * Describes the whole form as data: steps made of headings, and headings made of fields that each
 * name a label, a kind and a place in the record. The page walks through hojas in order and leaves
 * out the spouse's step when there is none. A field's tipo decides how it is shown and how typed
 * text is converted, while entrada and miembro tell Formulario where its value lives. A change of
 * order, label or kind is therefore made here, but a new kind also needs handling in
 * CampoPersonal.
 */
import type {
  Conyuge,
  DatosPersonales,
  Direccion,
  Finanzas,
} from '@app/services/cliente/datosPersonales/datos-personales';
import type { Entrada, Sitio } from './borrador';

/**
 * The kind also fixes what is stored: 'numero' and 'monto' give numbers, 'monto como texto' a text
 * with a decimal comma such as "1500,50", and the others text. A kind without a case of its own in
 * CampoPersonal.leer is stored as typed.
 */
type Tecleado = 'texto' | 'correo' | 'telefono' | 'numero' | 'fecha' | 'monto' | 'monto como texto';
/**
 * A 'lista larga' also needs an entry among the pickers of CampoListaLarga; a 'lista' finds its
 * options by miembro.
 */
type Elegido = 'lista' | 'lista larga' | 'casilla';
/**
 * Shown only: 'fecha fija' is cut to its day, and 'total' is written as an amount, with 0 when
 * there is none.
 */
type Mostrado = 'fijo' | 'fecha fija' | 'total';

export interface Campo extends Sitio {
  tipo: Tecleado | Elegido | Mostrado;
  etiqueta: string;
}

/** One step of the form: its fields, under one heading or several. */
export type Hoja = { titulo: string; campos: Campo[] }[];

/**
 * Ties each row to its record type, so a misspelt member does not compile.
 */
type Fila<Registro> = [etiqueta: string, tipo: Campo['tipo'], miembro: keyof Registro & string];

/**
 * Takes two calls: the first fixes the record type and the entrada, the second takes the rows.
 * deTrabajo(['Extensión', 'numero', 'phone1Extension']) gives one field with entrada
 * 'ibkcuaddressEMP' and miembro 'phone1Extension'.
 */
const camposDe =
  <Registro>(entrada?: Entrada) =>
  (...filas: Fila<Registro>[]): Campo[] =>
    filas.map(([etiqueta, tipo, miembro]) => ({ etiqueta, tipo, entrada, miembro }));

/**
 * Without an entrada, the members lie directly on the record.
 */
const delSocio = camposDe<DatosPersonales>();
const delConyuge = camposDe<Conyuge>('ibkcufamilygroup');
const deResidencia = camposDe<Direccion>('ibkcuaddressRES');
const deTrabajo = camposDe<Direccion>('ibkcuaddressEMP');
const deOtraDireccion = camposDe<Direccion>('ibkcuaddressOTR');
const deFinanzas = camposDe<Finanzas>('ibkcufinantial');

/**
 * Takes several groups under one heading, which lets the residence step put the member's own phone
 * and email between fields of the address. The result is a step with a single heading; spreading
 * several into one array makes a step with more.
 */
const hoja = (titulo: string, ...campos: Campo[][]): Hoja => [{ titulo, campos: campos.flat() }];

/**
 * The asterisk changes the label alone: lugar('*') gives "Departamento*" and "Ciudad*". It makes
 * nothing required by itself, as the page's check before saving is handed the record and not these
 * fields. The country comes first because the region's picker needs it, and the city's needs the
 * region.
 */
const lugar = (asterisco = ''): Fila<Direccion>[] => [
  ['País', 'lista larga', 'cCountryId'],
  [`Departamento${asterisco}`, 'lista larga', 'cRegionId'],
  [`Ciudad${asterisco}`, 'lista larga', 'cCityId'],
];
/**
 * Rows, not finished fields, so that each of the three addresses can bind them to its own entrada.
 */
const marcas: Fila<Direccion>[] = [
  ['Dirección principal del contacto', 'casilla', 'isMainaddress'],
  ['Para envío de correspondencia', 'casilla', 'defaultCorrespondence'],
];

/**
 * Exported so that the page can recognise this step and drop it. Its document types come from the
 * same list as the member's, since lists are found by miembro alone. The values stay apart through
 * entrada: totalIncome here is the spouse's, not the one under Ingresos.
 */
export const hojaConyuge = hoja(
  'Información Conyugue',
  delConyuge(
    ['Tipo de Documento *', 'lista', 'identificationtype'],
    ['Número de Documento *', 'numero', 'identification'],
    ['Primer nombre *', 'texto', 'givenname'],
    ['Segundo nombre', 'texto', 'givenname2'],
    ['Primer Apellido *', 'texto', 'lastname'],
    ['Segundo Apellido', 'texto', 'lastname2'],
    ['Fecha de nacimiento', 'fecha', 'borndate'],
    ['Género', 'lista', 'sex'],
    ['Entidad donde labora', 'texto', 'company'],
    ['Cargo', 'texto', 'positionHeld'],
    ['Teléfono', 'telefono', 'phone1Number'],
    ['Ingresos Mensuales', 'monto como texto', 'totalIncome'],
    ['Egresos Mensuales', 'monto como texto', 'totalExpenditures'],
  ),
);

/** The last step, which holds nothing of the record. */
export const hojaFinal = hoja('Negocios internacionales');

/**
 * The order is the order on screen. The marital status has to stand before hojaConyuge, because
 * choosing it adds or removes that step, and a step removed ahead of the current one would shift
 * the page's index. With a spouse there are ten steps, without one nine; assets, liabilities and
 * net worth share a single step with three headings.
 */
export const hojas: Hoja[] = [
  hoja(
    'Información básica',
    delSocio(
      ['Tipo de Documento', 'fijo', 'identificationtype'],
      ['Número de Documento', 'fijo', 'identification'],
      ['Fecha de expedición', 'fecha fija', 'identificationdate'],
      ['Lugar de expedición', 'fijo', 'idexpeditionplace'],
      ['Nombre', 'fijo', 'givenname'],
      ['Primer Apellido', 'fijo', 'lastname'],
      ['Segundo Apellido', 'fijo', 'lastname2'],
      ['Fecha de nacimiento', 'fecha fija', 'borndate'],
    ),
  ),
  hoja(
    'Información personal',
    delSocio(
      ['Profesión', 'lista larga', 'professionId'],
      ['Ocupación', 'lista larga', 'occupation'],
      ['Nivel de estudios *', 'lista', 'academiclevel'],
      ['Estado civil *', 'lista', 'maritalstatus'],
      ['Personas a cargo *', 'lista', 'dependents'],
      ['Número de hijos*', 'numero', 'children'],
    ),
  ),
  hojaConyuge,
  hoja(
    'Información de contacto - dirección residencia',
    deResidencia(
      ...lugar(),
      ['Dirección *', 'texto', 'addressline'],
      ['Barrio', 'texto', 'neighborhood'],
      ['Teléfono *', 'telefono', 'phone1Number'],
    ),
    delSocio(['Celular', 'telefono', 'mobile'], ['Email *', 'correo', 'eMail']),
    deResidencia(...marcas),
  ),
  hoja(
    'Información de contacto - dirección laboral',
    deTrabajo(
      ...lugar(),
      ['Dirección laboral*', 'texto', 'addressline'],
      ['Lugar de trabajo', 'texto', 'neighborhood'],
      ['Teléfono*', 'telefono', 'phone1Number'],
      ['Extensión', 'numero', 'phone1Extension'],
      ...marcas,
    ),
  ),
  hoja(
    'Información de contacto - dirección adicional',
    deOtraDireccion(
      ...lugar('*'),
      ['Dirección*', 'texto', 'addressline'],
      ['Barrio', 'texto', 'neighborhood'],
      ['Teléfono*', 'numero', 'phone1Number'],
      ['Extensión', 'numero', 'phone1Extension'],
      ...marcas,
    ),
  ),
  hoja(
    'Información financiera - Ingresos',
    deFinanzas(
      ['Salario', 'monto', 'monthlyIncome'],
      ['Comisiones/honorarios', 'monto', 'commissionsFees'],
      ['Arrendamientos', 'monto', 'leaseIncome'],
      ['Rendimientos financieros', 'monto', 'financialPerformance'],
      ['Otros ingresos', 'monto', 'otherIncome'],
      ['Descripción otros ingresos*', 'texto', 'otherIncomeDescription'],
      ['Total ingresos', 'total', 'totalIncome'],
    ),
  ),
  hoja(
    'Información financiera - Egresos',
    deFinanzas(
      ['Familiares', 'monto', 'expenses'],
      ['Arrendamientos', 'monto', 'leaseExpenses'],
      ['Cuota crédito hipotecario', 'monto', 'mortgageCredit'],
      ['Otros créditos', 'monto', 'differentCredits'],
      ['Otros gastos', 'monto', 'otherExpenditures'],
      ['Descripción otros gastos*', 'texto', 'otherExpensesDescription'],
      ['Total gastos', 'total', 'totalExpenditures'],
    ),
  ),
  [
    ...hoja(
      'Información financiera - Activos',
      deFinanzas(
        ['Inversiones', 'monto', 'investments'],
        ['Bienes raices', 'monto', 'estateAssets'],
        ['Vehículos', 'monto', 'vehiculeAssets'],
        ['Otros activos', 'monto', 'othersAssets'],
        ['Total activos', 'total', 'totalAssets'],
      ),
    ),
    ...hoja(
      'Información financiera - Pasivos',
      deFinanzas(
        ['Obligaciones financieras', 'monto', 'finantialObligations'],
        ['Otros pasivos', 'monto', 'othersLiabilities'],
        ['Total pasivos', 'total', 'totalLiabilities'],
      ),
    ),
    ...hoja(
      'Información financiera - Patrimonio',
      deFinanzas(['patrimonio', 'total', 'totalPatrimony']),
    ),
  ],
  hojaFinal,
];

/** What a list says while nothing of it is chosen. */
export const invitaciones: Record<string, string> = {
  professionId: 'seleccione una profesión',
  occupation: 'Seleccione una ocuapcion',
  academiclevel: 'Seleccione un nivel de estudio',
  maritalstatus: 'Seleccione el estado civil',
  cCountryId: 'Seleccione un pais',
  cRegionId: 'Seleccione una región',
  cCityId: 'Seleccione una ciudad',
};
