/*
 * Offers the purchase lists and a scanning door; a scanned code is read as a sale and carried to
 * the page of pending payments.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { leerQrDeVenta } from '@app/components/cobros/codigos';
import { sinLector } from '@app/components/cobros/textos';
import { Portal } from '@app/components/mosaico/portal';
import { Escaner } from '@app/plataforma/escaner';
import { listasDeCompras } from '../comun/puertas';

/** Reads the QR code that a merchant shows, and leads on to pay it. */
@Component({
  selector: 'page-compraqr',
  imports: [Portal],
  template: `
    <app-portal titulo="Compras" encabezado="Compras" [puertas]="opciones" (abrir)="escanear()" />
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CompraqrPage {
  private readonly escaner = inject(Escaner);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly ocupado = new Ocupado();

  /**
   * The last door names no pagina, as it leads to no fixed page; scanning hangs on the portal's
   * abrir event.
   */
  protected readonly opciones: { texto: string; imagen: string; pagina?: string }[] = [
    ...listasDeCompras,
    { texto: 'Registrar Compra', imagen: 'icono_escanear_qr.svg' },
  ];

  protected escanear(): Promise<void> {
    return this.ocupado.correr(async () => {
      const escaneo = await this.escaner.escanear();
      // When scanning fails, the task lasts until the message is concluded.
      if (!escaneo.ok) return this.mensajes.mostrarMensaje(sinLector).concluido;
      // A scan that went well but brought no text ends quietly, with no message.
      if (!escaneo.texto) return;
      // Sent under pendienteCompra, the same key by which PagarCobro looks for its charge.
      const pendienteCompra = JSON.stringify(leerQrDeVenta(escaneo.texto));
      await this.navegacion.adelante('PendientesPorPagar', { pendienteCompra });
    });
  }
}
