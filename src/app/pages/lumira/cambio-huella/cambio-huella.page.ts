/*
 * Offers to tie the member's wallet to the phone in use. Declining goes home; accepting asks for a
 * code, sends the order with it and judges the answer by its inner code. On success the new state
 * of the deposit is written into the shared wallet model before the message leads to the wallet's
 * home. Other endings are worded by sinPrueba.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import {
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { AperturaLumiraService } from '@app/services/lumira/apertura-lumira.service';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import {
  codigoInterno,
  leerData,
  motivoInterno,
  textoInterno,
} from '@app/services/lumira/respuesta-lumira';
import { sinPrueba, type CriterioLumira } from '../comun/fin-lumira';
import { PaginaLumira } from '../comun/pagina-lumira';
import { PasosLumira } from '../comun/pasos-lumira';

interface NuevaHuella {
  /** The state that the deposit has from now on. */
  estadoAhorro?: string | null;
}

/**
 * Reads the inner code alone. 'CRD_200' proves the order and 'CRD_409' refuses it; the proof is
 * the answer itself, which recibir reads later. An absent code does neither, which is why
 * `rechaza` first asks whether there is one: otherwise a silent answer would pass for a refusal.
 */
const nuevoEquipo: CriterioLumira<Partial<RespuestaLumira>> = {
  prueba: (respuesta) => codigoInterno(respuesta).includes('200') && respuesta,
  rechaza: (respuesta) => !!codigoInterno(respuesta) && !codigoInterno(respuesta).includes('200'),
};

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
  private readonly navegacion = inject(Navegacion);
  private readonly ocupado = new Ocupado();

  protected rechazar(): void {
    void this.navegacion.raiz('home');
  }

  protected registrar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const otp = await this.pasos.pedirCodigo('nuevoEquipo', 'cambio-huella');
      // Without a code the order is not even built, and the member stays on the page.
      if (!otp) return;
      const orden = this.apertura.registrarHuella(otp);
      const fin = await this.pasos.ordenar('Estamos validando el servicio.', orden, nuevoEquipo);
      // Only a refusal has words of its own here. With `desconocida` left out, an order in doubt
      // gets the error of transport if there was a failure, and the plain error if there was an
      // answer.
      await this.pasos.contar(
        fin.tipo === 'hecha'
          ? this.recibir(fin.prueba)
          : sinPrueba(fin, {
              rechazada: (respuesta) => errorLumira(motivoInterno(respuesta), '/home'),
            }),
      );
    });
  }

  private recibir(respuesta: Partial<RespuestaLumira>): MensajeLumira {
    // The state is optional: without it the model stays as it is and the success is told all the
    // same.
    const estado = leerData<NuevaHuella>(respuesta)?.estadoAhorro;
    if (estado) this.guardarEstado(estado);
    return { Tipo: 'Confirmacion', Mensaje: textoInterno(respuesta), Redireccionar: '/lumira' };
  }

  private guardarEstado(estado: string): void {
    // The `!` rests on the route's guard, which turns away a member whose wallet has not been
    // opened.
    const registro = this.usuarioLumira.getUsuarioLumira()!;
    // The state belongs to the first deposit, so the list must have one. The others keep their
    // order, and the record is copied, not changed in place, so that the model receives a new
    // object.
    const [ahorro, ...otros] = registro.ahorros;
    this.usuarioLumira.setUsuarioLumira({
      ...registro,
      ahorros: [{ ...ahorro, estado }, ...otros],
    });
  }
}
