/*
 * Lists the terminal's pending sales and cancels the one the merchant picks. The list is loaded at
 * construction. A cancellation runs in two steps, a fresh read of that sale and then the deletion,
 * and what the read says decides whether the second happens. Messages go through one method, whose
 * promise is awaited, so the busy state that the list receives covers the message too.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { cargandoInformacion, fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { hechaSiDiceOK, juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaCobros, type ClaseDeCobros } from '@app/components/cobros/lista-cobros';
import { pedirCobros } from '@app/components/cobros/pedir-cobros';
import { Acento } from '@app/directives/acento';
import { DatafonoModel } from '@app/models/datafono.model';
import { estadoDe, type Cobro } from '@app/services/transacciones/cobro';
import { VentaService } from '@app/services/transacciones/venta.service';
import { listaDeVentas } from '../comun/lista-ventas';

const inicio = 'ProductolumiraPage';
/**
 * Used when the sale can't be read again; sinBorrar serves once the deletion itself has been
 * tried.
 */
const sinReleer = 'No es posible eliminar la Compra, revisa la información e inténtalo nuevamente.';
const sinBorrar = 'No es posible eliminar la compra, revisa la información e inténtalo nuevamente.';

/** The terminal's sales that wait for their buyer, which the merchant may call off. */
@Component({
  selector: 'page-consultarventapendiente',
  imports: [ListaCobros],
  template: `
    <app-lista-cobros
      [clase]="clase"
      [lista]="lista"
      [eliminable]="true"
      [eliminando]="ocupado.activo()"
      (eliminar)="cancelarCobro($event)"
    >
      <p><strong>Ventas</strong><strong>Cancelar</strong></p>
    </app-lista-cobros>
  `,
  styles: `
    p {
      display: flex;
      justify-content: space-between;
      margin: 16px 20px 4px;
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConsultarventapendientePage {
  private readonly ventas = inject(VentaService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  /**
   * Tells, at the moment it is called, whether this page is the one on screen; validarError asks
   * it after a request, when the merchant may have left.
   */
  private readonly enPantalla = enPantalla();
  private readonly usuario = socioActual();
  /**
   * Read once at construction. The page takes a terminal as given and has no branch for its
   * absence.
   */
  private readonly datafono = inject(DatafonoModel).getObjDatafono()!;
  /**
   * A required view query can't be read until the template has been rendered, so it is used in the
   * cancel handler and not in the constructor.
   */
  private readonly vista = viewChild.required(ListaCobros);

  protected readonly ocupado = new Ocupado();
  protected readonly lista = pedirCobros({
    carga: cargandoInformacion,
    // A function and not a started request, so the call is made when the list is loaded.
    llamada: () => this.ventas.listarTodasPendientes(this.usuario, this.datafono),
    omiteLaVacia: true,
  });
  protected readonly clase: ClaseDeCobros = {
    ...listaDeVentas,
    titulo: 'VENTAS PENDIENTES',
    encabezado: 'Listado ventas pendientes por cobrar',
  };

  constructor() {
    void this.lista.cargar();
  }

  /** The buyer may have paid since the list was read, so the sale is read again first. */
  protected cancelarCobro(listado: Cobro): Promise<void> {
    return this.ocupado.correr(async () => {
      const lectura = await leer(this.ventas.listar(this.usuario, listado));
      // A failed request may take the merchant back to the sales portal; the refusals below leave
      // the page in place until their message is shown.
      if (!lectura.ok) return this.validarError(lectura.falla, sinReleer);
      const releido = leerListado(lectura);
      if (!releido.ok) return this.contar(releido.aviso);
      // The answer is a list, of which the first entry is taken as the sale in question. An empty
      // list leaves cobro undefined and is told as a failure to cancel.
      const [cobro] = releido.lista;
      if (!cobro) return this.contar(rechazado(sinReleer));
      // Done before the state is examined, so the list already shows the sale as it is now,
      // whether it turns out pending or paid.
      this.vista().mostrarSolo(cobro);
      // Deletion gets the sale as just read, not the listed copy, which may be out of date.
      if (estadoDe(cobro) === 'pendiente') return this.ejecutarBorrado(cobro);
      if (estadoDe(cobro) === 'pagado') {
        const Mensaje = 'El pago ya se realizo, no es posible cancelar la compra.';
        return this.contar(errorHacia(inicio, { Mensaje }));
      }
    });
  }

  /**
   * Runs after cancelarCobro has found the sale pending. The answer is judged as done, refused,
   * failed or unknown, and each has its own text.
   */
  private async ejecutarBorrado(cobro: Cobro): Promise<void> {
    const lectura = await leer(this.ventas.cancelarCobro(this.usuario, cobro));
    const veredicto = juzgarOrden(lectura, hechaSiDiceOK);
    // A plain failure is taken out first, because it may also leave the page; the other verdicts
    // are worded by contarFin.
    if (veredicto.tipo === 'fallida') return this.validarError(veredicto.falla, sinBorrar);
    return this.contar(
      contarFin(veredicto, {
        pagina: inicio,
        hecha: () => ({ Titulo: ' ', Mensaje: 'El cobro se elimino correctamente.' }),
        desconocida:
          'No recibimos respuesta y no sabemos si el cobro se eliminó. Míralo en "Ventas pendientes por cobrar".',
        // A refusal by the back end gets the same fixed sentence as a failed request, but leads to
        // the merchant's home.
        rechazada: () => errorHacia(inicio, { Mensaje: sinBorrar }),
      }),
    );
  }

  private async validarError(falla: Falla, texto: string): Promise<void> {
    // Going back from a page that is no longer shown would pull the merchant away from wherever
    // they are now. The wait puts the message after the move.
    if (this.enPantalla()) await this.navegacion.atras('ventaPage');
    // The title comes after the spread so that it replaces the one from fallo, while the rest of
    // that message is kept.
    return this.contar({ ...fallo(falla), Titulo: `Lo sentimos ${texto}` });
  }

  /** Over whatever page the merchant has gone to. */
  private contar(mensaje: Mensaje): Promise<void> {
    // Returning concluido, and not the opened message, is what makes the callers wait for its end.
    return this.mensajes.mostrarMensaje(mensaje, { cierre: 'tras leer' }).concluido;
  }
}
