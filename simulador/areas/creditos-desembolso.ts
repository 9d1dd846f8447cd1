import { z } from 'zod';
import type { Banco, Sesion } from '../banco';
import { directa, sinDatos } from '../contrato';
import { canalesDeDesembolso, libroCreditos, lineasDeCredito } from '../datos/creditos';
import { asentar, type Cuenta } from '../datos/cuenta';
import { bancos, referencias } from '../datos/listas';
import type { Socio } from '../datos/socios';
import { dia, documento, documentoInverso, idsSocio, lista, usuario } from '../esquemas';
import { consulta, titularDelCredito } from './creditos';
import { esSuCodigo } from './creditos-identidad';
import { comoProducto } from './productos';

const marca = z.enum(['Y', 'N']);
const sinEntrega = {
  transferencia: z.literal('N'),
  transferenciaTerceros: marca,
  cancelacionCreditos: marca,
  valor: z.number().positive(),
};
const entrega = z.strictObject({
  identificacion: z.string().optional(),
  tipoIdentificacion: z.number().or(z.string()).optional(),
  nombre: z.string().optional(),
  admBancoId: z.number().optional(),
  tipoCuenta: z.string().optional(),
  numeroCuenta: z.string().optional(),
  cuentaDestinoId2: z.string().optional(),
  formaDesembolso: z.enum(['ACT', 'AC3', 'TRN', 'CHE', 'EFE']),
  abonoCuenta: marca,
  abonoCuentaTerceros: marca,
  cheque: marca,
  efectivo: marca,
  ...sinEntrega,
});

const condiciones = {
  ...idsSocio,
  ...documentoInverso,
  complementoRuta: z.string().startsWith('Sol_Cre_').optional(),
  plazo: z.int().positive(),
  monto: z.number().positive(),
  ibkadmLineaId: z.number(),
  tasa: z.number(),
  cuota: z.number(),
  formaPago: z.string(),
  admPeriodicidadId: z.number(),
  destinoCreditoId: z.number(),
  fechaDesembolso: dia,
};
const otp = z.string().optional();
const linea = {
  abonosExtraList: z.tuple([]),
  lineaCreditoVO: z.strictObject({
    tipoLinea: z.literal('PR'),
    codigoProducto: z.string().optional(),
    tipoCredito: z.enum(['P', 'R']),
  }),
};
const pago = {
  desembolso: entrega.or(z.strictObject(sinEntrega)),
  cpoPeriodicidadId: z.number().optional(),
};

const abierta = z.strictObject({
  ...condiciones,
  ibktrnSolicitudCreditoId: z.number().optional(),
  estado: z.literal('PE'),
  otp,
  ...linea,
  creditoCancelarList: z.array(z.record(z.string(), z.unknown())).optional(),
  ...pago,
});
const preaprobada = z.strictObject({
  ...condiciones,
  otp,
  estado: z.literal('PE'),
  entidadIdPreaprobado: z.string().optional(),
  ...linea,
  ...pago,
});

const solicitar = <Solicitud extends z.ZodType>(objetoVO: Solicitud) =>
  z.strictObject({
    objetoVO,
    entidadIdPreAprobado: z.string().optional(),
    usuario,
    titular: titularDelCredito,
  });

const cuentasPropias = (ruta: string, filtro: z.ZodRawShape = {}) =>
  directa(
    ruta,
    consulta({ userId: z.number(), ...documento, ...filtro }).extend({
      usuario: usuario.extend({ cBpartnerId: z.literal('1') }),
    }),
    (_cuerpo, _banco, { socio }) =>
      socio.cuentas
        .filter(({ tipoproducto }) => tipoproducto === 'AV')
        .map(({ numeroProducto, nombreLinea }) => ({
          numeroProducto,
          descripcion: nombreLinea,
          numeroCuentaDest: numeroProducto,
          ...documentoDe(socio),
        })),
  );

const rutaSolicitud = 'ibktrnsolicitudcredito/scdaxcoop-service';

/** Where the money of a credit can go, and the request for it. */
export const creditosDesembolso = [
  directa(
    'producto/listar-service',
    consulta({ ...documento, tipoLinea: z.literal('PR') }),
    (_cuerpo, _banco, { socio }) => {
      const prestamos = socio.cuentas.filter(({ tipoLinea }) => tipoLinea === 'PR');
      if (!prestamos.length) throw sinDatos();
      return lista(
        prestamos.map((prestamo) => ({
          ...comoProducto(prestamo),
          ...documentoDe(socio),
          nombreCompleto: socio.usuario.nombre,
          tipoLineaR: 'Préstamo',
        })),
      );
    },
  ),
  directa(
    'ibkadmCanalDesembolso/obtenerCanales-service',
    consulta({ montoDesembolso: z.number().positive() }),
    ({ objetoVO }) =>
      lista(
        canalesDeDesembolso
          .filter(({ hasta }) => objetoVO.montoDesembolso <= hasta)
          .map(({ canalDesembolso, nombre }) => ({ canalDesembolso, nombre })),
      ),
  ),
  directa('adreflist/listar-service', consulta({ adReferenceId: z.literal(800608) }), () =>
    lista(referencias['800608'] ?? []),
  ),
  directa('admbanco/listar-service', consulta({}), () => lista(bancos)),
  cuentasPropias('transferencia/listar-cuentasdp-service-tipo', {
    tipoProductoOrigen: z.literal('AV'),
  }),
  cuentasPropias('ibktrnsolicitudcredito/listar-cuentasdp-service-tipo-preaprobados'),
  directa(
    'ibktrninscuentas/listar-service',
    consulta({ ...documento, tipo: z.literal('E'), clasificacion: z.literal('AV') }),
    (_cuerpo, _banco, { socio }) => lista(socio.inscritas.filter(({ tipo }) => tipo === 'E')),
  ),
  directa(rutaSolicitud, solicitar(abierta), recibir, 'PUT'),
  directa(rutaSolicitud, solicitar(preaprobada), recibir, 'PUT'),
];

const documentoDe = ({ usuario: { identificacion, tipoIdentificacion } }: Socio) => ({
  identificacion,
  tipoIdentificacion,
});

type Solicitud = z.output<typeof abierta | typeof preaprobada>;

const negar = (mensaje: string) => ({ resultado: 'ERROR', mensaje });

/** An entity's offer is opened at once. Any other request waits to be studied. */
function recibir(
  {
    objetoVO: solicitud,
    entidadIdPreAprobado,
  }: { objetoVO: Solicitud; entidadIdPreAprobado?: string },
  banco: Banco,
  { socio }: Sesion,
) {
  const { solicitudes, ofertas } = banco.libro(libroCreditos);
  if (solicitud.otp && !esSuCodigo(banco, socio, solicitud.otp))
    return negar('El código no es válido.');
  if (!entidadIdPreAprobado) {
    solicitudes.push(solicitud);
    return { resultado: 'OK', mensaje: 'Recibimos tu solicitud de crédito y ya está en estudio.' };
  }
  const oferta = ofertas.get(socio.usuario.username);
  if (!oferta || solicitud.monto > oferta.montoAprobado) return negar('La oferta no está vigente.');
  ofertas.delete(socio.usuario.username);
  abrirCredito(banco, socio, solicitud, String(50_900_000_000 + solicitudes.push(solicitud)));
  return { resultado: 'OK', mensaje: 'Tu crédito fue aprobado y ya puedes usarlo.' };
}

function abrirCredito(
  banco: Banco,
  socio: Socio,
  solicitud: Solicitud,
  numeroProducto: string,
): void {
  const { monto, tasa, cuota, plazo, desembolso } = solicitud;
  const producto = lineasDeCredito.find(
    ({ prdProductoId }) => prdProductoId === solicitud.ibkadmLineaId,
  );
  const numeroCuenta = 'numeroCuenta' in desembolso ? desembolso.numeroCuenta : undefined;
  const destino = socio.cuentas.find((cuenta) => cuenta.numeroProducto === numeroCuenta);
  const credito: Cuenta = {
    tipoLinea: destino ? 'PR' : 'CP',
    codigoProducto: producto?.codigoProducto ?? '',
    numeroProducto,
    nombreLinea: producto?.nombreProducto ?? '',
    condiciones: destino
      ? { tasa, plazo: `${plazo} meses`, valorCuota: cuota }
      : { tasa, valorAprobado: monto },
    saldo: 0,
    movimientos: [],
  };
  socio.cuentas.push(credito);
  // A revolving quota owes nothing until it is drawn on.
  if (!destino) return;
  for (const cuenta of [credito, destino]) {
    asentar(cuenta, { fecha: banco.ahora(), valor: monto, descripcion: 'Desembolso de crédito' });
  }
}
