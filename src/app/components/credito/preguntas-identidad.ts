import { ChangeDetectionStrategy, Component, input, signal, type OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { ElegirOpcion } from '../elegir-opcion/elegir-opcion';
import { HeaderComponent } from '../header/header.component';
import { Acento } from '@app/directives/acento';
import type { OpcionPregunta, PreguntaIdentidad } from '@app/services/solicitudes/cuestionario';
import {
  PruebaIdentidad,
  tituloPreguntas,
  type ClaseDePrueba,
  type Examen,
} from './prueba-identidad';
import { relevo } from './relevo';

export interface ClaseDePreguntas extends ClaseDePrueba {
  /** Where the back button leads when there is no earlier page. */
  anterior: string;
  siguiente: string;
}

/** Has the applicant prove who they are: with a code, with questions or with both, as is demanded. */
@Component({
  selector: 'app-preguntas-identidad',
  imports: [ElegirOpcion, HeaderComponent, IonButton, IonContent],
  templateUrl: './preguntas-identidad.html',
  styles: `
    :host {
      display: contents;
    }
    h1 {
      color: var(--ion-color-primary);
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PreguntasIdentidad implements OnInit {
  private readonly relevar = relevo();
  private readonly prueba = new PruebaIdentidad(() => this.clase());
  private readonly elegidas = new Map<PreguntaIdentidad, OpcionPregunta | undefined>();

  readonly clase = input.required<ClaseDePreguntas>();
  /** Handed on as it came. */
  readonly credito = input.required<object | undefined>();

  protected readonly titulo = tituloPreguntas;
  protected readonly ocupado = new Ocupado();
  protected readonly superada = signal(false);
  protected readonly examen = signal<Examen | undefined>(undefined);
  /** Position of the question that is shown. */
  protected readonly contador = signal(0);
  protected readonly textoOpcion = ({ texto }: OpcionPregunta) => texto;

  ngOnInit(): void {
    if (this.credito()) void this.preparar();
  }

  /** The member has passed, and was never shown a question. */
  superadaSinPreguntas(): boolean {
    return this.superada() && !this.examen();
  }

  protected preparar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const fin = await this.prueba.prepararCuestionario();
      if (fin === 'superada') await this.continuar();
      else if (fin !== 'detenida') this.examen.set(fin);
    });
  }

  protected selPregunta(pregunta: PreguntaIdentidad, opcion?: OpcionPregunta): void {
    this.elegidas.set(pregunta, opcion);
  }

  protected async siguiente(examen: Examen): Promise<void> {
    if (this.contador() < examen.preguntas.length - 1) {
      this.contador.update((contador) => contador + 1);
      return;
    }
    await this.ocupado.correr(async () => {
      const contestadas = examen.preguntas.flatMap((pregunta) => {
        const opcion = this.elegidas.get(pregunta);
        return opcion ? { id: pregunta.id, idRespuesta: opcion.id, orden: pregunta.orden } : [];
      });
      if ((await this.prueba.validar(examen, contestadas)) === 'superada') await this.continuar();
    });
  }

  protected async continuar(): Promise<void> {
    await this.relevar(this.clase().siguiente, this.credito()!);
    this.superada.set(true);
  }
}
