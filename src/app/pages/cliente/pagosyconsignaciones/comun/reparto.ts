/*
 * Keeps the amount that the member gives to each offered product, and the total of them. Every
 * product starts at 0; pedirValor opens a dialog for one of them and writes a valid answer back
 * into the list. The chosen products and the total are derived from that list, so they can't drift
 * from it.
 */
import { computed, inject, linkedSignal, type Signal } from '@angular/core';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { sumarMontos } from '@app/commons/dinero/sumar-montos';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import type { Producto } from '@app/services/cliente/producto.service';
import type { ProductoConValor } from '@app/services/pagos-consignaciones/confeccion-pago';
import { AlertDetalleProductoComponent } from '../alert-detalle-producto/alert-detalle-producto.component';

export const totalDe = (productos: ProductoConValor[]): number =>
  sumarMontos(productos.map(({ valor }) => valor));

/** Amounts travel as numbers, which beyond some size can't hold every cent. */
export const esPagable = (valor: unknown): boolean =>
  typeof valor === 'number' && valor > 0 && Number.isSafeInteger(Math.round(valor * 100));

const sinValor = (producto: Producto): ProductoConValor => ({ ...producto, valor: 0 });

/** How much the member gives to each product, for the page that makes one of these as a field. */
export class Reparto {
  private readonly dialogos = inject(Dialogos);
  private readonly mensajes = inject(MensajeService);
  /**
   * Starts again from zero whenever the offered products change, dropping the amounts given so
   * far. The function runs on first read, by when the constructor has set `ofrecidos`.
   */
  private readonly lista = linkedSignal(() => this.ofrecidos().map(sinValor));

  readonly productos = this.lista.asReadonly();
  readonly elegidos = computed(() => this.lista().filter(({ valor }) => valor > 0));
  readonly total = computed(() => totalDe(this.lista()));

  constructor(private readonly ofrecidos: Signal<Producto[]>) {}

  vaciar(): void {
    this.lista.update((lista) => lista.map(sinValor));
  }

  /**
   * Expects an object taken from the current `productos`, since it is found again by identity. A
   * copy, or one from before a change to its amount, matches nothing and the answer is lost
   * silently.
   */
  async pedirValor(dataPrd: ProductoConValor, tipoDetalle: string): Promise<void> {
    const fin = await this.dialogos.abrir<string | undefined>(
      () => Promise.resolve(AlertDetalleProductoComponent),
      {
        propiedades: { dataPrd, tipoDetalle },
        nombre: 'Detalle Producto',
        clase: 'ventana-mensaje',
        flotante: true,
        cierre: 'con atras',
      },
    ).fin;
    // A dialog closed without an answer, or with an empty one, leaves the earlier amount as it
    // was.
    if (fin.modo !== 'respondido' || !fin.respuesta) return;

    // Text that is no number becomes NaN, which esPagable refuses just as it refuses "0", so both
    // end in the warning.
    const valor = Number(fin.respuesta);
    if (esPagable(valor)) {
      this.lista.update((lista) => lista.map((uno) => (uno === dataPrd ? { ...uno, valor } : uno)));
    } else {
      const Mensaje = 'El monto ingresado a pagar no es valido';
      this.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo: 'Información', Mensaje });
    }
  }
}
