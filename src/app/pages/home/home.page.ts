/*
 * Greets the member and, as the page is built, works through the notices that are due: first the
 * wallet window, then the announcements. The wallet switch of the user model becomes two flags,
 * one for the tile and one for that window. Taps leave through the navigation service, or through
 * the browser service for the marketplace, and end at an under-construction page where the area is
 * not open to the member.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { HeaderComponent } from '@app/components/header/header.component';
import { Mosaico } from '@app/components/mosaico/mosaico';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { Navegador } from '@app/plataforma/navegador';
import { opcionSorel } from './opcion-sorel';

/** Where a client lands after the sign-in: a tile for each area. */
@Component({
  selector: 'app-home',
  imports: [HeaderComponent, IonContent, Mosaico],
  templateUrl: './home.page.html',
  styleUrl: './home.page.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HomePage {
  private readonly config = inject(AppConfig);
  private readonly usuario = inject(UsuarioModel);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly navegador = inject(Navegador);

  protected readonly configuracion = this.config.configuracion;
  protected readonly menu = this.config.MenuGeneral;
  /**
   * Worked out once, on construction, from the fields above, which must come first. With 'A' both
   * flags are true; with no value the tile follows `sorin`.
   */
  protected readonly sorel = opcionSorel(this.usuario.getSorelActivo(), this.menu.sorin);

  constructor() {
    void this.recibir();
  }

  protected navegacionPagina(pagina: string): void {
    // A 'P' still shows the tile, since only 'N' hides it, so the tap has to be turned aside here.
    // Other pages go through under their own name.
    const pronto = pagina === 'lumira' && this.usuario.getSorelActivo() === 'P';
    void this.navegacion.adelante(pronto ? 'en-construccion' : pagina);
  }

  protected navegarMarketplace(): void {
    if (this.usuario.getMostrarMarketplace()) {
      void this.navegador.abrir(this.configuracion.UrlMarketplace);
    } else {
      void this.navegacion.raiz('en-construccion', { mostrarTienda: true });
    }
  }

  private async recibir(): Promise<void> {
    // The wait keeps the announcements from opening until the wallet window's `fin` has settled.
    if (this.sorel.bienvenida && !this.usuarioLumira.getUsuarioLumira()) await this.presentLumira();
    if (this.usuario.getMostrarAnuncios()) this.MostrarAnuncio();
  }

  private async presentLumira(): Promise<void> {
    const ventana = this.dialogos.abrir(
      async () =>
        (await import('@app/components/info-lumira/info-lumira.component')).InfoLumiraComponent,
      { nombre: 'Billetera digital', clase: 'informacion_class' },
    );
    await ventana.fin;
  }

  private MostrarAnuncio(): void {
    this.dialogos.abrir(
      async () => (await import('@app/pages/anuncios/anuncios.component')).AnunciosComponent,
      { nombre: 'Anuncios', clase: 'ventana-anuncios', flotante: true },
    );
  }
}
