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
  private readonly dialogo = inject<Dialogo<Eleccion | undefined>>(Dialogo);
  private readonly teclado = inject(Teclado);

  readonly Data = input.required<Lista>();

  protected readonly buscado = signal('');
  protected readonly elegido = signal<ElementoLista | undefined>(undefined);
  protected readonly filas = computed(() => {
    const { Objeto, Tipo } = this.Data();
    return Objeto.map((objeto) => ({ objeto, texto: objeto[campos[Tipo]] ?? '' }));
  });
  protected readonly encontradas = computed(() =>
    this.filas().filter(({ texto }) => contiene(texto, this.buscado())),
  );

  /** For who does not wait until the field tells of the text. */
  protected buscarYa(texto: IonInput['value']): void {
    this.buscado.set(String(texto ?? ''));
    void this.teclado.ocultar();
  }

  protected enviarRespuesta(): void {
    const objeto = this.elegido();
    if (objeto) this.dialogo.responder({ objeto, tipo: this.Data().Tipo });
  }

  protected cerrarModal(): void {
    this.dialogo.responder(undefined);
  }
}
