/** From { nombre: "Enero", valor: "01" } on. */
export const meses = Array.from({ length: 12 }, (_, mes) => {
  const nombre = new Date(2000, mes).toLocaleString('es-CO', { month: 'long' });
  return {
    nombre: nombre.charAt(0).toUpperCase() + nombre.slice(1),
    valor: String(mes + 1).padStart(2, '0'),
  };
});

/** The years that can be asked for, and the last whole month, which is proposed. */
export function periodos(hoy = new Date()) {
  const ano = hoy.getFullYear();
  // The partner takes the running year as a text, and the earlier ones as numbers.
  const listaAno = [String(ano), ano - 1, ano - 2];
  return {
    listaAno,
    ano: listaAno[hoy.getMonth() === 0 ? 1 : 0]!,
    mes: meses.at(hoy.getMonth() - 1)!,
  };
}
