import {
  ChangeDetectionStrategy,
  Component,
  inject,
  input,
  signal,
  type OnInit,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { cargandoInformacion } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { sinListaHacia } from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '../elegir-opcion/elegir-opcion';
import { EstadoLista } from '../estado-lista/estado-lista';
import { ListaConsultada } from '../estado-lista/lista-consultada';
import { HeaderComponent } from '../header/header.component';
import { Acento } from '@app/directives/acento';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { nombreYNumero } from './nombre-cuenta';

/** What an account is chosen for. */
export interface Eleccion {
  boton: string;
  /** Gets the account as `objetoCuenta`. */
  pagina: string;
  sinCuentas: string;
  /** Where the member is led when there is no list. When left out they stay, and can ask again. */
  salida?: string;
  /** The header shows its title, whatever the settings say. */
  sinLogo?: boolean;
}

/** A page on which a member chooses the deposit account whose pockets or covered people to see. */
@Component({
  selector: 'app-elegir-cuenta',
  imports: [ElegirOpcion, EstadoLista, HeaderComponent, IonButton, IonContent],
  template: `
    <app-header
      titulo=" lista Cuentas "
      [imagen]="conLogo && !para().sinLogo"
      [showBack]="true"
      ruta="home"
    />
    <ion-content>
      <div class="formulario">
        <h1>Elige una Cuenta</h1>
        <app-elegir-opcion
          label="Cuenta Origen"
          [opciones]="cuentas.elementos()"
          [texto]="textoCuenta"
          [disabled]="!cuentas.elementos().length"
          [(elegida)]="cuenta"
        />
        <ion-button expand="block" [disabled]="!cuenta()" (click)="continuar()">{{
          para().boton
        }}</ion-button>
        <app-estado-lista [lista]="cuentas">{{ para().sinCuentas }}</app-estado-lista>
      </div>
    </ion-content>
  `,
  // The page's own column goes through to the bar and the content.
  styles: ':host { display: contents; }',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ElegirCuenta implements OnInit {
  private readonly transferencias = inject(TransferenciaService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();

  readonly para = input.required<Eleccion>();

  protected readonly conLogo = inject(AppConfig).configuracion.metodoImagenTitulo;
  protected readonly cuentas = new ListaConsultada<CuentaOrigen>({
    carga: cargandoInformacion,
    llamada: () => this.transferencias.cuentasOrigenLembo(this.usuario),
    aviso: (sinLista) => {
      const { salida } = this.para();
      return salida ? sinListaHacia(salida, sinLista) : sinLista.aviso;
    },
  });
  protected readonly cuenta = signal<CuentaOrigen | undefined>(undefined);
  protected readonly textoCuenta = nombreYNumero;

  ngOnInit(): void {
    void this.cuentas.cargar();
  }

  protected continuar(): void {
    void this.navegacion.adelante(this.para().pagina, {
      objetoCuenta: JSON.stringify(this.cuenta()),
    });
  }
}
