/*
 * Lists the movements of the chosen line, opens one in place of the list and lets its number of
 * instalments be changed. The signal movimiento decides what is open, and cuotas holds a choice
 * not yet sent. actualizarCuotas sends that choice and, once accepted, swaps the movement for an
 * altered copy in both the list and the open view. Movements are compared by identity, so the copy
 * has to be the same object everywhere.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Consola } from '@app/commons/consola/consola';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { Ficha } from '@app/components/ficha/ficha';
import { PorTandas } from '@app/components/por-tandas/por-tandas';
import { Acento } from '@app/directives/acento';
import { UsuarioModel } from '@app/models/usuario.model';
import type { MovimientoDax } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';
import { FilaMovimiento } from '../comun/fila-movimiento';
import { movimientosDeLinea } from '../comun/movimientos-de-linea';
import { Saludo } from '../comun/saludo';
import { contarCambio, crearListaCuotas, filasDe, juzgarCambio } from './plazo';

const actualizando = danosUnMomento('Estamos actualizando la información del movimiento.');

/** What moved on a branded credit line. A charge can be spread over other instalments. */
@Component({
  selector: 'app-movimientos-tarjeta-dax',
  imports: [
    ElegirOpcion,
    EstadoLista,
    Ficha,
    FilaMovimiento,
    IonButton,
    IonContent,
    PorTandas,
    Saludo,
  ],
  templateUrl: './movimientos-tarjeta-dax.component.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MovimientosTarjetaDaxComponent {
  private readonly servicio = inject(TarjetasCreditoService);
  private readonly usuario = socioActual();
  /** The back end does not answer a change with the new monthly instalment. */
  private readonly cambiados = new WeakSet<MovimientoDax>();
  protected readonly ordenes = inject(Ordenes);

  /**
   * Has to be in UsuarioModel before this page is created; the list and the choices below are
   * built from it.
   */
  protected readonly linea = inject(UsuarioModel).getTrjCreditoDax()!;
  protected readonly movimientos = movimientosDeLinea(this.linea);
  /** The one that is open, in the place of the list. */
  protected readonly movimiento = signal<MovimientoDax | undefined>(undefined);
  protected readonly modificarPlazo = signal(false);
  /**
   * A line with a term of 3 offers 1, 2 and 3; one without a term offers nothing.
   */
  protected readonly listaCuotas = crearListaCuotas(this.linea);
  /**
   * Undefined means that no count has been chosen yet.
   */
  protected readonly cuotas = signal<number | undefined>(undefined);
  /** Shows a chosen count at once. The movement itself takes it only when the back end has. */
  protected readonly filas = computed(() => {
    const movimiento = this.movimiento();
    // Works on a copy: with a term of 12 and 6 chosen, the rows show 6, with the pending
    // instalments recounted, while the movement keeps 12.
    return movimiento ? filasDe({ ...movimiento, plazo: this.cuotas() ?? movimiento.plazo }) : [];
  });
  /**
   * True when the monthly instalment shown belongs to the earlier term: a count is chosen but not
   * sent, or the movement was changed here. The WeakSet is no signal, so this is recomputed only
   * when cuotas or movimiento changes.
   */
  protected readonly cuotaAnterior = computed(() => {
    const movimiento = this.movimiento();
    return !!this.cuotas() || (!!movimiento && this.cambiados.has(movimiento));
  });
  protected readonly textoCuotas = (cuotas: number) => `${cuotas} - Cuotas`;

  constructor() {
    inject(Consola).Debug('Línea elegida', this.linea);
    void this.movimientos.cargar();
  }

  /**
   * Runs on each entry, also when Ionic kept the page alive, so the member starts from the list.
   */
  ionViewWillEnter(): void {
    this.VoverALista();
  }

  protected mostrarDetallesMovimiento(movimiento: MovimientoDax): void {
    // Clears a count chosen for another movement, which would otherwise show up in this one's
    // rows.
    this.cerrarPlazo();
    this.movimiento.set(movimiento);
  }

  protected cambiarPlazo(): void {
    this.modificarPlazo.set(true);
  }

  protected async actualizarCuotas(movimiento: MovimientoDax): Promise<void> {
    // Read before cerrarPlazo below clears the signal.
    const plazo = this.cuotas();
    if (!plazo) return;
    // A copy, so the original keeps its term if the change is not accepted.
    const cambiado = { ...movimiento, plazo };
    await this.ordenes.ordenar(actualizando, async () => {
      // Closes the chooser before the call; while waiting, the rows show the old term again.
      this.cerrarPlazo();
      const veredicto = juzgarCambio(
        await leer(
          this.servicio.cambiarPlazoCuotasTrjCreditoDax(this.usuario, this.linea, cambiado),
        ),
      );
      if (veredicto.tipo === 'hecha') {
        // Marks the copy, not the original, because the copy is what the list and the open view
        // hold from here on.
        this.cambiados.add(cambiado);
        this.movimientos.reemplazar(movimiento, cambiado);
        // The open movement may have changed during the wait, so it is replaced only if it is
        // still the one that was sent.
        this.movimiento.update((abierto) => (abierto === movimiento ? cambiado : abierto));
      }
      return contarCambio(veredicto);
    });
  }

  protected VoverALista(): void {
    this.movimiento.set(undefined);
  }

  /**
   * Hides the chooser and drops the choice together, so that an unsent count does not outlive it.
   */
  private cerrarPlazo(): void {
    this.modificarPlazo.set(false);
    this.cuotas.set(undefined);
  }
}
