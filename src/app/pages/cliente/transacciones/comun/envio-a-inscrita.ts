/*
 * Sends a transfer to an enrolled account and turns the answer into the message that the page
 * shows. The answer is read, then judged, and the verdict decides both whether the form is left
 * and which text is told. The page supplies the fee, the date row and, if it wishes, its own
 * failure message.
 */
import { inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { enPesos } from '@app/commons/dinero/mostrar-monto';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';
import type { OrdenTransferencia } from '@app/services/transferencias/registro-transferencia';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { contarTransferencia, juzgarTransferencia } from './fin-transferencia';
import { recibo } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';

interface Textos {
  /**
   * Printed on the receipt as handed in; the answer to the transfer is not consulted for it.
   */
  tarifa: number | string;
  /** The usual error when left out. */
  fallida?: (falla: Falla) => Mensaje;
  /** The row of the receipt that tells when. */
  filaFecha: (fecha: string) => [titulo: string, valor: string];
}

/** Sends money to an enrolled account, for a page that makes one of these as a field. */
export class EnvioAInscrita {
  private readonly config = inject(AppConfig).configuracion;
  private readonly navegacion = inject(Navegacion);
  /**
   * Made with the object, since these fields need an injection context, but asked only once the
   * answer is in: the member may have moved on in the meantime.
   */
  private readonly enPantalla = enPantalla();
  private readonly transferencias = inject(TransferenciaService);
  private readonly usuario = socioActual();

  /**
   * Shows nothing itself. The returned message is for the caller to pass on.
   */
  async ordenar(
    orden: OrdenTransferencia<CuentaInscrita>,
    { tarifa, fallida, filaFecha }: Textos,
  ): Promise<Mensaje> {
    const lectura = await leer(
      this.transferencias.guardarTransferenciaEntidades(this.usuario, orden),
    );
    // Judged once and used twice, so leaving the form and the text of the message cannot disagree.
    // Any verdict but 'hecha' leaves the form where it is.
    const fin = juzgarTransferencia(lectura);
    // The filled form goes before the receipt comes. Those who have left it lose no other page.
    if (fin.tipo === 'hecha' && this.enPantalla()) await this.navegacion.retroceder();
    // Reached only after the step back has finished, because that is awaited.
    return contarTransferencia(fin, {
      salida: 'home',
      noProcesada: { Mensaje: 'Su transferencia no se pudo procesar correctamente.' },
      fallida,
      // Amounts and the reference come from the answer, not from the form. The fallbacks keep
      // 'undefined' off the receipt: a numOpOrigen of 123 prints as '123', a missing one as an
      // empty text.
      hecha: ({ productoDest = '', montoTransferir, fechaTransferencia, numOpOrigen }) => ({
        Titulo: '¡Transacción Exitosa!',
        Mensaje: 'El envío de plata se realizo de forma exitosa.',
        Lista: recibo(this.config, [
          ['Transacción: ', `Envío de plata a número ${productoDest}`],
          ['Plata enviada: ', enPesos(montoTransferir)],
          ['Tarifa: ', enPesos(tarifa)],
          filaFecha(String(fechaTransferencia ?? '')),
          ['Número referencia: ', String(numOpOrigen ?? '')],
        ]),
      }),
    });
  }
}
