/** What a JSON text holds; absent when there is no text, or it is broken. */
export function leerJson(texto: string | null | undefined): unknown {
  try {
    return JSON.parse(texto ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}
