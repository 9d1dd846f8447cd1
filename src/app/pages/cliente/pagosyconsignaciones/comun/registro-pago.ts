import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { sinPaginaPSE } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { bastaLaRespuesta, juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import { esRechazoSinOK, type Respuesta } from '@app/commons/respuestas/respuesta';
import { Navegador } from '@app/plataforma/navegador';
import type {
  Confeccion,
  OrdenPago,
  RespuestaConfeccion,
} from '@app/services/pagos-consignaciones/confeccion-pago';
import { contarConfeccion, detalleDeLaDuda, juzgarConfeccion, sinRadicar } from './fin-confeccion';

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
  private readonly navegador = inject(Navegador);

  constructor(private readonly tramite: Tramite) {}

  registrar(orden: OrdenPago): Promise<void> {
    // Whoever got away and signed out would leave a slip without its filing, or never hear that it has none.
    return this.ordenes.ordenar(this.tramite.carga, () => this.tramitar(orden), {
      cierre: 'nadie',
    });
  }

  private async tramitar(orden: OrdenPago): Promise<Mensaje> {
    const { impedimento, confeccionar, salida } = this.tramite;
    const impedida = await impedimento?.(orden);
    if (impedida) return impedida;

    const fin = juzgarConfeccion(await leer(confeccionar(orden)));
    if (fin.tipo === 'hecha') return this.concluir(orden, fin);
    const mensaje = contarConfeccion(fin, salida);
    if (fin.tipo !== 'desconocida') return mensaje;
    // The slip may stand, and the back office must then know of it.
    const radicada = await this.radicar(orden);
    return { ...mensaje, ...detalleDeLaDuda(orden.pagador.canalRecaudo, radicada) };
  }

  private async concluir(
    orden: OrdenPago,
    hecha: Veredicto<Confeccion> & { tipo: 'hecha' },
  ): Promise<Mensaje> {
    const { salida, textoFinal } = this.tramite;
    const { canalRecaudo } = orden.pagador;
    const [radicada, pagable, texto] = await Promise.all([
      this.radicar(orden),
      canalRecaudo !== 'PSE' || this.abrirPSE(hecha.prueba),
      textoFinal(canalRecaudo),
    ]);
    const mensaje = contarConfeccion(hecha, salida, texto);
    const Datos = [!pagable && sinPaginaPSE, !radicada && sinRadicar].filter(Boolean).join(' ');
    return Datos ? { ...mensaje, Tipo: 'Alerta', Datos } : mensaje;
  }

  private async radicar(orden: OrdenPago): Promise<boolean> {
    const lectura = await leerAntesDe(esperaRadicacion, this.tramite.radicar(orden));
    const fin = juzgarOrden(lectura, {
      prueba: bastaLaRespuesta,
      rechaza: esRechazoSinOK,
    });
    return fin.tipo === 'hecha';
  }

  private async abrirPSE({ url, token }: Confeccion): Promise<boolean> {
    return !!url && !!token && this.navegador.abrir(url + token);
  }
}
