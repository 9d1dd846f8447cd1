/*
 * Shows the items of a list, narrows them to a searched text and hands the picked one back to
 * whoever opened the dialog. `Data` and `buscado` are the sources; the rows and the matches are
 * computed from them and follow each change. The choice waits in `elegido` until it is sent, and
 * both sending and closing end in an answer to the dialog.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { addIcons } from 'ionicons';
import { checkmark, search } from 'ionicons/icons';
import { BarraDialogo } from '@app/components/header/barra-dialogo';
import { Acento } from '@app/directives/acento';
import { Valor } from '@app/directives/valor';
import { Teclado } from '@app/plataforma/teclado';
import { Dialogo } from '../dialogos/dialogo';
import { Navegacion } from '../navegacion/navegacion.service';
import { campos, contiene, type Eleccion, type ElementoLista, type Lista } from './lista';

addIcons({ checkmark, search });

/** A list that covers the screen, with a search. */
@Component({
  selector: 'app-select-modal',
  imports: [BarraDialogo, IonButton, IonContent, IonFooter, IonIcon, IonInput, Valor],
  templateUrl: './select-modal.component.html',
  styleUrl: './select-modal.component.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SelectModalComponent {
  /** Absent when its route has opened it as a page, which has no list to offer. */
  private readonly dialogo = inject<Dialogo<Eleccion | undefined>>(Dialogo, { optional: true });
  private readonly navegacion = inject(Navegacion);
  private readonly teclado = inject(Teclado);

  readonly Data = input<Lista>();

  protected readonly buscado = signal('');
  protected readonly elegido = signal<ElementoLista | undefined>(undefined);
  /**
   * `Tipo` decides which field is read: 'profesion' takes `description`, 'PaisLaboral' takes
   * `name`. A null text becomes an empty one, because `contiene` calls string methods on it.
   */
  protected readonly filas = computed(() => {
    const lista = this.Data();
    return (
      lista?.Objeto.map((objeto) => ({ objeto, texto: objeto[campos[lista.Tipo]] ?? '' })) ?? []
    );
  });
  /**
   * Case and accents do not count: "bogota" finds "Bogotá".
   */
  protected readonly encontradas = computed(() =>
    this.filas().filter(({ texto }) => contiene(texto, this.buscado())),
  );

  /** The field waits a second before it passes a text on. Enter searches at once. */
  protected buscarYa(texto: IonInput['value']): void {
    this.buscado.set(String(texto ?? ''));
    void this.teclado.ocultar();
  }

  /**
   * Answers with the item itself, not its shown text, so the caller gets back the very object it
   * put in `Objeto`. Without a pick nothing is sent.
   */
  protected enviarRespuesta(): void {
    const objeto = this.elegido();
    const tipo = this.Data()?.Tipo;
    if (objeto && tipo) this.dialogo?.responder({ objeto, tipo });
  }

  protected cerrarModal(): void {
    // `elegir` hands this undefined on as "none picked".
    if (this.dialogo) this.dialogo.responder(undefined);
    else void this.navegacion.atras('home');
  }
}
