import { sumarMontos } from '@app/commons/dinero/sumar-montos';
import type {
  Codigo,
  Conyuge,
  DatosPersonales,
  Direccion,
  Finanzas,
} from '@app/services/cliente/datosPersonales/datos-personales';

export const direcciones = ['ibkcuaddressRES', 'ibkcuaddressEMP', 'ibkcuaddressOTR'] as const;
export type Entrada = (typeof direcciones)[number] | 'ibkcufinantial' | 'ibkcufamilygroup';

/** Where one datum stands: in an entry of the record, or without one in the record itself. */
export interface Sitio {
  entrada?: Entrada;
  miembro: string;
}

export type Dato = Codigo | null | undefined;

export const valorEn = (datos: DatosPersonales, { entrada, miembro }: Sitio): Dato =>
  ((entrada ? datos[entrada] : datos) as Record<string, Dato> | null | undefined)?.[miembro];

export const esDato = (dato: Dato): dato is Codigo => (dato ?? '') !== '';

const ingresos = [
  'monthlyIncome',
  'commissionsFees',
  'leaseIncome',
  'financialPerformance',
  'otherIncome',
] as const;
const egresos = [
  'expenses',
  'leaseExpenses',
  'mortgageCredit',
  'differentCredits',
  'otherExpenditures',
] as const;
const activos = ['investments', 'estateAssets', 'vehiculeAssets', 'othersAssets'] as const;
const pasivos = ['finantialObligations', 'othersLiabilities'] as const;
const totales = [
  'totalIncome',
  'totalExpenditures',
  'totalAssets',
  'totalLiabilities',
  'totalPatrimony',
] as const;

const sinFinanzas: Finanzas = {
  ...Object.fromEntries(
    [ingresos, egresos, activos, pasivos, totales].flat().map((monto) => [monto, 0]),
  ),
  otherIncomeDescription: null,
  otherExpensesDescription: null,
};

const sinConyuge: Conyuge = {
  identificationtype: '',
  identification: '',
  givenname: '',
  givenname2: '',
  lastname: '',
  lastname2: '',
  borndate: '',
  sex: '',
  company: '',
  positionHeld: '',
  phone1Number: '',
  totalIncome: 0,
  totalExpenditures: 0,
};

/** Each of these is had by one address at most, and must be had by one. */
const marcas = {
  isMainaddress: 'Debes seleccionar una dirección principal de contacto.',
  defaultCorrespondence: 'Debes seleccionar una dirección para el envío de correspondencia.',
};
type Marca = keyof typeof marcas;

/** The record that the form starts from. Of several addresses with one mark, the last keeps it. */
export function empezar(leidos: DatosPersonales): DatosPersonales {
  let datos: DatosPersonales = {
    ...leidos,
    ibkcufinantial: leidos.ibkcufinantial ?? sinFinanzas,
    ibkcufamilygroup: leidos.ibkcufamilygroup ?? sinConyuge,
  };
  for (const miembro of Object.keys(marcas) as Marca[]) {
    const entrada = conMarca(datos, miembro).at(-1);
    if (entrada) datos = cambiar(datos, { entrada, miembro }, 'Y');
  }
  return datos;
}

/** The record with one datum changed, and what follows from it. An address is added at its first datum. */
export function cambiar(datos: DatosPersonales, sitio: Sitio, valor: Dato): DatosPersonales {
  const { entrada, miembro } = sitio;
  if (!entrada) return { ...datos, [miembro]: valor };
  const cambiada = { ...datos[entrada], [miembro]: valor };
  if (entrada === 'ibkcufamilygroup') return { ...datos, [entrada]: cambiada };
  if (entrada === 'ibkcufinantial') return { ...datos, [entrada]: totalizar(cambiada, miembro) };

  const otras = miembro in marcas && valor === 'Y' ? conMarca(datos, miembro as Marca) : [];
  return {
    ...datos,
    ...Object.fromEntries(otras.map((otra) => [otra, { ...datos[otra], [miembro]: 'N' }])),
    [entrada]: { ...cambiada, ...(valor !== valorEn(datos, sitio) && lugaresQueCaen[miembro]) },
  };
}

/** The record without the addresses that were only touched: begun and wiped, or ticked and cleared. */
export function sinDireccionesVacias(
  datos: DatosPersonales,
  leidos: DatosPersonales,
): DatosPersonales {
  const vacias = direcciones.filter(
    (direccion) => !leidos[direccion] && !diceAlgo(datos[direccion]),
  );
  return {
    ...datos,
    ...Object.fromEntries(vacias.map((direccion) => [direccion, leidos[direccion]])),
  };
}

const diceAlgo = (direccion?: Direccion | null): boolean =>
  Object.entries(direccion ?? {}).some(([miembro, valor]) =>
    miembro in marcas ? valor === 'Y' : !!String(valor ?? '').trim(),
  );

/** What keeps the record from being saved, in the order in which it is told. */
export const faltas = (datos: DatosPersonales): string[] =>
  (Object.keys(marcas) as Marca[])
    .filter((marca) => !conMarca(datos, marca).length)
    .map((marca) => marcas[marca]);

/** A region lies in one country, and a city in one region. */
const lugaresQueCaen: Record<string, Direccion> = {
  cCountryId: { cRegionId: null, cCityId: null },
  cRegionId: { cCityId: null },
};

const conMarca = (datos: DatosPersonales, marca: Marca) =>
  direcciones.filter((direccion) => datos[direccion]?.[marca] === 'Y');

/** Totals stay as they were read until one of their amounts changes. */
function totalizar(finanzas: Finanzas, cambiado: string): Finanzas {
  const cambia = (montos: readonly string[]) => montos.includes(cambiado);
  const suma = (montos: readonly (keyof Finanzas)[]) =>
    sumarMontos(montos.map((monto) => Number(finanzas[monto] ?? 0)));
  return {
    ...finanzas,
    ...(cambia(ingresos) && { totalIncome: suma(ingresos) }),
    ...(cambia(egresos) && { totalExpenditures: suma(egresos) }),
    ...(cambia([...activos, ...pasivos]) && {
      totalAssets: suma(activos),
      totalLiabilities: suma(pasivos),
      totalPatrimony: sumarMontos([suma(activos), -suma(pasivos)]),
    }),
  };
}
