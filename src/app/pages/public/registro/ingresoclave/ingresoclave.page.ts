import { ChangeDetectionStrategy, Component, inject, signal, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { rechazado, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { TecladoClave } from '@app/components/teclado-clave/teclado-clave';
import { registroModel } from '@app/models/registro.model';
import { PublicosService } from '@app/services/public/publicos.service';
import type { RegistroCliente } from '@app/services/public/registro-cliente';
import { EncabezadoPublico } from '../../comun/encabezado-publico';
import { equipoEnUso } from '../../comun/equipo-en-uso';
import { registroInterrumpido } from '../registro-interrumpido';
import { contarRegistro } from './fin-registro';

const noCoincide = 'Al parecer la clave ingresada no coincide, ingresa nuevamente la clave.';

/** The registration's last page: the password, twice, and with it the client is made. */
@Component({
  selector: 'app-ingresoclave',
  imports: [EncabezadoPublico, IonContent, TecladoClave],
  template: `
    <app-encabezado-publico titulo="CAMBIAR CLAVE" />
    <ion-content class="ion-padding">
      <h1 aria-live="polite">
        {{ primeraClave() ? 'Confirma tu contraseña' : 'Ingresa tu contraseña' }}
      </h1>
      <app-teclado-clave
        [largo]="largo"
        [maximo]="largo"
        [conRegreso]="!!primeraClave()"
        [ocupado]="bloqueado()"
        (claveChange)="examinar($event)"
        (regreso)="reiniciar()"
      />
    </ion-content>
  `,
  styleUrl: '../../../../../estilos/clave.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class IngresoclavePage {
  private readonly nombreEntidad = inject(AppConfig).configuracion.Nombre;
  private readonly dispositivo = equipoEnUso();
  private readonly mensajes = inject(MensajeService);
  private readonly publicos = inject(PublicosService);
  private readonly ordenes = inject(Ordenes);
  private readonly registro = inject(registroModel);
  private readonly sesion = inject(SesionEnCurso);
  private readonly teclado = viewChild.required(TecladoClave);
  private readonly registroUsuario = this.registro.getObjRegistro() as
    Omit<RegistroCliente, 'clave'> | undefined;

  protected readonly largo = 4;
  /** Empty until it has been typed whole. */
  protected readonly primeraClave = signal('');
  /** From the start for those who went back and came again while their registration is on its way. */
  protected readonly bloqueado = signal(this.ordenes.activo());

  constructor() {
    if (this.registroUsuario?.resultadosList && this.registroUsuario.telefono) return;
    this.bloqueado.set(true);
    this.mensajes.mostrarMensaje(registroInterrumpido);
  }

  ionViewDidEnter(): void {
    this.teclado().enfocar();
  }

  protected examinar(clave: string): void {
    if (clave.length < this.largo || this.bloqueado()) return;
    if (!this.primeraClave()) {
      this.primeraClave.set(clave);
      this.teclado().clave.set('');
    } else if (clave === this.primeraClave()) {
      void this.registrar(clave);
    } else {
      this.reiniciar();
      this.mensajes.mostrarMensaje(rechazado(noCoincide, 'Alerta'));
    }
  }

  protected reiniciar(): void {
    this.primeraClave.set('');
    this.teclado().clave.set('');
  }

  private registrar(clave: string): Promise<void> {
    this.bloqueado.set(true);
    // Spent: whoever goes back while the request is on its way can't send it again.
    this.registro.vaciarObjregistro();
    const cliente = { ...this.registroUsuario!, clave };
    const enRegistro = this.sesion.vigencia();
    return this.ordenes.ordenar(validando, async () => {
      const lectura = await leer(
        this.publicos.registroCompletoUsuarioSedpe(cliente, this.dispositivo),
      );
      const fin = contarRegistro(lectura, this.nombreEntidad);
      // Whoever has gone to the sign-in page meanwhile may be signing in: to open it anew would end that.
      return enRegistro() ? fin : { ...fin, MetodoNavegacion: 'pop' };
    });
  }
}
