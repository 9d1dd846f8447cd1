import type { Usuario } from '@app/models/usuario';

const tipoContenido = { 'Content-Type': 'application/json;charset=utf-8;' };

/** Headers of a direct operation: a member's own, or the content type alone. */
export function cabeceras(usuario?: Usuario): Record<string, string> {
  return usuario ? { ...tipoContenido, ...cabecerasDeUsuario(usuario) } : tipoContenido;
}

/** Without the content type, which the browser must choose for a form with a document. */
export const cabecerasDeUsuario = (usuario: Usuario): Record<string, string> => ({
  'X-Http-adClientIdStr': String(usuario.adClientId),
  'X-Http-adOrgIdStr': String(usuario.adOrgId),
  'X-Http-userNameStr': usuario.username,
  Authorization: usuario.token,
});
