/*
 * Offers the categories of bills as a menu and carries the chosen one to the next page. The portal
 * component emits the tapped entry, and only its valor travels on, as a navigation parameter.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { comoParametros } from '../../comun/parametros';
import { PortalLumira } from '../../comun/portal-lumira';

/** The kinds of bills that can be paid from the wallet. */
@Component({
  selector: 'app-convenios',
  imports: [PortalLumira],
  template: `
    <app-portal-lumira
      titulo="PAGOS"
      [puertas]="categorias"
      (abrir)="elegirConvenio($event.valor)"
    />
  `,
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConveniosPage {
  private readonly navegacion = inject(Navegacion);

  /**
   * The texto is for the member, the valor for the service: "Comercios" is sent as "OTROS".
   * PagosPage passes the valor on to the service as it is, so rewording it changes what is asked
   * for.
   */
  protected readonly categorias = [
    { texto: 'Comercios', imagen: 'icono_comercio.svg', valor: 'OTROS' },
    {
      texto: 'Servicios públicos y privados',
      imagen: 'icono_servicios_publicos.svg',
      valor: 'SERVICIOS PUBLICOS Y PRIVADOS',
    },
    {
      texto: 'Servicios financieros',
      imagen: 'icono_servicios_financieros.svg',
      valor: 'SERVICIOS FINANCIEROS',
    },
    {
      texto: 'Instituciones Educativas y Deportivas',
      imagen: 'icono_instituciones-eduucativas.svg',
      valor: 'INSTITUCIONES EDUCATIVAS Y DEPORTIVAS',
    },
    {
      texto: 'Conjuntos Residenciales',
      imagen: 'icono_conjuntos_residenciales.svg',
      valor: 'CONJUNTOS RESIDENCIALES',
    },
  ];

  protected elegirConvenio(puntoSeleccionado: string): void {
    // PagosPage reads the same key, puntoSeleccionado; without it, that page sends the member back
    // to choose. The promise is dropped on purpose with void, as nothing here waits for the
    // navigation.
    void this.navegacion.adelante('pagos-publicos', comoParametros({ puntoSeleccionado }));
  }
}
