/** The id of an entry of a list. It is compared as it comes: 1 is not "1". */
export type Codigo = number | string;

/** The back end leaves out what it does not know, or sends it as null. */
type Parcial<Registro> = { [Miembro in keyof Registro]?: Registro[Miembro] | null };

export type Direccion = Parcial<{
  cCountryId: Codigo;
  cRegionId: Codigo;
  cCityId: Codigo;
  addressline: string;
  /** In the work address, the name of the place of work. */
  neighborhood: string;
  phone1Number: number | string;
  phone1Extension: number | string;
  isMainaddress: string;
  defaultCorrespondence: string;
}>;

export type Finanzas = Parcial<{
  monthlyIncome: number;
  commissionsFees: number;
  leaseIncome: number;
  financialPerformance: number;
  otherIncome: number;
  otherIncomeDescription: string;
  totalIncome: number;

  expenses: number;
  leaseExpenses: number;
  mortgageCredit: number;
  differentCredits: number;
  otherExpenditures: number;
  otherExpensesDescription: string;
  totalExpenditures: number;

  investments: number;
  estateAssets: number;
  vehiculeAssets: number;
  othersAssets: number;
  totalAssets: number;
  finantialObligations: number;
  othersLiabilities: number;
  totalLiabilities: number;
  totalPatrimony: number;
}>;

export type Conyuge = Parcial<{
  identificationtype: Codigo;
  identification: number | string;
  givenname: string;
  givenname2: string;
  lastname: string;
  lastname2: string;
  borndate: string;
  sex: Codigo;
  company: string;
  positionHeld: string;
  phone1Number: string;
  /** What the member types into these two is sent as text, "1.500.000,00". */
  totalIncome: number | string;
  totalExpenditures: number | string;
}>;

/** What the cooperative knows of a member. It is saved whole, with members that the app never reads. */
export type DatosPersonales = Parcial<{
  identificationtype: Codigo;
  identification: string;
  identificationdate: string;
  idexpeditionplace: string;
  givenname: string;
  lastname: string;
  lastname2: string;
  borndate: string;

  professionId: Codigo;
  occupation: Codigo;
  academiclevel: Codigo;
  maritalstatus: Codigo;
  dependents: Codigo;
  children: number;
  mobile: string;
  eMail: string;

  /** Residence, work and one more. */
  ibkcuaddressRES: Direccion;
  ibkcuaddressEMP: Direccion;
  ibkcuaddressOTR: Direccion;
  ibkcufinantial: Finanzas;
  ibkcufamilygroup: Conyuge;
}>;
