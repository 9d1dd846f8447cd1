/**
 * Whether the app runs in a phone's web view. The phone's bridge announces itself before the page
 * loads, so a browser never has to download it to find out.
 */
export const enTelefono = (): boolean =>
  (
    globalThis as { Capacitor?: { isNativePlatform?(): boolean } }
  ).Capacitor?.isNativePlatform?.() ?? false;
