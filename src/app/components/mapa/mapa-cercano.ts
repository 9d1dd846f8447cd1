/*
 * Finds the phone, draws a map around it and hands both to the page that called `abrir`. The page
 * calls `abrir` itself, as nothing here starts on its own. Each failure takes two ways out:
 * `abrir` gives undefined, and `fallido` carries the text to show. The result is also kept in
 * `abierto`, which enables the button that centres the map again.
 */
import {
  ChangeDetectionStrategy,
  Component,
  inject,
  output,
  signal,
  viewChild,
  type ElementRef,
} from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { locate } from 'ionicons/icons';
import { Consola } from '@app/commons/consola/consola';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Mapas, type Mapa } from '@app/plataforma/mapas';
import { Posicion, type Coordenadas } from '@app/plataforma/posicion';

export interface MapaAbierto {
  mapa: Mapa;
  posicion: Coordenadas;
}

const zoomCentrado = 16;
const sinMapa = 'No pudimos cargar el mapa. Revisa tu conexión e inténtalo de nuevo.';

/** A map around the phone that fills its page, with the button that leads back to the phone. */
@Component({
  selector: 'app-mapa-cercano',
  imports: [IonIcon, IonSpinner],
  template: `
    <div #area id="map"></div>
    @if (buscando()) {
      <p role="status"><ion-spinner aria-hidden="true" /> Buscando tu ubicación…</p>
    }
    <button
      type="button"
      aria-label="Centrar en mi ubicación"
      [disabled]="!abierto()"
      (click)="centrar()"
    >
      <ion-icon [icon]="mira" aria-hidden="true" />
    </button>
  `,
  styleUrl: './mapa-cercano.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MapaCercano {
  private readonly posicion = inject(Posicion);
  private readonly mapas = inject(Mapas);
  private readonly consola = inject(Consola);
  /**
   * Asked at the moment of a failure, since the member may have left the page while the position
   * or the map was awaited.
   */
  private readonly enPantalla = enPantalla();
  private readonly area = viewChild.required<ElementRef<HTMLElement>>('area');

  /** Tells why there is no map, or why the one that was drawn is of no use. */
  readonly fallido = output<string>();

  protected readonly mira = locate;
  protected readonly buscando = signal(false);
  protected readonly abierto = signal<MapaAbierto | undefined>(undefined);

  /** Draws the map; absent when there is none. */
  async abrir(zoom: number): Promise<MapaAbierto | undefined> {
    if (!this.posicion.disponible) return this.fallar('Error en el GPS parecer esta apagado.');
    this.buscando.set(true);
    const posicion = await this.intentar(this.posicion.actual());
    // Without a position nothing is drawn, and `mapa` is undefined as well; that is why the
    // position is checked first below.
    const mapa =
      posicion &&
      (await this.intentar(this.mapas.dibujar(this.area().nativeElement, posicion, zoom)));
    // Reached after a rejection too, because `intentar` turns it into undefined; otherwise the
    // search notice would stay up.
    this.buscando.set(false);
    if (!posicion) return this.fallar('Error en el GPS no se puede acceder a su ubicacion.');
    if (!mapa) return this.fallar(sinMapa);
    // Not awaited: a rejected key can come to light after the map has been returned, and is then
    // told through `fallido` alone.
    void this.mapas.llaveRechazada.then(() => this.fallar(sinMapa));
    this.abierto.set({ mapa, posicion });
    return { mapa, posicion };
  }

  protected centrar(): void {
    // The button stays disabled until `abierto` is set, which is what the `!` relies on. The
    // position is the one found on opening, not a new reading.
    const { mapa, posicion } = this.abierto()!;
    mapa.centrar(posicion);
    mapa.acercar(zoomCentrado);
  }

  private fallar(texto: string): undefined {
    if (this.enPantalla()) this.fallido.emit(texto);
  }

  private intentar<T>(paso: Promise<T>): Promise<T | undefined> {
    return paso.catch(
      (error: unknown) => void this.consola.Warn('No se pudo abrir el mapa', error),
    );
  }
}
