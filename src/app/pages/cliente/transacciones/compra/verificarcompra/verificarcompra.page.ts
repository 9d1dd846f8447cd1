/*
 * Shows the receipt of one purchase, taken from the record that the list of paid purchases hands
 * over. The fee is asked for on opening, and the rows are filled in once that reading succeeds.
 * Without a usable record nothing is asked.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import type { Datos } from '@app/commons/datos';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { leerCotizacion } from '@app/commons/ordenes/cotizador';
import { Consultas } from '@app/commons/respuestas/consultas';
import { ComprobanteCobro, type ClaseDeComprobante } from '@app/components/cobros/comprobante';
import { filasTarifa } from '@app/components/cobros/tarifa';
import { unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import { filasCompra } from '@app/components/cobros/textos';
import { Acento } from '@app/directives/acento';
import { GirosService } from '@app/services/cliente/giros.service';
import { estadoDe, type Cobro } from '@app/services/transacciones/cobro';
import { socioActual } from '@app/commons/sesion/socio-actual';

/**
 * A rejected charge gets an empty text, the same as one whose state is not known, so its row stays
 * with nothing beside it.
 */
const estados = { pagado: 'Exitosa', pendiente: 'Pendiente', rechazado: '' };

/** The buyer's receipt. A charge does not keep its fee, so that is quoted anew. */
@Component({
  selector: 'page-verificarcompra',
  imports: [ComprobanteCobro],
  template:
    '<app-comprobante-cobro [clase]="clase" [codigo]="cobro?.numOpOrigen" [datos]="datos()" />',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class VerificarcompraPage {
  private readonly giros = inject(GirosService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly clase: ClaseDeComprobante = {
    titulo: 'Verificacion Compra',
    encabezado: 'Comprobante de compra',
    portal: 'compra',
    nombreCodigo: 'Código Transacción:',
    lado: 180,
  };
  /**
   * The amount is the one field asked for without a question mark. consultarTarifa leans on that
   * when it asserts that montoTransferir is there.
   */
  protected readonly cobro = registroRecibido<Cobro>(
    'consultaProducto',
    { montoTransferir: 'valor', numOpOrigen: 'valor?', nombreTitularDest: 'valor?' },
    {
      pagina: 'compra',
      texto: 'No encontramos la compra. Elígela de nuevo en "Compras realizadas".',
    },
  );
  /**
   * Stays empty until the fee has been read; the transaction code does not wait for it, since the
   * template takes it straight from the charge.
   */
  protected readonly datos = signal<Datos>([]);

  constructor() {
    if (this.cobro) void this.consultarTarifa(this.cobro);
  }

  /**
   * The amount of the charge goes out as montoGiro, so a purchase of 50000 is quoted for 50000.
   */
  private async consultarTarifa(cobro: Cobro): Promise<void> {
    const lectura = await this.consultas.leer(
      unMomento('Cargando datos.'),
      this.giros.consultar_ComisionCorresponsalGenerarCompra(
        { montoGiro: cobro.montoTransferir! },
        this.usuario,
      ),
    );
    const { comision, aviso } = leerCotizacion(lectura);
    // Comes before the check below, so that a failed reading can still be explained to the member.
    if (aviso) this.mensajes.mostrarMensaje(aviso);
    // After a failed reading no rows are set at all, not even those that the charge alone could
    // fill.
    if (!lectura.ok) return;
    const estado = estadoDe(cobro);
    // All rows are set at once, so the receipt never shows half of them. A charge whose state is
    // 'pagado' ends with 'Exitosa'.
    this.datos.set([
      ['Comercio:', cobro.nombreTitularDest ?? ''],
      ...filasCompra(cobro),
      ...filasTarifa(comision),
      ['Estado de la compra:', estado ? estados[estado] : ''],
    ]);
  }
}
