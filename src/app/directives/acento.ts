import { Directive, inject } from '@angular/core';
import { TemaUsuarioModel } from '@app/models/tema-usuario.model';

/** Gives a page the accent colour that holds when it is built: `hostDirectives: [Acento]`. */
@Directive({
  host: {
    class: 'acento',
    '[class.acento-comercio]': 'color === "#FBDF58"',
    '[class.acento-punto]': 'color === "tivraPunto"',
    '[style.--my-var]': 'color',
  },
})
export class Acento {
  protected readonly color = inject(TemaUsuarioModel).getObjTema().navFondoColor;
}
