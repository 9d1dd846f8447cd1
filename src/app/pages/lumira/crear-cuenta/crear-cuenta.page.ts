import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { AppConfig } from '@app/commons/config/app-config';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { esCelular, faltaDeCelular } from '@app/commons/persona';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import {
  AperturaLumiraService,
  type PruebaDeCelular,
} from '@app/services/lumira/apertura-lumira.service';
import { BilleteraService, conIndicativo } from '@app/services/lumira/billetera.service';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { esExitosa, leerData } from '@app/services/lumira/respuesta-lumira';
import { PaginaLumira } from '../comun/pagina-lumira';
import { leerCamino } from './camino';
import { CelularProbado } from './celular-probado';

/** The first page of a wallet's opening: the applicant proves to hold a mobile number. */
@Component({
  selector: 'app-crear-cuenta',
  imports: [Enviar, FooterComponent, HeaderLumiraComponent, IonButton, IonContent, IonInput, Valor],
  templateUrl: './crear-cuenta.page.html',
  styleUrl: './crear-cuenta.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CrearCuentaPage {
  private readonly billetera = inject(BilleteraService);
  private readonly apertura = inject(AperturaLumiraService);
  private readonly celularProbado = inject(CelularProbado);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly config = inject(AppConfig).configuracion;
  private readonly enPantalla = enPantalla();
  private readonly camino = leerCamino();

  protected readonly ocupado = new Ocupado();
  /** The member's own number, for which an empty field stands. */
  protected readonly telefono = this.billetera.titular().mobile;
  protected readonly celular = signal('');
  protected readonly celularValido = computed(() =>
    this.celular() ? esCelular(this.celular()) : !!this.telefono,
  );
  protected readonly falta = computed(() =>
    /^(3\d*)?$/.test(this.celular()) ? '' : faltaDeCelular(this.celular()),
  );
  /** The number to which a code has been sent. */
  protected readonly enviadoA = signal<string | undefined>(undefined);
  protected readonly codigo = signal('');

  protected generarOTP(): Promise<void> {
    return this.ocupado.correr(async () => {
      const celular = this.enviadoA() ?? (this.celular() || this.telefono);
      const envio = this.billetera.enviarCodigo('apertura', conIndicativo(celular));
      if (!(await this.pedir(`Enviando mensaje al número ${celular}.`, envio))) return;
      this.enviadoA.set(celular);
      const Mensaje = `Se ha enviado un mensaje al número ${celular}.`;
      this.mensajes.mostrar({ Tipo: 'ConfirmacionSms', Mensaje });
    });
  }

  protected verificarOTP(celular: string): Promise<void> {
    return this.ocupado.correr(async () => {
      const otp = this.codigo();
      const canje = this.apertura.generarTokenTransaccional(celular, otp);
      const respuesta = await this.pedir('Validando código OTP', canje);
      if (!respuesta) return;
      const { tokenTransaccional } = leerData<Partial<PruebaDeCelular>>(respuesta) ?? {};
      if (!tokenTransaccional) return void this.mensajes.mostrar(errorLumira());
      this.celularProbado.guardar({ celular, otp, tokenTransaccional });
      const { crearCuenta } = this.camino;
      await this.navegacion.adelante('informacion-personal', { crearCuenta });
    });
  }

  protected navegarPagina(): Promise<boolean> {
    return this.navegacion.raiz(this.camino.pathError);
  }

  /** Gives the partner's answer when it is a yes, and tells any other end. */
  private async pedir(
    carga: string,
    llamada: Observable<RespuestaLumira>,
  ): Promise<RespuestaLumira | undefined> {
    const lectura = await this.mensajes.mientras(carga, leer(llamada));
    if (!this.enPantalla()) return undefined;
    if (lectura.ok && esExitosa(lectura.valor)) return lectura.valor;
    if (lectura.ok) {
      this.mensajes.mostrar(errorLumira(lectura.valor.mensaje));
    } else {
      await this.navegarPagina();
      const billeteraCaida = `Los servicios de ${this.config.Billetera} no estan disponibles, intente más tarde`;
      const { status, message } = lectura.falla as Falla & { message?: string };
      this.mensajes.mostrar(errorLumira(status ? message : billeteraCaida), {
        cierre: 'tras leer',
      });
    }
    return undefined;
  }
}
