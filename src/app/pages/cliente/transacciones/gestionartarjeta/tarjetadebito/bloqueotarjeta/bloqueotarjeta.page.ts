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
import { contarOrden } from '@app/commons/ordenes/fin-orden';
import { errorHacia, listaSinLeer } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerLista } from '@app/commons/respuestas/respuesta';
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
import { buscandoTarjetas, numeroDe } from '../bloqueos';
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

  protected readonly tarjetas = new ListaConsultada<TarjetaDebito>({
    carga: buscandoTarjetas,
    llamada: () => this.servicio.listarTarjetas(this.usuario),
    noHay: ({ error }) => error === 'No se encontraron tarjetas',
    fallida: (falla) => listaSinLeer('tarjetadebito', falla),
  });
  protected readonly tipos = tiposBloqueo;
  protected readonly motivos = computed(() =>
    (this.listaMotivos() ?? []).filter((motivo) => this.tipo()?.admite(motivo)),
  );
  protected readonly sinMotivos = computed(
    () => !!this.tipo() && !!this.listaMotivos() && !this.motivos().length,
  );

  protected readonly tarjeta = signal<TarjetaDebito | undefined>(undefined);
  protected readonly tipo = signal<TipoBloqueo | undefined>(undefined);
  /** No reason fits both types, so another type starts without one. */
  protected readonly motivo = linkedSignal({
    source: this.tipo,
    computation: (): MotivoBloqueo | undefined => undefined,
  });
  protected readonly confirmar = signal(false);

  protected readonly numeroDe = numeroDe;
  protected readonly nombreDe = ({ name }: TipoBloqueo) => name;
  protected readonly descripcionDe = ({ description }: MotivoBloqueo) => description;

  constructor() {
    void this.listar();
  }

  protected async bloquearTarjeta(): Promise<void> {
    const [tarjeta, tipo, motivo] = [this.tarjeta(), this.tipo(), this.motivo()];
    if (!tarjeta || !tipo || !motivo) return;
    await this.ordenes.ordenar(validando, async () =>
      contarOrden(await leer(this.servicio.bloquearTarjeta(this.usuario, tarjeta, motivo, tipo)), {
        pagina: 'producto',
        hecha: {
          Titulo: 'Tarjeta bloqueada',
          Mensaje: `La tarjeta se ha bloqueado de forma ${tipo.forma}.`,
        },
        desconocida:
          'No recibimos respuesta y no sabemos si la tarjeta quedó bloqueada. Míralo en "Historial de tarjetas".',
        fallida: (falla) => errorHacia('tarjetadebito', { Error: falla }),
      }),
    );
  }

  private async listar(): Promise<void> {
    await this.tarjetas.cargar();
    if (!this.tarjetas.elementos().length) return;
    const lectura = await this.consultas.leerEnSilencio(
      this.referencias.listarMotivos(this.usuario),
    );
    if (lectura.ok) this.listaMotivos.set(leerLista(lectura.valor) ?? []);
    else this.mensajes.mostrarMensaje(listaSinLeer('tarjetadebito', lectura.falla));
  }
}
