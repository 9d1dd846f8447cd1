import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { checkmark } from 'ionicons/icons';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { BarraCierre } from '@app/components/header/barra-cierre';
import { TemaUsuarioModel, type Entidad } from '@app/models/tema-usuario.model';
import { UsuarioModel } from '@app/models/usuario.model';

addIcons({ checkmark });

/** Where a member of several entities picks the one to work with. */
@Component({
  selector: 'app-entidad',
  imports: [BarraCierre, IonButton, IonContent, IonIcon],
  templateUrl: './entidad.page.html',
  styleUrl: './entidad.page.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EntidadPage {
  /** Absent when an address has opened this as a page: then there is nothing to close. */
  private readonly dialogo = inject<Dialogo<boolean>>(Dialogo, { optional: true });
  private readonly usuario = inject(UsuarioModel);

  // A list that is stored later waits for the next time that the page is built.
  protected readonly listaEntidades = inject(TemaUsuarioModel).getObjEntidad();
  protected readonly itemActivo = signal<Entidad | undefined>(undefined);

  /** From now on the member's requests name this entity. */
  protected setItemActivo(entidad: Entidad): void {
    this.itemActivo.set(entidad);
    const ingreso = this.usuario.getObjUsu();
    if (!ingreso) return;
    const { cBpartnerId } = entidad;
    this.usuario.setObjUsu({ ...ingreso, usuario: { ...ingreso.usuario, cBpartnerId } });
  }

  protected responder(elegida: boolean): void {
    this.dialogo?.responder(elegida);
  }
}
