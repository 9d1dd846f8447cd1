/*
 * Builds the table of lazy routes that the app's configuration loads behind its empty path, after
 * `login`. Small functions make each entry from a path and an import: `abierta` sets no guard,
 * `privada` and `deApertura` fix the guard through `guardada`, and `intermedia` adds a check on
 * leaving. They nest, because `conZoom` and `intermedia` copy the route they get and add to it, so
 * `conZoom(privada(...))` keeps its guard. Each import sits inside a function, so a page's code is
 * fetched only when the router needs it. A new `abierta` entry must also go into the list in the
 * routes test.
 */
import type { CanActivateFn, Route, Routes } from '@angular/router';
import { cerrarSinProbar, conIngreso, conSesion, deOtroIngreso } from './commons/sesion/con-sesion';

/**
 * Taken from Angular's own Route, so the functions below accept whatever the router accepts as a
 * loader. The loaders in the table hand over the whole imported module without picking a name from
 * it, and the router then takes its default export: a page module listed here must therefore have
 * one. The table itself is a named export, which is why the app's configuration picks `rutas` out
 * of its import by hand.
 */
type Modulo = Route['loadChildren'];

/** A page for everybody. */
const abierta = (path: string, loadChildren: Modulo): Route => ({ path, loadChildren });
/** The guard is asked also when the history leads from a page to the same one with another record. */
const guardada =
  (guarda: CanActivateFn) =>
  (path: string, loadChildren: Modulo): Route => ({
    path,
    loadChildren,
    canActivate: [guarda],
    runGuardsAndResolvers: deOtroIngreso,
  });
/** A page that needs the signed-in member. */
const privada = guardada(conSesion);
/** A page of the wallet's opening: for a member, or a newcomer whom the sign-in page has sent. */
const deApertura = guardada(conIngreso);
/** A page between the sign-in and the app, for a member who still has to prove something. */
const intermedia = (path: string, loadChildren: Modulo): Route => ({
  ...deApertura(path, loadChildren),
  canDeactivate: [cerrarSinProbar],
});
/** Its message windows grow out of the middle of the screen. */
const conZoom = (ruta: Route): Route => ({ ...ruta, data: { zoom: true } });

/** Every route of the app but `login`, which comes with the app: one line each. */
export const rutas: Routes = [
  privada('home', () => import('./pages/home/home.module')),
  privada('anuncios', () => import('./pages/anuncios/anuncios.module')),

  privada('validarotp', () => import('./commons/validar-otp/validar-otp.module')),
  privada('selectmodal', () => import('./commons/select-modal/select-modal.module')),

  privada('entidad', () => import('./pages/cliente/entidad/entidad.module')),
  privada(
    'preguntasconfiguracion',
    () => import('./pages/inicio/preguntasconfiguracion/preguntasconfiguracion.module'),
  ),
  intermedia(
    'preguntasvalidacion',
    () => import('./pages/inicio/preguntasvalidacion/preguntasvalidacion.module'),
  ),
  abierta('recuperarclave', () => import('./pages/inicio/recuperarclave/recuperarclave.module')),
  abierta(
    'CambioClaveRequerido',
    () => import('./pages/public/cambiar-clave-requerido/cambiar-clave-requerido.module'),
  ),

  privada('producto', () => import('./pages/producto/producto.module')),

  privada(
    'transferenciaPage',
    () => import('./pages/cliente/transacciones/transferencia/transferencia.module'),
  ),
  conZoom(
    privada(
      'transCuentasRegistradasPage',
      () =>
        import('./pages/cliente/transacciones/transcuentasregistradas/transcuentasregistradas.module'),
    ),
  ),
  conZoom(
    privada(
      'transRealizartransaccionPage',
      () =>
        import('./pages/cliente/transacciones/transrealizartransaccion/transrealizartransaccion.module'),
    ),
  ),
  privada(
    'RecargacelularPage',
    () => import('./pages/cliente/transacciones/recargacelular/recargacelular.module'),
  ),
  privada(
    'cuentaBolsilloPage',
    () => import('./pages/cliente/transacciones/bolsillo/cuenta-bolsillo/cuenta-bolsillo.module'),
  ),
  privada(
    'registro-bolsillo',
    () =>
      import('./pages/cliente/transacciones/bolsillo/registro-bolsillo/registro-bolsillo.module'),
  ),
  privada(
    'listar-cuenta-bolsillo',
    () =>
      import('./pages/cliente/transacciones/bolsillo/listar-cuenta-bolsillo/listar-cuenta-bolsillo.module'),
  ),
  privada(
    'transcuentasnoregistradas',
    () =>
      import('./pages/cliente/transacciones/transcuentasnoregistradas/transcuentasnoregistradas.module'),
  ),
  privada(
    'retirocliente',
    () => import('./pages/cliente/transacciones/retirocliente/retirocliente.module'),
  ),
  conZoom(
    privada(
      'entrecuentasPage',
      () => import('./pages/cliente/transacciones/entrecuentas/entrecuentas.module'),
    ),
  ),
  privada(
    'historial-transacciones',
    () =>
      import('./pages/cliente/transacciones/historial-transacciones/historial-transacciones.module'),
  ),

  privada(
    'cuentainternaPage',
    () => import('./pages/cliente/transferencias/cuentainterna/cuentainterna.module'),
  ),
  privada(
    'registrocuenta',
    () => import('./pages/cliente/transferencias/registrocuenta/registrocuenta.module'),
  ),
  privada(
    'edicioncuentainterna',
    () => import('./pages/cliente/transferencias/edicioncuentainterna/edicioncuentainterna.module'),
  ),
  privada(
    'registrocuentaselimg',
    () => import('./pages/cliente/transferencias/registrocuentaselimg/registrocuentaselimg.module'),
  ),
  privada(
    'edicioncuentaselimg',
    () => import('./pages/cliente/transferencias/edicioncuentaselimg/edicioncuentaselimg.module'),
  ),
  privada(
    'cuentaexterna',
    () => import('./pages/cliente/transferencias/cuentaexterna/cuentaexterna.module'),
  ),
  privada(
    'gestionarcuenta',
    () => import('./pages/cliente/transferencias/gestionarcuenta/gestionarcuenta.module'),
  ),
  privada(
    'registrocuentaexterna',
    () =>
      import('./pages/cliente/transferencias/registrocuentaexterna/registrocuentaexterna.module'),
  ),
  privada(
    'edicioncuentaexterna',
    () => import('./pages/cliente/transferencias/edicioncuentaexterna/edicioncuentaexterna.module'),
  ),

  privada(
    'Pagos-Y-Consignaciones',
    () => import('./pages/cliente/pagosyconsignaciones/pagosyconsignaciones.module'),
  ),
  privada(
    'Consignaciones',
    () => import('./pages/cliente/pagosyconsignaciones/consignaciones/consignaciones.module'),
  ),
  privada(
    'DetalleProductoPC',
    () =>
      import('./pages/cliente/pagosyconsignaciones/alert-detalle-producto/alert-detalle-producto.module'),
  ),
  privada('pagos', () => import('./pages/cliente/pagosyconsignaciones/pagos/pagos.module')),
  privada(
    'informacion-pago',
    () =>
      import('./pages/cliente/pagosyconsignaciones/pagos/informacion-pago/informacion-pago.module'),
  ),
  privada(
    'historial-pagos-consignaciones',
    () =>
      import('./pages/cliente/pagosyconsignaciones/historial-pagos-consignaciones/historial-pagos-consignaciones.module'),
  ),
  privada(
    'alert-datos-pagador',
    () =>
      import('./pages/cliente/pagosyconsignaciones/historial-pagos-consignaciones/alert-datos-pagador/alert-datos-pagador.module'),
  ),
  privada(
    'detalle-pago-producto',
    () =>
      import('./pages/cliente/pagosyconsignaciones/historial-pagos-consignaciones/detalle-producto/detalle-producto.module'),
  ),

  privada('compra', () => import('./pages/cliente/transacciones/compra/compra.module')),
  conZoom(
    privada(
      'lumira-qr',
      () => import('./pages/cliente/transacciones/compra/lumira-qr/lumira-qr.module'),
    ),
  ),
  conZoom(
    privada(
      'pendiente-compra',
      () => import('./pages/cliente/transacciones/compra/pendiente-compra/pendiente-compra.module'),
    ),
  ),
  conZoom(
    privada(
      'consulta-compra',
      () => import('./pages/cliente/transacciones/compra/consulta-compra/consulta-compra.module'),
    ),
  ),
  privada(
    'verificarcompra',
    () => import('./pages/cliente/transacciones/compra/verificarcompra/verificarcompra.module'),
  ),
  conZoom(
    privada(
      'pagocompra',
      () => import('./pages/cliente/transacciones/compra/pagocompra/pagocompra.module'),
    ),
  ),
  conZoom(
    privada(
      'PendientesPorPagar',
      () =>
        import('./pages/cliente/transacciones/compra/pendientesporpagar/pendientesporpagar.module'),
    ),
  ),
  conZoom(
    privada(
      'CompraQR',
      () => import('./pages/cliente/transacciones/compra/compraqr/compraqr.module'),
    ),
  ),
  privada(
    'calificacion',
    () => import('./pages/cliente/transacciones/compra/calificacion/calificacion.module'),
  ),

  privada(
    'gestionartarjeta',
    () => import('./pages/cliente/transacciones/gestionartarjeta/gestionartarjeta.module'),
  ),
  privada(
    'tarjetacredito',
    () =>
      import('./pages/cliente/transacciones/gestionartarjeta/tarjetacredito/tarjetacredito.module'),
  ),
  privada(
    'tarjetadebito',
    () =>
      import('./pages/cliente/transacciones/gestionartarjeta/tarjetadebito/tarjetadebito.module'),
  ),
  conZoom(
    privada(
      'desbloquearTarjeta',
      () =>
        import('./pages/cliente/transacciones/gestionartarjeta/tarjetadebito/desbloqueartarjeta/desbloqueartarjeta.module'),
    ),
  ),
  conZoom(
    privada(
      'historialTarjeta',
      () =>
        import('./pages/cliente/transacciones/gestionartarjeta/tarjetadebito/historialtarjeta/historialtarjeta.module'),
    ),
  ),
  privada(
    'listartarjetacredito',
    () =>
      import('./pages/cliente/transacciones/gestionartarjeta/tarjetacredito/listartarjetascredito/listartarjetascredito.module'),
  ),
  privada(
    'detalle-tarjeta',
    () =>
      import('./pages/cliente/transacciones/gestionartarjeta/tarjetacredito/detalle-tarjeta/detalle-tarjeta.module'),
  ),
  privada(
    'MovimientosTarjetaCredito',
    () =>
      import('./pages/cliente/transacciones/gestionartarjeta/tarjetacredito/movimientos-tarjeta-credito/movimientos-tarjeta-credito.module'),
  ),
  privada(
    'ClavesTarjetaCredito',
    () =>
      import('./pages/cliente/transacciones/gestionartarjeta/tarjetacredito/asignar-clave-tarjeta-credito/asignar-clave-tarjeta-credito.module'),
  ),
  privada(
    'AvanceTarjetaCredito',
    () =>
      import('./pages/cliente/transacciones/gestionartarjeta/tarjetacredito/avance-tarjeta-credito/avance-tarjeta-credito.module'),
  ),
  conZoom(
    privada(
      'bloqueoTarjeta',
      () =>
        import('./pages/cliente/transacciones/gestionartarjeta/tarjetadebito/bloqueotarjeta/bloqueotarjeta.module'),
    ),
  ),
  privada(
    'gestionar-trj-Dax',
    () => import('./pages/gestion-tarjetas-dax/gestion-tarjetas-dax.module'),
  ),
  privada(
    'tabs-tarjeta-credito',
    () => import('./pages/gestion-tarjetas-dax/tabs-tarjeta-credito/tabs-tarjeta-credito.module'),
  ),

  privada('lumira', () => import('./pages/lumira/lumira.module')),
  privada('marketplace', () => import('./pages/lumira/marketplace/marketplace.module')),
  privada('en-construccion', () => import('./pages/lumira/en-construccion/en-construccion.module')),
  privada(
    'localizacion-puntos',
    () => import('./pages/lumira/localizacion-puntos/localizacion-puntos.module'),
  ),

  deApertura('crear-cuenta', () => import('./pages/lumira/crear-cuenta/crear-cuenta.module')),
  deApertura(
    'informacion-personal',
    () => import('./pages/lumira/crear-cuenta/informacion-personal/informacion-personal.module'),
  ),
  deApertura(
    'validacion-identidad',
    () => import('./pages/lumira/crear-cuenta/validacion-identidad/validacion-identidad.module'),
  ),
  privada('cambio-huella', () => import('./pages/lumira/cambio-huella/cambio-huella.module')),

  privada('retiros', () => import('./pages/lumira/retiros/retiros.module')),
  privada(
    'continuar-retiro',
    () => import('./pages/lumira/continuar-retiro/continuar-retiro.module'),
  ),
  privada('transferencias', () => import('./pages/lumira/transferencias/transferencias.module')),
  privada(
    'transferencias-otros',
    () => import('./pages/lumira/transferencias/transferencias-otros/transferencias-otros.module'),
  ),
  privada(
    'transferencias-lumira',
    () =>
      import('./pages/lumira/transferencias/transferencias-lumira/transferencias-lumira.module'),
  ),
  privada('favoritosLumira', () => import('./pages/lumira/favoritos/favoritos.module')),
  privada(
    'listar-contactos',
    () =>
      import('./pages/lumira/transferencias/transferencias-lumira/listar-contactos/listar-contactos.module'),
  ),
  privada(
    'opciones-transf',
    () =>
      import('./pages/lumira/transferencias/transferencias-lumira/opciones-transf/opciones-transf.module'),
  ),

  privada('pagos-publicos', () => import('./pages/lumira/pagos/pagos.module')),
  privada('pagos-lumira', () => import('./pages/lumira/pagos/pagos.module')),
  privada(
    'confirmacion-pago',
    () => import('./pages/lumira/pagos/confirmacion-pago/confirmacion-pago.module'),
  ),
  privada('convenios', () => import('./pages/lumira/pagos/convenios/convenios.module')),
  privada('recargas', () => import('./pages/lumira/recargas/recargas.module')),
  privada('recarga-pse', () => import('./pages/lumira/recargas/recarga-pse/recarga-pse.module')),
  privada(
    'recarga-entidad',
    () => import('./pages/lumira/recargas/recarga-entidad/recarga-entidad.module'),
  ),
  privada(
    'recargas-efectivo',
    () => import('./pages/lumira/recargas/recarga-efectivo/recarga-efectivo.module'),
  ),
  privada(
    'instrucciones-recargas',
    () =>
      import('./pages/lumira/recargas/recarga-efectivo/instrucciones-recarga/instrucciones-recarga.module'),
  ),
  privada('movimientos', () => import('./pages/lumira/movimientos/movimientos.module')),
  privada(
    'consulta-movimientos',
    () => import('./pages/lumira/movimientos/consulta-movimientos/consulta-movimientos.module'),
  ),
  privada(
    'solicitar-extracto',
    () => import('./pages/lumira/movimientos/solicitar-extracto/solicitar-extracto.module'),
  ),

  privada('solicitudes', () => import('./pages/solicitudes/solicitudes.module')),
  privada(
    'soliahorrocontraactual',
    () => import('./pages/solicitudes/soliahorrocontraactual/soliahorrocontraactual.module'),
  ),
  privada(
    'confiraperahorrocontraactual',
    () =>
      import('./pages/solicitudes/confiraperahorrocontraactual/confiraperahorrocontraactual.module'),
  ),
  privada('ahorrovista', () => import('./pages/solicitudes/ahorrovista/ahorrovista.module')),
  privada(
    'apertura-aportes',
    () => import('./pages/solicitudes/apertura-aportes/apertura-aportes.module'),
  ),
  privada('solicitudCDAT', () => import('./pages/solicitudes/solicitudcdat/solicitudcdat.module')),

  privada(
    'solicitud-credito',
    () => import('./pages/solicitudes/solicitud-credito/solicitud-credito.module'),
  ),
  privada(
    'simular-credito',
    () => import('./pages/solicitudes/solicitud-credito/simular-credito/simular-credito.module'),
  ),
  privada(
    'simular-preguntas',
    () =>
      import('./pages/solicitudes/solicitud-credito/simular-preguntas/simular-preguntas.module'),
  ),
  privada(
    'pagar-creditos',
    () => import('./pages/solicitudes/solicitud-credito/pagar-creditos/pagar-creditos.module'),
  ),
  privada(
    'documentos-credito',
    () =>
      import('./pages/solicitudes/solicitud-credito/documentos-credito/documentos-credito.module'),
  ),
  privada(
    'desembolso-credito',
    () =>
      import('./pages/solicitudes/solicitud-credito/desembolso-credito/desembolso-credito.module'),
  ),
  privada(
    'simular-preguntas-preaprobado',
    () =>
      import('./pages/pre-aprobados/simular-preguntas-preaprobados/simular-preguntas-preaprobados.module'),
  ),

  privada(
    'credito-preaprobado',
    () => import('./pages/solicitudes/credito-preaprobado/credito-preaprobado.module'),
  ),
  privada('pre-aprobados', () => import('./pages/pre-aprobados/pre-aprobados.module')),
  privada(
    'desembolso-preaprobado',
    () => import('./pages/pre-aprobados/desembolso-preaprobado/desembolso-preaprobado.module'),
  ),
  privada(
    'marco-legal-preaprobado',
    () => import('./pages/pre-aprobados/marco-legal/marco-legal.module'),
  ),

  privada('CambiarClavePage', () => import('./pages/cliente/cambiar-clave/cambiar-clave.module')),
  privada(
    'datos-personales',
    () => import('./pages/cliente/datos-personales/datos-personales.module'),
  ),

  abierta(
    'tratamientodatos',
    () => import('./pages/public/registro/tratamientodatos/tratamientodatos.module'),
  ),
  abierta('ingresoclave', () => import('./pages/public/registro/ingresoclave/ingresoclave.module')),
  abierta(
    'registrodatoscliente',
    () => import('./pages/public/registro/registrodatoscliente/registrodatoscliente.module'),
  ),
  abierta('registrootp', () => import('./pages/public/registro/registrootp/registrootp.module')),
  conZoom(
    intermedia(
      'registrar-datafono',
      () => import('./pages/public/registro/registrar-datafono/registrar-datafono.module'),
    ),
  ),

  privada('ventaPage', () => import('./pages/cliente/comercio/venta/venta.module')),
  conZoom(
    privada(
      'verificarventaPage',
      () => import('./pages/cliente/comercio/venta/verificarventa/verificarventa.module'),
    ),
  ),
  conZoom(
    privada(
      'Registrarventa',
      () => import('./pages/cliente/comercio/venta/registrarventa/registrarventa.module'),
    ),
  ),
  conZoom(
    privada(
      'historicoventa',
      () => import('./pages/cliente/comercio/venta/historicoventa/historicoventa.module'),
    ),
  ),
  conZoom(
    privada(
      'consultarventapendiente',
      () =>
        import('./pages/cliente/comercio/venta/consultarventapendiente/consultarventapendiente.module'),
    ),
  ),
  privada(
    'ProductolumiraPage',
    () => import('./pages/cliente/comercio/productolumirapage/productolumirapage.module'),
  ),
  privada(
    'movimiento-producto-lumira',
    () =>
      import('./pages/cliente/comercio/productolumirapage/movimiento-producto-lumira/movimiento-producto-lumira.module'),
  ),
  conZoom(
    privada(
      'GenerarVentaQR',
      () => import('./pages/cliente/comercio/venta/generarventaqr/generarventaqr.module'),
    ),
  ),

  privada(
    'consignacioncorresponsal',
    () =>
      import('./pages/cliente/corresponsal/consignacioncorresponsal/consignacioncorresponsal.module'),
  ),
  conZoom(
    privada('ordengiro', () => import('./pages/cliente/corresponsal/ordengiro/ordengiro.module')),
  ),
  privada(
    'retirar-giro',
    () => import('./pages/cliente/corresponsal/retirar-giro/retirar-giro.module'),
  ),

  privada('GrupoAmparadosPage', () => import('./pages/grupo-amparados/grupo-amparados.module')),
  privada(
    'registro-amparados',
    () => import('./pages/grupo-amparados/registro-amparados/registro-amparados.module'),
  ),
  privada(
    'nombre-amparados',
    () => import('./pages/grupo-amparados/nombre-amparados/nombre-amparados.module'),
  ),
  privada(
    'correo-amparados',
    () => import('./pages/grupo-amparados/correo-amparados/correo-amparados.module'),
  ),
  privada('img-amparado', () => import('./pages/grupo-amparados/img-amparado/img-amparado.module')),
  privada(
    'edicion-amparados',
    () => import('./pages/grupo-amparados/edicion-amparados/edicion-amparados.module'),
  ),
  privada(
    'listaCuentas',
    () => import('./pages/grupo-amparados/lista-cuentas/lista-cuentas.module'),
  ),

  privada(
    'documentos-firmar',
    () => import('./pages/cliente/firma-documentos/documentos-firmar/documentos-firmar.module'),
  ),
  privada(
    'firmar-documento',
    () => import('./pages/cliente/firma-documentos/firmar-documento/firmar-documento.module'),
  ),
  privada(
    'documentos-firmados',
    () => import('./pages/cliente/firma-documentos/documentos-firmados/documentos-firmados.module'),
  ),
  privada(
    'detalle-documento',
    () => import('./pages/cliente/firma-documentos/detalle-documento/detalle-documento.module'),
  ),

  abierta('acercade', () => import('./pages/public/acercade/acercade.module')),
  abierta('sitiosinteres', () => import('./pages/public/sitiosinteres/sitiosinteres.module')),
  conZoom(
    abierta(
      'localizacion',
      () => import('./pages/public/sitiosinteres/localizacion/localizacion.module'),
    ),
  ),
  abierta('contactanos', () => import('./pages/public/contactanos/contactanos.module')),
  abierta(
    'preguntasfrecuentes',
    () => import('./pages/public/preguntasfrecuentes/preguntasfrecuentes.module'),
  ),
  abierta('public-routing', () => import('./pages/public/app-routing.module')),
];
