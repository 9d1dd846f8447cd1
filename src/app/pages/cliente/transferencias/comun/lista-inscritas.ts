import { ChangeDetectionStrategy, Component, inject, input, type OnInit } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Avatar } from '@app/components/avatar/avatar';
import { BotonAgregar } from '@app/components/boton-agregar/boton-agregar';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { FilaDeslizable } from '@app/components/fila-deslizable/fila-deslizable';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import {
  IbktrninscuentasService,
  type CuentaInscrita,
} from '@app/services/transferencias/ibktrninscuentas.service';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EliminarInscrita, type Eliminacion } from './eliminar-inscrita';

/** In what the two lists differ. */
export interface ClaseDeLista {
  titulo: string;
  listar: 'listarCuentasInternas' | 'listarCuentasExternas';
  /** The lines of an account. One without a name is its heading. */
  filas: (cuenta: CuentaInscrita) => [nombre: string, valor: string][];
  iconoEliminar: 'close' | 'trash';
  eliminacion: Eliminacion;
  /** The page that changes an account, and also the parameter in which it gets it. */
  edicion: string;
  registro: string;
  /** The parameter in which the enrolment gets the accounts of this list. */
  parametroLista: string;
}

/** The accounts of one kind that the member has enrolled, and the way to everything done with them. */
@Component({
  selector: 'app-lista-inscritas',
  imports: [Avatar, BotonAgregar, EstadoLista, FilaDeslizable, HeaderComponent, IonContent],
  templateUrl: './lista-inscritas.html',
  styleUrls: ['../../../../../estilos/lista-deslizable.css', './lista-inscritas.css'],
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListaInscritas implements OnInit {
  private readonly servicio = inject(IbktrninscuentasService);
  private readonly navegacion = inject(Navegacion);
  private readonly eliminacion = new EliminarInscrita();
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  readonly clase = input.required<ClaseDeLista>();

  protected readonly cuentas = new ListaConsultada<CuentaInscrita>({
    carga: validando,
    llamada: () => this.servicio[this.clase().listar](this.usuario),
  });

  ngOnInit(): void {
    void this.cuentas.cargar();
  }

  protected editarCuenta(cuenta: CuentaInscrita): void {
    const { edicion } = this.clase();
    void this.navegacion.adelante(edicion, { [edicion]: JSON.stringify(cuenta) });
  }

  protected agregarCuenta(): void {
    const { registro, parametroLista } = this.clase();
    const cuentas = this.cuentas.conocida();
    void this.navegacion.adelante(
      registro,
      cuentas && { [parametroLista]: JSON.stringify(cuentas) },
    );
  }

  protected eliminarCuentaInterna(cuenta: CuentaInscrita): Promise<void> {
    return this.eliminacion.eliminar(cuenta, this.clase().eliminacion);
  }
}
