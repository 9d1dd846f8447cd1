import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { conPuntos } from '@app/commons/dinero/mostrar-monto';
import { unMomento, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerLista } from '@app/commons/respuestas/respuesta';
import { Avatar } from '@app/components/avatar/avatar';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { GirosService } from '@app/services/cliente/giros.service';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { nombreComercial } from '@app/components/elegir-cuenta/nombre-cuenta';
import { EnviarPlata, type Envio } from '../comun/enviar-plata';
import { EnvioAInscrita } from '../comun/envio-a-inscrita';
import { errorHacia, listaSinLeer } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';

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
  private readonly mensajes = inject(MensajeService);
  private readonly giros = inject(GirosService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly consultas = new Consultas();
  private readonly envioAInscrita = new EnvioAInscrita();
  private readonly usuario = socioActual();

  protected readonly detalleCuentaDestino = registroRecibido<CuentaInscrita>(
    'cuentaDestino',
    { numeroCuentaDest: 'texto', ibktrnInsCuentasId: 'valor' },
    {
      pagina: 'transCuentasRegistradasPage',
      texto: 'No encontramos la cuenta de destino. Elígela de nuevo, por favor.',
    },
  );
  protected readonly cuentOrig = signal<CuentaOrigen[]>([]);

  protected readonly envio: Envio<CuentaInscrita> = {
    titulo: 'TRANSFERENCIAS',
    campoOrigen: 'Número cuenta',
    textoOrigen: (cuenta) => `${nombreComercial(cuenta)} - ${cuenta.numeroProducto}`,
    campoMonto: 'Plata a enviar',
    decimales: 2,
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
    ordenar: (orden) =>
      this.envioAInscrita.ordenar(orden, {
        tarifa: orden.comision.montoComision,
        fallida: (falla) => ({ Error: falla }),
        filaFecha: (fecha) => ['Fecha y hora: ', fecha],
      }),
  };

  constructor() {
    if (this.detalleCuentaDestino) void this.cuentasOrigen();
  }

  protected aliasYNumero({ numCuentaDestAlias = '', numeroCuentaDest }: CuentaInscrita): string {
    return `${numCuentaDestAlias} - ${numeroCuentaDest.trim().slice(-4)}`;
  }

  private async cuentasOrigen(): Promise<void> {
    const lectura = await this.consultas.leer(
      unMomento(validando.Mensaje),
      this.transferencias.cuentasOrigen(this.usuario),
    );
    const cuentas = lectura.ok ? (leerLista(lectura.valor) ?? []) : [];
    this.cuentOrig.set(cuentas);
    if (!lectura.ok) {
      this.mensajes.mostrarMensaje(listaSinLeer('transferenciaPage', lectura.falla));
    } else if (!cuentas.length) {
      this.mensajes.mostrarMensaje(
        errorHacia('transferenciaPage', {
          Mensaje: 'No tienes productos registrados para hacer la transferencia.',
        }),
      );
    }
  }
}
