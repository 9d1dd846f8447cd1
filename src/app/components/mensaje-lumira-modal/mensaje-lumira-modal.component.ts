/*
 * Turns one MensajeLumira into what its template shows: the layout in `Ventana` decides between
 * list and picture, and `Tipo` then picks the picture. Both are computed from the `mensaje` input,
 * so they follow it when it changes.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { AspectoLumira } from '@app/directives/aspecto-lumira';
import type { MensajeLumira } from './mensaje-lumira';

const logo = 'assets/img/base_app/Iconos/lumira/logo-sorel-bytivra-1200.svg';

/**
 * Partial because "Info" has no picture; looking it up gives undefined, the same as for a layout
 * without one.
 */
const imagenes: Partial<Record<MensajeLumira['Tipo'], string>> = {
  Carga: 'assets/img/base_app/cargando_lumira.gif',
  Alerta: 'assets/img/base_app/Mensaje/icono_alerta.svg',
  Confirmacion: 'assets/img/base_app/Iconos/check.svg',
  ConfirmacionSms: 'assets/img/base_app/Iconos/checkSms.svg',
  Error: 'assets/img/base_app/Iconos/error.svg',
  Crear: logo,
};

/** The inside of one of the wallet's windows. It answers false only to "CANCELAR". */
@Component({
  selector: 'app-mensaje-lumira-modal',
  imports: [IonButton],
  templateUrl: './mensaje-lumira-modal.component.html',
  styleUrl: './mensaje-lumira-modal.component.css',
  hostDirectives: [AspectoLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MensajeLumiraModalComponent {
  protected readonly dialogo = inject<Dialogo<boolean>>(Dialogo);

  readonly mensaje = input.required<MensajeLumira>();

  protected readonly logo = logo;
  protected readonly conLista = computed(() =>
    ['Informacion', 'Detalle', 'Completo'].includes(this.mensaje().Ventana ?? 'Mensaje'),
  );
  /**
   * For the type "Alerta", "Detalle" gives undefined, while "Completo" gives the alert icon beside
   * the list. A missing `Ventana` counts as "Mensaje" and gives the icon alone.
   */
  protected readonly rutaImagen = computed(() => {
    const { Tipo, Ventana } = this.mensaje();
    return this.conLista() && Ventana !== 'Completo' ? undefined : imagenes[Tipo];
  });
}
