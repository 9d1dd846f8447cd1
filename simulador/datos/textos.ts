/** Help and legal texts, by their key. */
export const textos: Record<string, string> = {
  TERMINOS_Y_CONDICIONES_APP:
    '<h2>Términos legales</h2><p>Al usar la app aceptas el <b>reglamento de la Sucursal Virtual</b> de la cooperativa.</p>' +
    '<ul><li>Tu contraseña es personal: no la compartas con nadie.</li><li>La cooperativa nunca te pide un código por teléfono.</li></ul>',
  CONTACTANOS:
    '<b>Línea de atención</b><br><a href="tel:6015550100">601 555 0100</a><br>Lunes a sábado, de 7:00 a 19:00<br><br>' +
    '<b>Correo</b><br><a href="mailto:servicio@velora.example">servicio@velora.example</a><br><br>' +
    '<b>Oficina principal</b><br>Carrera 50 # 49-20, Medellín',
  PREGUNTAS_FRECUENTES:
    '<ul><li><b>¿Cuál es mi usuario?</b><br>El número de celular que registraste en la cooperativa.</li>' +
    '<li><b>¿Qué hago si olvidé mi contraseña?</b><br>Toca "¿Olvidaste tu contraseña?" en la página de ingreso y te enviaremos una nueva.</li>' +
    '<li><b>¿Puedo ingresar desde otro celular?</b><br>Sí. La primera vez te haremos dos de tus preguntas de seguridad.</li></ul>',
  'REGIS-CUENTA-INT_ADI_INTRO':
    '<p>Inscribe la cuenta de otro asociado para enviarle plata sin volver a escribir sus datos.</p>',
};
