import { inject, Injectable } from '@angular/core';
import { Consola } from '@app/commons/consola/consola';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { sinContinuar } from '@app/commons/sin-continuar';
import { enTelefono } from './en-telefono';

/** What a scan gave. The text is empty when the member closed the scanner without reading. */
export type Escaneo = { ok: true; texto: string } | { ok: false };

/** The scanner tells of being closed as of any failure, with this code. */
const cancelado = 'OS-PLUG-BARC-0006';

/** Reads one QR code or bar code. A browser asks for the code's text in its place. */
@Injectable({ providedIn: 'root' })
export class Escaner {
  private readonly dialogos = inject(Dialogos);
  private readonly sesion = inject(SesionEnCurso);
  private readonly consola = inject(Consola);

  /** When the member is signed out meanwhile it waits for ever, as a dialog does. */
  async escanear(): Promise<Escaneo> {
    const vigente = this.sesion.vigencia();
    const escaneo = await (enTelefono() ? this.conLaCamara() : this.aMano());
    return vigente() ? escaneo : sinContinuar();
  }

  private async conLaCamara(): Promise<Escaneo> {
    try {
      const { CapacitorBarcodeScanner, CapacitorBarcodeScannerTypeHint } =
        await import('@capacitor/barcode-scanner');
      const { ScanResult } = await CapacitorBarcodeScanner.scanBarcode({
        hint: CapacitorBarcodeScannerTypeHint.ALL,
      });
      return { ok: true, texto: ScanResult ?? '' };
    } catch (error) {
      if ((error as { code?: string }).code === cancelado) return { ok: true, texto: '' };
      this.consola.Error('No se pudo usar el lector de codigos', error);
      return { ok: false };
    }
  }

  private async aMano(): Promise<Escaneo> {
    const final = await this.dialogos.abrir<string>(
      async () => (await import('./escaner-navegador')).EscanerNavegador,
      { nombre: 'Lector de códigos', clase: 'ventana-mensaje' },
    ).fin;
    return { ok: true, texto: final.modo === 'respondido' ? final.respuesta : '' };
  }
}
