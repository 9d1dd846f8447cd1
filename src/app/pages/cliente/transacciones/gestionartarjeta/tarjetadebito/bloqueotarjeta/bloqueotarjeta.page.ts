/*
 * Lets the member choose a debit card, a type of block and a reason, then sends the block as an
 * order and tells how it ended. The cards are loaded first and the reasons only if there are any
 * cards. The choices live in signals: the type filters the reasons on offer, and changing it
 * clears the reason chosen. No block is sent until all three are set.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  linkedSignal,
  signal,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { TarjetaService, type TarjetaDebito } from '@app/services/transacciones/tarjeta.service';
import {
  AdreflistService,
  type MotivoBloqueo,
} from '@app/services/transferencias/adreflist.service';
import { buscandoTarjetas, contarBloqueo, numeroDe } from '../bloqueos';
import { DosToques } from '../dos-toques';
import { tiposBloqueo, type TipoBloqueo } from './tipos-bloqueo';

/** Blocks one of the member's debit cards, for a while or for good. */
@Component({
  selector: 'app-bloqueotarjeta',
  imports: [DosToques, ElegirOpcion, EstadoLista, HeaderComponent, IonContent],
  templateUrl: './bloqueotarjeta.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class BloqueotarjetaPage {
  private readonly servicio = inject(TarjetaService);
  private readonly referencias = inject(AdreflistService);
  private readonly mensajes = inject(MensajeService);
  private readonly ordenes = inject(Ordenes);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  /** Absent until the back end has told them. */
  private readonly listaMotivos = signal<MotivoBloqueo[] | undefined>(undefined);

  protected readonly ocupado = new Ocupado();
  protected readonly tarjetas = new ListaConsultada<TarjetaDebito>({
    carga: buscandoTarjetas,
    // Reads servicio and usuario when it is called, not when the field is set up.
    llamada: () => this.servicio.listarTarjetas(this.usuario),
    sinFilas: 'No se encontraron tarjetas',
    salida: 'tarjetadebito',
  });
  protected readonly tipos = tiposBloqueo;
  /**
   * Empty while no type is chosen or the reasons have not arrived. With the type Temporal only
   * "Voluntario" remains, and with Definitivo everything else.
   */
  protected readonly motivos = computed(() =>
    (this.listaMotivos() ?? []).filter((motivo) => this.tipo()?.admite(motivo)),
  );
  /**
   * True only when a type is chosen, the reasons have arrived and none of them fits. An absent
   * list does not count, so nothing is declared missing while it is still loading.
   */
  protected readonly sinMotivos = computed(
    () => !!this.tipo() && !!this.listaMotivos() && !this.motivos().length,
  );

  protected readonly tarjeta = signal<TarjetaDebito | undefined>(undefined);
  protected readonly tipo = signal<TipoBloqueo | undefined>(undefined);
  /** No reason fits both types, so another type starts without one. */
  protected readonly motivo = linkedSignal({
    source: this.tipo,
    // The value of the source is ignored: its change alone runs this again and clears the choice.
    // Between changes the signal can be set like any other.
    computation: (): MotivoBloqueo | undefined => undefined,
  });
  protected readonly confirmar = signal(false);

  protected readonly numeroDe = numeroDe;
  protected readonly nombreDe = ({ name }: TipoBloqueo) => name;
  protected readonly descripcionDe = ({ description }: MotivoBloqueo) => description;

  constructor() {
    void this.listar();
  }

  /** A stolen card can't wait for another order to end. */
  protected async bloquearTarjeta(): Promise<void> {
    // Taken once, before anything is awaited, so the call and the closing message speak of the
    // same choices even if the signals change meanwhile.
    const [tarjeta, tipo, motivo] = [this.tarjeta(), this.tipo(), this.motivo()];
    if (!tarjeta || !tipo || !motivo) return;
    // The answer is awaited inside the order, which therefore ends only when contarBloqueo has a
    // message to give. For the type Temporal a success reads "La tarjeta se ha bloqueado de forma
    // temporal."
    await this.ocupado.correr(() =>
      this.ordenes.ordenarSinTurno(validando, async () =>
        contarBloqueo(
          await leer(this.servicio.bloquearTarjeta(this.usuario, tarjeta, motivo, tipo)),
          {
            hecha: {
              Titulo: 'Tarjeta bloqueada',
              Mensaje: `La tarjeta se ha bloqueado de forma ${tipo.forma}.`,
            },
            estado: 'bloqueada',
            salida: 'tarjetadebito',
          },
        ),
      ),
    );
  }

  /**
   * Loads the cards and then the reasons, one after the other, because the second call depends on
   * what the first one found.
   */
  private async listar(): Promise<void> {
    await this.tarjetas.cargar();
    // Without cards there is nothing to block, so the reasons are not asked for.
    if (!this.tarjetas.elementos().length) return;
    const motivos = leerListado(
      await this.consultas.leerEnSilencio(this.referencias.listarMotivos(this.usuario)),
    );
    // When no list can be read, listaMotivos stays undefined, so sinMotivos stays false and this
    // message alone tells of it.
    if (motivos.ok) this.listaMotivos.set(motivos.lista);
    else this.mensajes.mostrarMensaje(sinListaHacia('tarjetadebito', motivos));
  }
}
