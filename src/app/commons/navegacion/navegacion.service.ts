import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import type { Parametros } from '../config/app-config';
import { Consola } from '../consola/consola';

/**
 * Moves between the app's pages. A target is a route's name, with or without a leading slash; one that
 * names no page leaves the member where they are.
 */
@Injectable({ providedIn: 'root' })
export class Navegacion {
  private readonly nav = inject(NavController);
  private readonly router = inject(Router);
  private readonly consola = inject(Consola);

  /** Replaces all open pages. */
  raiz(pagina: string, queryParams?: Parametros): Promise<boolean> {
    return this.intentar(pagina, (ruta) => this.nav.navigateRoot(ruta, { queryParams }));
  }

  /** Opens a page over the present one. */
  adelante(pagina: string, queryParams?: Parametros): Promise<boolean> {
    return this.intentar(pagina, (ruta) => this.nav.navigateForward(ruta, { queryParams }));
  }

  /** Back to the page beneath, or to the given one where there is none. */
  async atras(pagina: string): Promise<void> {
    if (!(await this.nav.pop())) await this.raiz(pagina);
  }

  /** The present page's route, without its parameters. */
  actual(): string {
    return sinParametros(this.router.url);
  }

  private async intentar(
    pagina: string,
    navegar: (ruta: string) => Promise<boolean>,
  ): Promise<boolean> {
    try {
      return await navegar(`/${pagina.replace(/^\/+/, '')}`);
    } catch (error) {
      // An unknown route, or a page that could not be loaded.
      this.consola.Warn(`No se pudo abrir ${sinParametros(pagina)}`, error);
      return false;
    }
  }
}

const sinParametros = (direccion: string): string => direccion.replace(/[?#].*/, '');
