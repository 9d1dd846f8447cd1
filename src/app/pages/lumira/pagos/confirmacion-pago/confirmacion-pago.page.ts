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
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { esExitosa, leerData, textoInterno } from '@app/services/lumira/respuesta-lumira';
import { OrigenLumira } from '../../comun/origen-lumira';
import { PasosLumira } from '../../comun/pasos-lumira';
import { pagoRecibido } from '../pago-en-parametros';

/** The answer around a refusal may say "Transacción exitosa", which is true only of the request. */
const motivo = (respuesta: RespuestaLumira) =>
  esExitosa(respuesta) ? leerData(respuesta)?.mensaje : textoInterno(respuesta);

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

  protected readonly pago = pagoRecibido();
  protected readonly datos: Datos = [
    ['Referencia', this.pago?.referenciaManual ?? ''],
    ['Valor a pagar', enFormatoUS(this.pago?.factura.amount)],
  ];

  constructor() {
    if (this.pago) return;
    const sinFactura = 'No pudimos leer la factura. Consúltala de nuevo.';
    inject(MensajeLumiraService).mostrar(errorLumira(sinFactura, '/convenios'));
  }

  protected pagarRecibo(pago: PagoDeFactura): Promise<void> {
    return this.pasos.mover(async () => {
      const otp = await this.pasos.pedirCodigo('debito', 'confirmacion-pago');
      if (!otp) return;
      const orden = this.pagos.pagarFactura(pago, otp);
      const pagada = await this.pasos.ordenar('Estamos validando servicio.', orden, {
        hecha: (respuesta) => leerData(respuesta)?.codigoResultado === 'PFA_200',
        rechazada: (respuesta) => errorLumira(motivo(respuesta), '/convenios'),
        duda: 'si tu pago se realizó',
      });
      if (!pagada) return;
      const Mensaje = textoInterno(pagada);
      await this.pasos.contar({ Tipo: 'Confirmacion', Mensaje, Redireccionar: '/convenios' });
    });
  }
}
