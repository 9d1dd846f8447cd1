/*
 * Registers one sale at a time of calling, and turns the outcome into the message that the
 * merchant reads. A page calls cobrar, which hands registrar to the order service; registrar sends
 * the sale, has the answer judged, gives a successful charge to the page's callback and words each
 * ending. The terminal and the account are read when the object is made, so a later change in the
 * models doesn't reach it. Its fields use inject, so it has to be created in an injection context,
 * such as a page's field initialiser.
 */
import { inject } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import type { OpcionesEspera } from '@app/commons/mensajemodal/mensaje.service';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CuentalumiraModel, type CuentaLumira } from '@app/models/cuenta-lumira.model';
import { DatafonoModel } from '@app/models/datafono.model';
import type { Cobro } from '@app/services/transacciones/cobro';
import { VentaService, type Venta } from '@app/services/transacciones/venta.service';

/** From where the pending sales are one tap away. */
const portal = 'ventaPage';

/**
 * Options a page sets once for all its sales: how the window may be closed, and where a failure
 * leads.
 */
interface ClaseDeCaja extends OpcionesEspera {
  /** The route to which a failed request leads. */
  siFalla?: string;
}

/**
 * Called with the registered charge and the account it is paid into, and not at all unless the
 * verdict is that the sale was made.
 */
type AlCobrar = (cobro: Cobro, cuenta: CuentaLumira) => void;

/** Registers sales on the terminal that has signed in, for a page that makes one as a field. */
export class Caja {
  private readonly ventas = inject(VentaService);
  private readonly ordenes = inject(Ordenes);
  private readonly usuario = socioActual();
  private readonly datafono = inject(DatafonoModel).getObjDatafono();
  private readonly cuenta = inject(CuentalumiraModel).getObjCuentaLumira();

  /**
   * Comes from the order service, so it tells of that service's orders and not of this object's
   * alone.
   */
  readonly activa = this.ordenes.activo;

  constructor(private readonly clase: ClaseDeCaja = {}) {}

  /** The page hears of the new charge before the merchant is told, and shows it behind the window. */
  cobrar(venta: Venta, alCobrar: AlCobrar): Promise<void> {
    const { cierre } = this.clase;
    return this.ordenes.ordenar(validando, () => this.registrar(venta, alCobrar), { cierre });
  }

  private async registrar(venta: Venta, alCobrar: AlCobrar): Promise<Mensaje> {
    const { usuario, datafono, cuenta } = this;
    // Both are needed for the request, so a missing one ends the order with a message before
    // anything is sent.
    if (!datafono || !cuenta) {
      return errorHacia(portal, {
        Mensaje: 'Este punto de venta no tiene una cuenta en la que recibir sus ventas.',
      });
    }
    const lectura = await leer(this.ventas.registrarVenta(usuario, datafono, venta, cuenta));
    // The charge is its own proof: it is given back only if it carries an identifier, and a falsy
    // value otherwise. That makes veredicto.prueba a charge that the callback can use.
    const veredicto = juzgarOrden(lectura, {
      prueba: ({ objetoVO }) => !!objetoVO?.ibktrnTransfLumiraId && objetoVO,
    });
    if (veredicto.tipo === 'hecha') alCobrar(veredicto.prueba, cuenta);
    return contarFin(veredicto, {
      pagina: portal,
      hecha: () => ({
        Titulo: 'El cobro se realizó correctamente',
        Mensaje: 'Cobro Realizado. El comprador todavía no ha pagado.',
        MetodoNavegacion: 'pop',
      }),
      desconocida:
        'No recibimos respuesta y no sabemos si el cobro se registró. Antes de repetirlo, búscalo en "Ventas pendientes por cobrar".',
      salida: portal,
      // The page's own route comes first, such as 'home' for a page that set it; otherwise the
      // failure leads to the portal.
      fallida: (falla) => errorHacia(this.clase.siFalla ?? portal, { Error: falla }),
    });
  }
}
