/** The rows of a receipt, or of what is to be confirmed. */
export type Datos = [nombre: string, valor: string][];
