/*
 * Pins down what follows from editing a member's record: which totals are added up again, which
 * places are dropped, which address keeps a mark, which new addresses are saved and what is still
 * missing. The functions take a record and return another, so the tests compare plain objects and
 * need no setup.
 */
import { cambiar, empezar, faltas, sinDireccionesVacias } from './borrador';

describe('the record of a member while it is edited', () => {
  // The totals don't match their amounts: `totalIncome` is 7 over a single income of 0.1. A total
  // that was left as read can thus be told from one added up again.
  const ibkcufinantial = {
    monthlyIncome: 0.1,
    totalIncome: 7,
    expenses: 5,
    totalExpenditures: 7,
    investments: 100.1,
    othersAssets: null,
  };

  // Income becomes 0.1 + 0.2 and must be exactly 0.3, which plain floating-point addition misses.
  // Assets less liabilities give 100.1 - 300.3 = -200.2, with the null amount taken as 0. A
  // description touches no total.
  it.each([
    ['otherIncome', 0.2, { totalIncome: 0.3 }],
    ['leaseExpenses', 10, { totalExpenditures: 15 }],
    [
      'othersLiabilities',
      300.3,
      { totalAssets: 100.1, totalLiabilities: 300.3, totalPatrimony: -200.2 },
    ],
    ['otherIncomeDescription', 'Clases', {}],
  ])('changes with %s its own totals alone', (miembro, valor, totales) => {
    const datos = cambiar({ ibkcufinantial }, { entrada: 'ibkcufinantial', miembro }, valor);
    expect(datos.ibkcufinantial).toEqual({ ...ibkcufinantial, [miembro]: valor, ...totales });
  });

  it('starts every amount at 0 for who has told none', () => {
    const datos = cambiar(
      empezar({}),
      { entrada: 'ibkcufinantial', miembro: 'monthlyIncome' },
      1000,
    );
    expect(datos.ibkcufinantial).toMatchObject({
      totalIncome: 1000,
      expenses: 0,
      totalPatrimony: 0,
      otherIncomeDescription: null,
    });
  });

  it.each([
    ['another country drops region and city', 'cCountryId', 2, { cRegionId: null, cCityId: null }],
    ['another region drops the city', 'cRegionId', 12, { cCityId: null }],
    ['the same country drops nothing', 'cCountryId', 1, {}],
  ])('%s', (_caso, miembro, valor, caidos) => {
    const ibkcuaddressRES = { cCountryId: 1, cRegionId: 11, cCityId: 111 };
    expect(cambiar({ ibkcuaddressRES }, { entrada: 'ibkcuaddressRES', miembro }, valor)).toEqual({
      ibkcuaddressRES: { ...ibkcuaddressRES, [miembro]: valor, ...caidos },
    });
  });

  it('leaves a mark that several addresses have to the last of them', () => {
    const datos = empezar({
      ibkcuaddressRES: { isMainaddress: 'Y', defaultCorrespondence: 'Y' },
      ibkcuaddressEMP: { isMainaddress: 'Y' },
    });
    // The main mark goes to the second address, while the first keeps its mark for correspondence.
    // The third isn't created just to hold an 'N'.
    expect([datos.ibkcuaddressRES, datos.ibkcuaddressEMP, datos.ibkcuaddressOTR]).toEqual([
      { isMainaddress: 'N', defaultCorrespondence: 'Y' },
      { isMainaddress: 'Y' },
      undefined,
    ]);
  });

  it.each([
    [{ addressline: ' ', cRegionId: null, isMainaddress: 'N' }, false],
    [{ neighborhood: 'N' }, true],
    [{ defaultCorrespondence: 'Y' }, true],
  ])('saves the new address %j: %s', (direccion, guardada) => {
    // One address stands in both places, but only the first was in the record as read. That one
    // stays even when empty; the new one needs some text or a mark set to 'Y'. An 'N' is text in
    // `neighborhood` and nothing in a mark.
    const datos = { ibkcuaddressRES: direccion, ibkcuaddressEMP: direccion };
    expect(sinDireccionesVacias(datos, { ibkcuaddressRES: {} })).toEqual({
      ibkcuaddressRES: direccion,
      ibkcuaddressEMP: guardada ? direccion : undefined,
    });
  });

  it.each([null, '', 'N'])('takes %j for no mark', (isMainaddress) => {
    // Correspondence is marked, so the main address is the one complaint left.
    expect(faltas({ ibkcuaddressOTR: { isMainaddress, defaultCorrespondence: 'Y' } })).toEqual([
      'Debes seleccionar una dirección principal de contacto.',
    ]);
  });
});
