/*
 * Filters a list of agreements by name, cuts it into pages and emits the one that is chosen. The
 * filter feeds encontrados, and both the page number and the test for the last page follow from
 * that, so a new filter or a new list needs no reset by hand.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  linkedSignal,
  output,
  signal,
} from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { textosPaginador } from '@app/commons/constants/paginador-es';
import { Ficha } from '@app/components/ficha/ficha';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import { Valor } from '@app/directives/valor';
import { PaginadorPipe } from '@app/pipes/paginador.pipe';
import type { Convenio } from '@app/services/lumira/pagos-lumira.service';

/** The agreements of a category, page by page, with a search by name. */
@Component({
  selector: 'app-lista-convenios',
  imports: [Ficha, IonInput, PaginadorPipe, SinDatos, Valor],
  templateUrl: './lista-convenios.html',
  styleUrl: './lista-convenios.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListaConvenios {
  readonly convenios = input.required<Convenio[]>();
  readonly elegir = output<Convenio>();

  protected readonly textos = textosPaginador;
  protected readonly opcionesTamanio = [5, 10, 20, 50, 100];

  protected readonly filtro = signal('');
  protected readonly encontrados = computed(() => {
    // Only the typed text is raised to capitals, so the match counts on names that come in
    // capitals.
    const buscado = this.filtro().toUpperCase();
    return this.convenios().filter(({ nombre }) => nombre.includes(buscado));
  });
  protected readonly tamanioPaginas = signal(10);
  /** Every search starts on the first page. */
  protected readonly numeroPaginas = linkedSignal({
    source: this.encontrados,
    // The filter makes a new array on each run, so this starts over at 1 even if the same
    // agreements are found again.
    computation: () => 1,
  });
  /**
   * With 57 found and pages of 10, page 6 is the last, as 60 reaches 57. With none found, page 1
   * already is.
   */
  protected readonly enLaUltima = computed(
    () => this.numeroPaginas() * this.tamanioPaginas() >= this.encontrados().length,
  );

  /** The first agreement of the page stays in sight. */
  protected cambiarTamanio(tamanio: number): void {
    // Counts the agreements before this page, and has to do so before the size changes. On page 3
    // of size 10 there are 20: size 5 leads to page 5, size 50 to page 1.
    const anteriores = (this.numeroPaginas() - 1) * this.tamanioPaginas();
    this.tamanioPaginas.set(tamanio);
    this.numeroPaginas.set(Math.floor(anteriores / tamanio) + 1);
  }
}
