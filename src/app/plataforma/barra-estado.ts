import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

@Injectable({ providedIn: 'root' })
export class BarraEstado {
  /** Light text and icons on the given colour. */
  async pintar(color: string): Promise<void> {
    if (!enTelefono()) return;
    document.body.style.setProperty('--barra-estado', color);
    const [{ SystemBars, SystemBarsStyle, SystemBarType }, { StatusBar }] = await Promise.all([
      import('@capacitor/core'),
      import('@capacitor/status-bar'),
    ]);
    // "Dark" names the ground, not the text.
    await SystemBars.setStyle({ style: SystemBarsStyle.Dark, bar: SystemBarType.StatusBar });
    // For iOS, where the page begins below the bar.
    await StatusBar.setBackgroundColor({ color });
  }
}
