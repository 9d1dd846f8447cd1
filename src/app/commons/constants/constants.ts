/**
 * Holds a shared text constant, read-only to the compiler through `as const`.
 */
export const CONSTANTS = { EMPTY: '' } as const;
