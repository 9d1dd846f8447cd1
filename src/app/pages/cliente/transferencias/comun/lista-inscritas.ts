import { Component, inject, input, signal, type OnInit } from '@angular/core';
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
import { add, close, people, trash } from 'ionicons/icons';
import { validando } from '../../../../commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '../../../../commons/mensajemodal/mensaje';
import { MensajeService } from '../../../../commons/mensajemodal/mensaje.service';
import { Navegacion } from '../../../../commons/navegacion/navegacion.service';
import { Consultas } from '../../../../commons/respuestas/consultas';
import type { Falla } from '../../../../commons/respuestas/falla';
import { Ocupado } from '../../../../commons/sesion/ocupado';
import { Avatar } from '../../../../components/avatar/avatar';
import { HeaderComponent } from '../../../../components/header/header.component';
import { Acento } from '../../../../directives/acento';
import { UsuarioModel } from '../../../../models/usuario.model';
import {
  IbktrninscuentasService,
  type CuentaInscrita,
} from '../../../../services/transferencias/ibktrninscuentas.service';
import { leerListado } from '../../../../commons/respuestas/listado';
import { MovimientoDinero } from '../../../../commons/ordenes/movimiento-dinero';
import { EliminarInscrita } from './eliminar-inscrita';

addIcons({ add, close, people, trash });

/** In what the two lists differ. */
export interface ClaseDeLista {
  titulo: string;
  listar: 'listarCuentasInternas' | 'listarCuentasExternas';
  /** The lines of an account. One without a name is its heading. */
  filas: (cuenta: CuentaInscrita) => [nombre: string, valor: string][];
  iconoEliminar: 'close' | 'trash';
  eliminando: Omit<Mensaje, 'Tipo'>;
  sinEliminar: (falla: Falla) => Mensaje;
  /** The page that changes an account, and also the parameter in which it gets it. */
  edicion: string;
  registro: string;
  /** The parameter in which the enrolment gets the accounts of this list. */
  parametroLista: string;
}

/** The accounts of one kind that the member has enrolled, and the way to everything done with them. */
@Component({
  selector: 'app-lista-inscritas',
  imports: [
    Avatar,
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
  ],
  templateUrl: './lista-inscritas.html',
  styleUrls: ['../../../../../estilos/lista-deslizable.css', './lista-inscritas.css'],
  hostDirectives: [Acento],
})
export class ListaInscritas implements OnInit {
  private readonly servicio = inject(IbktrninscuentasService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();
  private readonly eliminacion = new EliminarInscrita();
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;
  protected readonly ordenes = inject(MovimientoDinero);

  readonly clase = input.required<ClaseDeLista>();

  protected readonly ocupado = new Ocupado();
  /** Absent until the back end has told. */
  protected readonly cuentas = signal<CuentaInscrita[] | undefined>(undefined);

  ngOnInit(): void {
    void this.listarCuentas();
  }

  protected listarCuentas(): Promise<void> {
    return this.ocupado.correr(async () => {
      const { listar } = this.clase();
      const lectura = await this.consultas.leer(validando, this.servicio[listar](this.usuario));
      const listado = leerListado(lectura);
      if (listado.ok) this.cuentas.set(listado.lista);
      else await this.mensajes.mostrarMensaje(listado.aviso).concluido;
    });
  }

  protected editarCuenta(cuenta: CuentaInscrita): void {
    const { edicion } = this.clase();
    void this.navegacion.adelante(edicion, { [edicion]: JSON.stringify(cuenta) });
  }

  protected agregarCuenta(): void {
    const { registro, parametroLista } = this.clase();
    const cuentas = this.cuentas();
    void this.navegacion.adelante(
      registro,
      cuentas && { [parametroLista]: JSON.stringify(cuentas) },
    );
  }

  protected eliminarCuentaInterna(cuenta: CuentaInscrita): Promise<void> {
    const { eliminando: carga, sinEliminar: fallida } = this.clase();
    return this.eliminacion.eliminar(cuenta, { carga, fallida });
  }
}
