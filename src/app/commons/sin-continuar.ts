/**
 * A promise that never settles: whatever awaits it does not go on, and is collected with it. It ends
 * the steps of a page that has gone, or of a member who has signed out, so that no step needs to ask.
 * No `finally` runs after it: what must be tidied up hangs on the page's or the session's end.
 */
export const sinContinuar = (): Promise<never> => new Promise(() => undefined);
