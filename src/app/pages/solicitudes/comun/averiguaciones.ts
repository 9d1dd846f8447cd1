import { inject, signal, type Signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import type { Falla } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { diceOK, esNegativa, leerLista, type Respuesta } from '@app/commons/respuestas/respuesta';
import { AdidentificationtypeService } from '@app/services/cliente/adidentificationtype.service';
import {
  SolicitudesService,
  type ConfiguracionProducto,
  type MontosApertura,
  type ProductoOfrecido,
  type RespuestaTextos,
} from '@app/services/solicitudes/solicitudes.service';
import { sinConfiguracion } from './mensajes';
import { leerTexto } from '@app/commons/respuestas/textos';
import { socioActual } from '@app/commons/sesion/socio-actual';

/** What the member is told of a lookup that came to nothing. What is left out passes in silence. */
interface Avisos {
  fallida?: (falla: Falla) => Mensaje;
  /** An answer without a body. */
  vacia?: Mensaje;
  /** An answer that is not "OK", or of no use. */
  negada?: Mensaje;
}

interface Pedido extends Avisos {
  /** Covers the page meanwhile. */
  carga?: Omit<Mensaje, 'Tipo'>;
  /** Takes what an answer holds, whatever its `resultado`. */
  sinJuzgar?: boolean;
  /** Whether an answer that refuses nothing has what was asked for. */
  sirve?: (respuesta: Respuesta) => boolean;
  /** Whether the answer is still wanted when it comes. */
  vigente?: () => boolean;
}

/** The many small things that a form asks the back end, none of which waits for another. */
export class Averiguaciones {
  private readonly mensajes = inject(MensajeService);
  private readonly tiposDocumento = inject(AdidentificationtypeService);
  private readonly solicitudes = inject(SolicitudesService);
  private readonly usuario = socioActual();
  private readonly consultas = new Consultas();

  /** The answer, when it is good and still wanted. */
  async pedir<R extends Respuesta>(
    llamada: Observable<R | null>,
    { carga, sinJuzgar, sirve = () => true, vigente = () => true, ...avisos }: Pedido = {},
  ): Promise<R | undefined> {
    const lectura = await (carga
      ? this.consultas.leer(carga, llamada)
      : this.consultas.leerEnSilencio(llamada));
    if (!vigente()) return undefined;
    const respuesta = lectura.ok && lectura.valor;
    if (respuesta && (sinJuzgar || !esNegativa(respuesta)) && sirve(respuesta)) return respuesta;
    const aviso = elegirAviso(lectura, avisos);
    if (aviso) this.mensajes.mostrarMensaje(aviso);
    return undefined;
  }

  /** Asks now. The signal holds what `leer` makes of the answer, and of none until there is one. */
  dato<R extends Respuesta, Dato>(
    llamada: Observable<R>,
    leer: (respuesta?: R) => Dato,
    pedido?: Pedido,
  ): Signal<Dato> {
    const dato = signal(leer());
    void this.pedir(llamada, pedido).then((respuesta) => dato.set(leer(respuesta)));
    return dato.asReadonly();
  }

  lista<Elemento>(
    llamada: Observable<Respuesta<unknown, Elemento>>,
    { solo = () => true, ...pedido }: Pedido & { solo?: (elemento: Elemento) => boolean } = {},
  ): Signal<Elemento[]> {
    return this.dato(llamada, (respuesta) => leerLista(respuesta)?.filter(solo) ?? [], pedido);
  }

  texto(
    llamada: Observable<RespuestaTextos>,
    { llave, ...pedido }: Pedido & { llave?: string } = {},
  ): Signal<string> {
    return this.dato(llamada, (valor = {}) => leerTexto({ ok: true, valor }, llave), pedido);
  }

  /** The name of the member's kind of document. */
  tipoDocumento(pedido: Pedido): Signal<string> {
    const { usuario } = this;
    const tipo = this.tiposDocumento.listarTipoDocumentosEdicion(
      usuario,
      usuario.tipoIdentificacion,
    );
    return this.dato(tipo, (respuesta) => respuesta?.objetoVO?.name ?? '', pedido);
  }

  /** What it takes to open a product. Without it no application can be filed. */
  async montos(
    { prdProductoId }: ProductoOfrecido,
    vigente: () => boolean,
  ): Promise<MontosApertura | undefined> {
    const montos = await this.pedir(
      this.solicitudes.getValidacionMonto(this.usuario, prdProductoId),
      {
        vigente,
        sirve: (respuesta) => !!leerLista(respuesta)?.length,
        negada: rechazado('No existe monto.'),
        fallida: fallo,
      },
    );
    return leerLista(montos)?.[0];
  }

  async configuracion(
    { prdProductoId }: ProductoOfrecido,
    pedido: Pick<Pedido, 'vigente' | 'negada'>,
  ): Promise<ConfiguracionProducto | undefined> {
    const respuesta = await this.pedir(
      this.solicitudes.getValidacionProducto(this.usuario, prdProductoId),
      {
        sirve: diceOK,
        negada: sinConfiguracion,
        fallida: fallo,
        ...pedido,
      },
    );
    return respuesta && (respuesta.ibkconfProductoVO ?? {});
  }
}

function elegirAviso(lectura: Lectura<unknown>, { fallida, vacia, negada }: Avisos) {
  if (!lectura.ok) return fallida?.(lectura.falla);
  return lectura.valor ? negada : (vacia ?? negada);
}
