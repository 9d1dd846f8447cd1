/*
 * Finds out which entities, and which of their products, can pay for a top-up, asking either the
 * authorizer or the app's own product service. Each query ends as a Listada, so a caller can tell
 * a list that came empty from one that did not come. An entity from cargarEntidades is what
 * cargarProductos takes, and both sources of products end in the same ProductoOrigen shape.
 */
import { inject, Injectable } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { sinServicio } from '@app/commons/mensajemodal/mensaje';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado } from '@app/commons/respuestas/listado';
import type { Usuario } from '@app/models/usuario';
import { ProductoService } from '@app/services/cliente/producto.service';
import type {
  EntidadFerrox,
  ProductoFerrox,
  RespuestaFerrox,
} from '@app/services/ferrox/ferrox.service';
import {
  RecargasLumiraService,
  type ProductoOrigen,
} from '@app/services/lumira/recargas-lumira.service';
import { Autorizador, juzgarTransaccion, textoDeFalla, type Transaccion } from '../autorizador';

/** A list, or what is said of why there is none. */
export type Listada<Elemento> = { ok: true; lista: Elemento[] } | { ok: false; texto?: string };

/**
 * Serves as filter and as label table at once: a type without an entry here is not offered, and
 * AHOR is shown as 'A LA VISTA'.
 */
const nombres = new Map([
  ['AHOR', 'A LA VISTA'],
  ['CUPO', 'CUPO'],
]);

/** Of what the authorizer lists, only demand deposits and credit lines can top a wallet up. */
export const productosParaRecargar = (productos: ProductoFerrox[]): ProductoOrigen[] =>
  productos
    .filter(({ tipoProducto }) => nombres.has(tipoProducto))
    .map(({ tipoProducto, numeroProducto, saldoDisponible }) => ({
      tipoLinea: tipoProducto,
      descripcionTipoLinea: nombres.get(tipoProducto),
      numeroProducto,
      valorDisponible: saldoDisponible,
    }));

/** Also the authorizer's lists are empty only where they are there, and have no element. */
function listaDe<Elemento>(
  consulta: Transaccion,
  tomar: (respuesta: RespuestaFerrox) => Elemento[] | undefined,
): Listada<Elemento> {
  // Any end but 'hecha' keeps the text of its own judgement. A proved answer without an array
  // becomes a failure too, since an empty list would tell the member that they have no products;
  // an array of length 0 passes as ok.
  if (consulta.tipo !== 'hecha') return { ok: false, texto: consulta.texto };
  const lista = tomar(consulta.prueba);
  return Array.isArray(lista) ? { ok: true, lista } : { ok: false, texto: sinServicio };
}

/** Where the money of a top-up can come from. The settings say who is asked. */
@Injectable({ providedIn: 'root' })
export class Origenes {
  private readonly config = inject(AppConfig).configuracion;
  private readonly recargas = inject(RecargasLumiraService);
  private readonly autorizador = inject(Autorizador);
  private readonly productos = inject(ProductoService);

  async cargarEntidades(usuario: Usuario): Promise<Listada<EntidadFerrox>> {
    const { activoFerrox, appSorel, Nombre, cuentaCompensatoriaSorel } = this.config;
    // Both settings must be exactly 'Y' before the authorizer is asked for entities. Otherwise the
    // app's own entity is the only choice, made from the settings without a request, with its name
    // as its code.
    if (activoFerrox !== 'Y' || appSorel !== 'Y') {
      const propia = {
        codigo: Nombre,
        nombre: Nombre,
        cuentaCompensatoria: cuentaCompensatoriaSorel,
      };
      return { ok: true, lista: [propia] };
    }
    const consulta = juzgarTransaccion(await leer(this.recargas.listarEntidades(usuario)));
    return listaDe(consulta, ({ entidadesAsociado }) => entidadesAsociado);
  }

  async cargarProductos(
    usuario: Usuario,
    entidad: EntidadFerrox,
  ): Promise<Listada<ProductoOrigen>> {
    // Only activoFerrox counts here. With that at 'Y' and appSorel at anything else, the single
    // entity from the settings still has its products listed by the authorizer.
    if (this.config.activoFerrox !== 'Y') return this.depositos(usuario);
    const consulta = await this.autorizador.transar((cabeceras) =>
      this.recargas.listarProductos(usuario, entidad, cabeceras),
    );
    const vista = listaDe(consulta, ({ productosVista }) => productosVista);
    // A failure goes back as it is, with its text, because it has no list to convert.
    return vista.ok ? { ok: true, lista: productosParaRecargar(vista.lista) } : vista;
  }

  private async depositos(usuario: Usuario): Promise<Listada<ProductoOrigen>> {
    const lectura = await leer(this.productos.listarTipoProductos(usuario, ''));
    // An answer may leave an empty list out, but must be there itself.
    const listado = leerListado(lectura, { omiteLaVacia: lectura.ok && !!lectura.valor });
    // Products of any other tipoLinea are dropped, so an answer without 'DV' is still ok, with an
    // empty list.
    if (listado.ok)
      return { ok: true, lista: listado.lista.filter(({ tipoLinea }) => tipoLinea === 'DV') };
    const { falla, aviso } = listado;
    // The || also covers an empty text from textoDeFalla, so that a failed request does not leave
    // the member with a blank message.
    return { ok: false, texto: falla ? textoDeFalla(falla) || sinServicio : aviso.Mensaje };
  }
}
