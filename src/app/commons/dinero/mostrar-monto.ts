/** An amount as the back end sends it or the app keeps it: a number or plain decimal text. */
export type Monto = string | number | null | undefined;

/** The text of an amount; nothing and the number 0 have none. */
export const textoDeMonto = (monto: Monto): string => String(monto || '');

/** Puts a separator between each three digits, counted from the right: "1500000" is "1.500.000". */
export const agrupar = (texto: string, separador: '.' | ','): string =>
  texto.replace(/\B(?=(\d{3})+(?!\d))/g, separador);

/** "1.500.000,50", and "1.500.000." with a final point when the amount is whole. */
export function conPuntoFinal(monto: Monto): string {
  const [entero = '', fraccion = ''] = textoDeMonto(monto).split('.');
  return `${agrupar(entero, '.') || '0'}${Number(fraccion) > 0 ? `,${fraccion}` : '.'}`;
}

/** "10.000" or "10.000,50", also the form in which an amount is put into a money field. */
export const conPuntos = (monto: Monto): string => conPuntoFinal(monto).replace(/\.$/, '');

/** "$ 10.000", as the screens that move money show it. */
export const enPesos = (monto: Monto): string => `$ ${conPuntos(monto)}`;

// The currency stands for its sign only. Given a text, the formatter rounds the decimals as written.
const formatoUS = new Intl.NumberFormat('en-US', {
  style: 'currency',
  currency: 'USD',
  signDisplay: 'negative',
});

export const esNumero = (texto: string): texto is `${number}` =>
  texto.trim() !== '' && Number.isFinite(Number(texto));

/** "$1,500,000.00", as the products pages show it. What is no number is shown as it came. */
export function enFormatoUS(monto: Monto): string {
  const texto = String(monto ?? '');
  return esNumero(texto) ? formatoUS.format(texto) : texto;
}
