import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  signal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { chevronBack, chevronForward } from 'ionicons/icons';
import { b64DecodeUnicode } from '@app/commons/base64';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { listaEnSilencio } from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { UsuarioModel } from '@app/models/usuario.model';
import { CommonsService, type Anuncio } from '@app/services/commons/commons.service';

addIcons({ 'chevron-back': chevronBack, 'chevron-forward': chevronForward });

/** What the cooperative announces to the member: a dialog over the home page, and a page too. */
@Component({
  selector: 'app-anuncios',
  imports: [IonButton, IonCheckbox, IonIcon],
  templateUrl: './anuncios.component.html',
  styleUrl: './anuncios.component.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AnunciosComponent {
  /** Absent on the page. */
  private readonly dialogo = inject<Dialogo>(Dialogo, { optional: true });
  private readonly commons = inject(CommonsService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  private readonly carga = inject(MensajeService).mostrarMensaje({
    Tipo: 'Carga',
    ...danosUnMomento('Un momento por favor, estamos cargando la información.'),
  });

  protected readonly listAnuncios = signal<Anuncio[]>([]);
  /** Index of the announcement in view. */
  protected readonly pages = signal(0);
  protected readonly tamanioAnuncio = computed(() => this.listAnuncios().length - 1);
  /** The last change that was sent to the back end; the next one waits for its end. */
  private cambio: Promise<unknown> = Promise.resolve();

  constructor() {
    const sesion = inject(UsuarioModel);
    // Once per sign-in. A home page that is built while this one still closes must know it already.
    sesion.setmostrarAnuncios(false);
    inject(DestroyRef).onDestroy(() => {
      // The sign-in does not wait for the switch, whose answer may have turned it on since.
      sesion.setmostrarAnuncios(false);
      this.carga.cerrar();
    });
    void this.getListAnuncios();
  }

  protected mover(pager: HTMLElement, paso: 1 | -1): void {
    pager.scrollTo({ left: (this.pages() + paso) * pager.clientWidth, behavior: 'smooth' });
  }

  protected alDesplazar(pager: HTMLElement): void {
    this.pages.set(Math.round(pager.scrollLeft / pager.clientWidth));
  }

  protected esPreaprobado({ tipoAnuncio }: Anuncio): boolean {
    return Number(tipoAnuncio) === 2;
  }

  /** Hides the announcement from now on, or takes that back. */
  protected checkAnuncio(anuncio: Anuncio, ocultar: boolean): void {
    this.cambio = this.cambio.then(() =>
      leer(this.commons.boquearAnuncio(this.usuario, anuncio, ocultar ? 'C' : 'A')),
    );
  }

  protected async navegarPagina({ tipoAnuncio, entidadId }: Anuncio): Promise<void> {
    if (tipoAnuncio === '02') {
      await this.navegacion.raiz('marco-legal-preaprobado', { entidadId });
    }
    this.cerrarAnuncios();
  }

  protected cerrarAnuncios(): void {
    if (this.dialogo) this.dialogo.responder();
    // A late answer must not take the member away from another page.
    else if (this.navegacion.pagina() === 'anuncios') void this.navegacion.raiz('home');
  }

  private async getListAnuncios(): Promise<void> {
    const lectura = await leer(this.commons.listAnuncios(this.usuario));
    this.carga.cerrar();
    const lista = listaEnSilencio(lectura, { soloConOK: true });
    if (lista.length > 0) this.listAnuncios.set(lista.map(conTexto));
    else this.cerrarAnuncios();
  }
}

function conTexto(anuncio: Anuncio): Anuncio {
  try {
    return { ...anuncio, contenido: b64DecodeUnicode(anuncio.contenido ?? '') };
  } catch {
    // One that can't be read keeps no other from the member.
    return { ...anuncio, contenido: '' };
  }
}
