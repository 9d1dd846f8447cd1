import { DestroyRef, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { filter, firstValueFrom, type Observable } from 'rxjs';
import { leerListado, sinListaHacia, type ConLista, type ReglasDeLista } from './listado';
import { sinContinuar } from '../sin-continuar';
import type { Mensaje } from '../mensajemodal/mensaje';
import { MensajeService } from '../mensajemodal/mensaje.service';
import { enPantalla } from '../navegacion/en-pantalla';
import { leer, type Lectura } from './lectura';

/**
 * What a page asks the back end, and what it quotes. Once the page has gone nothing goes on that had
 * waited for an answer. What a page orders is told in any case, and is not asked here.
 */
export class Consultas {
  private readonly mensajes = inject(MensajeService);
  private readonly pagina = inject(DestroyRef);
  private readonly enPantalla = enPantalla();
  private readonly navegaciones = inject(Router).events.pipe(
    filter((evento) => evento instanceof NavigationEnd),
  );

  /** Covers the page with a loading window until the answer has come. */
  leer<T>(carga: Omit<Mensaje, 'Tipo'>, llamada: Observable<T>): Promise<Lectura<T>> {
    return this.esperar(carga, leer(llamada));
  }

  /**
   * A list without which the page is of no use. When there is none the member is told and led to
   * `salida`. A list that can be asked for again is a `ListaConsultada`.
   */
  async listar<Elemento>(
    carga: Omit<Mensaje, 'Tipo'>,
    llamada: Observable<ConLista<Elemento>>,
    { salida, ...reglas }: ReglasDeLista & { salida: string },
  ): Promise<Elemento[] | undefined> {
    const listado = leerListado(await this.leer(carga, llamada), reglas);
    if (listado.ok) return listado.lista;
    this.mensajes.mostrarMensaje(sinListaHacia(salida, listado));
    return undefined;
  }

  /** Covers the page during several calls. */
  esperar<T>(carga: Omit<Mensaje, 'Tipo'>, tarea: Promise<T>): Promise<T> {
    return this.siSigue(this.mensajes.mientras(carga, tarea));
  }

  /**
   * Covers the page while it searches. Closing the window gives the search up: a late answer must not
   * stand under what has been typed since.
   */
  buscar<T>(carga: Omit<Mensaje, 'Tipo'>, busqueda: Promise<T>): Promise<T | undefined> {
    const espera = this.mensajes.mostrarMensaje({ ...carga, Tipo: 'Carga' });
    const cerrada = espera.concluido.then(() => undefined);
    return this.siSigue(Promise.race([busqueda, cerrada]).finally(() => espera.cerrar()));
  }

  leerEnSilencio<T>(llamada: Observable<T>): Promise<Lectura<T>> {
    return this.siSigue(leer(llamada));
  }

  /** What comes while another page is shown waits until the member is back. */
  private async siSigue<T>(lectura: Promise<T>): Promise<T> {
    const leida = await lectura;
    while (!this.enPantalla()) {
      if (this.pagina.destroyed) return sinContinuar();
      await firstValueFrom(this.navegaciones);
    }
    return leida;
  }
}
