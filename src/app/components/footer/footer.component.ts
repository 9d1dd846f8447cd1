import { ChangeDetectionStrategy, Component } from '@angular/core';

/** Footer of the pages that know the wallet. */
@Component({
  selector: 'app-footer',
  template: `
    <footer>
      <img
        src="assets/img/base_app/Iconos/lumira/logo-sorel-bytivra-1200.svg"
        alt="ZUNA by Tivra"
      />
    </footer>
  `,
  styles: `
    img {
      display: block;
      width: 5.5em;
      height: 4.5em;
      margin: 0 12px 0 auto;
    }
    @media (min-height: 735px) {
      img {
        width: 6.5em;
      }
    }
    @media (min-height: 1024px) {
      img {
        width: 7.5em;
        height: 5.5em;
      }
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FooterComponent {}
