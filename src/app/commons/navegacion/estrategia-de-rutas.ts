import { Injectable } from '@angular/core';
import type { ActivatedRouteSnapshot } from '@angular/router';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';

/** The framework keeps the page that is on the screen when a navigation leads to it once more. */
@Injectable({ providedIn: 'root' })
export class EstrategiaDeRutas extends IonicRouteStrategy {
  /** Whether the navigation that goes on makes its page anew. */
  renueva = false;

  override shouldReuseRoute(
    futura: ActivatedRouteSnapshot,
    actual: ActivatedRouteSnapshot,
  ): boolean {
    return !this.renueva && super.shouldReuseRoute(futura, actual);
  }
}
