/*
 * Turns the query parameter detalleProducto into a card: its text becomes a signal, leerProducto
 * makes a product of it, and tarjetaDe chooses the rows. Each stage is computed from the one
 * before, so a new address renews the card. An address without the parameter is filtered out and
 * leaves the last product in place.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { filter, map } from 'rxjs';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { HeaderComponent } from '@app/components/header/header.component';
import { leerProducto } from '../producto-recibido';
import { tarjetaDe } from './tarjeta';

/** All that the back end tells of one product. */
@Component({
  selector: 'app-detalle-producto',
  imports: [HeaderComponent, IonContent],
  templateUrl: './detalle-producto.page.html',
  styleUrl: './detalle-producto.page.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DetalleProductoPage {
  private readonly ruta = inject(ActivatedRoute);

  /** Follows the address while the page is shown. */
  private readonly detalleProducto = toSignal(
    this.ruta.queryParamMap.pipe(
      filter((parametros) => parametros.has('detalleProducto')),
      map((parametros) => parametros.get('detalleProducto')),
    ),
    { initialValue: this.ruta.snapshot.queryParamMap.get('detalleProducto') },
  );
  private readonly detallePro = computed(() => leerProducto(this.detalleProducto()));
  protected readonly tarjeta = computed(() => {
    const producto = this.detallePro();
    // Passes a missing product on as it is, since tarjetaDe needs one to read.
    return producto && tarjetaDe(producto);
  });

  /**
   * Runs once, on the text the page opens with. JSON.stringify(null) gives the text null, which
   * differs from an absent parameter, so only the former brings up the message.
   */
  constructor() {
    // The text of a record that is none.
    if (this.detalleProducto() !== 'null') return;
    inject(MensajeService).mostrarMensaje({
      Tipo: 'Alerta',
      Titulo: 'Lo sentimos',
      Mensaje: 'No existe deposito.',
    });
  }
}
