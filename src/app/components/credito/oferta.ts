/*
 * Holds the rules of an offer apart from its form: which amount and count apply, whether the
 * amount is allowed, and how the choice becomes a request and then a result. A choice is checked
 * with `montoDe` and `montoNoValido`, turned into a request by `pedidoDe` and, once answered,
 * joined with the simulation by `simuladaCon`. The functions keep no state, so each result depends
 * on the arguments alone.
 */
import { leerMonto } from '@app/commons/dinero/leer-monto';
import {
  esCupoRotativo,
  type DatosPreaprobado,
  type DiaPago,
  type Oferta,
  type PedidoSimulacion,
  type Simulacion,
} from '@app/services/solicitudes/credito';
import type { Resultado } from './resultado-simulacion';

/** What the member has made of an offer. */
export interface OfertaElegida {
  /**
   * The offer as it was received; the fields below are the member's own choices and the day.
   */
  oferta: Oferta;
  monto: number;
  cuotas?: number;
  diaPago?: DiaPago;
  conPlan: boolean;
  fechaDesembolso: string;
}

/** An empty field takes all that was approved. */
export const montoDe = (tecleado: string, { montoAprobado }: Oferta): number =>
  Number(tecleado.trim() ? (leerMonto(tecleado) ?? 0) : montoAprobado);

/**
 * With a `plazo` of 12 and a `cuota` of 36, a revolving quota gives 36 and any other offer 12.
 * `cuota` steps in for the latter only when `plazo` is null or undefined.
 */
export const cuotasDe = (oferta: Oferta): number | undefined =>
  esCupoRotativo(oferta) ? oferta.cuota : (oferta.plazo ?? oferta.cuota);

/** What the member is told when the offer does not allow the amount. */
export function montoNoValido(
  monto: number,
  { montoMinimo, montoAprobado }: Oferta,
): string | undefined {
  // The minimum itself is allowed: of 500,000, only 499,999.99 and less is refused. The check for
  // zero matters when an offer has no minimum.
  if (monto <= 0 || monto < montoMinimo)
    return 'El monto Ingresado es inferior al aprobado por la entidad';
  // The approved amount itself is allowed, too. Written this way round, the comparison also
  // refuses NaN, which is not less than or equal to anything.
  return monto <= montoAprobado
    ? undefined
    : 'El monto Ingresado es superior al aprobado por la entidad';
}

/**
 * Terms of the offer and choices of the member go out under the back end's names: the count as
 * `plazo`, the wish for a payment plan as "Y" or "N". Without a payment day its id is undefined.
 */
export const pedidoDe = ({ oferta, ...elegida }: OfertaElegida): PedidoSimulacion => ({
  fechaDesembolso: elegida.fechaDesembolso,
  prdProductoId: oferta.prdProductoId,
  tipoCredito: oferta.tipoCredito,
  monto: elegida.monto,
  admPeriodicidadId: oferta.admPeriodicidadId,
  plazo: elegida.cuotas,
  tasa: oferta.tasa,
  formaPago: oferta.formaPago,
  destinoCreditoId: oferta.destinoCreditoId,
  genPlanPagos: elegida.conPlan ? 'Y' : 'N',
  cpoPeriodicidadId: elegida.diaPago?.cpoPeriodicidadId,
});

/** What is shown of a simulated offer, and what goes on from it. */
export interface OfertaSimulada {
  /**
   * For the screen, with the rate as text.
   */
  resultado: Resultado;
  /**
   * For the next page, with the rate still a number.
   */
  datos: DatosPreaprobado;
}

/**
 * The count and the rate come from the simulation and not from the choice, so a caller who wants
 * others to hold must put them into the simulation first. The plan is an empty list when it was
 * not asked for or did not come.
 */
export function simuladaCon(
  { oferta, monto, diaPago, conPlan, fechaDesembolso }: OfertaElegida,
  { valorCuota, tasaTotal: tasa, plazo: cuotas, planCuotasList }: Simulacion,
): OfertaSimulada {
  return {
    resultado: {
      producto: oferta.nombreProducto,
      monto,
      periodicidad: oferta.descripcionPeriodicidad,
      cuotas,
      destino: oferta.descripcionDestinoCredito,
      tasa: `${tasa ?? ''}%`,
      valorCuota,
      diaPago,
      plan: (conPlan && planCuotasList) || [],
    },
    datos: {
      cpoPeriodicidad: diaPago,
      fechaDesembolso,
      valorCuota,
      monto,
      montoCredito: monto,
      tasa,
      prdProductoId: oferta.prdProductoId,
      cuotas,
      formaPago: oferta.formaPago,
      periodicidadId: oferta.admPeriodicidadId,
      tipoCredito: oferta.tipoCredito,
      destinoCreditoId: oferta.destinoCreditoId,
      nombreProducto: oferta.nombreProducto,
      codigoProducto: oferta.codigoProducto,
    },
  };
}
