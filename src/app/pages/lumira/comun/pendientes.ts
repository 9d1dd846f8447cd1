import { inject, Injectable } from '@angular/core';
import type { MensajeLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { BilleteraService } from '@app/services/lumira/billetera.service';
import { PasosLumira } from './pasos-lumira';
import { enFormatoUSSinDecimales } from './montos';

interface Pendiente {
  readonly socio?: string;
  /** "Retiro de $50,000": after another sign-in nothing else tells what `mensaje` is about. */
  readonly orden: string;
  /** What is true of the order at this moment. Whoever gives it sets it anew at each further step. */
  mensaje: MensajeLumira;
}

/**
 * The orders that take a member's money, until their end has been read. A sign-out, which may come while the
 * phone lies aside, drops what was to follow and sweeps every window away; it does not empty this.
 */
@Injectable({ providedIn: 'root' })
export class Pendientes {
  private readonly titular = inject(BilleteraService).titular;
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly pasos = inject(PasosLumira);
  private readonly pendientes = new Set<Pendiente>();

  /** Before the order leaves. */
  anotar(clase: 'Recarga' | 'Retiro', monto: string, mensaje: MensajeLumira): Pendiente {
    const orden = `${clase} de ${enFormatoUSSinDecimales(monto)}`;
    const pendiente = { socio: this.titular().username, orden, mensaje };
    this.pendientes.add(pendiente);
    return pendiente;
  }

  olvidar(pendiente: Pendiente): void {
    this.pendientes.delete(pendiente);
  }

  /** Tells how the order has ended, and forgets it once that has been read. */
  async concluir(pendiente: Pendiente): Promise<void> {
    await this.pasos.contar(pendiente.mensaje);
    this.olvidar(pendiente);
  }

  /** Tells a member who is back what they have not read. An order under way tells its own end. */
  contar(): Promise<void> {
    return this.pasos.mover(async () => {
      const { username } = this.titular();
      for (const pendiente of this.pendientes) {
        if (pendiente.socio !== username) continue;
        const { orden, mensaje } = pendiente;
        const Mensaje = `${orden}. ${mensaje.Mensaje}`;
        const aviso = { ...mensaje, Mensaje, Redireccionar: undefined };
        await this.mensajes.mostrar(aviso, { cierre: 'tras leer' }).concluido;
        this.olvidar(pendiente);
      }
    });
  }
}
