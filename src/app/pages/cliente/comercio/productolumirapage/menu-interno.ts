/*
 * Chooses the footer entries by role: three for a merchant, three for an agent, an empty list for
 * others. Roles and sales method come in as arguments, so the function needs no injection and its
 * result depends on them alone.
 */
import {
  arrowRedo,
  cart,
  lockClosed,
  power,
  returnDownForward,
  tabletPortrait,
} from 'ionicons/icons';
import type { AppConfig } from '@app/commons/config/app-config';

export interface EntradaMenu {
  titulo: string;
  /** The route that it opens. */
  componente: string;
  icono: string;
}

/** The entries of the point home's footer. Only merchants and agents have any. */
export function menuInterno(
  rol: unknown,
  roles: Pick<AppConfig['roles'], 'rolComercio' | 'rolCorresponsal'>,
  metodoComercio: string,
): EntradaMenu[] {
  // The comparison is strict: a role kept as the text "7" does not match a role number 7 and gets
  // the empty list.
  switch (rol) {
    case roles.rolComercio:
      // Only the sales route varies: `comercioQR` leads to `GenerarVentaQR`, and any other text,
      // an empty one too, to `Registrarventa`.
      return [
        {
          titulo: 'Ventas',
          componente: metodoComercio === 'comercioQR' ? 'GenerarVentaQR' : 'Registrarventa',
          icono: cart,
        },
        { titulo: 'Contraseña', componente: 'CambiarClavePage', icono: lockClosed },
        { titulo: 'Cerrar Sesion', componente: 'login', icono: power },
      ];
    case roles.rolCorresponsal:
      return [
        { titulo: 'Enviar Giro', componente: 'ordengiro', icono: arrowRedo },
        {
          titulo: 'Cargar Cuenta',
          componente: 'consignacioncorresponsal',
          icono: returnDownForward,
        },
        { titulo: 'Cobro Giro', componente: 'retirar-giro', icono: tabletPortrait },
      ];
    default:
      return [];
  }
}
