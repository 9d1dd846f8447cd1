import { inject, Injectable } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { leer } from '@app/commons/respuestas/lectura';
import { leerLista } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { ProductoService } from '@app/services/cliente/producto.service';
import type { EntidadFerrox, ProductoFerrox } from '@app/services/ferrox/ferrox.service';
import {
  RecargasLumiraService,
  type ProductoOrigen,
} from '@app/services/lumira/recargas-lumira.service';
import { Autorizador, juzgarTransaccion, textoDeFalla } from '../autorizador';

/** A list, or what is said of why there is none. */
export type Listada<Elemento> = { ok: true; lista: Elemento[] } | { ok: false; texto?: string };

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

/** Where the money of a top-up can come from. The settings say who is asked. */
@Injectable({ providedIn: 'root' })
export class Origenes {
  private readonly config = inject(AppConfig).configuracion;
  private readonly recargas = inject(RecargasLumiraService);
  private readonly autorizador = inject(Autorizador);
  private readonly productos = inject(ProductoService);

  async cargarEntidades(usuario: Usuario): Promise<Listada<EntidadFerrox>> {
    const { activoFerrox, appSorel, Nombre, cuentaCompensatoriaSorel } = this.config;
    if (activoFerrox !== 'Y' || appSorel !== 'Y') {
      const propia = {
        codigo: Nombre,
        nombre: Nombre,
        cuentaCompensatoria: cuentaCompensatoriaSorel,
      };
      return { ok: true, lista: [propia] };
    }
    const consulta = juzgarTransaccion(await leer(this.recargas.listarEntidades(usuario)));
    return consulta.ok ? { ok: true, lista: consulta.respuesta.entidadesAsociado ?? [] } : consulta;
  }

  async cargarProductos(
    usuario: Usuario,
    entidad: EntidadFerrox,
  ): Promise<Listada<ProductoOrigen>> {
    if (this.config.activoFerrox !== 'Y') return this.depositos(usuario);
    const consulta = await this.autorizador.transar((cabeceras) =>
      this.recargas.listarProductos(usuario, entidad, cabeceras),
    );
    if (!consulta.ok) return consulta;
    return { ok: true, lista: productosParaRecargar(consulta.respuesta.productosVista ?? []) };
  }

  private async depositos(usuario: Usuario): Promise<Listada<ProductoOrigen>> {
    const lectura = await leer(this.productos.listarTipoProductos(usuario, ''));
    if (!lectura.ok) return { ok: false, texto: textoDeFalla(lectura.falla) };
    if (!lectura.valor) return { ok: false };
    const todos = leerLista(lectura.valor) ?? [];
    return { ok: true, lista: todos.filter(({ tipoLinea }) => tipoLinea === 'DV') };
  }
}
