import { inject } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { esperaUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import {
  IbktrninscuentasService,
  type CuentaInscrita,
} from '@app/services/transferencias/ibktrninscuentas.service';
import { contarOrden } from '@app/commons/ordenes/fin-orden';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';

interface Textos {
  carga: Omit<Mensaje, 'Tipo'>;
  fallida: (falla: Falla) => Mensaje;
}

export const eliminando = esperaUnMomento('Eliminando cuenta.');

/** Removes an enrolled account, for a page that makes one of these as a field. */
export class EliminarInscrita {
  private readonly inscritas = inject(IbktrninscuentasService);
  private readonly ordenes = inject(Ordenes);
  private readonly usuario = socioActual();

  eliminar(cuenta: CuentaInscrita, { carga, fallida }: Textos): Promise<void> {
    return this.ordenes.ordenar(carga, async () =>
      contarOrden(await leer(this.inscritas.eliminarCuentaInterna(this.usuario, cuenta)), {
        pagina: 'gestionarcuenta',
        hecha: { Titulo: 'Eliminando cuenta', Datos: 'Se eliminó la cuenta correctamente.' },
        desconocida:
          'No recibimos respuesta y no sabemos si la cuenta se eliminó. Míralo en tu lista de favoritos.',
        rechazada: (texto) =>
          errorHacia('gestionarcuenta', {
            Mensaje: texto || 'No fue posible eliminar la cuenta, inténtalo nuevamente.',
          }),
        fallida,
      }),
    );
  }
}
