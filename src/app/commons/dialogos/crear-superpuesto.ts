/*
 * Builds a modal or a pop-over around a component and returns it unpresented, so that the caller
 * can still drop it. The component gets its own `Dialogo` through a child injector, and its answer
 * dismisses this overlay with the role 'respondido', by which the caller tells an answer from
 * other endings.
 */
import {
  createEnvironmentInjector,
  EnvironmentInjector,
  inject,
  Injectable,
  Injector,
  type Type,
} from '@angular/core';
import { AngularDelegate } from '@ionic/angular/common';
import { ModalController } from '@ionic/angular/modal-controller';
import { PopoverController } from '@ionic/angular/popover-controller';
import { Dialogo, type OpcionesDialogo } from './dialogo';
import type { Superpuesto } from './superpuestos';
import { enterMensajeModalAnimation, leaveMensajeModalAnimation } from './zoom';

/** Made here and not with the app's start, which would load all that dialogs are made of. */
@Injectable({ providedIn: 'root' })
class Controladores {
  /**
   * A child of the app's injector, so the controllers exist from the first dialog on and are then
   * shared by later ones.
   */
  private readonly injector = createEnvironmentInjector(
    [AngularDelegate, ModalController, PopoverController],
    inject(EnvironmentInjector),
  );
  readonly modal = this.injector.get(ModalController);
  readonly popover = this.injector.get(PopoverController);
}

/** A dialog with this component inside, not shown yet. */
export async function crearSuperpuesto(
  injector: Injector,
  component: Type<unknown>,
  opciones: OpcionesDialogo,
): Promise<Superpuesto> {
  // `superpuesto` is declared further down: `responder` may run only once the creation has
  // finished.
  const dialogo: Dialogo<unknown> = {
    responder: (respuesta) => void superpuesto.dismiss(respuesta, 'respondido'),
  };
  const comunes = {
    component,
    componentProps: opciones.propiedades,
    cssClass: opciones.clase,
    htmlAttributes: { 'aria-label': opciones.nombre, ...(opciones.flotante && { role: 'dialog' }) },
    backdropDismiss: (opciones.cierre ?? 'libre') === 'libre',
    injector: Injector.create({
      parent: injector,
      providers: [{ provide: Dialogo, useValue: dialogo }],
    }),
  };
  const { modal, popover } = injector.get(Controladores);
  // `zoom` has an effect on modals only; a pop-over ignores it.
  const superpuesto: Superpuesto = opciones.flotante
    ? await popover.create(comunes)
    : await modal.create({
        ...comunes,
        ...(opciones.zoom && {
          enterAnimation: enterMensajeModalAnimation,
          leaveAnimation: leaveMensajeModalAnimation,
        }),
      });
  return superpuesto;
}
