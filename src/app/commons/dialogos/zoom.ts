import { AnimationController } from '@ionic/angular/animation-controller';

const animaciones = new AnimationController();
type Animation = ReturnType<AnimationController['create']>;

/** The framework keeps backdrop and box of a modal in its shadow root. */
function animar(modal: HTMLElement): { fondo: Animation; caja: Animation; ambos: Animation } {
  const parte = (selector: string) =>
    animaciones.create().addElement(modal.shadowRoot?.querySelector(selector) ?? modal);
  const fondo = parte('ion-backdrop');
  const caja = parte('.modal-wrapper');
  const ambos = animaciones.create().addElement(modal).duration(250).addAnimation([fondo, caja]);
  return { fondo, caja, ambos };
}

/** The window grows from a tenth of its size while the page behind it darkens. */
export function enterMensajeModalAnimation(modal: HTMLElement): Animation {
  const { fondo, caja, ambos } = animar(modal);
  fondo.fromTo('opacity', 0.01, 0.4);
  caja
    .beforeStyles({ transform: 'none' })
    .fromTo('transform', 'scale(0.1)', 'scale(1)')
    .fromTo('opacity', 0, 1);
  return ambos.easing('cubic-bezier(0.36,0.66,0.04,1)').beforeAddClass('show-modal');
}

/** The same way back. */
export function leaveMensajeModalAnimation(modal: HTMLElement): Animation {
  const { fondo, caja, ambos } = animar(modal);
  fondo.fromTo('opacity', 0.4, 0);
  caja.fromTo('transform', 'scale(1)', 'scale(0.1)').fromTo('opacity', 1, 0);
  return ambos.easing('ease-out');
}
