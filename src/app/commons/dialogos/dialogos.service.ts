import { inject, Injectable, Injector, type Type } from '@angular/core';
import { sinContinuar } from '../sin-continuar';
import { Consola } from '../consola/consola';
import { SesionEnCurso } from '../sesion/sesion-en-curso';
import { seImpone, type DialogoAbierto, type Fin, type OpcionesDialogo } from './dialogo';
import {
  cerrarTodos,
  descubrirPaginas,
  elDeEncima,
  yaSubido,
  type Superpuesto,
} from './superpuestos';

interface AspectoPregunta {
  titulo?: string;
  /** The parts of the text that are set in bold. */
  negritas?: string[];
  /** "Cancelar" stands left of "Aceptar". */
  cancelarPrimero?: boolean;
}

/** Opens the app's dialogs, and sweeps them away when the member signs out. */
@Injectable({ providedIn: 'root' })
export class Dialogos {
  private readonly injector = inject(Injector);
  private readonly sesion = inject(SesionEnCurso);
  private readonly consola = inject(Consola);
  private ultimaSubida: Promise<unknown> = Promise.resolve();
  private readonly opcionesDe = new WeakMap<Superpuesto, OpcionesDialogo>();
  /** How many dialogs that nobody may get past are open, or on their way. */
  private impuestos = 0;

  abrir<Respuesta = void>(
    componente: () => Promise<Type<unknown>>,
    opciones: OpcionesDialogo = {},
  ): DialogoAbierto<Respuesta> {
    const vigente = this.sesion.vigencia();
    let pedidoCerrar = false;
    const sigueQuerido = () => !pedidoCerrar && vigente();

    const abierto = this.presentar(componente, opciones, sigueQuerido).catch((error: unknown) => {
      this.consola.Error('No se pudo abrir un dialogo', error);
      return undefined;
    });
    const final = abierto.then((dialogo) => dialogo?.onDidDismiss<Respuesta>());
    const impuesto = seImpone(opciones.cierre);
    if (impuesto) this.impuestos++;
    void final.then((mostrado) => {
      if (impuesto) this.impuestos--;
      if (mostrado) descubrirPaginas();
    });
    return {
      fin: final.then((final) => (vigente() ? leerFinal(final) : sinContinuar())),
      ido: final.then(() => undefined),
      cerrar: () => {
        pedidoCerrar = true;
        void abierto.then((dialogo) => dialogo?.dismiss(undefined, 'cerrado'));
      },
    };
  }

  /** Asks before something that can't be undone. Whoever closes the question says no. */
  async preguntar(texto: string, aspecto: AspectoPregunta = {}): Promise<boolean> {
    const { fin } = this.abrir<boolean>(async () => (await import('./pregunta')).Pregunta, {
      propiedades: { texto, ...aspecto },
      nombre: texto,
      clase: 'ventana-mensaje',
    });
    const final = await fin;
    return final.modo === 'respondido' && final.respuesta;
  }

  /** Gives a press of the back button to the dialog on top. False when it is meant for none. */
  async retroceder(): Promise<boolean> {
    const visto = yaSubido(elDeEncima());
    // A press meant for a dialog must not reach the page beneath because the dialog was slow.
    await this.ultimaSubida;
    const encima = elDeEncima();
    if (!encima) return this.impuestos > 0;
    const cierre = this.opcionesDe.get(encima)?.cierre;
    if (cierre !== 'nadie' && (cierre !== 'tras leer' || encima === visto)) await encima.dismiss();
    return true;
  }

  /** Closes every open dialog, alert, pop-over and picker; nothing of what was to follow happens. */
  barrer(): void {
    this.sesion.terminar();
    cerrarTodos();
  }

  private async presentar(
    componente: () => Promise<Type<unknown>>,
    opciones: OpcionesDialogo,
    sigueQuerido: () => boolean,
  ): Promise<Superpuesto | undefined> {
    // Loaded at the first use: no dialog is open when the app starts.
    const [clase, { crearSuperpuesto }] = await Promise.all([
      componente(),
      import('./crear-superpuesto'),
    ]);
    if (!sigueQuerido()) return undefined;
    const creado = crearSuperpuesto(this.injector, clase, opciones).then((superpuesto) => {
      this.opcionesDe.set(superpuesto, opciones);
      return superpuesto;
    });
    const subida = subir(creado, sigueQuerido);
    this.ultimaSubida = subida.catch(() => undefined);
    return subida;
  }
}

async function subir(
  creado: Promise<Superpuesto>,
  sigueQuerido: () => boolean,
): Promise<Superpuesto | undefined> {
  const superpuesto = await creado;
  if (!sigueQuerido()) {
    superpuesto.remove();
    return undefined;
  }
  await superpuesto.present();
  return superpuesto;
}

function leerFinal<Respuesta>(final?: { data?: Respuesta; role?: string }): Fin<Respuesta> {
  if (!final || final.role === 'cerrado') return { modo: 'cerrado' };
  if (final.role !== 'respondido') return { modo: 'descartado' };
  return { modo: 'respondido', respuesta: final.data as Respuesta };
}
