/** "14m 59s ", in whole minutes however many there are. */
export function cuentaRegresiva(milisegundos: number): string {
  if (milisegundos < 0) return 'Tiempo Expirado';
  // The ticks come a little late, and would skip a second now and then.
  const segundos = Math.round(milisegundos / 1000);
  return `${Math.floor(segundos / 60)}m ${segundos % 60}s `;
}
