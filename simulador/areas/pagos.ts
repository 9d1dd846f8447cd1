/*
 * Lets a member pay own products or deposit into them, and look back at the slips. The first
 * operations offer products, channels and types of document; pagos/registrar-confeccion-pago then
 * makes the slip through registrar, and the last two operations read slips back. All slips lie in
 * one book shared by all members, so every reading filters by member. Payments and deposits share
 * several paths, and the shape and order of their bodies decide which operation answers.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { fechaHoraIso } from '@app/commons/fecha';
import type { Banco } from '../banco';
import { directa } from '../contrato';
import { asentar, type Cuenta } from '../datos/cuenta';
import { tiposIdentificacion } from '../datos/listas';
import {
  abonar,
  canales,
  confecciones,
  estadosDePago,
  introConsignacion,
  primeraReferencia,
  textosDeCanal,
  type Confeccion,
} from '../datos/pagos';
import type { Socio } from '../datos/socios';
import { documento, idsSocio, lista, objeto, usuario } from '../esquemas';
import { textosDePantalla } from './solicitudes';

/** Payments put the member last in their bodies, deposits first. */
export const conUsuarioAlFinal = <Datos extends z.ZodRawShape>(datos: Datos) =>
  z.strictObject({ objetoVO: z.strictObject({ ...idsSocio, ...datos }), usuario });
/**
 * The same two members the other way round. Zod's output follows the schema's order, and
 * buscarOperacion counts a different order as half a fault, so this order helps to tell a deposit
 * from a payment on the same path.
 */
const conUsuarioPrimero = <Datos extends z.ZodRawShape>(datos: Datos) =>
  z.strictObject({ usuario, objetoVO: z.strictObject({ ...idsSocio, ...datos }) });

/**
 * In registrar, PROD_INTER requires an own account with enough money and PSE adds a token. CAJA
 * and BALOTO have no step of their own there.
 */
const canal = z.enum(['PSE', 'CAJA', 'BALOTO', 'PROD_INTER']);
/**
 * Zero and less are refused. The amount is negated when it is charged to an account, so a negative
 * one would add money.
 */
const monto = z.number().positive();
const canalServicio = z.literal('APPM');
const origen = z.literal('ORVT');
/**
 * Fixes the time of day, so that a range runs from the first second of one day to the last of
 * another. The fixed-width form, year first, lets the slips be filtered by comparing text, which
 * needs fechaHoraIso to write dates in the same form.
 */
const momento = (hora: string) => z.string().regex(new RegExp(`^\\d{4}-\\d\\d-\\d\\d ${hora}$`));

/**
 * Builds the body of a slip, with the given members added to each line after its amount. Payments
 * pass saldoPendiente and deposits pass nothing. As the lines are strict, a payment fails the
 * deposit's schema and a deposit the payment's, which keeps the two apart on their common path. At
 * least one line is required.
 */
const confeccion = <Pendiente extends z.ZodRawShape>(pendiente: Pendiente) => ({
  tipoIdentificacionPagador: z.number().or(z.string()),
  identificacionPagador: z.number().or(z.string()),
  email: z.string(),
  telefono: z.number().or(z.string()),
  primerNombre: z.string(),
  segundoNombre: z.string().nullish(),
  primerApellido: z.string(),
  segundoApellido: z.string().nullish(),
  canalRecaudo: canal,
  canalServicio,
  formaPago: canal,
  montoAPagar: monto,
  descripcion: z.literal('Registro Pago'),
  tipo: z.literal('C'),
  detalle: z
    .array(
      z.strictObject({
        tipoEntidad: z.string(),
        producto: z.string(),
        numeroOperacion: z.string(),
        montoAPagar: monto,
        ...pendiente,
        descripcion: z.string(),
      }),
    )
    .nonempty(),
  nroRefExterna: z.string().nullable(),
});
/**
 * It is named because registrar takes its parameter type from it. A payment fits that type too,
 * having just one more member in each line.
 */
const consignacion = conUsuarioPrimero(confeccion({}));

/**
 * Several operations answer on this path. Their strict schemas tell them apart by the name and
 * value of the screen's member, which is pantalla in one here and admPantallaId in the other.
 */
const textos = 'admtextodet/listarAdmTextoDetPublico-service';
const sinSaldo = { resultado: 'ERROR', mensajeError: 'La cuenta no tiene saldo suficiente.' };

/** Payments of a member's own products, deposits into them, and the slips of both. */
export const pagos = [
  directa(
    'producto/listar-productos-service',
    conUsuarioAlFinal({
      ...documento,
      tipoLinea: z.literal(' '),
      proceso: z.literal('PAGOS'),
      origen,
    }),
    (_cuerpo, _banco, { socio }) =>
      lista(
        socio.cuentas.filter(({ condiciones }) => condiciones['valorPendiente']).map(comoOfrecido),
      ),
  ),
  directa(
    'producto/listar-productos-service',
    conUsuarioPrimero({
      ...documento,
      cuCustomermasterId: z.null(),
      tipoLinea: z.null(),
      proceso: z.literal('CONSIGNACIONES'),
      origen,
    }),
    // A term deposit takes no more money.
    (_cuerpo, _banco, { socio }) =>
      lista(
        socio.cuentas
          .filter(({ tipoproducto }) => tipoproducto && tipoproducto !== 'AM')
          .map(comoOfrecido),
      ),
  ),
  ...[
    conUsuarioAlFinal({ montoRecaudo: z.literal(208546), proceso: z.literal('PAGO') }),
    conUsuarioPrimero({ montoRecaudo: monto, proceso: z.literal('CONSIGNACION') }),
  ].map((cuerpo) =>
    directa('ibktrnpagoelec/listarFormasPago-service', cuerpo, () =>
      lista(
        Object.entries(canales).map(([canalRecaudo, nombreFormaPago]) => ({
          nombreFormaPago,
          canalRecaudo,
        })),
      ),
    ),
  ),
  directa('adidentificationtype/listar-service', conUsuarioAlFinal({}), () =>
    lista(tiposIdentificacion),
  ),
  directa('wfltipoproceso/listar-service', conUsuarioAlFinal({}), () =>
    lista([
      { wflTipoProcesoId: 1, descripcion: 'Solicitud de crédito' },
      { wflTipoProcesoId: 7, descripcion: 'Pago de productos' },
      { wflTipoProcesoId: 8, descripcion: 'Consignación en productos' },
    ]),
  ),
  directa(
    'cli-sedpe/op-sedpe-service',
    z.strictObject({
      tipoOperacion: z.literal('5'),
      sedpeComisionesDTO: z.strictObject({
        userId: z.number(),
        ...idsSocio,
        canalServicio,
        identificacionOrde: z.string(),
        tipoIdentifOrdenane: z.number(),
        tipoTransaccion: z.literal('TR'),
        montoGiro: monto,
        numeroProducto: z.string(),
      }),
      usuario,
    }),
    ({ sedpeComisionesDTO: { montoGiro, numeroProducto } }, _banco, { socio }) =>
      socio.cuentas.some((una) => una.numeroProducto === numeroProducto && una.saldo >= montoGiro)
        ? { resultado: 'OK' }
        : sinSaldo,
  ),

  directa(
    'pagos/registrar-confeccion-pago',
    conUsuarioAlFinal(confeccion({ saldoPendiente: z.number() })),
    ({ objetoVO }, banco, { socio }) => registrar(banco, socio, objetoVO, 'Pago'),
  ),
  directa('pagos/registrar-confeccion-pago', consignacion, ({ objetoVO }, banco, { socio }) =>
    registrar(banco, socio, objetoVO, 'Consignación'),
  ),

  textosDePantalla('/pagos', textosDeCanal),
  directa(
    textos,
    conUsuarioPrimero({
      pantalla: z.literal('/consignaciones'),
      llave: z.enum(Object.keys(textosDeCanal)),
    }),
    ({ objetoVO: { llave } }) => lista([{ llave, contenido: textosDeCanal[llave] }]),
  ),
  directa(
    textos,
    conUsuarioPrimero({
      admPantallaId: z.literal('/consignaciones'),
      llave: z.literal('CONSIGNACION_INTRO'),
    }),
    ({ objetoVO: { llave } }) => lista([{ llave, contenido: introConsignacion }]),
  ),

  directa('adreflist/listar-service', conUsuarioAlFinal({ adReferenceId: z.literal(102299) }), () =>
    lista(Object.entries(estadosDePago).map(([value, name]) => ({ name, value }))),
  ),
  directa(
    'pagos/consultar-confeccion-pagos',
    conUsuarioAlFinal({
      ...documento,
      fechaDesde: momento('00:00:00'),
      fechaHasta: momento('23:59:59'),
      canalServicio,
      estado: z.string().optional(),
    }),
    ({ objetoVO: { fechaDesde, fechaHasta, estado } }, banco, { socio }) => ({
      resultado: 'OK',
      ConfeccionPagoRtaList: banco
        .libro(confecciones)
        .filter((una) => una.socio === socio && una.estado === (estado ?? una.estado))
        .filter(
          ({ fecha }) => fechaHoraIso(fecha) >= fechaDesde && fechaHoraIso(fecha) <= fechaHasta,
        )
        .map(comoRegistrado)
        .reverse(),
    }),
  ),
  directa(
    'pagos/consultar-confeccion-pago-detalle',
    conUsuarioAlFinal({ canalServicio, pgoConfeccionPagoId: z.number() }),
    ({ objetoVO }, banco, { socio }) => {
      // The reference number is the slip's id. The member is compared as well, so another member's
      // number finds nothing.
      const pedida = banco
        .libro(confecciones)
        .find((una) => una.socio === socio && una.nroReferencia === objetoVO.pgoConfeccionPagoId);
      // What saldos gives is spread last, so it overrides the line's own amounts: a saldoPendiente
      // sent with the payment gives way to one worked out from the slip's state. With no such
      // slip, detalle is undefined.
      const detalle = pedida?.detalle.map((linea) => ({
        ...linea,
        ...saldos(pedida, linea.montoAPagar),
      }));
      return objeto({ detalle });
    },
  ),
];

/** An own account pays at once; any other slip waits for its money. */
function registrar(
  banco: Banco,
  socio: Socio,
  pedida: z.output<typeof consignacion>['objetoVO'],
  tipoDesc: Confeccion['tipoDesc'],
) {
  const { canalRecaudo, montoAPagar, detalle, nroRefExterna } = pedida;
  // The payer names the account as line and number joined by a hyphen: number 123 in line X is
  // X-123. A null reference equals no text, so no account is found and none is charged.
  const cuenta = socio.cuentas.find(
    (una) => `${una.tipoLinea}-${una.numeroProducto}` === nroRefExterna,
  );
  // A missing account and too little money get the same answer. A balance equal to the amount is
  // enough: 50000 can pay 50000. Like the next check, this one returns before anything is written.
  if (canalRecaudo === 'PROD_INTER' && (!cuenta || cuenta.saldo < montoAPagar)) return sinSaldo;
  // Each line must point to one of the member's own products, and a single foreign one refuses the
  // whole slip.
  if (
    !detalle.every((linea) =>
      socio.cuentas.some((una) => una.numeroProducto === linea.numeroOperacion),
    )
  ) {
    return { resultado: 'ERROR', mensajeError: 'El producto no es tuyo.' };
  }

  const libro = banco.libro(confecciones);
  const { primerNombre, segundoNombre, primerApellido, segundoApellido, telefono } = pedida;
  // The number follows that of the last slip in the book, whoever made it, and the first is
  // primeraReferencia + 1. This holds as long as slips are just added at the end. A slip starts in
  // state 'PE'. For channels other than PSE the last spread gets false, which adds nothing.
  const nueva: Confeccion = {
    nroReferencia: (libro.at(-1)?.nroReferencia ?? primeraReferencia) + 1,
    socio,
    fecha: banco.ahora(),
    tipoDesc,
    canal: canalRecaudo,
    estado: 'PE',
    monto: montoAPagar,
    detalle,
    pagador: {
      tipoIdentificacion: pedida.tipoIdentificacionPagador,
      identificacion: String(pedida.identificacionPagador),
      primerNombre,
      segundoNombre,
      primerApellido,
      segundoApellido,
      correo: pedida.email,
      telefono: String(telefono),
    },
    ...(canalRecaudo === 'PSE' && {
      token: randomUUID(),
      proveedor: { estadoProveedor: 'CREATED' },
    }),
  };
  // The book holds this same object, so what is done to nueva afterwards shows in later readings.
  libro.push(nueva);
  const { nroReferencia, fecha, token } = nueva;
  // The charge is entered as a negative value, -50000 for a payment of 50000, and its text carries
  // the new reference number. The same moment dates the slip, the charge and the crediting by
  // abonar.
  if (cuenta) {
    asentar(cuenta, {
      fecha,
      valor: -montoAPagar,
      descripcion: `${tipoDesc} ref. ${nroReferencia}`,
    });
    abonar(nueva, fecha);
  }
  // Just PSE has a token, so for other channels both url and token are undefined.
  return objeto({ nroReferencia, url: token && `${banco.afuera}/pse/pagos/`, token });
}

/**
 * Gives an account the shape in which both product lists offer it. The identifier is numeric and
 * drops leading zeros, '0012' becoming 12, while numeroProducto stays text. A product with nothing
 * due, as deposits may list, shows 0 and a null date.
 */
const comoOfrecido = (cuenta: Cuenta) => {
  const { tipoLinea, codigoProducto, numeroProducto, nombreLinea, saldo, condiciones } = cuenta;
  return {
    identificador: Number(numeroProducto),
    tipoLinea,
    codigoProducto,
    numeroProducto,
    nombreLinea,
    saldo,
    valorPendiente: condiciones['valorPendiente'] ?? 0,
    fechaVencimiento: condiciones['fechaProxPago'] ?? null,
    mensajes: condiciones['valorMora'] ? 'Tienes cuotas vencidas' : null,
  };
};

/**
 * A slip is paid in full or not at all. For 80000 in state 'PA' this gives 80000 paid and 0
 * pending; in any other state, 0 paid and 80000 pending.
 */
const saldos = ({ estado }: Confeccion, monto: number) => ({
  montoAPagar: monto,
  montoPagado: estado === 'PA' ? monto : 0,
  saldoPendiente: estado === 'PA' ? 0 : monto,
});

/**
 * The reference number goes out twice, and the detail operation takes it back as
 * pgoConfeccionPagoId. The date leaves as milliseconds. Slips without a provider spread undefined,
 * which adds no members.
 */
const comoRegistrado = (confeccion: Confeccion) => ({
  pgoConfeccionPagoId: confeccion.nroReferencia,
  nroReferencia: confeccion.nroReferencia,
  fechaPago: confeccion.fecha.getTime(),
  tipoDesc: confeccion.tipoDesc,
  formaPago: confeccion.canal,
  formaPagoDesc: canales[confeccion.canal],
  ...saldos(confeccion, confeccion.monto),
  estadoDesc: estadosDePago[confeccion.estado],
  pagador: confeccion.pagador,
  ...confeccion.proveedor,
});
