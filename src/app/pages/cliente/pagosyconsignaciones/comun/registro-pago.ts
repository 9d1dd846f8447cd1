import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import { leer, leerAntesDe, type Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { sinContinuar } from '@app/commons/sin-continuar';
import { Navegador } from '@app/plataforma/navegador';
import type {
  OrdenPago,
  RespuestaConfeccion,
} from '@app/services/pagos-consignaciones/confeccion-pago';
import { confeccionHecha, sinConfeccion, sinRadicar } from './fin-confeccion';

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
  private readonly sesion = inject(SesionEnCurso);
  private readonly navegador = inject(Navegador);
  /** An order that is repeated after its slip was refused is not filed a second time. */
  private readonly radicaciones = new Map<string, Promise<Lectura<Respuesta>>>();

  constructor(private readonly tramite: Tramite) {}

  registrar(orden: OrdenPago): Promise<void> {
    const { carga, impedimento } = this.tramite;
    return this.ordenes.ordenar(
      carga,
      async () => (await impedimento?.(orden)) ?? this.enviar(orden),
    );
  }

  private async enviar(orden: OrdenPago): Promise<Mensaje> {
    const { confeccionar, textoFinal, salida } = this.tramite;
    const vigente = this.sesion.vigencia();
    const radicacion = this.radicar(orden);
    const lectura = await leer(confeccionar(orden));
    const hecha = lectura.ok && lectura.valor?.resultado === 'OK' && lectura.valor.objetoVO;
    const { nroReferencia, url, token } = hecha || {};
    if (!nroReferencia) return sinConfeccion(lectura, salida);

    const { canalRecaudo } = orden.pagador;
    if (canalRecaudo === 'PSE') void this.navegador.abrir([url, token].join(''));
    const mensaje = confeccionHecha(nroReferencia, await textoFinal(canalRecaudo));
    const radicada = await radicacion;
    // A wait with a time limit ends even after a sign-out, when nothing may be told any more.
    if (!vigente()) return sinContinuar();
    return radicada ? mensaje : { ...mensaje, ...sinRadicar };
  }

  private async radicar(orden: OrdenPago): Promise<boolean> {
    const huella = JSON.stringify(orden);
    const envio =
      this.radicaciones.get(huella) ?? leerAntesDe(esperaRadicacion, this.tramite.radicar(orden));
    this.radicaciones.set(huella, envio);
    const lectura = await envio;
    // One whose answer was lost may have been filed.
    if (!lectura.ok && !resultadoDesconocido(lectura.falla)) this.radicaciones.delete(huella);
    return lectura.ok;
  }
}
