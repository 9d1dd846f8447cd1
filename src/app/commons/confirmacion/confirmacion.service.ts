import { inject, Injectable } from '@angular/core';
import { AppConfig } from '../config/app-config';
import { Dialogos } from '../dialogos/dialogos.service';
import type { Confirmacion, PedidoConfirmacion } from './confirmacion';

const clave = async () => (await import('../validar-clave/validar-clave.page')).ValidarClavePage;
const codigo = async () => (await import('../validar-otp/validar-otp.page')).ValidarOtpPage;

/** Has the member confirm an operation, with the password or with a code that is sent. */
@Injectable({ providedIn: 'root' })
export class ConfirmacionService {
  private readonly dialogos = inject(Dialogos);
  private readonly config = inject(AppConfig).configuracion;

  async confirmar({ titulo, metodo, ...delCodigo }: PedidoConfirmacion): Promise<Confirmacion> {
    const conClave = (metodo ?? this.config.metodoValClave) === 'clave';
    const dialogo = this.dialogos.abrir<Confirmacion>(conClave ? clave : codigo, {
      nombre: titulo,
      clase: 'dialogo-pantalla',
      propiedades: conClave ? {} : delCodigo,
    });
    const fin = await dialogo.fin;
    return fin.modo === 'respondido' ? fin.respuesta : { tipo: 'cancelada' };
  }
}
