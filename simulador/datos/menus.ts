/** The client's side menu. Its links reach pages that have no tile, too. */
export const menuDelCliente = [
  { nombre: 'Inicio', link: 'home', imagen: 'home' },
  { nombre: 'Mis productos', link: '/producto', imagen: 'wallet' },
  { nombre: 'Transacciones', link: 'transferenciaPage', imagen: 'swap' },
  { nombre: 'Enviar a un celular', link: 'transcuentasnoregistradas', imagen: 'phone-portrait' },
  { nombre: 'Recarga celular', link: 'RecargacelularPage', imagen: 'call' },
  { nombre: 'Mis bolsillos', link: 'listar-cuenta-bolsillo', imagen: 'briefcase' },
  { nombre: 'Retiro sin tarjeta', link: 'retirocliente', imagen: 'cash' },
  { nombre: 'Billetera', link: 'lumira', imagen: 'card' },
  { nombre: 'Cambiar contraseña', link: 'CambiarClavePage', imagen: 'lock' },
  { nombre: 'Cerrar sesión', link: 'CerrarSesionPage', imagen: 'power' },
];
