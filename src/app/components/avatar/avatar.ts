import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';

/** The round picture that a member chose for an enrolled account, or a plain one. */
@Component({
  selector: 'app-avatar',
  template: '<img [src]="archivo()" alt="" />',
  styles: `
    :host {
      display: block;
    }

    img {
      display: block;
      width: 100%;
      aspect-ratio: 1;
      border-radius: 50%;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Avatar {
  /** From "1" to "12". */
  readonly numero = input<string>();
  protected readonly archivo = computed(() => {
    const numero = this.numero() ?? '';
    return `assets/img/avatar/${/^([1-9]|1[0-2])$/.test(numero) ? numero : '0'}.png`;
  });
}
