/** Help and legal texts, by their key. */
export const textos: Record<string, string> = {
  TERMINOS_Y_CONDICIONES_APP:
    '<h2>Términos legales</h2><p>Al usar la app aceptas el <b>reglamento de la Sucursal Virtual</b> de la cooperativa.</p>' +
    '<ul><li>Tu contraseña es personal: no la compartas con nadie.</li><li>La cooperativa nunca te pide un código por teléfono.</li></ul>',
  'REGIS-CUENTA-INT_ADI_INTRO':
    '<p>Inscribe la cuenta de otro asociado para enviarle plata sin volver a escribir sus datos.</p>',
};
