import { Directive, inject } from '@angular/core';
import { TemaUsuarioModel } from '@app/models/tema-usuario.model';

/** The theme's own names for three accents, which mean nothing in a style. */
const paleta: Record<string, string> = {
  tivraAgil: 'var(--tivra-agil)',
  tivraMas: 'var(--tivra-mas)',
  tivraPunto: 'var(--tivra-punto)',
};

export const colorDeAcento = (acento: string): string => paleta[acento] ?? acento;

/** Dark enough for small white text. */
export const esOscuro = (acento: string): boolean => ['tivraMas', 'tivraPunto'].includes(acento);

/** Gives a page the accent colour that holds when it is built: `hostDirectives: [Acento]`. */
@Directive({
  host: {
    class: 'acento',
    '[class.acento-oscuro]': 'oscuro',
    '[class.acento-comercio]': 'acento === "#FBDF58"',
    '[class.acento-punto]': 'acento === "tivraPunto"',
    '[style.--my-var]': 'color',
  },
})
export class Acento {
  protected readonly acento = inject(TemaUsuarioModel).getObjTema().navFondoColor;
  protected readonly color = colorDeAcento(this.acento);
  protected readonly oscuro = esOscuro(this.acento);
}
