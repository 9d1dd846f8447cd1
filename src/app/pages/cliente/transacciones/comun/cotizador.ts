import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { validando } from '../../../../commons/mensajemodal/fallos';
import { MensajeService } from '../../../../commons/mensajemodal/mensaje.service';
import { Consultas } from '../../../../commons/respuestas/consultas';
import { esRechazo, textoRechazo } from '../../../../commons/respuestas/respuesta';
import type { Comision, RespuestaComision } from '../../../../services/cliente/giros.service';

/** Asks what a movement costs, and tells the member why there is no quote. */
export class Cotizador {
  private readonly consultas = new Consultas();
  private readonly mensajes = inject(MensajeService);

  async cotizar(llamada: Observable<RespuestaComision>): Promise<Comision | undefined> {
    const lectura = await this.consultas.leer(validando, llamada);
    // An empty body is an answer too.
    const respuesta = (lectura.ok && lectura.valor) || {};
    if (!esRechazo(respuesta) && respuesta.sedpeComisionesDTO) return respuesta.sedpeComisionesDTO;
    const texto = textoRechazo(respuesta);
    this.mensajes.mostrarMensaje({
      Tipo: 'Error',
      Titulo: 'Lo sentimos',
      ...(texto ? { Mensaje: texto } : { Error: lectura.ok ? {} : lectura.falla }),
    });
    return undefined;
  }
}
