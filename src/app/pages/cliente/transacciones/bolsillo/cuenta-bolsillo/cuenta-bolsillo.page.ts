/*
 * Lists the pockets of the account received through navigation, deletes one after a confirmation,
 * and leads to the form that adds another. Deleting goes from eliminar, which asks, to
 * eliminarBolsillo, which runs the order through Ordenes and leaves for the list of accounts
 * before the answer is in. The outcome is therefore told by the returned message and not by this
 * page.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { wallet } from 'ionicons/icons';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { BotonAgregar } from '@app/components/boton-agregar/boton-agregar';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { FilaDeslizable } from '@app/components/fila-deslizable/fila-deslizable';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { MiCurrencyPipe } from '@app/pipes/mi-currency.pipe';
import {
  GrupobolsilloService,
  type Bolsillo,
} from '@app/services/transacciones/grupobolsillo.service';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentaElegida } from '../cuenta-elegida';
import { juzgarBolsillo } from '../juzgar-bolsillo';

// Runs once when the module loads: ion-icon finds an icon by name only after it has been
// registered.
addIcons({ wallet });

/** The pockets of one account. */
@Component({
  selector: 'app-cuenta-bolsillo',
  imports: [
    BotonAgregar,
    EstadoLista,
    FilaDeslizable,
    HeaderComponent,
    IonContent,
    IonIcon,
    MiCurrencyPipe,
  ],
  templateUrl: './cuenta-bolsillo.page.html',
  styleUrl: '../../../../../../estilos/lista-deslizable.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CuentaBolsilloPage {
  private readonly servicio = inject(GrupobolsilloService);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  protected readonly ocupado = new Ocupado();
  /**
   * Undefined when no usable account came with the navigation, so whatever uses it has to allow
   * for that.
   */
  protected readonly cuenta = cuentaElegida();
  protected readonly bolsillos = new ListaConsultada<Bolsillo>({
    carga: validando,
    // The assertion holds because the constructor loads only when there is an account; any new
    // call to cargar must keep that condition.
    llamada: () => this.servicio.listarBolsillos(this.usuario, this.cuenta!),
    omiteLaVacia: true,
  });

  constructor() {
    // Without an account there is nothing to ask the service for, so the list is never loaded.
    if (this.cuenta) void this.bolsillos.cargar();
  }

  protected eliminar(cuenta: CuentaOrigen, bolsillo: Bolsillo): Promise<void> {
    // The question and the deletion run inside one ocupado task, which ends only when the order
    // does or when the member declines.
    return this.ocupado.correr(async () => {
      const seguro = await this.dialogos.preguntar('¿Estas seguro que deseas eliminar?');
      if (seguro) await this.eliminarBolsillo(cuenta, bolsillo);
    });
  }

  protected agregarBolsillo(cuenta: CuentaOrigen): void {
    void this.navegacion.adelante('registro-bolsillo', { objetoCuenta: JSON.stringify(cuenta) });
  }

  private eliminarBolsillo(cuenta: CuentaOrigen, bolsillo: Bolsillo): Promise<void> {
    const carga = {
      Titulo: 'Eliminar bolsillo',
      Mensaje: 'Estamos realizando tu solicitud. Un momento por favor.',
    };
    return this.ordenes.ordenar(carga, async () => {
      // Not awaited yet: the request is handed over before the navigation, and its result is
      // picked up two lines below.
      const eliminado = leer(this.servicio.eliminarBolsillo(this.usuario, cuenta, bolsillo));
      // Leaves while the answer is still pending, so the pocket being deleted is no longer on
      // screen to be pressed again.
      void this.navegacion.raiz('listar-cuenta-bolsillo');
      // juzgarBolsillo counts any answer that is not a refusal as done, which selects the words of
      // hecha; desconocida serves when the outcome cannot be known.
      return contarFin(juzgarBolsillo(await eliminado), {
        pagina: 'listar-cuenta-bolsillo',
        hecha: () => ({
          Titulo: 'Eliminicación con éxito',
          Datos: 'Tu bolsillo fue eliminado con éxito.',
        }),
        desconocida:
          'No recibimos respuesta y no sabemos si el bolsillo se eliminó. Míralo en la lista de tu cuenta.',
      });
    });
  }
}
