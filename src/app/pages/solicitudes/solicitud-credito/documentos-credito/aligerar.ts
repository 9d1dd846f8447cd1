import { sinExtension } from '@app/services/solicitudes/credito';

const bytesPorArchivo = 1024 * 1024;

/** In pixels, the longest sides that a picture is tried with. What it shows can still be read at both. */
const lados = [2400, 1600];

/**
 * The file as it may travel. A picture that is too heavy, as every photograph of a phone, becomes a smaller
 * one. Absent when it stays too heavy, or can't be read as a picture.
 */
export async function aligerar(archivo: File): Promise<File | undefined> {
  if (archivo.size <= bytesPorArchivo) return archivo;
  try {
    return await reducir(archivo);
  } catch {
    // No picture, a damaged one, or one that is too much for this phone.
    return undefined;
  }
}

async function reducir(archivo: File): Promise<File | undefined> {
  // Upright, however the phone was held.
  const imagen = await createImageBitmap(archivo);
  try {
    for (const lado of lados) {
      const copia = await dibujar(imagen, lado);
      if (copia && copia.size <= bytesPorArchivo) {
        return new File([copia], `${sinExtension(archivo.name)}.jpg`, { type: copia.type });
      }
    }
    return undefined;
  } finally {
    imagen.close();
  }
}

/** A JPEG copy that is no longer than this. */
function dibujar(imagen: ImageBitmap, lado: number): Promise<Blob | null> {
  const escala = Math.min(1, lado / Math.max(imagen.width, imagen.height));
  const lienzo = document.createElement('canvas');
  lienzo.width = Math.round(imagen.width * escala);
  lienzo.height = Math.round(imagen.height * escala);
  const pincel = lienzo.getContext('2d')!;
  // JPEG knows no transparency, and would make it black.
  pincel.fillStyle = 'white';
  pincel.fillRect(0, 0, lienzo.width, lienzo.height);
  pincel.drawImage(imagen, 0, 0, lienzo.width, lienzo.height);
  return new Promise((dibujada) => lienzo.toBlob(dibujada, 'image/jpeg', 0.8));
}
