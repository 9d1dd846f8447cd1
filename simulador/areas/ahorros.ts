/*
 * Answers the requests behind the savings forms: texts, product lines, their limits and settings,
 * periodicities, the member's own accounts and a term deposit simulation. Each entry of the
 * exported list joins a service name, the exact shape of its body and a function that makes the
 * answer from fixed data, the session's member or the request itself. Some services appear more
 * than once, because different screens send them different bodies. The helpers above the list
 * build those shapes and the answers that several entries share.
 */
import { z } from 'zod';
import { fechaDax } from '@app/commons/fecha';
import type { Banco, Sesion } from '../banco';
import { directa, sinDatos } from '../contrato';
import {
  introduccionAportes,
  lineasDeAhorro,
  opcionesTarjeta,
  periodicidades,
  terminosAportes,
  textosCDAT,
  textosContractual,
  textosVista,
} from '../datos/ahorros';
import {
  documento,
  documentoInverso,
  idsSocio,
  lista,
  objeto,
  usuario,
  puntoDeVenta,
} from '../esquemas';
import { comoProducto } from './productos';
import { textosDePantalla } from './solicitudes';

/**
 * Strict, so a member that isn't listed makes the body invalid. The given members are spread last
 * and replace the usual ids where the names coincide, which textoCDAT uses to ask for client 0 and
 * organisation 4.
 */
const registro = <Miembros extends z.ZodRawShape>(miembros: Miembros) =>
  z.strictObject({ ...idsSocio, ...miembros });

/** The same two members come in either order, depending on who asks. */
const trasUsuario = <Miembros extends z.ZodRawShape>(miembros: Miembros) =>
  z.strictObject({ usuario, objetoVO: registro(miembros) });
const anteUsuario = <Miembros extends z.ZodRawShape>(miembros: Miembros) =>
  z.strictObject({ objetoVO: registro(miembros), usuario });

/**
 * Filters by the classification the request carries, so one function serves entries that accept
 * different classifications.
 */
const ofrecidos = ({ objetoVO }: { objetoVO: { clasificacion: string } }) =>
  lista(
    lineasDeAhorro
      .map(({ producto }) => producto)
      .filter(({ clasificacion }) => clasificacion === objetoVO.clasificacion),
  );

/**
 * An unknown product throws the "no data" answer, so callers can use the line without checking it.
 */
function buscarLinea(id: number) {
  const linea = lineasDeAhorro.find(({ producto }) => producto.prdProductoId === id);
  if (!linea) throw sinDatos();
  return linea;
}

const propios = (_cuerpo: unknown, _banco: Banco, { socio }: Sesion) =>
  lista(socio.cuentas.map(comoProducto));

/**
 * Each call accepts only the keys it names. The key is echoed next to its text, so a new key needs
 * an entry in textosCDAT too, or its content would be undefined.
 */
const textoCDAT = (duenio: z.ZodRawShape, ...llaves: string[]) =>
  directa(
    'admtextodet/listarAdmTextoDetPublico-service',
    trasUsuario({ ...duenio, admPantallaId: z.literal('/cdat'), llave: z.enum(llaves) }),
    ({ objetoVO: { llave } }) => lista([{ llave, contenido: textosCDAT[String(llave)] }]),
  );

const deposito = trasUsuario({
  ...documentoInverso,
  canalServicio: z.literal('APPM'),
  ...puntoDeVenta,
  periodoCapitalizacion: z.string(),
  plazo: z.int().positive(),
  codigoProducto: z.string(),
  prdProductoId: z.number(),
  clasificacion: z.literal('AM'),
  montoApertura: z.number().positive(),
});

/** Simple interest, in months of thirty days. */
function simular({ objetoVO }: z.output<typeof deposito>, banco: Banco) {
  const { montoApertura, plazo, periodoCapitalizacion } = objetoVO;
  // A refusal is an ordinary answer with a message, returned and not thrown.
  const rechazo = (mensajeError: string) => ({ resultado: 'ERROR', mensajeError });
  if (montoApertura < 500_000) return rechazo('El monto mínimo de un CDAT es $ 500.000.');
  if (plazo > 36) return rechazo('El plazo debe estar entre 1 y 36 meses.');
  const plazoDias = plazo * 30;
  // Stays undefined when the code isn't in the list or its entry has no days; the interest per
  // period is then that of the whole term.
  const periodo = periodicidades.find(({ codigo }) => codigo === periodoCapitalizacion)?.dias;
  if (periodo && periodo > plazoDias) return rechazo('El plazo es menor que la periodicidad.');

  // The rate depends on the term alone: 11 months earn 7.5 and 12 months earn 9.
  const tasaInteres = plazo < 12 ? 7.5 : 9;
  // The rate is a percentage per year of 360 days. Rounding before dividing by 100 does both jobs
  // at once: it turns the percentage into a fraction and keeps two decimals. For 1,000,000 at 9
  // over 360 days it gives 90,000, and over a period of 30 days 7,500.
  const interes = (dias: number) => Math.round((montoApertura * tasaInteres * dias) / 360) / 100;
  const vencimiento = banco.ahora();
  // Counts calendar days, and setDate carries over into later months: 12 months are 360 days, so
  // the deposit falls due some days before the same date of the next year.
  vencimiento.setDate(vencimiento.getDate() + plazoDias);
  // The withholding is 4 % of the whole term's interest, rounded to cents: 3,600 of 90,000.
  // montoTotal is the interest before that withholding and doesn't include the capital.
  return objeto({
    fechaVenc: fechaDax(vencimiento),
    plazoDias,
    tasaInteres,
    montoInteres: interes(periodo ?? plazoDias),
    montoRteFuente: Math.round(interes(plazoDias) * 4) / 100,
    montoTotal: interes(plazoDias),
  });
}

/**
 * Spread into the product searches, which therefore must ask for products open to applications.
 */
const abiertos = { snPermiteApertura: z.literal('Y') };
const pantallaAportes = { pantalla: z.literal('/aportes-ordinarios') };

/** What the forms for savings products offer. */
export const ahorros = [
  textosDePantalla('/ahorro-voluntario', textosVista),
  textosDePantalla('/contractuales', textosContractual),
  textosDePantalla(12, { 'SOLI-PRODUCTO_ADI_INTRO ': introduccionAportes }),
  textoCDAT({ adClientId: z.literal(0), adOrgId: z.literal(4) }, 'CDAT_SIMULADOR_INTRO'),
  textoCDAT({}, 'CDAT_SOLICITUD_INTRO', 'CDAT_SOLICITUD_RENO-AUT', 'CDAT_SOLICITUD_TERMI-CONDI'),
  directa(
    'admtextodet/listar-service',
    trasUsuario({ ...pantallaAportes, llave: z.literal('TERMINOS_Y_CONDICIONES_APORTES') }),
    ({ objetoVO: { llave } }) => lista([{ llave, contenido: terminosAportes }]),
  ),
  directa('admpantalla/listar-service', trasUsuario(pantallaAportes), ({ objetoVO }) =>
    lista([objetoVO]),
  ),

  directa(
    'prdproducto/listar-service',
    anteUsuario({ ...abiertos, clasificacion: z.enum(['AV', 'AT', 'AP']) }),
    ofrecidos,
  ),
  directa(
    'prdproducto/listar-service',
    trasUsuario({
      tipoComportamiento: z.literal('DV'),
      ...abiertos,
      clasificacion: z.literal('AM'),
    }),
    ofrecidos,
  ),
  directa(
    'csol-core/conppaho-service',
    trasUsuario({ prdProductoId: z.number() }),
    ({ objetoVO: { prdProductoId } }) =>
      lista([{ prdProductoId, ...buscarLinea(prdProductoId).montos }]),
  ),
  directa(
    'producto/consultarConfiguracion-service',
    z.strictObject({ usuario, ibkconfProductoVO: registro({ prdProductoId: z.number() }) }),
    ({ ibkconfProductoVO: { prdProductoId } }) => ({
      resultado: 'OK',
      ibkconfProductoVO: buscarLinea(prdProductoId).configuracion,
    }),
  ),
  directa(
    'prdproducto/conprosol-service',
    trasUsuario({ codigo_producto: z.number() }),
    ({ objetoVO }) => lista([buscarLinea(objetoVO.codigo_producto).producto]),
  ),
  directa('adreflist/listar-service', trasUsuario({ adReferenceId: z.literal(100994) }), () =>
    lista(opcionesTarjeta),
  ),

  directa('admperiodicidad/listar-service', anteUsuario({ codigoProducto: z.literal('AP') }), () =>
    lista(periodicidades),
  ),
  directa(
    'admperiodicidad/listar-service',
    trasUsuario({ codigoProducto: z.literal('AM'), tipoPeriodo: z.literal('M').optional() }),
    ({ objetoVO }) =>
      lista(
        periodicidades.filter(
          ({ tipoPeriodo }) => tipoPeriodo === (objetoVO.tipoPeriodo ?? tipoPeriodo),
        ),
      ),
  ),

  directa(
    'producto/listar-service',
    anteUsuario({ ...documento, tipoLinea: z.literal('') }),
    propios,
  ),
  directa(
    'producto/listar-service',
    trasUsuario({ ...documento, tipoLinea: z.literal(' ') }),
    propios,
  ),
  directa(
    'producto/listar-productos-service',
    trasUsuario({
      ...documento,
      tipoLinea: z.literal(' '),
      proceso: z.literal('DEST_INTERESES'),
      origen: z.literal('APPM'),
    }),
    (_cuerpo, _banco, { socio }) =>
      lista(
        socio.cuentas
          .filter(({ tipoproducto }) => tipoproducto === 'AV')
          .map(({ numeroProducto, nombreLinea, codigoProducto }) => ({
            numeroProducto,
            nombreLinea,
            codigoProducto,
            destinoIntereses: 'CTA',
          })),
      ),
  ),
  directa('cdat/simulador-service', deposito, simular),
];
