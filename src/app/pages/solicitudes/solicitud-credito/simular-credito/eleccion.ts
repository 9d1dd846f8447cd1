import { conPuntos } from '@app/commons/dinero/mostrar-monto';
import type {
  DatosCredito,
  DestinoCredito,
  DiaPago,
  PedidoSimulacion,
  PeriodicidadCredito,
  ProductoCredito,
  Simulacion,
} from '@app/services/solicitudes/credito';
import type { Resultado } from '@app/components/credito/resultado-simulacion';

/** The form, filled in. */
export interface Eleccion {
  producto: ProductoCredito;
  monto: number;
  periodicidad: PeriodicidadCredito;
  destino: DestinoCredito;
  formaPago?: { valor?: string };
  /** A revolving quota has a payment day; any other credit a count of instalments, and maybe a plan. */
  diaPago?: DiaPago;
  cuotas?: number;
  conPlan?: boolean;
}

/** Monthly, weekly, fortnightly and daily; all of them when the back end has none of these. */
export function periodicidadesUsuales(todas: PeriodicidadCredito[]): PeriodicidadCredito[] {
  const usuales = todas.filter(({ codigo }) => ['M', 'S', 'Q', 'I'].includes(codigo));
  return usuales.length ? usuales : todas;
}

/** What the member is told when the product does not allow the amount, or the count of instalments. */
export function fueraDeLimites({
  producto,
  monto,
  periodicidad,
  cuotas,
}: Eleccion): string | undefined {
  const { montoMinimo, montoMaximo, plazoMinimo, plazoMaximo } = producto;
  if (monto < montoMinimo || monto > montoMaximo) {
    const [desde, hasta] = [montoMinimo, montoMaximo].map((tope) => conPuntos(Math.trunc(tope)));
    return ` El monto debe ser mayor a $ ${desde} y menor a $ ${hasta}.`;
  }
  const dias = periodicidad.periodos * (periodicidad.tipoPeriodo === 'M' ? 30 : 1);
  const menos = Math.ceil(plazoMinimo / dias);
  const mas = Math.floor(plazoMaximo / dias);
  if (cuotas !== undefined && (cuotas < menos || cuotas > mas)) {
    const periodo = periodicidad.nombreSustantivo?.toLowerCase() ?? '';
    return `El plazo debe ser mayor a ${menos} ${periodo} y menor a ${mas} ${periodo}.`;
  }
  return undefined;
}

/** A revolving quota carries the count of the simulation before, if there was one. */
export const pedidoDe = (
  eleccion: Eleccion,
  fechaDesembolso: string,
  plazoAnterior?: number,
): PedidoSimulacion => ({
  fechaDesembolso,
  prdProductoId: eleccion.producto.prdProductoId,
  tipoCredito: eleccion.producto.tipoCredito,
  monto: eleccion.monto,
  admPeriodicidadId: eleccion.periodicidad.admPeriodicidadId,
  plazo: eleccion.cuotas ?? plazoAnterior,
  formaPago: eleccion.formaPago?.valor,
  destinoCreditoId: eleccion.destino.prdCodDescId,
  genPlanPagos: eleccion.conPlan ? 'Y' : 'N',
  cpoPeriodicidadId: eleccion.diaPago?.cpoPeriodicidadId,
});

/** What is shown of a simulation, and what goes on from it. */
export interface Simulada {
  resultado: Resultado;
  datos: DatosCredito;
}

export function simuladaCon(
  { producto, monto, periodicidad, destino, formaPago, diaPago, cuotas, conPlan }: Eleccion,
  fechaDesembolso: string,
  { valorCuota, tasaTotal, plazo, planCuotasList }: Simulacion,
): Simulada {
  return {
    resultado: {
      producto: producto.nombreProducto,
      monto,
      periodicidad: periodicidad.nombre,
      cuotas: cuotas ?? plazo,
      destino: destino.description,
      tasa: `${tasaTotal ?? ''} %`,
      valorCuota,
      diaPago,
      plan: (conPlan && planCuotasList) || [],
    },
    datos: {
      producto,
      periocidad: periodicidad,
      formaPago,
      destinoCreditoId: destino.prdCodDescId,
      cpoPeriodicidad: diaPago,
      monto,
      desembolso: monto,
      plazo: cuotas ?? plazo,
      fechaDesembolso,
      valorCuota,
      tasaTotal,
    },
  };
}
