/*
 * Keeps the state of a credit simulation form: three option lists it can load, a list of payment
 * days handed in from outside, and signals for what is typed or ticked. From these it derives one
 * choice, which stays undefined while an input it needs is missing. `cargar` brings the products,
 * the periodicities and the payment method; the destinations depend on the product, so the caller
 * loads them once one is chosen.
 */
import { computed, inject, signal } from '@angular/core';
import { leer } from '@app/commons/respuestas/lectura';
import { diceOK } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import {
  esCupoRotativo,
  type DestinoCredito,
  type DiaPago,
  type PeriodicidadCredito,
  type ProductoCredito,
} from '@app/services/solicitudes/credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { leerCuotas } from '@app/components/credito/campo-cuotas';
import { Opciones } from '@app/components/credito/opciones';
import { periodicidadesUsuales, type Eleccion } from './eleccion';

/** The fields of a simulation, with the lists that they offer. */
export class FormSimulacion {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly usuario = socioActual();
  /** The back end's default, which the member does not choose. */
  private readonly formaPago = signal<Eleccion['formaPago']>(undefined);

  readonly producto = new Opciones<ProductoCredito>(
    ({ nombreProducto }) => nombreProducto,
    () => this.servicio.productoLinea(this.usuario),
  );
  readonly periodicidad = new Opciones<PeriodicidadCredito>(
    ({ nombre }) => nombre,
    () => this.servicio.periodicidad(this.usuario),
    { filtrar: periodicidadesUsuales },
  );
  /**
   * The product is read each time this function runs, so a change of product needs a fresh
   * `destino.cargar()`.
   */
  readonly destino = new Opciones<DestinoCredito>(
    ({ description }) => description,
    () => this.servicio.destinoCredito(this.usuario, this.producto.elegida()?.tipoPrestamo),
  );
  readonly monto = signal('');
  readonly cuotas = signal('');
  readonly conPlan = signal(false);

  readonly esCupoRotativo = computed(() => esCupoRotativo(this.producto.elegida()));

  /** Absent until everything is filled in. */
  readonly eleccion = computed<Eleccion | undefined>(() => {
    const producto = this.producto.elegida();
    const periodicidad = this.periodicidad.elegida();
    const destino = this.destino.elegida();
    // Zero and NaN are both falsy, so an amount that does not read as a number leaves the choice
    // undefined.
    const monto = Number(montoAEnviar(this.monto()));
    if (!producto || !periodicidad || !destino || !monto) return undefined;
    const comun = { producto, monto, periodicidad, destino, formaPago: this.formaPago() };
    // Such a product needs a payment day and carries neither instalments nor plan; without a day,
    // `&&` yields undefined.
    if (this.esCupoRotativo()) {
      const diaPago = this.diaPago.elegida();
      return diaPago && { ...comun, diaPago };
    }
    const cuotas = leerCuotas(this.cuotas());
    // Tested against undefined and not for falsiness, so a zero from `leerCuotas` would still
    // count as filled in.
    return cuotas === undefined ? undefined : { ...comun, cuotas, conPlan: this.conPlan() };
  });

  constructor(readonly diaPago: Opciones<DiaPago>) {}

  /** Gives what has stopped it, if anything. A refused list stops nothing: its field asks again. */
  async cargar(): Promise<unknown> {
    // One after the other: `??` asks for the periodicities only when the products left no `falla`.
    const falla =
      (await this.producto.cargar())?.falla ?? (await this.periodicidad.cargar())?.falla;
    if (falla) return falla;
    const lectura = await leer(this.servicio.formaPago(this.usuario));
    if (!lectura.ok || !diceOK(lectura.valor ?? {})) return lectura;
    this.formaPago.set(lectura.valor.admSystemVariablesVO);
    return undefined;
  }
}
