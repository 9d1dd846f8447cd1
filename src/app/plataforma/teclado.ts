import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

@Injectable({ providedIn: 'root' })
export class Teclado {
  /** Hides the soft keyboard. */
  async ocultar(): Promise<void> {
    if (enTelefono()) {
      const { Keyboard } = await import('@capacitor/keyboard');
      // Android refuses when no field has the focus, and then no keyboard is up.
      await Keyboard.hide().catch(() => undefined);
    } else if (document.activeElement instanceof HTMLElement) {
      document.activeElement.blur();
    }
  }

  /** After the Enter key, whose release brings some phones' keyboard up again. */
  cerrarTeclado(): void {
    void this.ocultar();
    if (enTelefono()) setTimeout(() => void this.ocultar(), 100);
  }
}
