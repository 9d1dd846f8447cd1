/*
 * Lists the charges that the client has yet to pay and lets them reject one. Opening a charge
 * leads to the payment page. A rejection first looks up what is noted of an earlier payment, then
 * may ask the member, and only then sends the order, whose outcome comes back as a message.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { rechazado, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { bastaLaRespuesta, juzgarOrden } from '@app/commons/ordenes/veredicto';
import { leer } from '@app/commons/respuestas/lectura';
import { esNegativa } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaCobros, type ClaseDeCobros } from '@app/components/cobros/lista-cobros';
import { pedirCobros } from '@app/components/cobros/pedir-cobros';
import { Acento } from '@app/directives/acento';
import { CompraService } from '@app/services/cliente/transacciones/compra.service';
import type { Cobro } from '@app/services/transacciones/cobro';
import { PagoDeCobro, pagoEnDuda } from '../comun/pago-de-cobro';

const yaPagado = rechazado(
  'Ya pagaste este cobro. Ábrelo y confírmalo para avisarle al comercio: no se te cobrará otra vez.',
  'Alerta',
);

/** The charges that wait for the client to pay or to reject them. */
@Component({
  selector: 'page-pendiente-compra',
  imports: [ListaCobros],
  template: `
    <app-lista-cobros
      [clase]="clase"
      [lista]="lista"
      [eliminable]="true"
      [eliminando]="ordenes.activo()"
      (eliminar)="cancelarCobro($event)"
    />
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PendienteCompraPage {
  private readonly compras = inject(CompraService);
  private readonly pagos = inject(PagoDeCobro);
  private readonly mensajes = inject(MensajeService);
  private readonly dialogos = inject(Dialogos);
  private readonly ocupado = new Ocupado();
  private readonly usuario = socioActual();

  protected readonly ordenes = inject(Ordenes);
  /**
   * The two lists differ in their request and in omiteLaVacia, which is set here alone.
   */
  protected readonly lista = pedirCobros({
    carga: unMomento('Cargando datos.'),
    llamada: () => this.compras.listarTodasPendientes(this.usuario),
    omiteLaVacia: true,
  });
  /**
   * The payment page is handed the chosen charge under 'pendienteCompra', so both ends must keep
   * that name.
   */
  protected readonly clase: ClaseDeCobros = {
    titulo: 'Compras por pagar',
    encabezado: 'Compras por pagar',
    portal: 'compra',
    vacia: 'No hay compras para mostrar',
    nombre: (cobro) => cobro.nombreTitularDest,
    detalle: { pagina: 'pagocompra', parametro: 'pendienteCompra' },
  };

  constructor() {
    void this.lista.cargar();
  }

  /**
   * The note decides how far this gets. With 'sin marcar' the member reads yaPagado and nothing is
   * sent; with 'en duda' the order goes out only after a yes; with no such note it goes out
   * without a question.
   */
  protected cancelarCobro(cobro: Cobro): Promise<void> {
    return this.ocupado.correr(async () => {
      // Rejected once paid, the buyer would be out of the money and the merchant told that they never paid.
      const nota = this.pagos.notaDe(this.usuario, cobro);
      // Returning concluido keeps this run going until the message is done with, instead of ending
      // it as soon as the message appears.
      if (nota === 'sin marcar') return this.mensajes.mostrarMensaje(yaPagado).concluido;
      if (nota === 'en duda' && !(await this.advertir())) return;
      const carga = { Titulo: 'Eliminando Compra', Mensaje: 'Un momento por favor.' };
      // The request is made inside the callback, so nothing reaches the back end before Ordenes
      // runs it. The delete buttons follow the same service through ordenes.activo().
      await this.ordenes.ordenar(carga, () => this.rechazar(cobro));
    });
  }

  /**
   * Resolves to the member's answer; a false one ends the rejection with nothing sent.
   */
  private advertir(): Promise<boolean> {
    return this.dialogos.preguntar(`${pagoEnDuda} ¿Quieres eliminar el cobro de todos modos?`, {
      titulo: 'Lo sentimos',
    });
  }

  /**
   * Gives back the message to show and does not show it itself: Ordenes receives it as the result
   * of the order.
   */
  private async rechazar(cobro: Cobro): Promise<Mensaje> {
    const lectura = await leer(this.compras.cancelarCobro(this.usuario, cobro));
    // The answer is judged before it is told. A refusal is recognised by esNegativa, and for
    // success the answer itself is proof enough. When it stays unknown whether the order was
    // carried out, the text sends the member to the list to look, rather than claiming either
    // outcome.
    return contarFin(juzgarOrden(lectura, { prueba: bastaLaRespuesta, rechaza: esNegativa }), {
      pagina: 'compra',
      hecha: () => ({
        Titulo: 'Cancelación de compra',
        Mensaje: 'La compra se canceló exitosamente.',
      }),
      desconocida:
        'No recibimos respuesta y no sabemos si la compra se canceló. Míralo en "Compras por pagar".',
    });
  }
}
