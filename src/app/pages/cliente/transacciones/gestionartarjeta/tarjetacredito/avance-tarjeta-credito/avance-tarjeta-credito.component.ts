/*
 * Lets a member draw cash from a credit card into one of their accounts. When a card has been
 * received, the page loads the accounts that can take the money. Each field writes to its own
 * signal, and a computed value turns them all into an advance, or into undefined while something
 * is missing or wrong. Accepting sends that advance, judges the answer and shows a message that
 * takes the card along.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Valor } from '@app/directives/valor';
import type {
  CuentaDeAvance,
  TarjetaCredito,
} from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';
import { avisoDeTarjeta } from '../comun/fallo-de-tarjeta';
import { contarOperacion, juzgarOperacion } from '../comun/fin-operacion';
import { meses } from '../comun/meses';
import { conTarjeta, paginaLista, tarjetaRecibida } from '../comun/tarjeta-recibida';
import { largoCodigo, leerAvance, sonCuotas, textosAvance } from './avance';

/** Takes cash from a credit card into one of the member's accounts. */
@Component({
  selector: 'app-avance-tarjeta-credito',
  imports: [
    CampoMonto,
    ElegirOpcion,
    EstadoLista,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    IonTextarea,
    Valor,
  ],
  templateUrl: './avance-tarjeta-credito.component.html',
  styles: 'app-elegir-opcion { min-width: 0; } #vencimiento { margin-bottom: 4px; }',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AvanceTarjetaCreditoComponent {
  private readonly servicio = inject(TarjetasCreditoService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  /**
   * May be missing, in which case no accounts are loaded. The accepting method takes the card as a
   * parameter, so its caller must have one.
   */
  protected readonly tarjeta = tarjetaRecibida('dataTrjCredito');
  protected readonly meses = meses;
  /**
   * The years offered for the card's expiry: this one and the eleven after it. Opened in 2030, the
   * page lists 2030 to 2041.
   */
  protected readonly anios = Array.from({ length: 12 }, (_, mas) => new Date().getFullYear() + mas);
  protected readonly destinos = new ListaConsultada<CuentaDeAvance>({
    carga: danosUnMomento('Cargando información'),
    // Passed as a function, so that building the list asks the service for nothing; the
    // constructor decides whether it is loaded.
    llamada: () => this.servicio.getListaCuentasDestinoTipoAv(this.usuario),
    aviso: avisoDeTarjeta,
  });

  protected readonly monto = signal('');
  /**
   * Kept as text, as typed. It becomes a number when the advance is built, after its form has been
   * checked.
   */
  protected readonly numCuotas = signal('');
  protected readonly mes = signal<string | undefined>(undefined);
  protected readonly anio = signal<number | undefined>(undefined);
  protected readonly codigoSeguridad = signal('');
  protected readonly destino = signal<CuentaDeAvance | undefined>(undefined);
  protected readonly observaciones = signal('');
  /**
   * Reads every field's signal on each run, so a change to any of them gives a fresh result. The
   * rules themselves are in leerAvance, which knows nothing of signals and can be tested without
   * the page.
   */
  protected readonly avance = computed(() =>
    leerAvance({
      monto: this.monto(),
      numCuotas: this.numCuotas(),
      mes: this.mes(),
      anio: this.anio(),
      codigoSeguridad: this.codigoSeguridad(),
      destino: this.destino(),
      observaciones: this.observaciones(),
    }),
  );

  /**
   * A template can reach just the members of its component, so the imported constant and the check
   * below are repeated as fields.
   */
  protected readonly largoCodigo = largoCodigo;
  protected readonly sonCuotas = sonCuotas;
  /**
   * An account without a description is shown as empty text.
   */
  protected readonly nombreDe = ({ descripcion }: CuentaDeAvance) => descripcion ?? '';

  constructor() {
    if (this.tarjeta) void this.destinos.cargar();
  }

  protected async aceptar(tarjeta: TarjetaCredito): Promise<void> {
    // Read once and kept: the advance that was checked is the one sent, even if a field changes
    // while the order is on its way.
    const avance = this.avance();
    if (!avance) return;
    await this.ordenes.ordenar(danosUnMomento(textosAvance.proceso), async () => {
      const lectura = await leer(this.servicio.avanceTarjetaCredito(this.usuario, tarjeta, avance));
      // The reading is judged first, then worded, and the card is attached last, whatever the
      // outcome. A finished advance names the list as its page, while the general page in
      // textosAvance is the card's detail.
      return conTarjeta(contarOperacion(juzgarOperacion(lectura), textosAvance), tarjeta);
    });
  }

  protected cancelar(): void {
    void this.navegacion.atras(paginaLista);
  }
}
