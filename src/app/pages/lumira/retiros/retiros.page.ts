/*
 * Lets the member choose a network of cash points and carries the choice to the next page of the
 * withdrawal. The signal punto holds it, and the title and background are computed from it, so
 * setting punto is enough to change both. It is set through elegirPunto, which also runs on each
 * entry with the network found in the route's parameters.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { abrirMapa, redDelPunto, type RedDePuntos } from '../comun/mapa';
import { PaginaLumira } from '../comun/pagina-lumira';
import { comoParametros, parametrosDeTexto } from '../comun/parametros';
import { PortalLumira } from '../comun/portal-lumira';
import { tituloDeRetiro } from './titulo-de-retiro';

/**
 * Here red is the value that is kept and sent on; texto and imagen only show it.
 */
const redes: { red: RedDePuntos; texto: string; imagen: string }[] = [
  { red: 'Tivra', texto: 'Puntos Tivra', imagen: 'icono_puntos_tivra.svg' },
  { red: 'Baloto', texto: 'Puntos Vía Baloto', imagen: 'viabaloto.svg' },
];

/** In which network of points the member will collect the cash. */
@Component({
  selector: 'app-retiros',
  imports: [HeaderLumiraComponent, IonButton, PortalLumira],
  templateUrl: './retiros.page.html',
  styleUrl: './retiros.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RetirosPage {
  private readonly navegacion = inject(Navegacion);
  private readonly parametro = parametrosDeTexto();

  protected readonly redes = redes;
  protected readonly punto = signal<RedDePuntos | undefined>(undefined);
  protected readonly titulo = computed(() => tituloDeRetiro(this.punto()));
  /**
   * The name goes in as lower case: "Baloto" gives fondo_puntosbaloto-curvas2.svg.
   */
  protected readonly fondo = computed(
    () => `assets/img/base_app/fondo_puntos${this.punto()?.toLowerCase()}-curvas2.svg`,
  );

  /** A point that was picked on the map chooses its network. */
  ionViewWillEnter(): void {
    // Ionic may keep a page alive under others, and then only this hook runs on the way back, not
    // the constructor. An earlier choice is replaced by whatever the parameter gives.
    this.elegirPunto(redDelPunto(this.parametro('tipoLocalizacion')));
  }

  protected elegirPunto(red: RedDePuntos | undefined): void {
    this.punto.set(red);
  }

  /**
   * The variable's name becomes the parameter's key, so renaming it changes what the next page
   * receives.
   */
  protected ingresarRetiro(puntoElegido: RedDePuntos): void {
    void this.navegacion.adelante('continuar-retiro', comoParametros({ puntoElegido }));
  }

  protected sitioInteres(): void {
    abrirMapa(this.navegacion, 'Todos', '/retiros');
  }

  protected volver(): void {
    void this.navegacion.raiz('lumira');
  }
}
