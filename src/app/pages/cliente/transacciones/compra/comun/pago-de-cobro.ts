import { inject, Injectable } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { alertaDeFalla, fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin, type Palabras } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { hechaSiDiceOK, juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import { leer } from '@app/commons/respuestas/lectura';
import { esRechazo } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { CompraService } from '@app/services/cliente/transacciones/compra.service';
import { estadoDe, type Cobro } from '@app/services/transacciones/cobro';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';

/** A payment as it stood on the screen. */
export interface Pago {
  cobro: Cobro;
  cuenta: CuentaOrigen;
  monto: Cobro['montoTransferir'];
  /** What the transfer is ordered with, given the charge as the back end has it then. */
  aTransferir: (cobro: Cobro) => Cobro;
}

export const pagoEnDuda =
  'No recibimos respuesta y no sabemos si el pago se realizó. Antes de repetirlo, búscalo en los movimientos de tu cuenta, en "Productos".';

/** After a refusal the member may try again here; after a doubt they must look first. */
const finales: Palabras<Cobro> = {
  pagina: 'compra',
  hecha: () => ({
    Titulo: '¡Compra Exitosa!',
    Mensaje: 'La compra se realizó correctamente, no olvides solicitar el comprobante al vendedor.',
    NavegarPagina: 'CompraQR',
  }),
  desconocida: pagoEnDuda,
  rechazada: (texto) => rechazado(texto, 'Alerta'),
  fallida: alertaDeFalla,
};

const noEsPosible = rechazado(
  'No es posible realizar la Compra, verifica la información ingresada e inténtalo de nuevo.',
);

/** What this phone knows of a charge that the back end may still list as pending. */
type Nota =
  /** Its money may have moved. */
  | { tipo: 'en duda' }
  /** Its money has moved: paying it again only marks it. */
  | { tipo: 'sin marcar'; pagado: Cobro };

/** A charge that may go on to the next step, or what tells why it may not. */
type CobroAbierto = { cobro: Cobro } | { aviso: Mensaje };

/**
 * Pays a charge in the back end's four steps: name the account, read the charge again, move the money,
 * and mark the charge as paid.
 */
@Injectable({ providedIn: 'root' })
export class PagoDeCobro {
  private readonly compras = inject(CompraService);
  private readonly transferencias = inject(TransferenciaService);
  /** By buyer and key. They outlive a sign-out, which cuts off the answer and not the payment. */
  private readonly notas = new Map<string, Nota>();

  notaDe(usuario: Usuario, cobro: Cobro): Nota['tipo'] | undefined {
    return this.notas.get(claveDe(usuario, cobro))?.tipo;
  }

  /** Gives the message that tells how it ended. */
  async pagar(usuario: Usuario, pago: Pago): Promise<Mensaje> {
    const clave = claveDe(usuario, pago.cobro);
    const nota = this.notas.get(clave);
    if (nota?.tipo === 'sin marcar') {
      return this.concluir(usuario, clave, { tipo: 'hecha', prueba: nota.pagado });
    }
    const listo = await this.preparar(usuario, pago);
    if ('aviso' in listo) return listo.aviso;

    this.notas.set(clave, { tipo: 'en duda' });
    const veredicto = await this.transferir(usuario, listo.cobro);
    const sinMover = veredicto.tipo === 'rechazada' || veredicto.tipo === 'fallida';
    // A refusal says nothing of an earlier try.
    if (sinMover && !nota) this.notas.delete(clave);
    return this.concluir(usuario, clave, veredicto);
  }

  private async preparar(usuario: Usuario, pago: Pago): Promise<CobroAbierto> {
    // Naming the account writes the charge back as pending, also one that was closed since it was shown.
    const abierto = await this.releer(usuario, pago.cobro);
    if ('aviso' in abierto) return abierto;

    const origen = await leer(this.compras.registrarPagoL(usuario, pago.cuenta, pago.cobro));
    if (!origen.ok) return { aviso: alertaDeFalla(origen.falla) };

    const releido = await this.releer(usuario, pago.cobro);
    if ('aviso' in releido) return releido;
    return esElConfirmado(releido.cobro, pago)
      ? { cobro: pago.aTransferir(releido.cobro) }
      : { aviso: noEsPosible };
  }

  private async releer(usuario: Usuario, cobro: Cobro): Promise<CobroAbierto> {
    const lectura = await leer(this.compras.consultarCompra(usuario, cobro));
    if (!lectura.ok) return { aviso: fallo(lectura.falla) };
    const releido = lectura.valor?.objetoVO;
    if (!releido) return { aviso: noEsPosible };
    const aviso = yaCerrado(releido);
    return aviso ? { aviso } : { cobro: releido };
  }

  /** Its proof is the charge as paid. Numbers beside a refusal leave it unknown. */
  private async transferir(usuario: Usuario, cobro: Cobro): Promise<Veredicto<Cobro>> {
    return juzgarOrden(await leer(this.transferencias.guardarTransferenciaLumira(usuario, cobro)), {
      rechaza: (respuesta) => esRechazo(respuesta) && !respuesta.objetoVO?.numOpOrigen,
      prueba: (respuesta) => {
        const { numOpOrigen, numOpDestino } = respuesta.objetoVO ?? {};
        if (!numOpOrigen || esRechazo(respuesta)) return undefined;
        return { ...cobro, numOpOrigen, numOpDestino, estado: 'E', estadoR: 'Efectivo' };
      },
    });
  }

  private async concluir(
    usuario: Usuario,
    clave: string,
    veredicto: Veredicto<Cobro>,
  ): Promise<Mensaje> {
    if (veredicto.tipo === 'hecha') {
      const pagado = veredicto.prueba;
      this.notas.set(clave, { tipo: 'sin marcar', pagado });
      const marca = await leer(this.compras.actualizarPagoLumira(usuario, pagado));
      if (juzgarOrden(marca, hechaSiDiceOK).tipo !== 'hecha') return pagadoSinMarcar(pagado);
      this.notas.delete(clave);
    }
    return contarFin(veredicto, finales);
  }
}

const claveDe = (usuario: Usuario, cobro: Cobro): string =>
  `${usuario.username} ${cobro.ibktrnTransfLumiraId}`;

/** Tells that a charge is no longer there to be paid. */
export function yaCerrado(cobro: Cobro): Mensaje | undefined {
  const estado = estadoDe(cobro);
  return estado === 'pagado' || estado === 'rechazado'
    ? errorHacia('compra', { Mensaje: `Este cobro ya fue ${estado}.` })
    : undefined;
}

/** The money moves as the charge says, which therefore must say what the member has confirmed. */
function esElConfirmado(cobro: Cobro, { cuenta, monto }: Pago): boolean {
  const otraCuenta =
    !!cobro.productoOrigen && String(cobro.productoOrigen).trim() !== cuenta.numeroProducto.trim();
  return !otraCuenta && Number(cobro.montoTransferir) === Number(monto);
}

const pagadoSinMarcar = ({ numOpOrigen }: Cobro): Mensaje => ({
  Tipo: 'Alerta',
  Titulo: 'Lo sentimos',
  Mensaje: `El pago salió de tu cuenta con el código ${numOpOrigen}, pero no pudimos avisarle al comercio.`,
  Datos: 'Confirma de nuevo la compra, sin cerrar la aplicación: no se te cobrará otra vez.',
});
