/*
 * Takes the bill out of the navigation parameters, shows its reference and amount, and pays it on
 * request. If no bill can be read, an error message leading to the agreements is shown at once. A
 * payment goes through a fixed order: a code is asked for, the order is sent with it, the answer
 * is judged by its inner code, and the verdict is told.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { AspectoLumira } from '@app/directives/aspecto-lumira';
import { PagosLumiraService, type PagoDeFactura } from '@app/services/lumira/pagos-lumira.service';
import {
  codigoInterno,
  motivoInterno,
  niegaPorDentro,
  textoInterno,
} from '@app/services/lumira/respuesta-lumira';
import { ordenEnDuda, sinPrueba } from '../../comun/fin-lumira';
import { OrigenLumira } from '../../comun/origen-lumira';
import { PasosLumira } from '../../comun/pasos-lumira';
import { pagoRecibido } from '../pago-en-parametros';

/** Shows the bill that was found, and pays it from the wallet. */
@Component({
  selector: 'app-confirmacion-pago',
  imports: [Ficha, HeaderLumiraComponent, IonButton, IonContent, OrigenLumira],
  templateUrl: './confirmacion-pago.page.html',
  styles: `
    .aviso {
      color: var(--velora-tenue);
      font-size: 0.9rem;
    }
  `,
  hostDirectives: [AspectoLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConfirmacionPagoPage {
  private readonly pagos = inject(PagosLumiraService);
  protected readonly pasos = inject(PasosLumira);

  /**
   * Undefined when a part of the bill is missing or broken. It is read by datos and by the
   * constructor, so it has to be set first.
   */
  protected readonly pago = pagoRecibido();
  /**
   * A bill found by its barcode may have no manual reference, so the fallback stands in for it.
   */
  protected readonly datos: Datos = [
    ['Referencia', this.pago?.referenciaManual ?? ''],
    ['Valor a pagar', enFormatoUS(this.pago?.factura.amount)],
  ];

  /**
   * The message service is needed only without a bill, so it is injected here; inject works
   * because a constructor is an injection context.
   */
  constructor() {
    if (this.pago) return;
    const sinFactura = 'No pudimos leer la factura. Consúltala de nuevo.';
    inject(MensajeLumiraService).mostrar(errorLumira(sinFactura, '/convenios'));
  }

  /**
   * Takes the bill as an argument, so that it can't be called with the undefined that the field
   * allows.
   */
  protected pagarRecibo(pago: PagoDeFactura): Promise<void> {
    return this.pasos.mover(async () => {
      const otp = await this.pasos.pedirCodigo('debito', 'confirmacion-pago');
      // Without a code the payment ends here, before any order has been made.
      if (!otp) return;
      const orden = this.pagos.pagarFactura(pago, otp);
      const fin = await this.pasos.ordenar('Estamos validando servicio.', orden, {
        // The answer itself is the proof, not just true, since its inner text is shown in the
        // confirmation. The same PFA_200 goes to both tests, which have to agree on what counts as
        // paid.
        prueba: (respuesta) => codigoInterno(respuesta) === 'PFA_200' && respuesta,
        rechaza: niegaPorDentro('PFA_200'),
      });
      // A payment that is done or refused leads back to the agreements. One whose end is unknown
      // gets the words of ordenEnDuda instead, so that it isn't told as a refusal when the money
      // may have moved.
      await this.pasos.contar(
        fin.tipo === 'hecha'
          ? { Tipo: 'Confirmacion', Mensaje: textoInterno(fin.prueba), Redireccionar: '/convenios' }
          : sinPrueba(fin, {
              rechazada: (respuesta) => errorLumira(motivoInterno(respuesta), '/convenios'),
              desconocida: ordenEnDuda('si tu pago se realizó'),
            }),
      );
    });
  }
}
