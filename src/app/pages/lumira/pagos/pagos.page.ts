/*
 * Lists the agreements of a category and looks up a bill in one of them, then hands it to the
 * confirmation page. There are two ways in: the member picks an agreement and types a reference,
 * or scans a barcode whose key finds the agreement. Both set servicioAPagar through elegirServicio
 * and meet in consultarPago. The lookups go through pedir, which tells transport failures and
 * drops answers that come after the member has left, while a refusal inside an answer is told by
 * the caller.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonFab } from '@ionic/angular/ion-fab';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import {
  errorDeTransporte,
  errorLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { Escaner } from '@app/plataforma/escaner';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import {
  PagosLumiraService,
  type Convenio,
  type Recibo,
} from '@app/services/lumira/pagos-lumira.service';
import { leerData } from '@app/services/lumira/respuesta-lumira';
import { avisoDeNegativa } from '../comun/aviso-de-negativa';
import { PaginaLumira } from '../comun/pagina-lumira';
import { parametrosDeTexto } from '../comun/parametros';
import { PasosLumira } from '../comun/pasos-lumira';
import { ListaConvenios } from './lista-convenios';
import { llaveDelConvenio } from './llave-convenio';
import { entregarPago } from './pago-en-parametros';

/** Finds the bill that is to be paid: by its agreement and its reference, or by its barcode. */
@Component({
  selector: 'app-pagos',
  imports: [
    Enviar,
    HeaderLumiraComponent,
    IonButton,
    IonContent,
    IonFab,
    IonFabButton,
    IonInput,
    IonSpinner,
    ListaConvenios,
    Valor,
  ],
  templateUrl: './pagos.page.html',
  styleUrl: './pagos.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PagosPage {
  private readonly pagos = inject(PagosLumiraService);
  private readonly pasos = inject(PasosLumira);
  private readonly escaner = inject(Escaner);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly enPantalla = enPantalla();
  /**
   * Set before the constructor body runs, which decides by it whether there is anything to list.
   */
  private readonly categoria = parametrosDeTexto()('puntoSeleccionado') ?? '';

  protected readonly ocupado = new Ocupado();
  /** Absent until the partner has listed them. */
  protected readonly convenios = signal<Convenio[] | undefined>(undefined);
  /**
   * Set only by elegirServicio. The scan also reads it, to learn whether an agreement has been
   * chosen.
   */
  protected readonly servicioAPagar = signal<Convenio | undefined>(undefined);
  protected readonly numeroRecibo = signal('');
  /**
   * The spaces around a typed reference are left out of the query.
   */
  protected readonly referencia = computed(() => this.numeroRecibo().trim());

  constructor() {
    if (this.categoria) {
      void this.listarConvenios();
    } else {
      // Without a category there is nothing to list, so the member is sent to choose one.
      const Mensaje = 'Elige primero qué tipo de servicio quieres pagar.';
      this.mensajes.mostrar({ Tipo: 'Alerta', Mensaje, Redireccionar: '/convenios' });
    }
  }

  protected listarConvenios(): Promise<void> {
    return this.ocupado.correr(async () => {
      const respuesta = await this.mensajes.consultar(
        'Un momento por favor. Estamos listando los convenios.',
        this.pagos.listarConvenios(this.categoria),
      );
      // No answer leaves convenios as it was, undefined on the first load.
      if (!respuesta) return;
      this.convenios.set(leerConvenios(respuesta));
      // An empty list is truthy and raises no notice; undefined means that the answer held no
      // list.
      if (!this.convenios()) this.mensajes.mostrar(avisoDeNegativa(respuesta));
    });
  }

  /**
   * Gives no result when validarSaldo says no; a caller that has to know looks at servicioAPagar
   * afterwards.
   */
  protected elegirServicio(convenio: Convenio): void {
    if (this.pasos.validarSaldo()) this.servicioAPagar.set(convenio);
  }

  protected consultarReferencia(convenio: Convenio): Promise<void> {
    return this.ocupado.correr(() =>
      this.consultarPago(convenio, { referenciaManual: this.referencia() }),
    );
  }

  /**
   * Scans a barcode, finds the agreement by the key in it and goes straight on to the bill. The
   * later steps run only if no agreement was chosen before the answer came.
   */
  protected leerCodigoBarras(): Promise<void> {
    return this.ocupado.correr(async () => {
      const escaneo = await this.escaner.escanear();
      const codigoBarras = escaneo.ok ? escaneo.texto : '';
      const llave = llaveDelConvenio(codigoBarras);
      // Without a key in the barcode no request is made, and the falsy value ends the method below
      // without a message.
      const respuesta =
        llave && (await this.pedir(this.pagos.buscarConvenios(this.categoria, llave)));
      // An agreement that was tapped meanwhile is the later wish.
      if (!respuesta || this.servicioAPagar()) return;
      const convenios = leerConvenios(respuesta);
      // No list at all is a refusal by the service; an empty one, handled below, is a search that
      // found no agreement.
      if (!convenios) return void this.mensajes.mostrar(avisoDeNegativa(respuesta));
      // If several agreements match the key, the first one is taken.
      const [convenio] = convenios;
      if (!convenio)
        return this.alertar('No encontramos el servicio de esta factura en esta categoría.');
      this.elegirServicio(convenio);
      // It was still undefined at the check above, so a value here means that elegirServicio has
      // accepted this agreement.
      if (this.servicioAPagar()) await this.consultarPago(convenio, { codigoBarras });
    });
  }

  /**
   * Looks the bill up and moves on only with the inner code CFA_200. The recibo carries either the
   * typed reference or the barcode, according to the way in.
   */
  private async consultarPago(convenio: Convenio, recibo: Recibo): Promise<void> {
    const respuesta = await this.pedir(this.pagos.consultarFactura(convenio, recibo));
    if (!respuesta) return;
    // Data that can't be read becomes an empty object, so its code is undefined and the alert
    // below is shown.
    const { codigoResultado, mensaje } = leerData(respuesta) ?? {};
    if (codigoResultado !== 'CFA_200') return this.alertar(mensaje);
    // The data goes on as the raw text of the answer, not as the object read above; pagoRecibido
    // reads it anew on the other side.
    await this.navegacion.adelante(
      'confirmacion-pago',
      entregarPago(convenio, recibo, respuesta.data),
    );
  }

  /** Gives no answer when the request has failed, which is told, or when the member has left. */
  private async pedir(llamada: Observable<RespuestaLumira>): Promise<RespuestaLumira | undefined> {
    const lectura = await leer(llamada);
    // Asked after the wait and before the failure is told, so that no message opens over another
    // page.
    if (!this.enPantalla()) return undefined;
    if (lectura.ok) return lectura.valor;
    this.mensajes.mostrar(errorDeTransporte);
    return undefined;
  }

  private alertar(texto: string | null | undefined): void {
    // Tipo stands after the spread, so that it replaces the one from errorLumira.
    this.mensajes.mostrar({ ...errorLumira(texto), Tipo: 'Alerta' });
  }
}

/**
 * Entries without a text as their nombre are dropped, null ones included, because the list's
 * filter calls includes on each name. Data that is no array gives undefined.
 */
function leerConvenios(respuesta: RespuestaLumira): Convenio[] | undefined {
  const lista = leerData<Convenio[]>(respuesta);
  return Array.isArray(lista) ? lista.filter((uno) => typeof uno?.nombre === 'string') : undefined;
}
