import { inject } from '@angular/core';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { portalPagos } from './portal';

/** How a pop-over that has a route of its own is left: it answers, or as a page goes back. */
export function cerrarVentana<Respuesta = void>(): (respuesta: Respuesta) => void {
  const dialogo = inject<Dialogo<Respuesta>>(Dialogo, { optional: true });
  const navegacion = inject(Navegacion);
  return (respuesta) => {
    if (dialogo) dialogo.responder(respuesta);
    else void navegacion.atras(portalPagos);
  };
}
