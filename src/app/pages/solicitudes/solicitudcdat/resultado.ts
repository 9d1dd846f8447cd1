import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import type { Simulacion } from '@app/services/solicitudes/solicitud-cdat.service';

/** The app works nothing out: each figure is the member's or the back end's. */
export const resultado = ({
  producto,
  monto,
  plazo,
  periodicidad,
  rendimiento,
}: Simulacion): Datos => [
  ['Producto/Línea:', producto.descripcionProducto ?? producto.nombreProducto],
  ['Monto:', enFormatoUS(monto)],
  ['Plazo:', String(plazo)],
  ['Periodicidad pago de intereses:', periodicidad.nombre],
  ['Fecha vencimiento:', rendimiento.fechaVenc ?? ''],
  ['Tasa de interés:', `${rendimiento.tasaInteres || 0} %`],
  ['Plazo en días:', String(rendimiento.plazoDias ?? '')],
  ['Monto interés por período:', enFormatoUS(rendimiento.montoInteres)],
  ['Monto retefuente:', enFormatoUS(rendimiento.montoRteFuente)],
  ['Monto total a pagar de intereses:', enFormatoUS(rendimiento.montoTotal)],
];
