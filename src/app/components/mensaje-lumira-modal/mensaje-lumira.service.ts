import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Datos } from '@app/commons/datos';
import type { DialogoAbierto, OpcionesDialogo } from '@app/commons/dialogos/dialogo';
import { MensajeService, type MensajeAbierto } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { sinContinuar } from '@app/commons/sin-continuar';
import { errorDeTransporte, listaLumira, type MensajeLumira } from './mensaje-lumira';

type Opciones = Pick<OpcionesDialogo, 'cierre'>;

/** Shows the wallet's message windows. They take turns with the app's own. */
@Injectable({ providedIn: 'root' })
export class MensajeLumiraService {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly sesion = inject(SesionEnCurso);

  /** The back button leads on as "CONTINUAR" does: it must not get anybody past a refusal. */
  mostrar(mensaje: MensajeLumira, opciones: Opciones = {}): MensajeAbierto {
    const ventana = this.abrir(mensaje, opciones);
    const concluido = ventana.fin.then(async ({ modo }) => {
      const { Redireccionar } = mensaje;
      if (modo !== 'cerrado' && Redireccionar) await this.navegacion.raiz(Redireccionar);
    });
    return { cerrar: () => ventana.cerrar(), concluido };
  }

  /**
   * Shows a loading window while something goes on, and gives its result. A wait with a time limit ends
   * even after a sign-out, when nothing may follow any more.
   */
  async mientras<T>(carga: string, tarea: Promise<T>, opciones?: Opciones): Promise<T> {
    const vigente = this.sesion.vigenciaDelSocio();
    const ventana = this.abrir({ Tipo: 'Carga', Mensaje: carga }, opciones);
    try {
      const resultado = await tarea;
      return vigente() ? resultado : await sinContinuar();
    } finally {
      ventana.cerrar();
    }
  }

  /**
   * Asks something under a loading window. There is no answer when the request has failed, which the
   * member is told, or when they have given it up by closing the window.
   */
  async consultar<T>(carga: string, llamada: Observable<T>): Promise<T | undefined> {
    const ventana = this.abrir({ Tipo: 'Carga', Mensaje: carga });
    const lectura = await Promise.race([leer(llamada), ventana.fin.then(() => undefined)]);
    ventana.cerrar();
    if (lectura?.ok) return lectura.valor;
    if (lectura) this.mostrar(errorDeTransporte);
    return undefined;
  }

  /** "CONFIRMAR" is true and "CANCELAR" false. A window that is closed otherwise has no answer. */
  async confirmar(
    filas: Datos,
    Mensaje?: string,
    opciones?: Opciones,
  ): Promise<boolean | undefined> {
    const Lista = listaLumira(filas);
    const pregunta = { Tipo: 'Confirmacion', Ventana: 'Informacion', Lista, Mensaje } as const;
    const fin = await this.abrir(pregunta, opciones).fin;
    return fin.modo === 'respondido' ? fin.respuesta : undefined;
  }

  private abrir(mensaje: MensajeLumira, opciones?: Opciones): DialogoAbierto<boolean> {
    return this.mensajes.abrirVentana(
      async () => (await import('./mensaje-lumira-modal.component')).MensajeLumiraModalComponent,
      {
        propiedades: { mensaje },
        nombre: mensaje.Titulo ?? 'Mensaje de la billetera',
        clase: 'ventana-mensaje',
        cierre: 'con atras',
        ...opciones,
      },
    );
  }
}
