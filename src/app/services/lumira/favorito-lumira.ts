export interface CuentaBancaria {
  nombreReceptor: string;
  tipoDocumento: string;
  numeroIdentificacion: string;
  nombreBanco: string;
  tipoCuenta: string;
  numeroCuenta: string;
}

/** A recipient whom the partner has kept from an earlier transfer. */
export interface FavoritoLumira extends Partial<CuentaBancaria> {
  favoritoId: string;
  /** Another wallet, or an account at a bank. */
  tipoFavorito: 'transLumira' | 'transOtros';
  celular?: string;
}
