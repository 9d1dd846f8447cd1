import { z } from 'zod';
import { fechaDax, restarDias, restarMeses } from '@app/commons/fecha';
import { directa } from '../contrato';
import {
  destinosDeCredito,
  diasDePago,
  libroCreditos,
  lineasDeCredito,
  periodicidadesDeCredito,
  textosDeCredito,
} from '../datos/creditos';
import { dia, documentoInverso, idsSocio, lista, objeto, usuario } from '../esquemas';
import { leerFecha } from '../fechas';
import { textosDePantalla } from './solicitudes';

/** The body of most operations on credits. */
export const consulta = <Campos extends z.core.$ZodLooseShape>(campos: Campos) =>
  z.strictObject({ objetoVO: z.strictObject({ ...idsSocio, ...campos }), usuario });

export const titularDelCredito = z.strictObject({
  cuCustumermasterId: z.number(),
  ...documentoInverso,
});

const simulacion = consulta({
  userId: z.number(),
  fechaDesembolso: dia,
  prdProductoId: z.number(),
  tipoCredito: z.enum(['P', 'R']),
  monto: z.number().positive(),
  admPeriodicidadId: z.number(),
  plazo: z.int().positive().optional(),
  tasa: z.number().optional(),
  formaPago: z.string(),
  destinoCreditoId: z.number(),
  genPlanPagos: z.enum(['Y', 'N']),
  cpoPeriodicidadId: z.number().optional(),
});

/** What a member reads, chooses from and has simulated before applying for a credit. */
export const creditos = [
  directa(
    'admtextodet/listarAdmTextoDetPublico-service',
    consulta({
      llave: z.literal('TERMINOS_Y_CONDICIONES_CREDITO'),
      pantalla: z.literal('/solicitar-credito'),
    }),
    ({ objetoVO: { llave } }) => lista([{ llave, contenido: textosDeCredito.marco }]),
  ),
  textosDePantalla('/marco-legal-preaprobado', {
    MARCO_LEGAL_PREAPROBADO: textosDeCredito.preaprobado,
  }),
  directa(
    'ibktrnsolicitudcredito/estadoCliente-service',
    consulta({
      userId: z.number(),
      identificationType: z.number(),
      identificacion: z.string(),
      pvProceso: z.literal('SOL_CREDITO'),
    }),
    (_cuerpo, banco, { socio }) =>
      banco.libro(libroCreditos).estados.get(socio.usuario.username) ?? { resultado: 'OK' },
  ),
  directa(
    'prdproducto/listar-service',
    consulta({ snPermiteApertura: z.literal('Y'), tipoComportamiento: z.literal('PR') }),
    () => lista(lineasDeCredito),
  ),
  directa('admperiodicidad/listar-service', consulta({ codigoProducto: z.literal('BP') }), () =>
    lista(periodicidadesDeCredito),
  ),
  directa(
    'prdcondesc/cpcd-service',
    consulta({ prdCodTitleId: z.literal('100166'), value: z.string() }),
    ({ objetoVO }) => lista(destinosDeCredito[objetoVO.value] ?? []),
  ),
  directa('cpoperiodicidad/listar-service', consulta({}), () => lista(diasDePago)),
  directa(
    'ibktrnsolicitudcredito/generarID-service',
    z.strictObject({ usuario, objetoVO: z.strictObject(idsSocio) }),
    (_cuerpo, banco) => ({
      resultado: 'OK',
      ibktrnSolicitudCreditoVO: {
        ibktrnSolicitudCreditoId: ++banco.libro(libroCreditos).ultimoNumero,
      },
    }),
    'PUT',
  ),
  directa(
    'ibktrnsolicitudcredito/consultaCredito-por-entidad-service',
    consulta({ userId: z.number() }).extend({
      titular: titularDelCredito,
      entidadIdPreAprobado: z.string().optional(),
    }),
    (_cuerpo, banco, { socio }) => {
      const oferta = banco.libro(libroCreditos).ofertas.get(socio.usuario.username);
      const mensajeError = 'En este momento no tienes un crédito pre-aprobado.';
      return oferta ? objeto(oferta) : { resultado: 'ERROR', mensajeError, objetoVO: {} };
    },
  ),
  directa('ibktrnsolicitudcredito/simulacionCredito-service', simulacion, ({ objetoVO }) =>
    simular(objetoVO),
  ),
];

const enCentavos = (monto: number) => Math.round(monto * 100) / 100;

/** Equal instalments, at the rate that the yearly one comes to in a period. */
function simular(pedido: z.output<typeof simulacion>['objetoVO']) {
  const linea = lineasDeCredito.find(({ prdProductoId }) => prdProductoId === pedido.prdProductoId);
  const periodo = periodicidadesDeCredito.find(
    ({ admPeriodicidadId }) => admPeriodicidadId === pedido.admPeriodicidadId,
  );
  const plazo = pedido.tipoCredito === 'R' ? pedido.cpoPeriodicidadId && 36 : pedido.plazo;
  if (!linea || !periodo || !plazo) {
    return {
      resultado: 'ERROR',
      objetoVO: { msgError: 'No es posible simular con estas condiciones.' },
    };
  }
  const tasaTotal = pedido.tasa ?? linea.tasa;
  const enMeses = periodo.tipoPeriodo === 'M';
  const interes = (1 + tasaTotal / 100) ** (periodo.periodos / (enMeses ? 12 : 360)) - 1;
  const valorCuota = enCentavos((pedido.monto * interes) / (1 - (1 + interes) ** -plazo));

  const inicio = leerFecha(pedido.fechaDesembolso);
  let saldo = pedido.monto;
  const plan = Array.from({ length: plazo }, (_, pagadas) => {
    const numeroCuota = pagadas + 1;
    const vence = (enMeses ? restarMeses : restarDias)(inicio, -numeroCuota * periodo.periodos);
    const interesCorrienteBase = enCentavos(saldo * interes);
    const capitalBase =
      numeroCuota === plazo ? saldo : enCentavos(valorCuota - interesCorrienteBase);
    saldo = enCentavos(saldo - capitalBase);
    return {
      numeroCuota,
      fechaVencimientoCuota: fechaDax(vence),
      capitalBase,
      interesCorrienteBase,
      montoTotalCobrosAdicionales: 0,
      capitalProyectado: saldo,
      montoTotalpago: enCentavos(capitalBase + interesCorrienteBase),
    };
  });
  const planCuotasList = pedido.genPlanPagos === 'Y' ? plan : undefined;
  return objeto({ valorCuota, tasaTotal, plazo, planCuotasList });
}
