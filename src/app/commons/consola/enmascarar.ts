const secretos = new Set(
  [
    'token',
    'Authorization',
    'clave',
    'claveActual',
    'password',
    'newPassword',
    'confirmNewPassword',
    'keyUser',
    'otp',
    'codigoOtp',
    'codigo_OTP',
    'codigoGiro',
    'codigoSeguridad',
    'tokenConvenio',
    'tokenTransaccional',
    'answer',
    'answer1',
    'answer2',
    'selectRespuesta1',
    'selectRespuesta2',
    // The password in the sign-in check.
    'rfLZJygAbh4p4zK',
    'UrlSorelAccessKey',
    'UrlSorelSecretKey',
    'passFerrox',
    'TokenListasAmlrisk',
    'OrgUUID',
    'llaveServicio',
    'llaveMapas',
    // By these the back end recognises a trusted phone.
    'uuid',
    'serial',
    'celularUuid',
    'celularSerial',
    'datafonoUuid',
    'datafonoSerial',
    'uuidLocal',
    'serialLocal',
    'serialServicio',
  ].map((nombre) => nombre.toLowerCase()),
);

const mascara = '•••';

/** A copy of the value in which no secret can be read. */
export function enmascarar(valor: unknown, copias = new Map<object, unknown>()): unknown {
  if (typeof valor === 'string') return enmascararTexto(valor);
  if (typeof valor !== 'object' || valor === null || valor instanceof Date) return valor;
  if (copias.has(valor)) return copias.get(valor);

  if (Array.isArray(valor)) {
    const lista: unknown[] = [];
    copias.set(valor, lista);
    for (const elemento of valor) lista.push(enmascarar(elemento, copias));
    return lista;
  }

  const registro: Record<string, unknown> = {};
  copias.set(valor, registro);
  // The message of an `Error` is no enumerable member.
  if (valor instanceof Error) registro['message'] = enmascarar(valor.message);
  for (const [nombre, miembro] of Object.entries(valor)) {
    registro[nombre] = secretos.has(nombre.toLowerCase()) ? mascara : enmascarar(miembro, copias);
  }
  return registro;
}

/** Request bodies carry records as JSON text, secrets included. */
function enmascararTexto(texto: string): string {
  if (!/^\s*[[{]/.test(texto)) return texto;
  try {
    const registro: unknown = JSON.parse(texto);
    const enmascarado = JSON.stringify(enmascarar(registro));
    return enmascarado === JSON.stringify(registro) ? texto : enmascarado;
  } catch {
    // Not JSON after all.
    return texto;
  }
}
