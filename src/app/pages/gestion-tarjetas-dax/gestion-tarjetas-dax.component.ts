/*
 * Loads the member's credit lines on creation and lists them as buttons with masked numbers. A tap
 * stores the line in UsuarioModel and moves on to the card tabs. The detail, movements and
 * payments pages take the line from that shared model, not from the route.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { rechazado, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { numeroOculto } from '@app/commons/numero-oculto';
import { sesionTerminada } from '@app/commons/respuestas/falla';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { LineaDax } from '@app/models/linea-dax';
import { UsuarioModel } from '@app/models/usuario.model';
import { TarjetaService } from '@app/services/transacciones/tarjeta.service';
import { Saludo } from './comun/saludo';

/** The member's branded credit lines, of which one is chosen to be looked into. */
@Component({
  selector: 'app-gestion-tarjetas-dax',
  imports: [EstadoLista, Ficha, HeaderComponent, IonContent, Saludo],
  template: `
    <app-header titulo="TARJETAS CREDITO" [showBack]="true" ruta="home" />
    <ion-content>
      <app-saludo />
      <app-estado-lista [lista]="lineas">No tienes tarjetas en el momento</app-estado-lista>
      <ul class="filas">
        @for (linea of lineas.elementos(); track $index) {
          <li>
            <button type="button" class="tocable" (click)="navegarPagina(linea)">
              <app-ficha
                [titulo]="linea.nombreLinea ?? ''"
                [datos]="[['Tarjeta de crédito:', numeroOculto(linea.numeroProducto)]]"
              />
            </button>
          </li>
        }
      </ul>
    </ion-content>
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class GestionTarjetasDaxComponent {
  private readonly servicio = inject(TarjetaService);
  private readonly navegacion = inject(Navegacion);
  private readonly sesion = inject(UsuarioModel);
  private readonly usuario = socioActual();

  protected readonly numeroOculto = numeroOculto;
  /**
   * The list the template draws from; app-estado-lista receives the whole object, while the rows
   * come from elementos.
   */
  protected readonly lineas = new ListaConsultada<LineaDax>({
    carga: unMomento('Un momento por favor, estamos cargando la información.'),
    llamada: () => this.servicio.listarTrjDax(this.usuario),
    soloConOK: true,
    // Words the notice for three cases: no failure, an ended session and any other failure.
    aviso: ({ aviso, falla }) => {
      // Without a failure there is still a message in the notice, so it is kept as Datos under
      // this page's own text.
      if (!falla)
        return { ...rechazado('No fue posible listar las tarjetas.'), Datos: aviso.Mensaje };
      // An ended session keeps its notice unchanged; the general text below would hide the cause.
      if (sesionTerminada(falla)) return aviso;
      return rechazado('Se presento un error al listar las tarjetas crédito');
    },
  });

  /**
   * Loading starts with the component, and the promise is deliberately not awaited, since a
   * constructor cannot wait.
   */
  constructor() {
    void this.lineas.cargar();
  }

  /**
   * The line is stored before navigating, because the pages that need it read it once, as they are
   * created.
   */
  protected navegarPagina(linea: LineaDax): void {
    this.sesion.setTrjCreditoDax(linea);
    void this.navegacion.raiz('tabs-tarjeta-credito');
  }
}
