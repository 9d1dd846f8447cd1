/**
 * Fetches the dialogs that must open without a network, the message that tells of it among them. What
 * can't be fetched now is tried again when it is needed.
 */
export function precargarDialogos(): void {
  Promise.all([
    import('./crear-superpuesto'),
    import('../mensajemodal/mensajemodal.page'),
    import('../validar-clave/validar-clave.page'),
    import('../validar-otp/validar-otp.page'),
    import('../select-modal/select-modal.component'),
  ]).catch(() => undefined);
}
