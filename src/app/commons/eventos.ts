import { Injectable } from '@angular/core';

export type Tema =
  | 'usuario:login'
  | 'usuario:logout'
  | 'tipo_usuario:8'
  | 'tipo_usuario:7'
  | 'tipo_usuario:0001'
  | 'tipo_usuario:0'
  | 'mensaje_cerrar'
  | SinOyentes;

/** Nothing listens to these. */
type SinOyentes = 'temaUsuario' | 'tipo_usuario:0002' | 'tiempo_app';

/** The app-wide topics. They carry no data and reach every listener before `publicar` returns. */
@Injectable({ providedIn: 'root' })
export class Eventos {
  private readonly oyentes = new Map<Tema, Set<() => void>>();

  /** Returns what ends the subscription. */
  escuchar(tema: Tema, hacer: () => void): () => void {
    const oyentes = this.oyentes.get(tema) ?? new Set();
    this.oyentes.set(tema, oyentes);
    // A wrapper of its own, so that the same function may listen twice and leave once.
    const oyente = () => hacer();
    oyentes.add(oyente);
    return () => oyentes.delete(oyente);
  }

  publicar(tema: Tema): void {
    // A copy: a listener that is added meanwhile hears only the next one.
    for (const oyente of [...(this.oyentes.get(tema) ?? [])]) oyente();
  }
}
