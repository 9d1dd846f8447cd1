import { inject, Injectable } from '@angular/core';
import { Consola } from '@app/commons/consola/consola';
import { enTelefono } from './en-telefono';

/** The phone's camera. In a browser the person picks a picture from a file. */
@Injectable({ providedIn: 'root' })
export class Camara {
  private readonly consola = inject(Consola);

  /** A JPEG picture in full resolution, as a data URL; none when the person gives up, or it fails. */
  async fotografiar(): Promise<string | undefined> {
    try {
      return await (enTelefono() ? deLaCamara() : deUnArchivo());
    } catch (error) {
      // Cancelled, forbidden, or a file that is no picture.
      this.consola.Warn('No se tomo la foto', error);
      return undefined;
    }
  }
}

async function deLaCamara(): Promise<string | undefined> {
  const { Camera, CameraResultType, CameraSource } = await import('@capacitor/camera');
  const { base64String } = await Camera.getPhoto({
    source: CameraSource.Camera,
    resultType: CameraResultType.Base64,
    quality: 100,
    correctOrientation: true,
    allowEditing: true,
  });
  return base64String && `data:image/jpeg;base64,${base64String}`;
}

async function deUnArchivo(): Promise<string | undefined> {
  const campo = document.createElement('input');
  campo.type = 'file';
  campo.accept = 'image/*';
  await new Promise((cerrado) => {
    campo.onchange = campo.oncancel = cerrado;
    campo.click();
  });
  const archivo = campo.files?.[0];
  if (!archivo) return undefined;

  const imagen = await createImageBitmap(archivo);
  const lienzo = document.createElement('canvas');
  lienzo.width = imagen.width;
  lienzo.height = imagen.height;
  lienzo.getContext('2d')?.drawImage(imagen, 0, 0);
  return lienzo.toDataURL('image/jpeg', 1);
}
