/** The text whose UTF-8 bytes these are. Throws when they are none. */
export function b64DecodeUnicode(base64: string): string {
  const bytes = Uint8Array.from(atob(base64), (letra) => letra.charCodeAt(0));
  return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
}
