import { inject, Injectable, signal } from '@angular/core';
import {
  GuardsCheckEnd,
  NavigationEnd,
  NavigationError,
  RedirectCommand,
  Router,
  type ActivatedRouteSnapshot,
} from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import type { Parametros } from '../config/app-config';
import { Consola } from '../consola/consola';
import { SesionEnCurso } from '../sesion/sesion-en-curso';
import { EstrategiaDeRutas } from './estrategia-de-rutas';

/** Marks a navigation that replaces all open pages. */
const reemplazo = Symbol();

/** What the framework keeps of the open pages. It has no public way to them. */
interface Salida {
  stackCtrl: { views: { url: string }[] };
  parentOutlet?: Salida;
}

/**
 * Moves between the app's pages. A target is a route's name, with or without a leading slash; one that
 * names no page leaves the member where they are.
 */
@Injectable({ providedIn: 'root' })
export class Navegacion {
  private readonly nav = inject(NavController);
  private readonly consola = inject(Consola);
  private readonly router = inject(Router);
  private readonly sesion = inject(SesionEnCurso);
  private readonly estrategia = inject(EstrategiaDeRutas);
  private readonly actual = signal('');

  /** Route of the page that is shown, without slash and parameters. */
  readonly pagina = this.actual.asReadonly();

  /** Whether the message windows of the page that is shown, or being built, grow out of its middle. */
  conZoom = false;

  constructor() {
    this.router.events.subscribe((evento) => {
      // Nothing can stop the navigation any more, and the new page is not made yet.
      if (evento instanceof GuardsCheckEnd && evento.shouldActivate) {
        const reemplaza = this.router.currentNavigation()?.extras.info === reemplazo;
        this.estrategia.renueva = reemplaza && !this.sigueEnIngreso(evento);
        if (this.estrategia.renueva) this.olvidarAbiertas();
        this.conZoom = pideZoom(evento.state.root);
      }
      // After a failure the router writes the present entry anew, without its seal.
      if (evento instanceof NavigationEnd || evento instanceof NavigationError) {
        history.replaceState({ ...(history.state as object), sello: this.sesion.sello }, '');
      }
      if (evento instanceof NavigationEnd) this.actual.set(soloRuta(evento.urlAfterRedirects));
    });
  }

  /** Replaces all open pages with a new one, also when the same page is on the screen. */
  raiz(pagina: string, queryParams?: Parametros): Promise<boolean> {
    return this.intentar(pagina, (ruta) =>
      this.nav.navigateRoot(ruta, { queryParams, info: reemplazo, onSameUrlNavigation: 'reload' }),
    );
  }

  /** For a guard: leads to another page, which replaces all open ones. */
  desviar(pagina: string): RedirectCommand {
    return new RedirectCommand(this.router.parseUrl(`/${pagina}`), { info: reemplazo });
  }

  /** For a guard: the browser's history asks for a page as it was shown before this sign-in. */
  esDeOtroIngreso(): boolean {
    const sello: unknown = this.router.currentNavigation()?.extras.state?.['sello'];
    return sello !== undefined && sello !== this.sesion.sello;
  }

  /** Opens a page over the present one. */
  adelante(pagina: string, queryParams?: Parametros): Promise<boolean> {
    return this.intentar(pagina, (ruta) => this.nav.navigateForward(ruta, { queryParams }));
  }

  /** Back to the page beneath, or to the given one where there is none. */
  async atras(pagina: string): Promise<void> {
    if (await this.retroceder()) return;
    await this.intentar(pagina, (ruta) => this.nav.navigateBack(ruta));
  }

  /** Back to the page beneath, if there is one. */
  retroceder(): Promise<boolean> {
    return this.nav.pop();
  }

  /** Only the sign-in page is not made anew: what was typed there stays, and a sign-in goes on. */
  private sigueEnIngreso({ urlAfterRedirects }: GuardsCheckEnd): boolean {
    return this.actual() === 'login' && soloRuta(urlAfterRedirects) === 'login';
  }

  /**
   * The framework would show a page again that still lies open beneath, with all that was read and
   * typed there.
   */
  private olvidarAbiertas(): void {
    // It drops the direction of a navigation that a guard has diverted.
    this.nav.setDirection('root');
    let { topOutlet: salida } = this.nav as unknown as { topOutlet?: Salida };
    for (; salida; salida = salida.parentOutlet) {
      for (const vista of salida.stackCtrl.views) vista.url = '';
    }
  }

  private async intentar(
    pagina: string,
    navegar: (ruta: string) => Promise<boolean>,
  ): Promise<boolean> {
    try {
      return await navegar(`/${soloRuta(pagina)}`);
    } catch (error) {
      // An unknown route, or a page that could not be loaded.
      this.consola.Warn(`No se pudo abrir ${soloRuta(pagina)}`, error);
      return false;
    }
  }
}

const soloRuta = (direccion: string): string => direccion.replace(/^\/+|[?#].*/g, '');

const pideZoom = ({ data, firstChild }: ActivatedRouteSnapshot): boolean =>
  data['zoom'] === true || (!!firstChild && pideZoom(firstChild));
