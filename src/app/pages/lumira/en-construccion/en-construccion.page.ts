import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { leerJson } from '@app/commons/json';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { HeaderComponent } from '@app/components/header/header.component';
import { Proximamente } from '../comun/proximamente';

/** Stands in for the wallet, or for the store, while the cooperative has not opened it. */
@Component({
  selector: 'app-en-construccion',
  imports: [HeaderComponent, HeaderLumiraComponent, Proximamente],
  template: `
    @if (mostrarHeaderNormal()) {
      <app-header titulo="MARKETPLACE" [showBack]="true" ruta="home" />
    } @else {
      <app-header-lumira [imagen]="true" [showBack]="true" ruta="home" />
    }
    <app-proximamente>¡Próximamente!</app-proximamente>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EnConstruccionPage {
  private readonly ruta = inject(ActivatedRoute);

  protected readonly mostrarHeaderNormal = signal(false);

  ionViewWillEnter(): void {
    const mostrarTienda = leerJson(this.ruta.snapshot.queryParamMap.get('mostrarTienda'));
    this.mostrarHeaderNormal.set(!!mostrarTienda);
  }
}
