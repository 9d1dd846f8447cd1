import type { Route, Routes } from '@angular/router';
import { cerrarSinProbar, conIngreso, conSesion } from './commons/sesion/con-sesion';

type Modulo = Route['loadChildren'];

/** A page for everybody. */
const abierta = (path: string, loadChildren?: Modulo): Route => ({ path, loadChildren });
/** A page that needs the signed-in member. */
const privada = (path: string, loadChildren?: Modulo): Route => ({
  path,
  loadChildren,
  canActivate: [conSesion],
});
/** A page between the sign-in and the app, for a member who still has to prove something. */
const intermedia = (path: string, loadChildren?: Modulo): Route => ({
  path,
  loadChildren,
  canActivate: [conIngreso],
  canDeactivate: [cerrarSinProbar],
});
/** A page that is still to come. */
const pronto = (ruta: Route, titulo: string): Route => ({
  ...ruta,
  loadChildren: () => import('./pages/pronto/pronto.module'),
  data: { titulo },
});

/**
 * Every route of the app but `login`, one line each. A route without a module has no page yet: a navigation to it
 * leaves the member where they are.
 */
const tabla: Route[] = [
  privada('home', () => import('./pages/home/home.module')),
  privada('anuncios', () => import('./pages/anuncios/anuncios.module')),

  abierta('validarClave'),
  privada('validarotp', () => import('./commons/validar-otp/validar-otp.module')),
  privada('selectmodal'),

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
  privada(
    'transCuentasRegistradasPage',
    () =>
      import('./pages/cliente/transacciones/transcuentasregistradas/transcuentasregistradas.module'),
  ),
  privada(
    'transRealizartransaccionPage',
    () =>
      import('./pages/cliente/transacciones/transrealizartransaccion/transrealizartransaccion.module'),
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
  privada(
    'entrecuentasPage',
    () => import('./pages/cliente/transacciones/entrecuentas/entrecuentas.module'),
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

  privada('Pagos-Y-Consignaciones'),
  privada('Consignaciones'),
  privada('DetalleProductoPC'),
  privada('pagos'),
  privada('informacion-pago'),
  privada('historial-pagos-consignaciones'),
  privada('alert-datos-pagador'),
  privada('detalle-pago-producto'),

  privada('compra'),
  privada('lumira-qr'),
  privada('pendiente-compra'),
  privada('consulta-compra'),
  privada('verificarcompra'),
  privada('pagocompra'),
  privada('PendientesPorPagar'),
  privada('CompraQR'),
  privada('calificacion'),

  privada('gestionartarjeta'),
  privada('tarjetacredito'),
  privada('tarjetadebito'),
  privada('desbloquearTarjeta'),
  privada('historialTarjeta'),
  privada('listartarjetacredito'),
  privada('detalle-tarjeta'),
  privada('MovimientosTarjetaCredito'),
  privada('ClavesTarjetaCredito'),
  privada('AvanceTarjetaCredito'),
  privada('bloqueoTarjeta'),
  privada('gestionar-trj-Dax'),
  privada('tabs-tarjeta-credito'),

  pronto(privada('lumira'), 'ZUNA'),
  privada('marketplace'),
  privada('en-construccion'),
  privada('localizacion-puntos'),

  pronto(abierta('crear-cuenta'), 'CREA TU CUENTA'),
  abierta('informacion-personal'),
  abierta('validacion-identidad'),
  privada('cambio-huella'),

  privada('retiros'),
  privada('continuar-retiro'),
  privada('transferencias'),
  privada('transferencias-otros'),
  privada('transferencias-lumira'),
  privada('favoritosLumira'),
  privada('listar-contactos'),
  privada('opciones-transf'),

  privada('pagos-publicos'),
  privada('pagos-lumira'),
  privada('confirmacion-pago'),
  privada('convenios'),
  privada('recargas'),
  privada('recarga-pse'),
  privada('recarga-entidad'),
  privada('recargas-efectivo'),
  privada('instrucciones-recargas'),
  privada('movimientos'),
  privada('consulta-movimientos'),
  privada('solicitar-extracto'),

  privada('solicitudes'),
  privada('soliahorrocontraactual'),
  privada('confiraperahorrocontraactual'),
  privada('ahorrovista'),
  privada('apertura-aportes'),
  privada('solicitudCDAT'),

  privada('solicitud-credito'),
  privada('simular-credito'),
  privada('simular-preguntas'),
  privada('pagar-creditos'),
  privada('documentos-credito'),
  privada('desembolso-credito'),
  privada('simular-preguntas-preaprobado'),

  privada('credito-preaprobado'),
  privada('pre-aprobados'),
  privada('desembolso-preaprobado'),
  privada('marco-legal-preaprobado'),

  privada('CambiarClavePage'),
  privada('datos-personales'),

  abierta('tratamientodatos'),
  abierta('ingresoclave'),
  abierta('registrodatoscliente'),
  abierta('registrootp'),
  pronto(intermedia('registrar-datafono'), 'REGISTRO DE DATÁFONO'),

  privada('ventaPage'),
  privada('verificarventaPage'),
  privada('Registrarventa'),
  privada('historicoventa'),
  privada('consultarventapendiente'),
  pronto(privada('ProductolumiraPage'), 'VENTAS'),
  privada('movimiento-producto-lumira'),
  privada('GenerarVentaQR'),

  privada('consignacioncorresponsal'),
  privada('ordengiro'),
  privada('retirar-giro'),

  privada('GrupoAmparadosPage'),
  privada('registro-amparados'),
  privada('nombre-amparados'),
  privada('correo-amparados'),
  privada('img-amparado'),
  privada('edicion-amparados'),
  privada('listaCuentas'),

  privada('documentos-firmar'),
  privada('firmar-documento'),
  privada('documentos-firmados'),
  privada('detalle-documento'),

  abierta('acercade'),
  abierta('sitiosinteres'),
  abierta('localizacion'),
  abierta('contactanos'),
  abierta('preguntasfrecuentes'),
  abierta('public-routing'),
];

export const rutas: Routes = tabla.filter(
  ({ redirectTo, loadChildren }) => redirectTo || loadChildren,
);
