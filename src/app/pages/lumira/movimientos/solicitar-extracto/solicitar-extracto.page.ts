/*
 * Asks the service for the statement of a chosen year and month, and tells how that ended. The
 * year and month signals start at the proposal of periodos and are read when the order is made.
 * PasosLumira runs the order and gives a verdict, which is then put into a message.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { MovimientosLumiraService } from '@app/services/lumira/movimientos-lumira.service';
import { avisoDeNegativa } from '../../comun/aviso-de-negativa';
import { porCodigoExterno, sinPrueba } from '../../comun/fin-lumira';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { PasosLumira } from '../../comun/pasos-lumira';
import { meses, periodos } from './periodo';

/** Has the statement of one month sent to the member's e-mail. */
@Component({
  selector: 'app-solicitar-extracto',
  imports: [ElegirOpcion, FooterComponent, HeaderLumiraComponent, IonButton, IonContent],
  templateUrl: './solicitar-extracto.page.html',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SolicitarExtractoPage {
  private readonly servicio = inject(MovimientosLumiraService);
  private readonly pasos = inject(PasosLumira);

  protected readonly ocupado = new Ocupado();
  /**
   * The name on the right is the imported function. This field has to stand before ano and mes,
   * whose first values are read from it.
   */
  protected readonly periodos = periodos();
  protected readonly meses = meses;
  protected readonly nombre = ({ nombre }: { nombre: string }) => nombre;
  /**
   * Holds a text for the running year and a number for an earlier one, and goes to the service in
   * that form.
   */
  protected readonly ano = signal(this.periodos.ano);
  /**
   * Holds the whole entry; only its valor, such as "04", is sent.
   */
  protected readonly mes = signal(this.periodos.mes);

  protected generarExtracto(): Promise<void> {
    return this.ocupado.correr(async () => {
      // The verdict rests on porCodigoExterno, the criterion handed over with the order.
      const fin = await this.pasos.ordenar(
        'Solicitando Envio de Extracto.',
        this.servicio.generarExtracto(this.ano(), this.mes().valor),
        porCodigoExterno,
      );
      // Only a verdict of hecha is told as sent. The others go through sinPrueba, where a refusal
      // gets its words from avisoDeNegativa.
      await this.pasos.contar(
        fin.tipo === 'hecha'
          ? { Tipo: 'Confirmacion', Mensaje: 'El extracto se ha enviado a su correo' }
          : sinPrueba(fin, { rechazada: avisoDeNegativa }),
      );
    });
  }
}
