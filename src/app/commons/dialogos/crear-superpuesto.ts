import { Injector, type Type } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';
import { PopoverController } from '@ionic/angular/popover-controller';
import { Dialogo, type OpcionesDialogo } from './dialogo';
import type { Superpuesto } from './superpuestos';
import { enterMensajeModalAnimation, leaveMensajeModalAnimation } from './zoom';

/** A dialog with this component inside, not shown yet. */
export async function crearSuperpuesto(
  injector: Injector,
  component: Type<unknown>,
  opciones: OpcionesDialogo,
): Promise<Superpuesto> {
  const dialogo: Dialogo<unknown> = {
    responder: (respuesta) => void superpuesto.dismiss(respuesta, 'respondido'),
  };
  const comunes = {
    component,
    componentProps: opciones.propiedades,
    cssClass: opciones.clase,
    htmlAttributes: { 'aria-label': opciones.nombre },
    backdropDismiss: !opciones.firme,
    injector: Injector.create({
      parent: injector,
      providers: [{ provide: Dialogo, useValue: dialogo }],
    }),
  };
  const superpuesto: Superpuesto = opciones.flotante
    ? await injector.get(PopoverController).create(comunes)
    : await injector.get(ModalController).create({
        ...comunes,
        ...(opciones.zoom && {
          enterAnimation: enterMensajeModalAnimation,
          leaveAnimation: leaveMensajeModalAnimation,
        }),
      });
  return superpuesto;
}
