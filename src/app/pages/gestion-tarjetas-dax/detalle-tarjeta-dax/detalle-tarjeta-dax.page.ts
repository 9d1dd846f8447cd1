/*
 * Shows the chosen line on two slides, one with a ring of used and available amounts and one with
 * what is owed. The figures are derived once, when the page is created. The scroll position of the
 * slides element is the source of truth: mostrar only scrolls, and slideChanged works out the
 * slide from where the scroll is.
 */
import {
  ChangeDetectionStrategy,
  Component,
  inject,
  signal,
  viewChild,
  type ElementRef,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { BotonIcono } from '@app/components/boton-icono/boton-icono';
import { Ficha } from '@app/components/ficha/ficha';
import { Acento } from '@app/directives/acento';
import { UsuarioModel } from '@app/models/usuario.model';
import { Saludo } from '../comun/saludo';
import type { Segmento } from './arcos';
import { carteraDe } from './cartera';
import { Dona } from './dona';

/** How much of a branded credit line is used and, on a second slide, what is owed on it. */
@Component({
  selector: 'app-detalle-tarjeta-dax',
  imports: [BotonIcono, Dona, Ficha, IonContent, Saludo],
  templateUrl: './detalle-tarjeta-dax.page.html',
  styleUrl: './detalle-tarjeta-dax.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DetalleTarjetaDaxPage {
  private readonly laminas = viewChild.required<ElementRef<HTMLElement>>('laminas');

  /**
   * Must have been stored in UsuarioModel before this page is created. It stands first because
   * cartera and segmentos read it as they are initialized.
   */
  protected readonly linea = inject(UsuarioModel).getTrjCreditoDax()!;
  protected readonly cartera = carteraDe(this.linea);
  protected readonly segmentos: Segmento[] = [
    { nombre: 'Utilizado', valor: this.linea.valorUtilizado, color: 'rgba(79, 79, 79, 0.5)' },
    {
      nombre: 'Disponible',
      valor: this.linea.valorDisponible,
      color: inject(AppConfig).configuracion.ColorNavBar,
    },
  ];
  /** The slide on view. */
  protected readonly pages = signal(0);
  protected readonly monto = enFormatoUS;

  /**
   * Ionic can keep a page alive and enter it again, so each entry goes back to the first slide,
   * without animation.
   */
  ionViewDidEnter(): void {
    this.laminas().nativeElement.scrollTo({ left: 0, behavior: 'instant' });
    this.pages.set(0);
  }

  protected mostrar(lamina: number): void {
    const laminas = this.laminas().nativeElement;
    // Slides count from 0: with a width of 360, slide 1 starts at 360.
    laminas.scrollTo({ left: lamina * laminas.clientWidth });
  }

  protected slideChanged(): void {
    const { scrollLeft, clientWidth } = this.laminas().nativeElement;
    // The second slide counts once more than half of it is in view: at a width of 360, 200 gives 1
    // and 180 still gives 0.
    this.pages.set(scrollLeft > clientWidth / 2 ? 1 : 0);
  }
}
