import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { sinPaginaPSE } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { bastaLaRespuesta, juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { sinContinuar } from '@app/commons/sin-continuar';
import { Navegador } from '@app/plataforma/navegador';
import type {
  Confeccion,
  OrdenPago,
  RespuestaConfeccion,
} from '@app/services/pagos-consignaciones/confeccion-pago';
import { contarConfeccion, juzgarConfeccion, sinRadicar } from './fin-confeccion';

/** Seconds for which the news of a slip waits for its filing. */
const esperaRadicacion = 30;

/** The calls by which a page has its orders registered. */
interface Tramite {
  carga: Omit<Mensaje, 'Tipo'>;
  /** Where a failure leads. */
  salida: string;
  /** Gives what tells why the order may not go out, if it may not. */
  impedimento?: (orden: OrdenPago) => Promise<Mensaje | undefined>;
  radicar: (orden: OrdenPago) => Observable<Respuesta>;
  confeccionar: (orden: OrdenPago) => Observable<RespuestaConfeccion>;
  /** What the closing message says before the reference; a general sentence when there is nothing. */
  textoFinal: (canal: string) => Promise<string | undefined> | string | undefined;
}

/** Registers the slip of a payment or a deposit, files it for the back office, and tells how it ended. */
export class RegistroPago {
  private readonly ordenes = inject(Ordenes);
  private readonly mensajes = inject(MensajeService);
  private readonly sesion = inject(SesionEnCurso);
  private readonly navegador = inject(Navegador);

  constructor(private readonly tramite: Tramite) {}

  registrar(orden: OrdenPago): Promise<void> {
    return this.ordenes.enExclusiva(async () => {
      const fin = await this.tramitar(orden);
      await this.mensajes.mostrarMensaje(fin, { cierre: 'tras leer' }).concluido;
    });
  }

  private async tramitar(orden: OrdenPago): Promise<Mensaje> {
    const { carga, salida } = this.tramite;
    // Whoever got away and signed out before the filing would leave a slip without it.
    const fin = await this.mensajes.mientras(carga, this.confeccionar(orden), {
      cierre: 'nadie',
    });
    if ('impedida' in fin) return fin.impedida;
    if (fin.tipo === 'hecha') return this.mensajes.mientras(carga, this.concluir(orden, fin));
    // The slip may stand, and the back office must then know of it.
    if (fin.tipo === 'desconocida') void this.radicar(orden);
    return contarConfeccion(fin, salida);
  }

  private async confeccionar(
    orden: OrdenPago,
  ): Promise<Veredicto<Confeccion> | { impedida: Mensaje }> {
    const impedida = await this.tramite.impedimento?.(orden);
    return impedida ? { impedida } : juzgarConfeccion(await leer(this.tramite.confeccionar(orden)));
  }

  private async concluir(
    orden: OrdenPago,
    hecha: Veredicto<Confeccion> & { tipo: 'hecha' },
  ): Promise<Mensaje> {
    const { salida, textoFinal } = this.tramite;
    const { canalRecaudo } = orden.pagador;
    const vigente = this.sesion.vigencia();
    const [radicada, pagable, texto] = await Promise.all([
      this.radicar(orden),
      canalRecaudo !== 'PSE' || this.abrirPSE(hecha.prueba),
      textoFinal(canalRecaudo),
    ]);
    // A wait with a time limit ends even after a sign-out, when nothing may be told any more.
    if (!vigente()) return sinContinuar();

    const mensaje = contarConfeccion(hecha, salida, texto);
    const Datos = [!pagable && sinPaginaPSE, !radicada && sinRadicar].filter(Boolean).join(' ');
    return Datos ? { ...mensaje, Tipo: 'Alerta', Datos } : mensaje;
  }

  private async radicar(orden: OrdenPago): Promise<boolean> {
    const lectura = await leerAntesDe(esperaRadicacion, this.tramite.radicar(orden));
    return juzgarOrden(lectura, { prueba: bastaLaRespuesta }).tipo === 'hecha';
  }

  private async abrirPSE({ url, token }: Confeccion): Promise<boolean> {
    return !!url && !!token && this.navegador.abrir(url + token);
  }
}
