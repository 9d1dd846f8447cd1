import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  output,
  signal,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { addIcons } from 'ionicons';
import { pricetags } from 'ionicons/icons';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import type { Cobro } from '@app/services/transacciones/cobro';
import { EstadoLista } from '../estado-lista/estado-lista';
import type { ListaConsultada } from '../estado-lista/lista-consultada';
import { FilaDeslizable } from '../fila-deslizable/fila-deslizable';
import { HeaderComponent } from '../header/header.component';
import { PorTandas } from '../por-tandas/por-tandas';
import { fechaDe } from './textos';
import { comoValor } from '@app/pipes/mi-currency.pipe';

addIcons({ pricetags });

/** In what the lists of purchases and of sales differ. */
export interface ClaseDeCobros {
  titulo: string;
  encabezado: string;
  /** The hub that the list belongs to. */
  portal: string;
  vacia: string;
  /** Who is on the other side of a charge. */
  nombre: (cobro: Cobro) => string | undefined;
  estado?: (cobro: Cobro) => string | undefined;
  /** The page that a tap opens, and the parameter in which it gets the charge. */
  detalle: { pagina: string; parametro: string };
}

/** A page that lists charges. What the page puts in stands over the rows. */
@Component({
  selector: 'app-lista-cobros',
  imports: [
    EstadoLista,
    FilaDeslizable,
    HeaderComponent,
    IonContent,
    IonIcon,
    IonItem,
    IonProgressBar,
    NgTemplateOutlet,
    PorTandas,
  ],
  templateUrl: './lista-cobros.html',
  styleUrls: ['../../../estilos/lista-deslizable.css', './lista-cobros.css'],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListaCobros {
  private readonly navegacion = inject(Navegacion);
  private readonly solo = signal<Cobro[] | undefined>(undefined);

  readonly clase = input.required<ClaseDeCobros>();
  readonly lista = input.required<ListaConsultada<Cobro>>();
  /** Its rows slide aside for a button. */
  readonly eliminable = input(false);
  readonly eliminando = input(false);
  readonly eliminar = output<Cobro>();

  protected readonly cobros = computed(() => this.solo() ?? this.lista().elementos());
  protected readonly fechaDe = fechaDe;
  protected readonly comoValor = comoValor;

  mostrarSolo(cobro: Cobro): void {
    this.solo.set([cobro]);
  }

  protected abrir(cobro: Cobro): void {
    const { pagina, parametro } = this.clase().detalle;
    void this.navegacion.adelante(pagina, { [parametro]: JSON.stringify(cobro) });
  }
}
