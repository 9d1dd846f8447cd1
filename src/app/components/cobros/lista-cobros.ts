import { Component, inject, input, output, signal, type OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemOption } from '@ionic/angular/ion-item-option';
import { IonItemOptions } from '@ionic/angular/ion-item-options';
import { IonItemSliding } from '@ionic/angular/ion-item-sliding';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { addIcons } from 'ionicons';
import { close, pricetags } from 'ionicons/icons';
import type { Observable } from 'rxjs';
import type { Mensaje } from '../../commons/mensajemodal/mensaje';
import { MensajeService } from '../../commons/mensajemodal/mensaje.service';
import { Navegacion } from '../../commons/navegacion/navegacion.service';
import { Consultas } from '../../commons/respuestas/consultas';
import { leerListado } from '../../commons/respuestas/listado';
import { leerLista, type Respuesta } from '../../commons/respuestas/respuesta';
import { Ocupado } from '../../commons/sesion/ocupado';
import type { Cobro } from '../../services/transacciones/cobro';
import { HeaderComponent } from '../header/header.component';
import { SinDatos } from '../sin-datos/sin-datos';
import { fechaDe, pesos } from './textos';

addIcons({ close, pricetags });

/** In what the lists of purchases and of sales differ. */
export interface ClaseDeCobros {
  titulo: string;
  encabezado: string;
  /** The hub that the list belongs to. */
  portal: string;
  carga: Omit<Mensaje, 'Tipo'>;
  listar: () => Observable<Respuesta<unknown, Cobro>>;
  vacia: string;
  /** When the list can't be read: an alert over it, or an error back on the hub. */
  siFalla: 'avisar' | 'volver';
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
    HeaderComponent,
    IonButton,
    IonContent,
    IonIcon,
    IonItem,
    IonItemOption,
    IonItemOptions,
    IonItemSliding,
    IonProgressBar,
    SinDatos,
  ],
  templateUrl: './lista-cobros.html',
  styleUrls: ['../../../estilos/lista-deslizable.css', './lista-cobros.css'],
})
export class ListaCobros implements OnInit {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();

  readonly clase = input.required<ClaseDeCobros>();
  /** Its rows slide aside for a button. */
  readonly eliminable = input(false);
  readonly eliminando = input(false);
  readonly eliminar = output<Cobro>();

  protected readonly ocupado = new Ocupado();
  /** Absent until it is known. */
  protected readonly cobros = signal<Cobro[] | undefined>(undefined);
  protected readonly fechaDe = fechaDe;
  protected readonly pesos = pesos;

  ngOnInit(): void {
    void this.cargar();
  }

  mostrarSolo(cobro: Cobro): void {
    this.cobros.set([cobro]);
  }

  protected cargar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const { carga, listar, siFalla, portal } = this.clase();
      const lectura = await this.consultas.leer(carga, listar());
      // A list counts whatever result comes with it.
      const lista = lectura.ok && leerLista(lectura.valor);
      if (lista) return this.cobros.set(lista);
      const listado = leerListado(lectura);
      if (listado.ok) return this.cobros.set(listado.lista);
      if (siFalla === 'volver') await this.navegacion.atras(portal);
      const Tipo = siFalla === 'volver' ? 'Error' : 'Alerta';
      this.mensajes.mostrarMensaje({ ...listado.aviso, Tipo });
    });
  }

  protected abrir(cobro: Cobro): void {
    const { pagina, parametro } = this.clase().detalle;
    void this.navegacion.adelante(pagina, { [parametro]: JSON.stringify(cobro) });
  }
}
