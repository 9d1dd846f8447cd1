import { Component, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import type { Observable } from 'rxjs';
import type { Mensaje } from '../../../../commons/mensajemodal/mensaje';
import { Navegacion } from '../../../../commons/navegacion/navegacion.service';
import { Ocupado } from '../../../../commons/sesion/ocupado';
import { ElegirMonto } from '../../../../components/campo-monto/elegir-monto';
import type { Decimales } from '../../../../components/campo-monto/mascara-monto';
import { montoAEnviar } from '../../../../components/campo-monto/monto-a-enviar';
import { DatosConfirmar } from '../../../../components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '../../../../components/elegir-opcion/elegir-opcion';
import { Enviar } from '../../../../directives/enviar';
import type { Comision, RespuestaComision } from '../../../../services/cliente/giros.service';
import type { CuentaOrigen } from '../../../../services/transferencias/cuentas';
import type { OrdenTransferencia } from '../../../../services/transferencias/registro-transferencia';
import { Cotizador } from './cotizador';
import { MovimientoDinero } from './movimiento-dinero';

/** What was quoted, is shown to be confirmed, and is sent exactly so. */
export interface OrdenCotizada<Destino> extends OrdenTransferencia<Destino> {
  comision: Comision;
}

/** In what the screens differ that send money to somebody. */
export interface Envio<Destino> {
  titulo: string;
  campoOrigen: string;
  textoOrigen: (cuenta: CuentaOrigen) => string;
  campoMonto: string;
  decimales: Decimales;
  cotizar: (orden: OrdenTransferencia<Destino>) => Observable<RespuestaComision>;
  datosConfirmar: (orden: OrdenCotizada<Destino>) => [nombre: string, valor: string][];
  /** Sends the money, and gives the message that tells how it ended. */
  ordenar: (orden: OrdenCotizada<Destino>) => Promise<Mensaje>;
}

/**
 * Sends money in two presses: the first asks what it costs, the second has the member confirm. The page
 * puts in who receives it, and between the fields what belongs to the destination.
 */
@Component({
  selector: 'app-enviar-plata',
  imports: [DatosConfirmar, ElegirMonto, ElegirOpcion, Enviar, IonButton],
  templateUrl: './enviar-plata.html',
})
export class EnviarPlata<Destino> {
  private readonly navegacion = inject(Navegacion);
  private readonly cotizador = new Cotizador();
  protected readonly dinero = inject(MovimientoDinero);

  readonly envio = input.required<Envio<Destino>>();
  readonly origenes = input.required<CuentaOrigen[]>();
  readonly destino = input.required<Destino | undefined>();

  protected readonly ocupado = new Ocupado();
  protected readonly selectCuentaOrigen = signal<CuentaOrigen | undefined>(undefined);
  protected readonly monto = signal('');
  /** Absent until everything is filled in. */
  private readonly orden = computed<OrdenTransferencia<Destino> | undefined>(() => {
    const origen = this.selectCuentaOrigen();
    const destino = this.destino();
    const monto = montoAEnviar(this.monto());
    return origen && destino && monto ? { origen, destino, monto } : undefined;
  });
  private readonly cotizada = signal<OrdenCotizada<Destino> | undefined>(undefined);

  protected readonly datos = computed(() => {
    const cotizada = this.cotizada();
    return cotizada && this.envio().datosConfirmar(cotizada);
  });
  protected readonly puedeContinuar = computed(
    () => !!this.orden() && !this.ocupado.activo() && !this.dinero.activo(),
  );

  protected verificarContinuar(): Promise<void> {
    const cotizada = this.cotizada();
    return cotizada ? this.realizarTransaccion(cotizada) : this.consultarTarifa();
  }

  protected editarformulario(): void {
    this.cotizada.set(undefined);
  }

  protected cancelar(): void {
    void this.navegacion.raiz('transferenciaPage');
  }

  private consultarTarifa(): Promise<void> {
    return this.ocupado.correr(async () => {
      const orden = this.orden();
      if (!orden) return;
      const comision = await this.cotizador.cotizar(this.envio().cotizar(orden));
      if (comision) this.cotizada.set({ ...orden, comision });
    });
  }

  private realizarTransaccion(orden: OrdenCotizada<Destino>): Promise<void> {
    const { titulo, ordenar } = this.envio();
    return this.dinero.mover({
      confirmacion: { titulo },
      sinIntentos: 'transferenciaPage',
      ordenar: () => ordenar(orden),
    });
  }
}
