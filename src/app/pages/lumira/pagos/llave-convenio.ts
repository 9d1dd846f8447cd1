/**
 * The biller's key in a bill's barcode: what stands between the marks "415" and "8020". A key of the
 * usual thirteen digits is taken whole, also when the second mark happens to stand among them.
 */
export const llaveDelConvenio = (codigoBarras: string): string | undefined =>
  /415(\d{13}(?=8020)|.*?(?=8020|$))/s.exec(codigoBarras)?.[1] || undefined;
