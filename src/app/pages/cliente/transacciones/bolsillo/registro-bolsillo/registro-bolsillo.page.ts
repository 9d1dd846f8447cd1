/*
 * Collects a name and an amount and orders a new pocket in the account received through
 * navigation. The two signals feed the computed bolsillo, which exists only when both are usable,
 * and guardarBolsillo sends that value through Ordenes. The page is left before the answer
 * arrives, so the result reaches the member as a message.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { leerMonto } from '@app/commons/dinero/leer-monto';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { leer } from '@app/commons/respuestas/lectura';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import {
  GrupobolsilloService,
  type BolsilloNuevo,
} from '@app/services/transacciones/grupobolsillo.service';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentaElegida } from '../cuenta-elegida';
import { juzgarBolsillo } from '../juzgar-bolsillo';

/** Makes a pocket in one of the member's accounts. */
@Component({
  selector: 'app-registro-bolsillo',
  imports: [CampoMonto, Enviar, HeaderComponent, IonButton, IonContent, IonInput, Valor],
  templateUrl: './registro-bolsillo.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistroBolsilloPage {
  private readonly servicio = inject(GrupobolsilloService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  private readonly cuenta = cuentaElegida();
  protected readonly nombreBolsillo = signal('');
  /**
   * Holds the amount as text; leerMonto interprets it whenever bolsillo is computed again.
   */
  protected readonly monto = signal('');
  /** Absent until everything is filled in. */
  protected readonly bolsillo = computed<BolsilloNuevo | undefined>(() => {
    // Nothing is trimmed here, so a name made only of spaces would count as filled in.
    const nombre = this.nombreBolsillo();
    const monto = leerMonto(this.monto());
    return nombre && monto ? { nombre, monto } : undefined;
  });

  /** Leaves the form at once: whatever comes of it, the same pocket is not sent again by mistake. */
  protected async guardarBolsillo(): Promise<void> {
    // Taken into constants before the order starts: later edits to the form cannot alter what is
    // sent, and the check below still holds inside the callback.
    const { cuenta } = this;
    const bolsillo = this.bolsillo();
    // Ends silently when the account or a field is missing, so no order is started.
    if (!cuenta || !bolsillo) return;
    await this.ordenes.ordenar(validando, async () => {
      // The request is handed over before leaving and awaited only afterwards; awaiting it here
      // would keep the form open until the answer came.
      const guardado = leer(this.servicio.guardarBolsillo(this.usuario, cuenta, bolsillo));
      void this.navegacion.raiz('listar-cuenta-bolsillo');
      // Any answer that does not refuse counts as saved. With no certain outcome, the text sends
      // the member to the list first, since repeating could make a second pocket.
      return contarFin(juzgarBolsillo(await guardado), {
        pagina: 'listar-cuenta-bolsillo',
        salida: 'listar-cuenta-bolsillo',
        hecha: () => ({
          Titulo: 'Guadado con éxito',
          Datos: 'Tu bolsillo fue guardado con éxito.',
        }),
        desconocida:
          'No recibimos respuesta y no sabemos si el bolsillo se guardó. Antes de repetirlo, búscalo en la lista de tu cuenta.',
      });
    });
  }
}
