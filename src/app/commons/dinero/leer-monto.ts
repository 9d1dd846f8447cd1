const agrupado = /^[1-9]\d{0,2}(\.\d{3})+(,\d*)?$/;
const plano = /^0*(\d+)(?:[.,](\d{0,2}))?$/;

/**
 * Reads an amount that a person typed: "1.500.000,50" is "1500000.50", the form in which amounts are
 * sent. Undefined when it is no amount. What the back end sends is never read here: there "1.500" is
 * one and a half.
 */
export function leerMonto(tecleado: string | number): string | undefined {
  let texto = String(tecleado).trim().replace(/\.$/, '');
  if (typeof tecleado === 'string' && agrupado.test(texto)) texto = texto.replaceAll('.', '');
  const [, entero, fraccion] = plano.exec(texto) ?? [];
  return Number(fraccion) > 0 ? `${entero}.${fraccion}` : entero;
}
