import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { RangoConsulta } from '@app/commons/fecha';
import { leerJson } from '@app/commons/json';
import type { Falla } from '@app/commons/respuestas/falla';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { CuentaLumira } from '@app/models/cuenta-lumira.model';
import type { Datafono } from '@app/models/datafono.model';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';
import type { Comercio } from './datafono.service';

/**
 * The wallet accounts that a merchant's sales are paid into. Screens call only
 * `listarProductosLumiraConfiguracionLumira`; they ask `ProductoService` for products and their detail.
 */
@Injectable({ providedIn: 'root' })
export class ProductolumiraService {
  private readonly dax = inject(DaxClientService);

  /** No screen calls it. */
  listarProductosLumira(usuario: Usuario, { cBpartnerId }: Comercio): Observable<Respuesta> {
    const objetoVO = { cBpartnerId, ...ids(usuario) };
    return this.dax.daxService({ usuario, objetoVO }, 201, 'B', usuario);
  }

  /** The accounts into which the sales of a terminal's merchant are settled. */
  listarProductosLumiraConfiguracionLumira(
    usuario: Usuario,
    { cBpartnerId }: Datafono,
  ): Observable<Respuesta<unknown, CuentaLumira>> {
    const objetoVO = { ...ids(usuario), cBpartnerId };
    return this.dax.daxService({ usuario, objetoVO }, 202, 'B', usuario);
  }

  listarTipoProductos(usuario: Usuario, tipoLinea?: string): Observable<Respuesta> {
    const objetoVO = {
      ...ids(usuario),
      identificacion: usuario.identificacion,
      tipoIdentificacion: usuario.tipoIdentificacion,
      tipoLinea: tipoLinea === '' ? ' ' : tipoLinea,
    };
    return this.dax.daxService({ usuario, objetoVO }, 203, 'B', usuario);
  }

  productoDetalle(
    usuario: Usuario,
    producto: { numeroProducto: string; tipoLinea: string },
  ): Observable<Respuesta> {
    const objetoVO = {
      ...ids(usuario),
      identificacion: usuario.identificacion,
      numeroProducto: producto.numeroProducto,
      tipoIdentificacion: usuario.tipoIdentificacion,
      tipoLineaProducto: producto.tipoLinea,
    };
    return this.dax.daxService({ usuario, objetoVO }, 204, 'B', usuario);
  }

  /** An agent's movements between two dates. No screen calls it. */
  productoDetalleCorresponsal(
    usuario: Usuario,
    { fechaInicial, fechaFinal }: RangoConsulta,
  ): Observable<Respuesta> {
    const MovimientoCorresponsalDTO = {
      userId: usuario.userId,
      ...ids(usuario),
      numeroProducto: '',
      tipoIdentifCorresp: usuario.tipoIdentificacion,
      identificacionCorresp: usuario.identificacion,
      fechaFinal,
      fechaInicial,
    };
    const datos = { tipoOperacion: 12, usuario, MovimientoCorresponsalDTO };
    return this.dax.daxService(datos, 205, 'B', usuario);
  }

  /** A failed call's body, parsed where it is a JSON text. No screen calls it. */
  alertaError({ error }: Falla): unknown {
    return typeof error === 'string' ? (leerJson(error) ?? error) : error;
  }
}
