import { imagenes } from '../mensajemodal/mensaje';

/**
 * Dialogs must open without a network, the message that tells of it among them, so they are fetched
 * beforehand. What can't be fetched now is tried again when it is needed.
 */
const precargar = (...partes: Promise<unknown>[]): void => {
  Promise.all(partes).catch(() => undefined);
};

/** The browser keeps a picture as long as somebody does. */
const retenidas: HTMLImageElement[] = [];

export function precargarMensajes(): void {
  precargar(import('./crear-superpuesto'), import('../mensajemodal/mensajemodal.page'));
  for (const src of Object.values(imagenes)) retenidas.push(Object.assign(new Image(), { src }));
}

/** Only a signed-in member is asked to confirm or to choose. */
export const precargarConfirmaciones = (): void =>
  precargar(
    import('./pregunta'),
    import('../validar-clave/validar-clave.page'),
    import('../validar-otp/validar-otp.page'),
    import('../select-modal/select-modal.component'),
  );
