import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

@Injectable({ providedIn: 'root' })
export class BarraEstado {
  /** Light text and icons on the given colour. */
  async pintar(color: string): Promise<void> {
    if (!enTelefono()) return;
    const { StatusBar, Style } = await import('@capacitor/status-bar');
    // "Dark" names the ground, not the text.
    await StatusBar.setStyle({ style: Style.Dark });
    await StatusBar.setBackgroundColor({ color });
  }
}
