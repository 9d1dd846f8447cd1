import { ChangeDetectionStrategy, Component } from '@angular/core';
import { HeaderComponent } from '@app/components/header/header.component';
import { Proximamente } from '../comun/proximamente';

/** Stands in for the store, where the server's menu links to it. */
@Component({
  selector: 'app-marketplace',
  imports: [HeaderComponent, Proximamente],
  template: `
    <app-header titulo="MI TIENDA" [showBack]="true" ruta="home" [imagen]="false" />
    <app-proximamente>¡ Próximamente !</app-proximamente>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MarketplacePage {}
