/* eslint-disable no-console -- the one place that writes to the console */
import { Injectable } from '@angular/core';
import { enmascarar } from './enmascarar';

/** The app's logger: silent until switched on, and never prints a secret. */
@Injectable({ providedIn: 'root' })
export class Consola {
  /**
   * Undefined until `validar` is first set, which counts as off.
   */
  private validado?: boolean;

  set validar(encendida: boolean) {
    this.validado = encendida;
  }

  Log(texto: string, objeto: unknown): void {
    this.escribir(
      'log',
      [`%c - ${texto} -> `, 'font-weight:bold;color:#e0e0e0;background:#757777'],
      objeto,
    );
  }

  Debug(texto: string, objeto: unknown): void {
    this.escribir(
      'debug',
      [`%c ▀ʚ  ${texto} ->`, 'font-weight:bold;color:#e0e2e2;background:#095689'],
      objeto,
    );
  }

  Error(texto: string, objeto: unknown): void {
    this.escribir('error', [`► ${texto} ->`], objeto);
  }

  Info(texto: string, objeto: unknown): void {
    this.escribir('info', [texto], objeto);
  }

  Warn(texto: string, objeto: unknown): void {
    this.escribir('warn', [texto], objeto);
  }

  /**
   * Goes out at the debug level, so a console that filters out debug messages drops these too.
   */
  Succes(texto: string, objeto: unknown): void {
    this.escribir(
      'debug',
      [`%c ✓✓  ${texto}! -> `, 'color:white;background:green;display:block'],
      objeto,
    );
  }

  Tabla(objeto: unknown): void {
    this.escribir('table', [], objeto);
  }

  /**
   * The public methods all print through here, which gives each level the same switch and the same
   * masking; one that called `console` itself would skip both.
   */
  private escribir(
    nivel: 'log' | 'debug' | 'error' | 'info' | 'warn' | 'table',
    etiqueta: string[],
    objeto: unknown,
  ): void {
    // Comes before the masking, so a silent logger doesn't spend time copying the object.
    if (this.validado !== true) return;
    // For 'table' the label is empty, which makes the masked copy the first argument, the one
    // `console.table` lays out.
    console[nivel](...etiqueta, enmascarar(objeto));
  }
}
