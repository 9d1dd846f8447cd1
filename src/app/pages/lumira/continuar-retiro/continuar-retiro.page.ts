import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { errorDeTransporte } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { BilleteraService } from '@app/services/lumira/billetera.service';
import { RetirosLumiraService } from '@app/services/lumira/retiros-lumira.service';
import { sinPrueba } from '../comun/fin-lumira';
import { abrirMapa, redDelPunto } from '../comun/mapa';
import { PaginaDeRetiro } from '../comun/pagina-lumira';
import { parametrosDeTexto } from '../comun/parametros';
import { PasosLumira } from '../comun/pasos-lumira';
import { Pendientes } from '../comun/pendientes';
import { tituloDeRetiro } from '../retiros/titulo-de-retiro';
import {
  cotizacionDeRetiro,
  finales,
  finDeCancelacion,
  porConfirmar,
  retiroEnDuda,
  retiroRechazado,
} from './mensajes';
import { MontoRetiro } from './monto-retiro';
import { cancelacion, generacion, leerConsultado, type Retiro } from './retiro';
import { TarjetaRetiro } from './tarjeta-retiro';

/** Gives the code with which cash is taken out of the wallet, and shows it until it is used up. */
@Component({
  selector: 'app-continuar-retiro',
  imports: [
    FooterComponent,
    HeaderLumiraComponent,
    IonButton,
    IonContent,
    MontoRetiro,
    TarjetaRetiro,
  ],
  templateUrl: './continuar-retiro.page.html',
  styles: `
    button.mapa {
      width: 56px;
    }
  `,
  hostDirectives: [PaginaDeRetiro],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ContinuarRetiroPage {
  private readonly retiros = inject(RetirosLumiraService);
  private readonly titular = inject(BilleteraService).titular;
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly config = inject(AppConfig).configuracion;
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly enPantalla = enPantalla();
  private readonly pasos = inject(PasosLumira);
  private readonly pendientes = inject(Pendientes);
  private readonly consulta = new Ocupado();

  private readonly puntoElegido = redDelPunto(parametrosDeTexto()('puntoElegido')?.toLowerCase());
  protected readonly titulo = tituloDeRetiro(this.puntoElegido);
  protected readonly monto = signal('');
  protected readonly retiro = signal<Retiro | undefined>(undefined);
  /** Only one id is kept: a new withdrawal waits until it is known how the earlier one stands. */
  protected readonly ocupado = computed(() => this.pasos.activo() || this.consulta.activo());

  constructor() {
    this.pasos.validarSaldo();
  }

  ionViewWillEnter(): void {
    void this.consulta.correr(() => this.consultarRetirosEnProceso());
  }

  protected generarOTP(): Promise<void> {
    const monto = this.monto();
    return this.pasos.mover(async () => {
      // For a withdrawal the partner is given the number with a blank at its end.
      const celular = `${this.titular().celular} `;
      const otp = await this.pasos.pedirCodigo('debito', 'continuar-retiro', celular);
      if (!otp) return;
      this.retiro.set({ monto });
      const confirmado = await this.confirmarDatos(monto);
      this.retiro.set(confirmado ? await this.realizarRetiro(monto, otp) : undefined);
    });
  }

  protected cancelarRetiro(): Promise<void> {
    return this.pasos.mover(async () => {
      const orden = this.retiros.cancelar(this.usuarioLumira.getIdOperacion() ?? '');
      const fin = await this.pasos.ordenar('Cancelación de retiro en proceso.', orden, cancelacion);
      // Any other may still be collected, and keeps its id: the next visit asks how it stands.
      if (fin.tipo === 'hecha') this.olvidarRetiro();
      else this.pararReloj();
      const contado = this.pasos.contar(finDeCancelacion(fin));
      // Who has left stays where they are: a later visit has a countdown of its own.
      if (this.enPantalla() && (fin.tipo === 'hecha' || fin.tipo === 'rechazada'))
        await this.navegacion.adelante('lumira');
      await contado;
    });
  }

  protected vencer(): void {
    // A covered page is not drawn anew, so its card may not know that the countdown was stopped.
    if (!this.retiro()?.vence) return;
    this.olvidarRetiro();
    this.volver();
  }

  protected sitioInteres(): void {
    abrirMapa(this.navegacion, this.puntoElegido ?? 'Todos');
  }

  protected volver(): void {
    void this.navegacion.raiz('retiros');
  }

  private async confirmarDatos(monto: string): Promise<boolean> {
    const costos = await this.pasos.cotizar(cotizacionDeRetiro, monto);
    const confirmacion = costos && (await this.mensajes.confirmar(porConfirmar(monto, costos)));
    if (confirmacion === false) this.volver();
    return !!confirmacion;
  }

  private async realizarRetiro(monto: string, otp: string): Promise<Retiro | undefined> {
    const desconocida = retiroEnDuda(this.config.lineaAtencion);
    const pendiente = this.pendientes.anotar('Retiro', monto, desconocida);
    const carga = 'se esta generando el retiro. Un momento por favor.';
    const orden = this.retiros.retirar(monto, otp);
    const fin = await this.pasos.ordenar(carga, orden, generacion(monto), { cierre: 'nadie' });
    if (fin.tipo === 'hecha') {
      const { idOperacion, retiro } = fin.prueba;
      this.usuarioLumira.setIdOperacion(idOperacion);
      this.pendientes.olvidar(pendiente);
      return retiro;
    }
    if (fin.tipo === 'rechazada') setTimeout(() => this.enPantalla() && this.volver(), 5000);
    pendiente.mensaje = sinPrueba(fin, { rechazada: retiroRechazado, desconocida });
    await this.pendientes.concluir(pendiente);
    return undefined;
  }

  /** Closing the loading window does not give the answer up. */
  private async consultarRetirosEnProceso(): Promise<void> {
    const idOperacion = this.usuarioLumira.getIdOperacion();
    if (idOperacion === null) return;
    const consulta = leer(this.retiros.consultar(idOperacion));
    const lectura = await this.mensajes.mientras('Se encontro  un retiro en proceso.', consulta);
    // A later visit may have ended this withdrawal, and made another.
    if (idOperacion !== this.usuarioLumira.getIdOperacion()) return;
    const estado = lectura.ok ? leerConsultado(lectura.valor) : undefined;
    if (typeof estado === 'object') return this.retiro.set(estado);
    // Who has left is told of its end at the next visit.
    if (estado === 'negado' || !this.enPantalla()) return;
    if (!estado) {
      // It may still be pending, so the window leads away from the amount. A code that is shown stays.
      if (!this.retiro()) this.mensajes.mostrar(errorDeTransporte);
      return;
    }
    this.olvidarRetiro();
    const aviso = this.mensajes.mostrar(finales[estado]);
    setTimeout(() => aviso.cerrar(), 3000);
  }

  /** The page may stay alive beneath another, which the end of the countdown would take away. */
  private pararReloj(): void {
    this.retiro.update((retiro) => retiro && { ...retiro, vence: undefined });
  }

  private olvidarRetiro(): void {
    this.usuarioLumira.setIdOperacion(null);
    this.retiro.set(undefined);
    this.monto.set('');
  }
}
