/*
 * Keeps members' personal data, along with the code lists, currencies and places that such data
 * refers to. A read gives what was saved for the member, or else a demonstration record built from
 * their user details. Saved records live in a map held by the bank, and reads and writes reach it
 * through the same factory function. The demonstration records point into the lists by id, so the
 * order of the lists matters.
 */
import type { DatosPersonales } from '@app/services/cliente/datosPersonales/datos-personales';
import type { Banco } from '../banco';
import type { Socio } from './socios';

/**
 * Ids and codechar follow the position: with 101 as the first, 'CONTADURÍA' is third and gets 103
 * and '3'. Ana's record uses 103, 204 and 302, so add new names at the end.
 */
const codigos = (primero: number, ...nombres: string[]) =>
  nombres.map((description, i) => ({
    cuCoddescId: primero + i,
    description,
    codechar: String(i + 1),
  }));

/**
 * The object's keys become value, and their order sets the ids. An object cannot hold a key twice,
 * which is why the second CONYUGE needs a call of its own, starting at 604.
 */
const titulados = (codetitle: string, primero: number, nombres: Record<string, string>) =>
  Object.entries(nombres).map(([value, description], i) => ({
    admCoddescId: primero + i,
    description,
    value,
    codetitle,
  }));

/** The back end's two tables of code lists, by the number of the list. */
export const listasDeCodigos: Record<string, Record<number, object[]>> = {
  cucoddesc: {
    100004: codigos(
      101,
      'ADMINISTRACIÓN DE EMPRESAS',
      'AGRONOMÍA',
      'CONTADURÍA',
      'DERECHO',
      'DOCENCIA',
      'ENFERMERÍA',
      'INGENIERÍA',
      'MEDICINA',
    ),
    100005: codigos(
      201,
      'Primaria',
      'Bachillerato',
      'Técnico',
      'Universitario',
      'Posgrado',
      'Sin información',
    ),
    10042: codigos(301, 'Ninguna', 'Una', 'Dos', 'Tres o más'),
    10031: codigos(401, 'Importaciones', 'Exportaciones', 'Inversiones', 'Giros'),
  },
  admcoddesc: {
    1000013: titulados('Occupation', 501, {
      EMP: 'EMPLEADO',
      IND: 'INDEPENDIENTE',
      PEN: 'PENSIONADO',
      EST: 'ESTUDIANTE',
      HOG: 'HOGAR',
    }),
    1000005: [
      ...titulados('MaritalStatus', 601, {
        SOLTERO: 'Soltero(a)',
        CONYUGE: 'Casado(a)',
        VIUDO: 'Viudo(a)',
      }),
      ...titulados('MaritalStatus', 604, { CONYUGE: 'Unión libre' }),
      // Answers hold entries of other lists, too.
      ...titulados('Kinship', 651, { HIJO: 'Hijo(a)' }),
    ],
    100007: titulados('GENEROS', 701, { F: 'Femenino', M: 'Masculino', O: 'Otro' }),
  },
};

export const monedas = ['Dólar estadounidense', 'Euro', 'Libra esterlina'].map((description) => ({
  description,
}));

/**
 * The order gives the ids, so new places go at the end of their group. ENVIGADO is the second city
 * of the first region of the first country: 112. Keep to nine entries at each level, because the
 * digits are simply joined and a two-digit position would make ids ambiguous.
 */
const mapa = {
  COLOMBIA: {
    ANTIOQUIA: ['MEDELLÍN', 'ENVIGADO', 'RIONEGRO'],
    'BOGOTÁ D.C.': ['BOGOTÁ'],
    CALDAS: ['MANIZALES', 'CHINCHINÁ'],
    'VALLE DEL CAUCA': ['CALI', 'PALMIRA'],
  },
  ECUADOR: { GUAYAS: ['GUAYAQUIL'], PICHINCHA: ['QUITO'] },
  ESPAÑA: { ANDALUCÍA: ['SEVILLA', 'MÁLAGA'], CATALUÑA: ['BARCELONA'] },
};

/** The id of a place begins with that of the one it lies in: Medellín, 111, lies in 11 and in 1. */
export const paises = Object.entries(mapa).map(([name, regiones], i) => ({
  cCountryId: i + 1,
  name,
  regiones: Object.entries<string[]>(regiones).map(([name, ciudades], j) => ({
    cRegionId: Number(`${i + 1}${j + 1}`),
    name,
    ciudades: ciudades.map((name, k) => ({ cCityId: Number(`${i + 1}${j + 1}${k + 1}`), name })),
  })),
}));

/** What has been saved, by member. */
const guardados = () => new Map<Socio, DatosPersonales>();

/**
 * The map is keyed by the member object itself, so a copy of a member finds nothing saved. The
 * fallback is not stored: changing one of its top-level fields has no effect on the next read
 * unless guardarDatos is called.
 */
export const datosDe = (banco: Banco, socio: Socio): DatosPersonales =>
  banco.libro(guardados).get(socio) ?? deDemostracion(socio);

/**
 * Replaces the whole record without merging, so a field missing from datos is lost.
 */
export function guardarDatos(banco: Banco, socio: Socio, datos: DatosPersonales): void {
  banco.libro(guardados).set(socio, datos);
}

const enMedellin = { cCountryId: 1, cRegionId: 11, cCityId: 111 };

/** Ana has told the cooperative nearly everything, the others little more than where they live. */
function deDemostracion({ usuario }: Socio) {
  // With a single surname lastname2 is undefined, and words after the second are dropped.
  const [lastname, lastname2] = usuario.apellidos.split(' ');
  // For anybody but Ana the last spread is of false, which adds nothing. Her extra data is
  // declared further down, which works because it is read when the function runs, after the module
  // has loaded.
  return {
    cuCustomermasterId: usuario.userId,
    identificationtype: usuario.tipoIdentificacion,
    identification: usuario.identificacion,
    identificationdate: '2008-04-18T00:00:00',
    idexpeditionplace: 'Medellín',
    givenname: usuario.nombres,
    lastname,
    lastname2,
    borndate: '1990-03-07T00:00:00',
    mobile: usuario.mobile,
    eMail: usuario.email,
    ibkcuaddressRES: {
      addressclass: 'RES',
      ...enMedellin,
      addressline: 'Carrera 76 # 35-20',
      neighborhood: 'Laureles',
      phone1Number: '6045550142',
      isMainaddress: 'Y',
      defaultCorrespondence: 'Y',
    },
    ...(usuario.username === '3001112233' && deAna),
  };
}

/**
 * The totals are written out, not computed, so change them with their parts: income is 2,850,000 +
 * 73,000 + 200,000 = 3,123,000, and patrimony is 28,000,000 - 7,200,000 = 20,800,000. The spread
 * copies only the top level, so the address and finances are the same objects in every record
 * built for her. In the address, cCityId has to follow the spread to replace 111.
 */
const deAna = {
  professionId: 103,
  occupation: 501,
  academiclevel: 204,
  maritalstatus: 601,
  dependents: 302,
  children: 1,
  ibkcuaddressEMP: {
    addressclass: 'EMP',
    ...enMedellin,
    cCityId: 112,
    addressline: 'Calle 37 Sur # 43-15',
    neighborhood: 'Textiles del Aburrá',
    phone1Number: '6045550177',
    phone1Extension: 214,
    isMainaddress: 'N',
    defaultCorrespondence: 'N',
  },
  ibkcufinantial: {
    monthlyIncome: 2_850_000,
    commissionsFees: 0,
    leaseIncome: 0,
    financialPerformance: 73_000,
    otherIncome: 200_000,
    otherIncomeDescription: 'Asesorías contables',
    totalIncome: 3_123_000,
    expenses: 900_000,
    leaseExpenses: 925_000,
    mortgageCredit: 0,
    differentCredits: 570_000,
    otherExpenditures: 0,
    otherExpensesDescription: null,
    totalExpenditures: 2_395_000,
    investments: 10_000_000,
    estateAssets: 0,
    vehiculeAssets: 18_000_000,
    othersAssets: 0,
    totalAssets: 28_000_000,
    finantialObligations: 7_200_000,
    othersLiabilities: 0,
    totalLiabilities: 7_200_000,
    totalPatrimony: 20_800_000,
  },
};
