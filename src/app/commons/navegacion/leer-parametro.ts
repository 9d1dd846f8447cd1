/** The record that a page was handed as JSON text; absent when there is none, or it is broken. */
export function leerParametro<T>(texto: string | null): T | undefined {
  if (texto === null) return undefined;
  try {
    return (JSON.parse(texto) as T | null) ?? undefined;
  } catch {
    return undefined;
  }
}
