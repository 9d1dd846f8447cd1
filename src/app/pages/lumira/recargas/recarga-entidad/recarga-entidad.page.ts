/*
 * Lets the member pick an entity, one of its products and an amount, and hands the complete choice
 * to PasosRecarga. Entities are loaded as the page is built, and picking one loads its products.
 * The choices are signals that recarga joins into a single value, present only when none is
 * missing. recargaModal makes the last checks on that value before the steps begin.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { NumberInputComponent } from '@app/components/number-input/number-input.component';
import { Enviar } from '@app/directives/enviar';
import type { EntidadFerrox } from '@app/services/ferrox/ferrox.service';
import type { ProductoOrigen, Recarga } from '@app/services/lumira/recargas-lumira.service';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { Origenes, type Listada } from './origenes';
import { PasosRecarga } from './pasos-recarga';

/** Tops the wallet up from a product that the member holds at a cooperative. */
@Component({
  selector: 'app-recarga-entidad',
  imports: [
    ElegirOpcion,
    Enviar,
    FooterComponent,
    HeaderLumiraComponent,
    IonButton,
    IonContent,
    NumberInputComponent,
  ],
  templateUrl: './recarga-entidad.page.html',
  styles: `
    .nota {
      min-height: 1.2em;
      padding-inline: 4px;
      color: var(--velora-tenue);
      font-size: 0.9rem;
    }
  `,
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RecargaEntidadPage {
  private readonly origenes = inject(Origenes);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly alertas = inject(MensajeService);
  private readonly usuario = socioActual();
  private readonly enPantalla = enPantalla();
  protected readonly pasos = inject(PasosRecarga);

  /** Each list is absent until it has come. */
  protected readonly entidades = signal<EntidadFerrox[] | undefined>(undefined);
  /**
   * Goes back to undefined when another entity is picked, and stays so after a failed load. An
   * empty array is a list that came without products.
   */
  protected readonly productos = signal<ProductoOrigen[] | undefined>(undefined);
  protected readonly entidadSelec = signal<EntidadFerrox | undefined>(undefined);
  protected readonly productoSelec = signal<ProductoOrigen | undefined>(undefined);
  protected readonly monto = signal('');
  /** Absent until everything is filled in. */
  protected readonly recarga = computed<Recarga | undefined>(() => {
    const [entidad, producto, monto] = [this.entidadSelec(), this.productoSelec(), this.monto()];
    return entidad && producto && monto ? { entidad, producto, monto } : undefined;
  });

  protected readonly textoEntidad = ({ nombre }: EntidadFerrox) => nombre;
  protected readonly disponible = ({ valorDisponible }: ProductoOrigen) =>
    enFormatoUS(valorDisponible ?? 0);
  /**
   * join writes an absent description as nothing rather than as the word undefined.
   */
  protected readonly textoProducto = (producto: ProductoOrigen) =>
    [producto.descripcionTipoLinea, producto.numeroProducto, this.disponible(producto)].join(' - ');

  constructor() {
    // A constructor cannot wait, so the page is first drawn without entities and the signal fills
    // them in later.
    void this.origenes
      .cargarEntidades(this.usuario)
      .then((entidades) => this.entidades.set(this.recibir(entidades)));
  }

  protected async selEntidad(entidad: EntidadFerrox | undefined): Promise<void> {
    this.entidadSelec.set(entidad);
    // Cleared before the request, so that recarga cannot pair the new entity with a product of the
    // one before.
    this.productoSelec.set(undefined);
    this.productos.set(undefined);
    if (!entidad) return;
    const productos = await this.origenes.cargarProductos(this.usuario, entidad);
    // Answers may come out of order. If A is picked and then B, A's late answer finds B selected
    // and is dropped, along with any error it would have shown. The comparison is by identity, so
    // the selected entity must be the very object that was passed in.
    if (entidad === this.entidadSelec()) this.productos.set(this.recibir(productos));
  }

  protected recargaModal(): void {
    const recarga = this.recarga();
    if (!recarga) return;
    if (!recarga.entidad.cuentaCompensatoria) {
      // The debit would succeed, and the credit could not.
      const texto = 'En este momento no es posible recargar desde esta entidad.';
      this.mensajes.mostrar(errorLumira(texto, '/recargas'));
    } else if (Number(recarga.producto.valorDisponible) >= Number(recarga.monto)) {
      void this.pasos.recargar(this.usuario, recarga);
    } else {
      // With 5000 available, 5000 goes through and 5001 ends here. So does a product whose balance
      // is undefined, because Number makes it NaN and no comparison with NaN holds, although
      // disponible shows it as zero.
      const Mensaje = 'El producto no tiene fondos para cubrir esta recarga';
      this.alertas.mostrarMensaje({ Tipo: 'Alerta', Titulo: 'Mensaje', Mensaje, Titulo_btn: 'OK' });
    }
  }

  private recibir<Elemento>(listada: Listada<Elemento>): Elemento[] | undefined {
    if (listada.ok) return listada.lista;
    // The load may end after the member has moved on. The error is then dropped, since its window
    // would appear over another page and point to '/recargas'.
    if (this.enPantalla()) this.mensajes.mostrar(errorLumira(listada.texto, '/recargas'));
    return undefined;
  }
}
