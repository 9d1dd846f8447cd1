/** The client's side menu. Its links reach pages that have no tile, too. */
export const menuDelCliente = [
  { nombre: 'Inicio', link: 'home', imagen: 'home' },
  { nombre: 'Mis productos', link: '/producto', imagen: 'wallet' },
  { nombre: 'Transacciones', link: 'transferenciaPage', imagen: 'swap' },
  { nombre: 'Enviar a un celular', link: 'transcuentasnoregistradas', imagen: 'phone-portrait' },
  { nombre: 'Pagar con QR', link: 'CompraQR', imagen: 'qr-code' },
  { nombre: 'Compras', link: 'compra', imagen: 'cart' },
  { nombre: 'Recarga celular', link: 'RecargacelularPage', imagen: 'call' },
  { nombre: 'Mis bolsillos', link: 'listar-cuenta-bolsillo', imagen: 'briefcase' },
  { nombre: 'Mis amparados', link: 'listaCuentas', imagen: 'people' },
  { nombre: 'Mis tarjetas', link: 'gestionartarjeta', imagen: 'card' },
  { nombre: 'Cupo Dax', link: 'gestionar-trj-Dax', imagen: 'stats' },
  { nombre: 'Retiro sin tarjeta', link: 'retirocliente', imagen: 'cash' },
  { nombre: 'Abrir aportes', link: 'apertura-aportes', imagen: 'people' },
  { nombre: 'Firma de documentos', link: 'documentos-firmar', imagen: 'document' },
  { nombre: 'Billetera', link: 'lumira', imagen: 'card' },
  { nombre: 'Datos personales', link: 'datos-personales', imagen: 'person' },
  { nombre: 'Cambiar contraseña', link: 'CambiarClavePage', imagen: 'lock' },
  { nombre: 'Cerrar sesión', link: 'CerrarSesionPage', imagen: 'power' },
];

/**
 * Has the same three fields per entry as `menuDelCliente`, so code that reads one can read the
 * other. The two lists are separate literals: the sign-out entry is the same in both, and a change
 * to it has to be made twice. 'Inicio' differs, since it leads an agent to 'ProductolumiraPage'
 * and a client to 'home'. The other three entries have links that the client's list does not
 * contain. Pictures are no key to an entry: 'swap', 'wallet' and 'cash' stand beside other links
 * there.
 */
export const menuDelCorresponsal = [
  { nombre: 'Inicio', link: 'ProductolumiraPage', imagen: 'home' },
  { nombre: 'Enviar Giro', link: 'ordengiro', imagen: 'swap' },
  { nombre: 'Cargar Cuenta', link: 'consignacioncorresponsal', imagen: 'wallet' },
  { nombre: 'Cobro Giro', link: 'retirar-giro', imagen: 'cash' },
  { nombre: 'Cerrar sesión', link: 'CerrarSesionPage', imagen: 'power' },
];
