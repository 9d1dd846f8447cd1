import { z } from 'zod';
import type { Banco } from '../banco';
import { billetera, type Operacion } from '../contrato';
import { billeteras, type Billetera } from '../datos/billeteras';

export const celularLumira = z.string().regex(/^\(\+57\)\d{10}$/);
/** Whole pesos above zero, as text. */
export const montoLumira = z.string().regex(/^[1-9]\d*$/);

/** Thrown by an operation that the partner refuses. The request itself succeeds. */
export class Negativa extends Error {
  constructor(
    readonly estado: number,
    mensaje: string,
  ) {
    super(mensaje);
  }
}

/**
 * A service of the partner: what it gives is the answer's `data`. A `Negativa` is told around the data
 * and inside it, since the app reads some services here and some there.
 */
export const servicioLumira = <E extends z.ZodType>(
  codigo: string,
  cuerpo: E,
  responder: (cuerpo: z.output<E>, banco: Banco) => unknown,
): Operacion =>
  billetera(codigo, cuerpo, (recibido, banco) => {
    const respuesta = (estado: number, mensaje: string, data: unknown) => ({
      codigoRespuesta: `${codigo}_${estado}`,
      mensaje,
      data: JSON.stringify(data),
    });
    try {
      return respuesta(200, 'Transacción exitosa', responder(recibido, banco) ?? {});
    } catch (error) {
      if (!(error instanceof Negativa)) throw error;
      const { estado, message: mensaje } = error;
      return respuesta(estado, mensaje, {
        codigoResultado: `${codigo.slice(3)}_${estado}`,
        mensaje,
      });
    }
  });

/** The wallet as it stands at this moment. */
export function exigirBilletera(banco: Banco, idCuenta: string): Billetera {
  const encontrada = banco.libro(billeteras).deCuenta(idCuenta);
  if (!encontrada) throw new Negativa(404, 'La cuenta no existe.');
  banco.libro(billeteras).vencerRetiros(encontrada);
  return encontrada;
}

export function exigirCodigo(banco: Banco, celular: string, otp: string): void {
  if (!banco.libro(billeteras).usarCodigo(celular, otp)) {
    throw new Negativa(401, 'El código no es válido.');
  }
}

export function exigirSaldo({ saldo }: Billetera, total: number): void {
  if (saldo < total) throw new Negativa(409, 'No tienes saldo suficiente para esta operación.');
}

const comisiones = { TR: 0, RJ: 3000, CR: 2000 };

/** What a kind of movement costs. `costoTransaccion` is all of it together. */
export function costosDe(tipoOperacion: keyof typeof comisiones, monto: number) {
  const costoComision = comisiones[tipoOperacion];
  const costoIVA = Math.round(costoComision * 0.19);
  // Four in a thousand of what leaves the wallets.
  const costoGMF = tipoOperacion === 'TR' ? 0 : Math.round(monto * 0.004);
  const costoTransaccion = costoComision + costoIVA + costoGMF;
  return { costoGMF, costoIVA, costoComision, costoTransaccion };
}
