/** Which entries the home page and the hub pages show. */
export const menuGeneralPorDefecto = {
  sorin: true,
  productos: true,
  depositos: true,
  prestamos: true,
  cupos: true,
  convenios: true,
  transacciones: true,
  aTerceros: true,
  entreCuentas: true,
  retiros: false,
  firmaDocumentos: false,
  solicitudes: true,
  credito: true,
  alaVista: true,
  cdat: true,
  aTermino: true,
  miTienda: false,
  imgHome: false,
  tarjCredito: false,
  tarjDebito: true,
  pagos: true,
  consignaciones: true,
  pagosConsignaciones: true,
  localizacion: false,
};

export type MenuGeneral = typeof menuGeneralPorDefecto;
