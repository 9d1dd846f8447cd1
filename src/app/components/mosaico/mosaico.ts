import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

/** A tile that opens an area of the app. It stands in a box of the class `mosaicos`. */
@Component({
  selector: 'app-mosaico',
  template: `
    <button type="button" (click)="abrir.emit()">
      <img
        [src]="'assets/img/base_app/Iconos/lumira/' + imagen()"
        [alt]="forma() === 'logo' ? texto() : ''"
      />
      @if (forma() !== 'logo') {
        <span>{{ texto() }}</span>
      }
    </button>
  `,
  styleUrl: './mosaico.css',
  host: { '[class]': 'forma()' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Mosaico {
  readonly texto = input.required<string>();
  /** Name of the picture's file. */
  readonly imagen = input.required<string>();
  /**
   * "cuadrado" has its picture above the label, "ancho" has it on the left and takes the whole row,
   * "logo" is a square with the picture alone.
   */
  readonly forma = input<'cuadrado' | 'ancho' | 'logo'>('ancho');
  readonly abrir = output();
}
