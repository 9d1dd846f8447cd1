/*
 * Shows the member's name and last access and, when a line is given, its name and masked product
 * number. The list of lines uses it without a line; there the heading is left out.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { numeroOculto } from '@app/commons/numero-oculto';
import { socioActual } from '@app/commons/sesion/socio-actual';
import type { LineaDax } from '@app/models/linea-dax';

/** Heads the pages of the branded credit lines: whose they are, and which one is on view. */
@Component({
  selector: 'app-saludo',
  template: `
    <p class="socio">
      <strong>{{ usuario.nombre }}</strong>
      <br />
      Última vista: {{ usuario.ultimoAcceso }}
    </p>
    @if (linea(); as linea) {
      <h1>{{ linea.nombreLinea }}</h1>
      <p>Número Producto: {{ numeroOculto(linea.numeroProducto) }}</p>
    }
  `,
  styles: `
    :host {
      display: block;
      text-align: center;
    }
    p {
      margin: 0;
    }
    .socio {
      padding: 16px 20px;
      background: var(--velora-arena);
    }
    h1 {
      margin: 16px 20px 4px;
      font-size: 1.2rem;
      font-weight: 700;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Saludo {
  protected readonly usuario = socioActual();
  /**
   * Exposed as a field so that the template can call it.
   */
  protected readonly numeroOculto = numeroOculto;

  readonly linea = input<LineaDax>();
}
