/*
 * Sends money to a single enrolled account, received through navigation under the name
 * cuentaDestino. Without that account the origin accounts aren't even requested. The envio object
 * supplies the texts, the fee query and the rows to confirm, and passes the quoted order to
 * EnvioAInscrita, which carries out the transfer.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { conPuntos } from '@app/commons/dinero/mostrar-monto';
import { unMomento, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import { Avatar } from '@app/components/avatar/avatar';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { GirosService } from '@app/services/cliente/giros.service';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';
import { nombreComercial } from '@app/components/elegir-cuenta/nombre-cuenta';
import { EnviarPlata, type Envio } from '../comun/enviar-plata';
import { EnvioAInscrita } from '../comun/envio-a-inscrita';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentasDeOrigen } from '../comun/lista-necesaria';

/** Sends money to the one enrolled account that the page is opened with. */
@Component({
  selector: 'page-transrealizartransaccion',
  imports: [Avatar, EnviarPlata, HeaderComponent, IonContent],
  templateUrl: './transrealizartransaccion.page.html',
  styleUrl: './transrealizartransaccion.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TransRealizartransaccionPage {
  private readonly giros = inject(GirosService);
  private readonly envioAInscrita = new EnvioAInscrita();
  private readonly usuario = socioActual();

  /**
   * Read in a field initialiser so that the constructor can already test it. The alias may be
   * missing, and the places that show it fall back to an empty string.
   */
  protected readonly detalleCuentaDestino = registroRecibido<CuentaInscrita>(
    'cuentaDestino',
    {
      numeroCuentaDest: 'texto',
      ibktrnInsCuentasId: 'valor',
      numCuentaDestAlias: 'valor?',
      imagenContacto: 'valor?',
    },
    {
      pagina: 'transCuentasRegistradasPage',
      texto: 'No encontramos la cuenta de destino. Elígela de nuevo, por favor.',
    },
  );
  protected readonly cuentOrig = cuentasDeOrigen({
    carga: unMomento(validando.Mensaje),
    salida: 'transferenciaPage',
    vacia: 'No tienes productos registrados para hacer la transferencia.',
  });

  protected readonly envio: Envio<CuentaInscrita> = {
    titulo: 'TRANSFERENCIAS',
    campoOrigen: 'Número cuenta',
    // Shows the whole product number, with no asterisks.
    textoOrigen: (cuenta) => `${nombreComercial(cuenta)} - ${cuenta.numeroProducto}`,
    campoMonto: 'Plata a enviar',
    decimales: 2,
    // The origin's product number goes with the amount, so a quote belongs to that account and not
    // just to the sum.
    cotizar: ({ origen, monto }) =>
      this.giros.consultar_ComisionCliente(
        { tipoTransaccion: 'TR', montoGiro: monto, numeroProducto: origen.numeroProducto },
        this.usuario,
      ),
    datosConfirmar: ({ destino, monto, comision }) => [
      ['Nombre:', destino.numCuentaDestAlias ?? ''],
      ['Número cuenta:', destino.numeroCuentaDest],
      ['Plata a enviar:', `$${conPuntos(monto)}`],
      ['Tarifa:', `$${conPuntos(comision.montoComision)}`],
    ],
    // The fee passed on is the one from the quote, the same value that datosConfirmar shows, and
    // it isn't asked for again.
    ordenar: (orden) =>
      this.envioAInscrita.ordenar(orden, {
        tarifa: orden.comision.montoComision,
        // The date text is shown as it arrives, so any time in it is kept.
        filaFecha: (fecha) => ['Fecha y hora: ', fecha],
      }),
  };

  constructor() {
    // With no destination there is nothing to send to, so the request for origin accounts is
    // skipped.
    if (this.detalleCuentaDestino) void this.cuentOrig.cargar();
  }

  protected aliasYNumero({ numCuentaDestAlias = '', numeroCuentaDest }: CuentaInscrita): string {
    // Trimming comes first, because trailing spaces would otherwise count among the last four
    // characters: "12345678  " gives 5678, not "78" and two spaces. A number shorter than four
    // characters is shown whole.
    return `${numCuentaDestAlias} - ${numeroCuentaDest.trim().slice(-4)}`;
  }
}
