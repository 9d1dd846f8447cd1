import { inject } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';

export const solicitudNoValidada =
  'Su solicitud de crédito no ha sido validada, comuníquese con un asesor.';

/**
 * Gives a page the way to end an application that was refused. None of its pages stays open, and the
 * reason stands over the next one until it has been read.
 */
export function terminarSolicitud(): (
  pagina: string,
  motivo: Omit<Mensaje, 'Tipo'>,
) => Promise<void> {
  const mensajes = inject(MensajeService);
  const navegacion = inject(Navegacion);
  return async (pagina, motivo) => {
    mensajes.mostrarMensaje({ Tipo: 'Error', ...motivo }, { cierre: 'tras leer' });
    await navegacion.raiz(pagina);
  };
}
