import { computed, inject, signal, type Signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import type { Falla } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import {
  leerListado,
  sinListaHacia,
  type ConLista,
  type ReglasDeLista,
  type SinLista,
} from '@app/commons/respuestas/listado';
import { diceOK, type Respuesta } from '@app/commons/respuestas/respuesta';
import { AdidentificationtypeService } from '@app/services/cliente/adidentificationtype.service';
import {
  SolicitudesService,
  type ConfiguracionProducto,
  type MontosApertura,
  type ProductoOfrecido,
  type RespuestaTextos,
} from '@app/services/solicitudes/solicitudes.service';
import { sinConfiguracion } from './mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';

/** For a list that the form can do without, and of whose lack the member is not told. */
export const enSilencio = 'en silencio';

interface Pedido {
  /** Covers the page meanwhile. */
  carga?: Omit<Mensaje, 'Tipo'>;
  /** Whether the answer is still wanted when it comes. */
  vigente?: () => boolean;
}

/** Of a record that did not come the member is told only what is given here. */
interface PedidoDeRegistro extends Pedido {
  fallida?: (falla: Falla) => Mensaje;
  /** An answer that is not "OK". */
  negada?: Mensaje;
}

/** Of a list that did not come the member is always told, unless that is `enSilencio`. */
interface PedidoDeLista extends Pedido, ReglasDeLista {
  /** Where the usual error leads. It only closes when left out. */
  salida?: string;
  /** These three stand in for the usual error. */
  fallida?: ((falla: Falla) => Mensaje) | typeof enSilencio;
  /** An answer that refuses, or has no list. The back end's reason is added to it. */
  negada?: Mensaje | typeof enSilencio;
  /** An answer without a body. */
  sinCuerpo?: Mensaje;
  /** A list without rows, of which nothing is said when left out. */
  vacia?: Mensaje;
}

/** The many small things that a form asks the back end, none of which waits for another. */
export class Averiguaciones {
  private readonly mensajes = inject(MensajeService);
  private readonly tiposDocumento = inject(AdidentificationtypeService);
  private readonly solicitudes = inject(SolicitudesService);
  private readonly usuario = socioActual();
  private readonly consultas = new Consultas();

  /** The answer with a record, when it says "OK" and is still wanted. */
  async pedir<R extends Respuesta>(
    llamada: Observable<R | null>,
    { carga, vigente = () => true, fallida, negada }: PedidoDeRegistro = {},
  ): Promise<R | undefined> {
    const lectura = await this.leer(llamada, carga);
    if (!vigente()) return undefined;
    const respuesta = lectura.ok && lectura.valor;
    if (respuesta && diceOK(respuesta)) return respuesta;
    this.avisar(lectura.ok ? negada : fallida?.(lectura.falla));
    return undefined;
  }

  /** The list, when there is one and it is still wanted. */
  async listar<Elemento>(
    llamada: Observable<ConLista<Elemento>>,
    pedido: PedidoDeLista = {},
  ): Promise<Elemento[] | undefined> {
    const { carga, vigente = () => true } = pedido;
    const lectura = await this.leer(llamada, carga);
    if (!vigente()) return undefined;
    const listado = leerListado(lectura, pedido);
    if (listado.ok) {
      if (!listado.lista.length) this.avisar(pedido.vacia);
      return listado.lista;
    }
    const sinCuerpo = lectura.ok && !lectura.valor && pedido.sinCuerpo;
    this.avisar(sinCuerpo || avisoDe(listado, pedido));
    return undefined;
  }

  /** Asks now. The signal holds what `leer` makes of the answer, and of none until there is one. */
  dato<R extends Respuesta, Dato>(
    llamada: Observable<R>,
    leer: (respuesta?: R) => Dato,
    pedido?: PedidoDeRegistro,
  ): Signal<Dato> {
    const dato = signal(leer());
    void this.pedir(llamada, pedido).then((respuesta) => dato.set(leer(respuesta)));
    return dato.asReadonly();
  }

  /** Asks now. The signal has no options until they have come. */
  lista<Elemento>(
    llamada: Observable<ConLista<Elemento>>,
    {
      solo = () => true,
      ...pedido
    }: PedidoDeLista & { solo?: (elemento: Elemento) => boolean } = {},
  ): Signal<Elemento[]> {
    const opciones = signal<Elemento[]>([]);
    void this.listar(llamada, pedido).then((lista) => {
      if (lista) opciones.set(lista.filter(solo));
    });
    return opciones.asReadonly();
  }

  /** Asks now for the HTML of the first text, or the first under a key. A refused one stays empty. */
  texto(
    llamada: Observable<RespuestaTextos>,
    { llave, ...pedido }: Omit<PedidoDeLista, 'negada'> & { llave?: string },
  ): Signal<string> {
    const textos = this.lista(llamada, {
      ...pedido,
      solo: (texto) => !llave || texto.llave === llave,
      negada: enSilencio,
    });
    return computed(() => textos()[0]?.contenido ?? '');
  }

  /** The name of the member's kind of document. */
  tipoDocumento(pedido: PedidoDeRegistro): Signal<string> {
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
    pedido: Pick<PedidoDeLista, 'vigente' | 'soloConOK'>,
  ): Promise<MontosApertura | undefined> {
    const sinMonto = rechazado('No existe monto.');
    const montos = await this.listar(
      this.solicitudes.getValidacionMonto(this.usuario, prdProductoId),
      { ...pedido, negada: sinMonto, vacia: sinMonto },
    );
    return montos?.[0];
  }

  async configuracion(
    { prdProductoId }: ProductoOfrecido,
    pedido: Pick<PedidoDeRegistro, 'vigente' | 'negada'>,
  ): Promise<ConfiguracionProducto | undefined> {
    const respuesta = await this.pedir(
      this.solicitudes.getValidacionProducto(this.usuario, prdProductoId),
      { negada: sinConfiguracion, fallida: fallo, ...pedido },
    );
    return respuesta && (respuesta.ibkconfProductoVO ?? {});
  }

  private leer<T>(llamada: Observable<T>, carga: Pedido['carga']): Promise<Lectura<T>> {
    return carga ? this.consultas.leer(carga, llamada) : this.consultas.leerEnSilencio(llamada);
  }

  private avisar(aviso?: Mensaje): void {
    if (aviso) this.mensajes.mostrarMensaje(aviso);
  }
}

function avisoDe(
  sinLista: SinLista,
  { salida, fallida, negada }: PedidoDeLista,
): Mensaje | undefined {
  const { falla, aviso } = sinLista;
  const usual = salida ? sinListaHacia(salida, sinLista) : aviso;
  if (falla) return fallida === enSilencio ? undefined : (fallida?.(falla) ?? usual);
  if (negada === enSilencio) return undefined;
  return negada ? { ...negada, Datos: aviso.Mensaje } : usual;
}
