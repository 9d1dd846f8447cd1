import type { Usuario } from '@app/models/usuario';
import { ids } from '../cuerpo';
import {
  esCupoRotativo,
  type CuentaAbono,
  type DatosCredito,
  type DatosPreaprobado,
  type Id,
} from './credito';

/** The ways in which a credit is paid out, and the flag by which the request tells each. */
const marcas = {
  ACT: 'abonoCuenta',
  AC3: 'abonoCuentaTerceros',
  CHE: 'cheque',
  EFE: 'efectivo',
  // Also to an account of the member's own: `transferencia` is never set.
  TRN: 'transferenciaTerceros',
} as const;

export const esCanalConocido = (codigo: string): boolean => Object.hasOwn(marcas, codigo);

/** Who gets the money, and how. */
export interface DatosDesembolso {
  formaDesembolso: keyof typeof marcas;
  identificacion?: string;
  tipoIdentificacion?: Id;
  nombre?: string;
  admBancoId?: Id;
  tipoCuenta?: string;
  numeroCuenta?: string;
  cuentaDestinoId2?: string;
}

export const abonoEn = (cuenta: CuentaAbono, cuentaDestinoId2?: string): DatosDesembolso => ({
  formaDesembolso: 'ACT',
  identificacion: cuenta.identificacion,
  tipoIdentificacion: cuenta.tipoIdentificacion,
  numeroCuenta: cuenta.numeroProducto,
  cuentaDestinoId2,
});

/** A revolving quota pays nothing out, and has no `entrega`. */
function desembolso(
  { monto, creditosCancelarList }: Pick<DatosCredito, 'monto' | 'creditosCancelarList'>,
  entrega?: DatosDesembolso,
) {
  const marca = (nombre: string) =>
    entrega && marcas[entrega.formaDesembolso] === nombre ? 'Y' : 'N';
  return {
    ...(entrega && {
      identificacion: entrega.identificacion,
      tipoIdentificacion: entrega.tipoIdentificacion,
      nombre: entrega.nombre,
      admBancoId: entrega.admBancoId,
      tipoCuenta: entrega.tipoCuenta,
      numeroCuenta: entrega.numeroCuenta,
      cuentaDestinoId2: entrega.cuentaDestinoId2,
      formaDesembolso: entrega.formaDesembolso,
      abonoCuenta: marca('abonoCuenta'),
      abonoCuentaTerceros: marca('abonoCuentaTerceros'),
      cheque: marca('cheque'),
      efectivo: marca('efectivo'),
    }),
    transferencia: 'N',
    transferenciaTerceros: marca('transferenciaTerceros'),
    cancelacionCreditos: creditosCancelarList?.length ? 'Y' : 'N',
    // The whole amount, with what goes into the loans that are paid off.
    valor: monto,
  };
}

interface Firma {
  usuario: Usuario;
  entrega?: DatosDesembolso;
  /** Absent when the password has confirmed. */
  otp?: string;
}

const solicitante = (usuario: Usuario) => ({
  ...ids(usuario),
  identificacion: usuario.identificacion,
  tipoIdentificacion: usuario.tipoIdentificacion,
});

export function solicitudDeCredito(datos: DatosCredito, { usuario, entrega, otp }: Firma) {
  const { prdProductoId, tipoComportamiento, codigoProducto, tipoCredito } = datos.producto;
  return {
    ...solicitante(usuario),
    complementoRuta: datos.complementoRuta,
    plazo: datos.plazo,
    monto: datos.monto,
    ibkadmLineaId: prdProductoId,
    tasa: datos.tasaTotal,
    cuota: datos.valorCuota,
    formaPago: datos.formaPago?.valor,
    admPeriodicidadId: datos.periocidad.admPeriodicidadId,
    destinoCreditoId: datos.destinoCreditoId,
    fechaDesembolso: datos.fechaDesembolso,
    ibktrnSolicitudCreditoId: datos.ibktrnSolicitudCreditoId,
    estado: 'PE',
    otp,
    abonosExtraList: [],
    lineaCreditoVO: { tipoLinea: tipoComportamiento, codigoProducto, tipoCredito },
    creditoCancelarList: datos.creditosCancelarList,
    desembolso: desembolso(datos, entrega),
    cpoPeriodicidadId: esCupoRotativo(datos.producto)
      ? datos.cpoPeriodicidad?.cpoPeriodicidadId
      : undefined,
  };
}

/** The application's number reaches the back end only in the name of its folder. */
export function solicitudPreaprobada(
  datos: DatosPreaprobado,
  complementoRuta: string,
  { usuario, entrega, otp }: Firma,
) {
  const { codigoProducto, tipoCredito } = datos;
  return {
    ...solicitante(usuario),
    complementoRuta,
    plazo: datos.cuotas,
    monto: datos.monto,
    ibkadmLineaId: datos.prdProductoId,
    tasa: datos.tasa,
    cuota: datos.valorCuota,
    formaPago: datos.formaPago,
    admPeriodicidadId: datos.periodicidadId,
    destinoCreditoId: datos.destinoCreditoId,
    fechaDesembolso: datos.fechaDesembolso,
    otp,
    estado: 'PE',
    entidadIdPreaprobado: datos.entidadId,
    abonosExtraList: [],
    lineaCreditoVO: { tipoLinea: 'PR', codigoProducto, tipoCredito },
    desembolso: desembolso(datos, entrega),
    cpoPeriodicidadId: esCupoRotativo(datos) ? datos.cpoPeriodicidad?.cpoPeriodicidadId : undefined,
  };
}

/** The request as it is filed, for the decision and for the back office alike. */
export type SolicitudCredito =
  ReturnType<typeof solicitudDeCredito> | ReturnType<typeof solicitudPreaprobada>;
