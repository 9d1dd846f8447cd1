import { inject, Injectable, type Type } from '@angular/core';
import { AppConfig } from '../config/app-config';
import {
  seImpone,
  type Cierre,
  type DialogoAbierto,
  type OpcionesDialogo,
} from '../dialogos/dialogo';
import { Dialogos } from '../dialogos/dialogos.service';
import { Eventos } from '../eventos';
import { Navegacion } from '../navegacion/navegacion.service';
import { armarMensaje, type Mensaje } from './mensaje';
import { salidaPrincipal, type Salida } from './salida';

export interface MensajeAbierto {
  /** Closes this window and no other. It then leads nowhere. */
  cerrar(): void;
  /** The window has gone, and the page to which it leads is shown. */
  readonly concluido: Promise<void>;
}

/** Of a window that stays up while something goes on. */
export interface OpcionesEspera {
  /** When left out, a tap beside a loading window does not close it; any other window closes freely. */
  cierre?: Cierre;
}

interface OpcionesMensaje extends OpcionesEspera {
  /**
   * What follows when the member closes the window without a button. When left out, the same as
   * after the main button.
   */
  alDescartar?: () => void;
}

/**
 * Shows the app's message windows, one at a time. A window counts as open from the moment in which its
 * opening starts, and goes on when the page that asked for it has gone.
 */
@Injectable({ providedIn: 'root' })
export class MensajeService {
  private readonly dialogos = inject(Dialogos);
  private readonly config = inject(AppConfig);
  private readonly eventos = inject(Eventos);
  private readonly navegacion = inject(Navegacion);
  private vigente?: DialogoAbierto<unknown>;
  /** Settles once there is no window left that later ones wait for. */
  private leido = Promise.resolve();

  mostrarMensaje(mensaje: Mensaje, opciones: OpcionesMensaje = {}): MensajeAbierto {
    const ventanaMensaje = armarMensaje(mensaje);
    this.config.setPaginaNavegar(ventanaMensaje.NavegarPagina ?? '/login');
    this.config.setPaginaNavegarExtra(ventanaMensaje.NavegarPaginaExtra);
    this.config.setParametrosNavegar(ventanaMensaje.Parametros);

    const ventana = this.abrirVentana<Salida>(
      async () => (await import('./mensajemodal.page')).MensajemodalPage,
      {
        propiedades: { ventanaMensaje },
        nombre: mensaje.Titulo,
        clase: 'ventana-mensaje',
        cierre: opciones.cierre ?? (mensaje.Tipo === 'Carga' ? 'con atras' : 'libre'),
        zoom: this.navegacion.conZoom,
      },
    );
    const concluido = ventana.fin.then(async (fin) => {
      if (fin.modo === 'respondido') await this.salir(fin.respuesta);
      if (fin.modo !== 'descartado') return;
      if (opciones.alDescartar) opciones.alDescartar();
      else await this.salir(salidaPrincipal(ventanaMensaje));
    });
    return { cerrar: () => ventana.cerrar(), concluido };
  }

  /** Closes the open message window, if any, and no other dialog. */
  cerrarMensaje(): void {
    this.eventos.publicar('mensaje_cerrar');
  }

  /** Shows a loading window while something goes on, and gives its result. */
  async mientras<T>(
    carga: Omit<Mensaje, 'Tipo'>,
    tarea: Promise<T>,
    opciones?: OpcionesEspera,
  ): Promise<T> {
    const ventana = this.mostrarMensaje({ ...carga, Tipo: 'Carga' }, opciones);
    try {
      return await tarea;
    } finally {
      ventana.cerrar();
    }
  }

  /** Opens a message window of any kind; the one that is open gives way, unless it must be read. */
  abrirVentana<Respuesta>(
    componente: () => Promise<Type<unknown>>,
    opciones: OpcionesDialogo,
  ): DialogoAbierto<Respuesta> {
    if (this.config.getModalActivo()) this.cerrarMensaje();
    const { leido } = this;
    const cede = !seImpone(opciones.cierre);
    const ventana = this.dialogos.abrir<Respuesta>(() => leido.then(componente), opciones);
    const dejarDeEscuchar = this.eventos.escuchar('mensaje_cerrar', () => {
      if (cede) ventana.cerrar();
    });
    if (!cede) this.leido = ventana.ido;
    this.vigente = ventana;
    this.config.setModalActivo(true);
    void ventana.ido.then(() => {
      dejarDeEscuchar();
      // A newer window may have taken its place.
      if (this.vigente === ventana) this.config.setModalActivo(false);
    });
    return ventana;
  }

  private async salir(salida: Salida): Promise<void> {
    if (salida.accion === 'root') await this.navegacion.raiz(salida.pagina, salida.parametros);
    if (salida.accion === 'push') await this.navegacion.adelante(salida.pagina, salida.parametros);
  }
}
