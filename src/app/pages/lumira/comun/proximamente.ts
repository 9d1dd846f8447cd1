import { ChangeDetectionStrategy, Component } from '@angular/core';

/** Fills a page that announces something, in the words that the page puts in. */
@Component({
  selector: 'app-proximamente',
  template: `
    <img src="assets/img/base_app/marketplace-proximamente.svg" alt="" />
    <h1><ng-content /></h1>
  `,
  styles: `
    :host {
      display: flex;
      flex: 1;
      flex-direction: column;
      justify-content: center;
      min-height: 0;
      padding: 24px;
      background: var(--ion-background-color);
    }
    img {
      min-height: 0;
    }
    h1 {
      color: var(--lumira-azul);
      font-size: 2rem;
      font-weight: 700;
      text-align: center;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Proximamente {}
