import { inject, signal } from '@angular/core';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { identificacionValida, leerQrDeComprador } from '@app/components/cobros/codigos';
import { sinLector } from '@app/components/cobros/textos';
import { Escaner } from '@app/plataforma/escaner';
import { ProductoService } from '@app/services/cliente/producto.service';

/** Finds out who is to be charged: by their QR code, or else by the number of one of their products. */
export class Comprador {
  private readonly productos = inject(ProductoService);
  private readonly escaner = inject(Escaner);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  private readonly enElCodigo = signal<string | undefined>(undefined);
  /** Counts for its own number only, or a corrected number would charge the first one's holder. */
  private titular?: { numero: string; identificacion: string };

  readonly numero = signal('');
  /** The identification that the last scan gave. */
  readonly escaneado = this.enElCodigo.asReadonly();

  async escanear(): Promise<void> {
    const escaneo = await this.escaner.escanear();
    if (!escaneo.ok) return void this.mensajes.mostrarMensaje(sinLector);
    this.titular = undefined;
    this.enElCodigo.set(leerQrDeComprador(escaneo.texto));
    if (escaneo.texto && !this.escaneado()) {
      this.mensajes.mostrarMensaje(rechazado('Este no es el código QR de un comprador.', 'Alerta'));
    }
  }

  /** Absent when nobody was found, which the merchant is told. */
  async identificar(numero: string): Promise<string | undefined> {
    if (this.escaneado()) return this.escaneado();
    if (this.titular?.numero === numero) return this.titular.identificacion;
    const lectura = await this.consultas.leerEnSilencio(
      this.productos.consultarProducto(this.usuario, numero),
    );
    if (!lectura.ok) {
      // Without a network nothing is known to be wrong with the number.
      if (lectura.falla.status) this.numero.set('');
      return void this.mensajes.mostrarMensaje(fallo(lectura.falla));
    }
    const identificacion = identificacionValida(lectura.valor?.objetoVO?.identificacion);
    if (!identificacion) {
      const texto = textoRechazo(lectura.valor ?? {});
      return void this.mensajes.mostrarMensaje(
        rechazado(texto || 'No encontramos al titular de ese número de producto.'),
      );
    }
    this.titular = { numero, identificacion };
    return identificacion;
  }
}
