import { Directive, effect, ElementRef, inject, input } from '@angular/core';
import { Maskito, type MaskitoOptions } from '@maskito/core';

/** Holds what is typed into an `ion-input` to a mask, if there is one. */
@Directive({ selector: 'ion-input[appMascara]' })
export class Mascara {
  readonly appMascara = input.required<MaskitoOptions | undefined>();

  constructor() {
    const campo = inject<ElementRef<HTMLIonInputElement>>(ElementRef).nativeElement;
    effect((alTerminar) => {
      const opciones = this.appMascara();
      if (!opciones) return;
      const mascara = campo.getInputElement().then((entrada) => new Maskito(entrada, opciones));
      alTerminar(() => void mascara.then((puesta) => puesta.destroy()));
    });
  }
}
