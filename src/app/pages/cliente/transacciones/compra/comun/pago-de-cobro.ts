import { inject, Injectable } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { leerComprobante, resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import { leer, type Lectura } from '@app/commons/respuestas/lectura';
import { esRechazo, textoRechazo, type Respuesta } from '@app/commons/respuestas/respuesta';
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

const compraExitosa: Mensaje = {
  Tipo: 'Confirmacion',
  Titulo: '¡Compra Exitosa!',
  Mensaje: 'La compra se realizó correctamente, no olvides solicitar el comprobante al vendedor.',
  MetodoNavegacion: 'root',
  NavegarPagina: 'CompraQR',
};

const noEsPosible = rechazado(
  'No es posible realizar la Compra, verifica la información ingresada e inténtalo de nuevo.',
);

/**
 * Pays a charge in the back end's four steps: name the account, read the charge again, move the money,
 * and mark the charge as paid.
 */
@Injectable({ providedIn: 'root' })
export class PagoDeCobro {
  private readonly compras = inject(CompraService);
  private readonly transferencias = inject(TransferenciaService);
  /**
   * Charges whose money has moved but which the back end still has as pending, by buyer and key.
   * Paying one of them again only marks it.
   */
  private readonly sinMarcar = new Map<string, Cobro>();

  /** Its money has moved, although the back end still lists it as pending. */
  estaSinMarcar(usuario: Usuario, cobro: Cobro): boolean {
    return this.sinMarcar.has(claveDe(usuario, cobro));
  }

  /** Gives the message that tells how it ended. */
  async pagar(usuario: Usuario, pago: Pago): Promise<Mensaje> {
    const clave = claveDe(usuario, pago.cobro);
    let pagado = this.sinMarcar.get(clave);
    if (!pagado) {
      const fin = await this.transferir(usuario, pago);
      if ('aviso' in fin) return fin.aviso;
      pagado = fin.pagado;
      this.sinMarcar.set(clave, pagado);
    }
    const marca = await leer(this.compras.actualizarPagoLumira(usuario, pagado));
    if (!marca.ok || marca.valor?.resultado !== 'OK') return pagadoSinMarcar(pagado);
    this.sinMarcar.delete(clave);
    return compraExitosa;
  }

  private async transferir(
    usuario: Usuario,
    pago: Pago,
  ): Promise<{ pagado: Cobro } | { aviso: Mensaje }> {
    const origen = await leer(this.compras.registrarPagoL(usuario, pago.cuenta, pago.cobro));
    if (!origen.ok) return { aviso: { ...fallo(origen.falla), Tipo: 'Alerta' } };

    const relectura = await leer(this.compras.consultarCompra(usuario, pago.cobro));
    if (!relectura.ok) return { aviso: fallo(relectura.falla) };
    const releido = relectura.valor?.objetoVO;
    if (!releido) return { aviso: noEsPosible };
    const aviso = reparo(releido, pago);
    if (aviso) return { aviso };

    const cobro = pago.aTransferir(releido);
    const lectura = await leer(this.transferencias.guardarTransferenciaLumira(usuario, cobro));
    const { numOpOrigen, numOpDestino } = leerComprobante(lectura, (r) => r.objetoVO) ?? {};
    if (!numOpOrigen) return { aviso: sinTransferir(lectura) };
    return { pagado: { ...cobro, numOpOrigen, numOpDestino, estado: 'E', estadoR: 'Efectivo' } };
  }
}

const claveDe = (usuario: Usuario, cobro: Cobro): string =>
  `${usuario.username} ${cobro.ibktrnTransfLumiraId}`;

/** The money moves as the charge says, which therefore must say what the member has confirmed. */
function reparo(cobro: Cobro, { cuenta, monto }: Pago): Mensaje | undefined {
  const estado = estadoDe(cobro);
  if (estado === 'pagado' || estado === 'rechazado') {
    return errorHacia('compra', { Mensaje: `Este cobro ya fue ${estado}.` });
  }
  const otraCuenta =
    !!cobro.productoOrigen && String(cobro.productoOrigen).trim() !== cuenta.numeroProducto.trim();
  return otraCuenta || Number(cobro.montoTransferir) !== Number(monto) ? noEsPosible : undefined;
}

/** After a refusal the member may try again here; after a doubt they must look first. */
function sinTransferir(lectura: Lectura<Respuesta | null>): Mensaje {
  if (!lectura.ok && !resultadoDesconocido(lectura.falla)) {
    return { ...fallo(lectura.falla), Tipo: 'Alerta' };
  }
  if (lectura.ok && lectura.valor && esRechazo(lectura.valor)) {
    return rechazado(textoRechazo(lectura.valor), 'Alerta');
  }
  return errorHacia('compra', {
    Tipo: 'Alerta',
    Mensaje:
      'No recibimos respuesta y no sabemos si el pago se realizó. Antes de repetirlo, búscalo en los movimientos de tu cuenta, en "Productos".',
  });
}

const pagadoSinMarcar = ({ numOpOrigen }: Cobro): Mensaje => ({
  Tipo: 'Alerta',
  Titulo: 'Lo sentimos',
  Mensaje: `El pago salió de tu cuenta con el código ${numOpOrigen}, pero no pudimos avisarle al comercio.`,
  Datos: 'Confirma de nuevo la compra, sin cerrar la aplicación: no se te cobrará otra vez.',
});
