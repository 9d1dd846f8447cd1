import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import {
  errorDeTransporte,
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { AperturaLumiraService } from '@app/services/lumira/apertura-lumira.service';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { leerData, type ResultadoInterno } from '@app/services/lumira/respuesta-lumira';
import { PaginaLumira } from '../comun/pagina-lumira';
import { PasosLumira } from '../comun/pasos-lumira';

interface NuevaHuella extends ResultadoInterno {
  /** The state that the deposit has from now on. */
  estadoAhorro?: string | null;
}

/** Asks a holder who has changed phones whether the wallet is to be tied to this one. */
@Component({
  selector: 'app-cambio-huella',
  imports: [IonButton, IonContent],
  templateUrl: './cambio-huella.page.html',
  styleUrl: './cambio-huella.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CambioHuellaPage {
  private readonly apertura = inject(AperturaLumiraService);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly pasos = inject(PasosLumira);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly ocupado = new Ocupado();

  protected rechazar(): void {
    void this.navegacion.raiz('home');
  }

  protected registrar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const otp = await this.pasos.pedirCodigo('nuevoEquipo', 'cambio-huella');
      if (!otp) return;
      const registro = leer(this.apertura.registrarHuella(otp));
      const lectura = await this.mensajes.mientras('Estamos validando el servicio.', registro);
      await this.pasos.contar(lectura.ok ? this.recibir(lectura.valor) : errorDeTransporte);
    });
  }

  private recibir(respuesta: RespuestaLumira): MensajeLumira {
    const { codigoResultado, mensaje, estadoAhorro } = leerData<NuevaHuella>(respuesta) ?? {};
    if (!codigoResultado) return errorLumira();
    if (!String(codigoResultado).includes('200')) return errorLumira(mensaje, '/home');
    if (estadoAhorro) this.guardarEstado(estadoAhorro);
    return {
      Tipo: 'Confirmacion',
      Mensaje: mensaje || respuesta.mensaje,
      Redireccionar: '/lumira',
    };
  }

  private guardarEstado(estado: string): void {
    const registro = this.usuarioLumira.getUsuarioLumira()!;
    const [ahorro, ...otros] = registro.ahorros;
    this.usuarioLumira.setUsuarioLumira({
      ...registro,
      ahorros: [{ ...ahorro, estado }, ...otros],
    });
  }
}
