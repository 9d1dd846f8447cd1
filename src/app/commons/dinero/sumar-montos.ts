/** Adds in whole cents: as fractions, 0.1 and 0.2 make 0.30000000000000004. */
export const sumarMontos = (montos: readonly number[]): number =>
  montos.reduce((centavos, monto) => centavos + Math.round(monto * 100), 0) / 100;
