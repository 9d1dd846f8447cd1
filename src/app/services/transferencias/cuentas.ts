/** A product that money can come from or go to. Pages hand it on whole. */
interface Cuenta {
  prdProductoId?: number | string;
  descripcion?: string;
  /** May end in blanks, and is sent with them. */
  numeroProducto: string;
  /** "DV" is a deposit. */
  tipoLinea?: string;
  /** The holder. */
  nombreCompleto?: string;
  identificacion?: string;
  tipoIdentificacion?: number | string;
}

/** One of the member's deposit accounts, which money comes from. */
export interface CuentaOrigen extends Cuenta {
  id: number | string;
}

/** One of the member's products that money from the member's other ones can go to. */
export interface CuentaPropia extends CuentaOrigen {
  tipo?: string;
}

/** A product of another member. */
export interface ProductoDeSocio extends Cuenta {
  bancoIdDest?: number | string;
  tipoCuentaDest?: string;
}
