/** One entry in a product's book. Money that goes out has a minus. */
export interface Asiento {
  fecha: Date;
  valor: number;
  descripcion: string;
}

/** A deposit, loan, credit line or agreement, with its book. */
export interface Cuenta {
  tipoLinea: 'DV' | 'PR' | 'CP' | 'CV';
  /** Of a deposit: term, contractual, contributions or demand. */
  tipoproducto?: 'AM' | 'AP' | 'AT' | 'AV';
  codigoProducto: string;
  numeroProducto: string;
  nombreLinea: string;
  /** What else the back end tells of the product. */
  condiciones: Record<string, string | number>;
  /** The sum of the book: what there is, or what is owed. */
  saldo: number;
  movimientos: Asiento[];
}

/** Writes an entry into the book, which changes the balance. */
export function asentar(cuenta: Cuenta, asiento: Asiento): void {
  cuenta.movimientos.push(asiento);
  cuenta.saldo = Math.round((cuenta.saldo + asiento.valor) * 100) / 100;
}

interface Historia {
  /** Months since the product was opened. */
  hace: number;
  /** The first entry. */
  apertura: number;
  /** What has come back every month since, in the order of its days. */
  cadaMes: [dia: number, valor: number, descripcion: string][];
  /** Months since that has stopped. */
  hastaHace?: number;
}

/** A product with its book from the first day to today. */
export function abrir(
  datos: Omit<Cuenta, 'saldo' | 'movimientos'>,
  { hace, apertura, cadaMes, hastaHace = 0 }: Historia,
): Cuenta {
  const cuenta: Cuenta = { ...datos, saldo: 0, movimientos: [] };
  asentar(cuenta, { fecha: enElMes(-hace, 1), valor: apertura, descripcion: 'Apertura' });
  for (let mes = -hace; mes <= -hastaHace; mes++) {
    for (const [dia, valor, descripcion] of cadaMes) {
      const fecha = enElMes(mes, dia);
      if (fecha <= new Date()) asentar(cuenta, { fecha, valor, descripcion });
    }
  }
  return cuenta;
}

/** A day of this month, or of one some months before (-1) or after it. */
export function enElMes(mes: number, dia: number): Date {
  const hoy = new Date();
  return new Date(hoy.getFullYear(), hoy.getMonth() + mes, dia);
}
