/*
 * Describes the bodies with which four kinds of savings product are applied for, and hands each
 * accepted one to the same filing function. All go by PUT to a single service, so what tells them
 * apart is the body: the classification and the process type go in pairs, AT with 2, AV with 3, AP
 * with 4 and AM with 5. The shapes are strict, so a form that gains or loses a required member has
 * to be changed here as well.
 */
import { z } from 'zod';
import { directa } from '../contrato';
import { documento, idsSocio, usuario, puntoDeVenta } from '../esquemas';
import { radicar } from './solicitudes';

const siNo = z.enum(['Y', 'N']);
/**
 * Every application carries these members, which say that it comes from the app and from which
 * point of sale.
 */
const canal = { canalServicio: z.literal('APPM'), ...puntoDeVenta };
const estado = z.literal('Radicación');
/**
 * An application without accepted terms doesn't match any of the shapes.
 */
const aceptados = { terminosYcondiciones: z.literal('Y') };
/**
 * Optional means that the member may be left out; null would still be refused.
 */
const formaPago = z.string().optional();
const otp = z.string().optional();
/**
 * Required in all four shapes and checked only for being text, so contents that aren't valid JSON
 * pass this check.
 */
const dataJson = z.string();

/**
 * The parameter's type makes the compiler refuse a shape without a textual dataJson. The second
 * parameter is for a form whose user block differs: the contractual one adds cBpartnerId to it,
 * and the others take the usual block. Types differ between forms as well, so members can't be
 * shared blindly: prdProductoId is a number for AT and AV but text for AP and AM, and the term is
 * digits in text for AP but a number for AM.
 */
const apertura = (objetoVO: z.ZodType<{ dataJson: string }>, quien: z.ZodType = usuario) =>
  directa(
    'wflproceso/guardar-service',
    z.strictObject({ usuario: quien, objetoVO }),
    radicar,
    'PUT',
  );

/** The four applications for a savings product, as they are filed. */
export const aperturas = [
  apertura(
    z.strictObject({
      ...idsSocio,
      ...documento,
      nombre: z.string(),
      ...canal,
      clasificacion: z.literal('AT'),
      montoApertura: z.number(),
      wflTipoProcesoId: z.literal(2),
      monto: z.number(),
      nota: z.literal('Solicitud de Aportes'),
      estado,
      ...aceptados,
      cuentaDebitoAutomatico: z.boolean(),
      periodicidadPagoCuota: z.string(),
      cuotaAhorro: z.number(),
      prdProductoId: z.number(),
      codigoProducto: z.string(),
      dataJson,
    }),
  ),
  apertura(
    z.strictObject({
      clasificacion: z.literal('AV'),
      formaPago,
      wflTipoProcesoId: z.literal(3),
      ...idsSocio,
      tipoIdentificacion: z.number(),
      snSolicitartarjeta: z.boolean(),
      ctaExentaGravamen: z.literal(false),
      identificacion: z.string(),
      ...canal,
      nota: z.literal('Solicitud de AHORRO A LA VISTA'),
      estado,
      nombre: z.string(),
      montoApertura: z.literal(0),
      monto: z.literal(0),
      otp,
      codigoProducto: z.string(),
      prdProductoId: z.number(),
      fechaInicio: z.iso.date(),
      ...aceptados,
      dataJson,
    }),
  ),
  apertura(
    z.strictObject({
      debitoAuto: siNo,
      renovacionAuto: siNo,
      ...aceptados,
      excentoGravamen: z.literal('N'),
      codigoDocumento: z.literal('N'),
      ...documento,
      nombre: z.string(),
      prdProductoId: z.string(),
      cuotaAhorro: z.number(),
      periodicidadPagoCuota: z.string(),
      plazo: z.string().regex(/^\d+$/),
      debitoAutomatico: z.boolean(),
      formaPago,
      clasificacion: z.literal('AP'),
      montoApertura: z.number(),
      periodoCapitalizacion: z.literal('V'),
      wflTipoProcesoId: z.literal(4),
      ...idsSocio,
      monto: z.number(),
      nota: z.literal('Solicitud de Ahorro Contractual'),
      estado,
      ...canal,
      codigoProducto: z.string(),
      productoDebitoAutomatico: z.string().optional(),
      cuentaDebitoAutomatico: z.string().optional(),
      dataJson,
      otp,
    }),
    usuario.extend({ cBpartnerId: z.literal(1) }),
  ),
  apertura(
    z.strictObject({
      clasificacion: z.literal('AM'),
      montoApertura: z.number(),
      formaPago,
      productoDestinoInteres: z.string(),
      cuentaDestinoInteres: z.string(),
      destinoIntereses: z.string(),
      renovacionAutomatica: z.boolean(),
      prdProductoId: z.string(),
      plazo: z.number(),
      periodoCapitalizacion: z.string(),
      fechaVencimiento: z.string(),
      plazoDias: z.number(),
      otp,
      montoInteresPorPeriodo: z.number(),
      montoReteFuente: z.number(),
      montoTotalPagarIntereses: z.number(),
      tasaInteres: z.number(),
      nombre: z.string(),
      ...aceptados,
      adClientId: idsSocio.adClientId,
      wflTipoProcesoId: z.literal(5),
      adOrgId: idsSocio.adOrgId,
      ...documento,
      ...canal,
      dataJson,
      monto: z.number(),
      nota: z.literal('Solicitud de CDATs'),
      estado,
      codigoProducto: z.string(),
    }),
  ),
];
