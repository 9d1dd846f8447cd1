/*
 * Lists the people covered by the account received as objetoCuenta, and opens the pages that edit
 * or register one. The account is read once, when the page is built; the list is read on every
 * entry. Both ways out carry the account number along, because those pages need it to save and to
 * lead back here.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Avatar } from '@app/components/avatar/avatar';
import { BotonAgregar } from '@app/components/boton-agregar/boton-agregar';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { MiCurrencyPipe } from '@app/pipes/mi-currency.pipe';
import { GrupoAmparadosService, type Amparado } from '@app/services/grupo-amparados.service';
import { recibido, type CuentaDelGrupo } from './comun/grupo';

/** The people covered by one of the member's accounts. */
@Component({
  selector: 'app-grupo-amparados',
  imports: [
    Avatar,
    BotonAgregar,
    EstadoLista,
    HeaderComponent,
    IonContent,
    IonItem,
    MiCurrencyPipe,
  ],
  templateUrl: './grupo-amparados.page.html',
  styleUrl: '../../../estilos/lista-deslizable.css',
  styles: 'ion-item { --padding-start: 20px; } app-avatar { width: 56px; }',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class GrupoAmparadosPage {
  private readonly servicio = inject(GrupoAmparadosService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();

  protected readonly cuenta = recibido('objetoCuenta');
  protected readonly amparados = new ListaConsultada<Amparado>({
    carga: validando,
    // A function, so that each load makes a new call. The assertion leans on ionViewWillEnter,
    // which checks the account before it loads.
    llamada: () => this.servicio.listarAmparados(this.usuario, this.cuenta!.numeroProducto),
    omiteLaVacia: true,
  });

  /**
   * Ionic keeps a page alive beneath the one opened over it, so coming back runs this hook but not
   * the constructor. Loading here is what lets a changed or removed person show up correctly on
   * return. Without an account nothing is asked.
   */
  ionViewWillEnter(): void {
    if (this.cuenta) void this.amparados.cargar();
  }

  /** The record names its account, so that the edit page finds its way back here. */
  protected editarCuenta({ numeroProducto }: CuentaDelGrupo, amparado: Amparado): void {
    // The account number comes after the spread, so it wins over a field of the same name in the
    // person's record.
    void this.navegacion.adelante('edicion-amparados', {
      cuentaConfiguracion: JSON.stringify({ ...amparado, numeroProducto }),
    });
  }

  protected agregarAmparado({ numeroProducto }: CuentaDelGrupo): void {
    // Sent as a bare JSON text and not as a record, which is how the registration page reads it.
    // The quotes matter: '00123' travels as "00123" and stays text, so its leading zeros survive.
    void this.navegacion.adelante('registro-amparados', {
      numeroProducto: JSON.stringify(numeroProducto),
    });
  }
}
