/*
 * Provides the payment slips with which the simulator starts, and settles a slip once its money
 * has arrived. `confecciones` makes past slips for one member from the products that member holds,
 * and `abonar` books the lines of a slip into the same account objects. A line finds its account
 * again through `numeroOperacion`, so that number must stay equal to the account's
 * `numeroProducto`, blanks included.
 */
import { fechaHoraDax } from '@app/commons/fecha';
import type { PagoRegistrado } from '@app/services/pagos-consignaciones/pagos.service';
import type { Banco } from '../banco';
import { asentar } from './cuenta';
import type { Socio } from './socios';

export const canales = {
  PSE: 'PSE - Débito desde otro banco',
  CAJA: 'Caja en oficina',
  BALOTO: 'Red de pagos',
  PROD_INTER: 'Desde una de mis cuentas',
};

export const estadosDePago = { PE: 'Pendiente', PA: 'Pagado', RE: 'Rechazado' };

export interface Linea {
  tipoEntidad: string;
  producto: string;
  numeroOperacion: string;
  montoAPagar: number;
  descripcion: string;
}

/** A payment slip. Its money reaches the products once it is paid. */
export interface Confeccion {
  nroReferencia: number;
  socio: Socio;
  fecha: Date;
  tipoDesc: 'Pago' | 'Consignación';
  canal: keyof typeof canales;
  estado: keyof typeof estadosDePago;
  monto: number;
  detalle: Linea[];
  pagador: PagoRegistrado['pagador'];
  /** By which PSE knows it. */
  token?: string;
  proveedor?: Partial<PagoRegistrado>;
}

/** Every slip of every member: `banco.libro(confecciones)`. Ana has some from earlier weeks. */
export function confecciones(banco: Banco): Confeccion[] {
  // The `!` relies on the bank already holding this member when the slips are made.
  const socio = banco.socio('3001112233')!;
  const { identificacion, email: correo, mobile: telefono } = socio.usuario;
  const nombres = {
    primerNombre: 'Ana',
    segundoNombre: 'María',
    primerApellido: 'Ríos',
    segundoApellido: 'Cardona',
  };
  const pagador = { tipoIdentificacion: '1', identificacion, ...nombres, correo, telefono };
  const pasadas = [
    [47, 'Pago', 'PSE', 'PA', 'CONVENIO EXEQUIAL', 38_500],
    [21, 'Consignación', 'CAJA', 'PA', 'TIVRA MAS', 150_000],
    [4, 'Pago', 'BALOTO', 'PE', 'CREDITO LIBRE INVERSION', 285_000],
  ] as const;

  return pasadas.flatMap(([dias, tipoDesc, canal, estado, nombre, monto], i) => {
    const cuenta = socio.cuentas.find(({ nombreLinea }) => nombreLinea === nombre);
    if (!cuenta) return [];
    const fecha = new Date(banco.ahora().getTime() - dias * 86_400_000);
    const linea = {
      tipoEntidad: cuenta.tipoLinea,
      producto: cuenta.codigoProducto,
      numeroOperacion: cuenta.numeroProducto,
      montoAPagar: monto,
      descripcion: `${nombre} - ${cuenta.numeroProducto}`,
    };
    // Taken from the row's position, so a skipped row leaves a gap: the third slip is 730103 even
    // when the second finds no account.
    const nroReferencia = primeraReferencia + i;
    const proveedor = canal === 'PSE' ? aprobadoEnPse(nroReferencia, fecha) : undefined;
    return {
      nroReferencia,
      socio,
      fecha,
      tipoDesc,
      canal,
      estado,
      monto,
      detalle: [linea],
      pagador,
      proveedor,
    };
  });
}

export const primeraReferencia = 730_101;

export const aprobadoEnPse = (referencia: number, fecha: Date) => ({
  estadoProveedor: 'OK',
  codigoProveedor: '012',
  nombreProveedor: 'BANCO CORDILLERA',
  codigoTransaccion: `99${referencia}`,
  fecha: fechaHoraDax(fecha),
  mensajeProveedor: 'Tu banco aprobó el pago.',
});

/** The money has come: savings grow by it, debts and what is pending shrink. */
export function abonar(confeccion: Confeccion, fecha: Date): void {
  // Call this once for a slip: each call posts its lines again, whatever the state was before.
  confeccion.estado = 'PA';
  const descripcion = `${confeccion.tipoDesc} ref. ${confeccion.nroReferencia}`;
  for (const { numeroOperacion, montoAPagar } of confeccion.detalle) {
    const cuenta = confeccion.socio.cuentas.find((una) => una.numeroProducto === numeroOperacion)!;
    // Paying 285,000 posts +285,000 to a 'DV' product and -285,000 to one of another line.
    asentar(cuenta, {
      fecha,
      valor: cuenta.tipoLinea === 'DV' ? montoAPagar : -montoAPagar,
      descripcion,
    });
    // A missing amount becomes NaN and, like zero, is left alone. With 855,000 pending and 570,000
    // in arrears, a payment of 285,000 leaves 570,000 and 285,000; paying more than is owed stops
    // at 0. Rounding to cents removes the residue of fractions.
    for (const deuda of ['valorPendiente', 'valorMora']) {
      const valor = Number(cuenta.condiciones[deuda]);
      if (valor)
        cuenta.condiciones[deuda] = Math.max(0, Math.round((valor - montoAPagar) * 100) / 100);
    }
    // The days in arrears go only with the last of the arrears; a part payment leaves them as they
    // were.
    if (cuenta.condiciones['valorMora'] === 0) cuenta.condiciones['diasMora'] = 0;
  }
}

/**
 * Each key is 'PAGOS_RESPUESTA_' followed by a key of `canales`, so a new channel needs its text
 * here too.
 */
export const textosDeCanal: Record<string, string> = {
  PAGOS_RESPUESTA_PSE: '<p>Termina el pago en la página de <b>PSE</b>. Tu referencia es:</p>',
  PAGOS_RESPUESTA_CAJA:
    '<p>Acércate a la caja de una de nuestras <b>oficinas</b> con esta referencia:</p>',
  PAGOS_RESPUESTA_BALOTO:
    '<p>Paga en cualquier punto de la <b>red de pagos</b> con esta referencia:</p>',
  PAGOS_RESPUESTA_PROD_INTER: '<p>Descontamos el valor de tu cuenta. Tu referencia es:</p>',
};

export const introConsignacion =
  '<p>Toca cada producto en el que quieras <b>consignar</b> y escribe el valor.</p>';
