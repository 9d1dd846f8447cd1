import { ChangeDetectionStrategy, Component } from '@angular/core';

/** Stands where a list is known to be empty, with the words that the page puts in. */
@Component({
  selector: 'app-sin-datos',
  template: `
    <img src="assets/img/logos/sinData.png" alt="" />
    <p role="status"><ng-content /></p>
  `,
  styles: `
    :host {
      display: block;
      padding: 24px;
      text-align: center;
    }
    img {
      width: min(100%, 260px);
    }
    p {
      font-size: 1.2rem;
      font-weight: 700;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SinDatos {}
