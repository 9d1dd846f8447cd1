/*
 * Offers the lists of favourites as doors in a Portal and goes to the page of the one that is
 * opened. The doors are computed from the user models: two are fixed and a third depends on
 * conBilletera. The raiz of a door travels through the template's abrir event to navegacionPagina,
 * so it must be a page name that Navegacion knows.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Portal } from '@app/components/mosaico/portal';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { UsuarioModel } from '@app/models/usuario.model';

/** The door to the accounts and people to whom the member sends money. */
@Component({
  selector: 'app-gestionarcuenta',
  imports: [Portal],
  template: `
    <app-portal
      titulo="MIS FAVORITOS"
      [puertas]="opciones()"
      (abrir)="navegacionPagina($event.raiz)"
    />
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class GestionarcuentaPage {
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = inject(UsuarioModel);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  /**
   * Read once from the configuration, and used in the text of the third door.
   */
  private readonly billetera = inject(AppConfig).configuracion.Billetera;

  /** Only those who have an account in the wallet have favourites there. */
  private readonly conBilletera = computed(
    () =>
      this.usuario.getSorelActivo() === 'Y' &&
      !!this.usuarioLumira.getUsuarioLumira()?.ahorros?.[0]?.clienteId,
  );

  /**
   * Spreading an empty array adds nothing, so without the wallet the list has two doors and with
   * it three.
   */
  protected readonly opciones = computed(() => [
    {
      texto: 'Cuentas internas',
      imagen: 'icono_favoritos_cinterna.svg',
      raiz: 'cuentainternaPage',
    },
    {
      texto: 'Cuentas externas',
      imagen: 'icono_favoritos_cexternas.svg',
      raiz: 'cuentaexterna',
    },
    ...(this.conBilletera()
      ? [
          {
            texto: `Favoritos ${this.billetera}`,
            imagen: 'icono_favoritosLumira.svg',
            raiz: 'favoritosLumira',
          },
        ]
      : []),
  ]);

  /**
   * The promise is dropped on purpose with void, as nothing here waits for the navigation.
   */
  protected navegacionPagina(pagina: string): void {
    void this.navegacion.raiz(pagina);
  }
}
