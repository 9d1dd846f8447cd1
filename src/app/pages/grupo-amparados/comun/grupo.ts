import type { Parametros } from '@app/commons/config/app-config';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { Forma } from '@app/commons/navegacion/forma';
import { registroRecibido } from '@app/commons/navegacion/registro-recibido';

export const paginaCuentas = 'listaCuentas';
export const paginaGrupo = 'GrupoAmparadosPage';

/** The member's own account. Its number is all that these pages need of it. */
export interface CuentaDelGrupo {
  numeroProducto: string;
}

export const faltaLaCuenta = {
  pagina: paginaCuentas,
  texto: 'Elige de nuevo la cuenta de tus amparados.',
};

/** What a page was handed about one account. Without it the way leads back to choose one. */
export const recibido = <Datos extends CuentaDelGrupo>(
  parametro: string,
  forma?: Forma<Datos>,
): Datos | undefined =>
  registroRecibido<Datos>(parametro, { numeroProducto: 'valor', ...forma }, faltaLaCuenta);

/** A message that leads back to the group takes its account along: that page is built anew. */
export function conCuenta(mensaje: Mensaje, { numeroProducto }: CuentaDelGrupo): Mensaje {
  const Parametros: Parametros = { objetoCuenta: JSON.stringify({ numeroProducto }) };
  return mensaje.NavegarPagina === paginaGrupo ? { ...mensaje, Parametros } : mensaje;
}
