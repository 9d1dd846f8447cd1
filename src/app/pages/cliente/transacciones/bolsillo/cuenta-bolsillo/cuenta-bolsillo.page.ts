import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFab } from '@ionic/angular/ion-fab';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemOption } from '@ionic/angular/ion-item-option';
import { IonItemOptions } from '@ionic/angular/ion-item-options';
import { IonItemSliding } from '@ionic/angular/ion-item-sliding';
import { addIcons } from 'ionicons';
import { add, trash, wallet } from 'ionicons/icons';
import { Dialogos } from '../../../../../commons/dialogos/dialogos.service';
import { validando } from '../../../../../commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '../../../../../commons/mensajemodal/mensaje.service';
import { Navegacion } from '../../../../../commons/navegacion/navegacion.service';
import { Consultas } from '../../../../../commons/respuestas/consultas';
import { leer } from '../../../../../commons/respuestas/lectura';
import { Ocupado } from '../../../../../commons/sesion/ocupado';
import { HeaderComponent } from '../../../../../components/header/header.component';
import { SinDatos } from '../../../../../components/sin-datos/sin-datos';
import { Acento } from '../../../../../directives/acento';
import { UsuarioModel } from '../../../../../models/usuario.model';
import { MiCurrencyPipe } from '../../../../../pipes/mi-currency.pipe';
import {
  GrupobolsilloService,
  type Bolsillo,
} from '../../../../../services/transacciones/grupobolsillo.service';
import type { CuentaOrigen } from '../../../../../services/transferencias/cuentas';
import { contarOrden } from '../../../../../commons/ordenes/fin-orden';
import { leerListado } from '../../../../../commons/respuestas/listado';
import { MovimientoDinero } from '../../../../../commons/ordenes/movimiento-dinero';
import { cuentaElegida } from '../cuenta-elegida';

addIcons({ add, trash, wallet });

/** The pockets of one account. */
@Component({
  selector: 'app-cuenta-bolsillo',
  imports: [
    HeaderComponent,
    IonButton,
    IonContent,
    IonFab,
    IonFabButton,
    IonIcon,
    IonItem,
    IonItemOption,
    IonItemOptions,
    IonItemSliding,
    MiCurrencyPipe,
    SinDatos,
  ],
  templateUrl: './cuenta-bolsillo.page.html',
  styleUrl: '../../../../../../estilos/lista-deslizable.css',
  hostDirectives: [Acento],
})
export class CuentaBolsilloPage {
  private readonly servicio = inject(GrupobolsilloService);
  private readonly mensajes = inject(MensajeService);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;
  protected readonly dinero = inject(MovimientoDinero);

  protected readonly ocupado = new Ocupado();
  protected readonly cuenta = cuentaElegida();
  /** Absent until the back end has told. */
  protected readonly bolsillos = signal<Bolsillo[] | undefined>(undefined);

  constructor() {
    if (this.cuenta) void this.listarBolsillos(this.cuenta);
  }

  protected listarBolsillos(cuenta: CuentaOrigen): Promise<void> {
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        validando,
        this.servicio.listarBolsillos(this.usuario, cuenta),
      );
      const listado = leerListado(lectura);
      if (listado.ok) this.bolsillos.set(listado.lista);
      else await this.mensajes.mostrarMensaje(listado.aviso).concluido;
    });
  }

  protected eliminar(cuenta: CuentaOrigen, bolsillo: Bolsillo): Promise<void> {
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
    return this.dinero.ordenar(carga, async () => {
      const eliminado = leer(this.servicio.eliminarBolsillo(this.usuario, cuenta, bolsillo));
      void this.navegacion.raiz('listar-cuenta-bolsillo');
      return contarOrden(await eliminado, {
        pagina: 'listar-cuenta-bolsillo',
        hecha: {
          Titulo: 'Eliminicación con éxito',
          Datos: 'Tu bolsillo fue eliminado con éxito.',
        },
        desconocida:
          'No recibimos respuesta y no sabemos si el bolsillo se eliminó. Míralo en la lista de tu cuenta.',
      });
    });
  }
}
