import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import {
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { BilleteraService } from '@app/services/lumira/billetera.service';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { esNegada, leerData, textoInterno } from '@app/services/lumira/respuesta-lumira';
import { RetirosLumiraService } from '@app/services/lumira/retiros-lumira.service';
import { ordenEnDuda } from '../comun/juzgar-orden';
import { abrirMapa, redDelPunto } from '../comun/mapa';
import { PaginaDeRetiro } from '../comun/pagina-lumira';
import { parametrosDeTexto } from '../comun/parametros';
import { PasosLumira } from '../comun/pasos-lumira';
import { tituloDeRetiro } from '../retiros/titulo-de-retiro';
import { codigoDeRetiro, cotizacionDeRetiro, finales, porConfirmar } from './mensajes';
import { MontoRetiro } from './monto-retiro';
import { leerConsultado, leerGenerado, type Retiro } from './retiro';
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
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly enPantalla = enPantalla();
  protected readonly pasos = inject(PasosLumira);

  private readonly puntoElegido = redDelPunto(parametrosDeTexto()('puntoElegido')?.toLowerCase());
  protected readonly titulo = tituloDeRetiro(this.puntoElegido);
  protected readonly monto = signal('');
  protected readonly retiro = signal<Retiro | undefined>(undefined);

  constructor() {
    this.pasos.validarSaldo();
  }

  ionViewWillEnter(): void {
    void this.consultarRetirosEnProceso();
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
      const orden = leer(this.retiros.cancelar(this.usuarioLumira.getIdOperacion() ?? ''));
      const lectura = await this.mensajes.mientras('Cancelación de retiro en proceso.', orden);
      const cancelado = lectura.ok && leerData(lectura.valor)?.codigoResultado === 'CRD_200';
      // Any other may still be collected, and keeps its id: the next visit asks how it stands.
      if (cancelado) this.olvidarRetiro();
      if (!lectura.ok || !(cancelado || esNegada(lectura.valor))) {
        return this.pasos.contar(ordenEnDuda('si tu retiro se canceló'));
      }
      const final = cancelado ? finales.cancelado : errorLumira(textoInterno(lectura.valor));
      return Promise.all([this.pasos.contar(final), this.navegacion.adelante('lumira')]);
    });
  }

  protected vencer(): void {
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
    const carga = 'se esta generando el retiro. Un momento por favor.';
    const hecha = await this.pasos.ordenar(carga, this.retiros.retirar(monto, otp), {
      hecha: (respuesta) => !!leerGenerado(respuesta, monto),
      rechazada: (respuesta) => this.rechazar(respuesta),
      duda: 'si tu retiro se generó',
    });
    const generado = hecha && leerGenerado(hecha, monto);
    if (!generado) return undefined;
    this.usuarioLumira.setIdOperacion(generado.idOperacion);
    if (!this.enPantalla()) void this.pasos.contar(codigoDeRetiro(generado.retiro));
    return generado.retiro;
  }

  private rechazar(respuesta: RespuestaLumira): MensajeLumira {
    setTimeout(() => this.enPantalla() && this.volver(), 5000);
    return errorLumira(textoInterno(respuesta), '/retiros');
  }

  private async consultarRetirosEnProceso(): Promise<void> {
    const idOperacion = this.usuarioLumira.getIdOperacion();
    if (idOperacion === null) return;
    const carga = 'Se encontro  un retiro en proceso.';
    const respuesta = await this.mensajes.consultar(carga, this.retiros.consultar(idOperacion));
    const estado = respuesta && leerConsultado(respuesta);
    if (!estado) return;
    if (typeof estado === 'object') return this.retiro.set(estado);
    this.olvidarRetiro();
    const aviso = this.mensajes.mostrar(finales[estado]);
    setTimeout(() => aviso.cerrar(), 3000);
  }

  private olvidarRetiro(): void {
    this.usuarioLumira.setIdOperacion(null);
    this.retiro.set(undefined);
    this.monto.set('');
  }
}
