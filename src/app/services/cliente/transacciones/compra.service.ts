import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { fechaHoraDax, leerMomento } from '@app/commons/fecha';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../../clientes/dax-client.service';
import { documentoDe, ids } from '../../cuerpo';
import { cabeza, cobroRechazado, datosDeVenta, type Cobro } from '../../transacciones/cobro';
import type { CuentaOrigen } from '../../transferencias/cuentas';

/** The buyer's side of a merchant's charges. */
@Injectable({ providedIn: 'root' })
export class CompraService {
  private readonly dax = inject(DaxClientService);
  private readonly config = inject(AppConfig).configuracion;

  /** No screen calls it: those that pay ask `TransferenciaService` for the accounts. */
  cuentasOrigen(usuario: Usuario): Observable<unknown> {
    return this.pedir(801, usuario, {
      ...ids(usuario),
      userId: usuario.userId,
      ...documentoDe(usuario),
    });
  }

  listarTodasEfectivas(usuario: Usuario): Observable<Respuesta<unknown, Cobro>> {
    return this.pedir(802, usuario, { ...comprador(usuario), estado: 'E' });
  }

  listarTodasPendientes(usuario: Usuario): Observable<Respuesta<unknown, Cobro>> {
    return this.pedir(803, usuario, { ...comprador(usuario), estado: 'C' });
  }

  consultarCompra(usuario: Usuario, { ibktrnTransfLumiraId }: Cobro): Observable<Respuesta<Cobro>> {
    return this.pedir(804, usuario, {
      ibktrnTransfLumiraId,
      ...comprador(usuario),
      tipoIdentificacion: usuario.tipoIdentificacion,
    });
  }

  /** No screen calls it: they read a charge with `consultarCompra`. */
  listar(
    usuario: Usuario,
    { ibktrnTransfLumiraId, adClientId, adOrgId }: Cobro,
  ): Observable<unknown> {
    return this.pedir(805, usuario, { ibktrnTransfLumiraId, adClientId, adOrgId });
  }

  /** The buyer's charges in every state. No screen calls it. */
  listarService(usuario: Usuario): Observable<unknown> {
    return this.pedir(806, usuario, comprador(usuario));
  }

  /** Writes a charge as paid in one step. No screen calls it: `PagoDeCobro` pays. */
  registrarPago(usuario: Usuario, cuenta: CuentaOrigen, cobro: Cobro): Observable<unknown> {
    const ahora = fechaHoraDax(new Date());
    return this.pedir(807, usuario, {
      ...cabeza(usuario, cobro, ahora),
      identificacionDest: cobro.identificacionDest,
      tipoIdentificacionDest: cobro.tipoIdentificacionDest,
      productoDest: cobro.productoDest,
      productoOrigen: cuenta.numeroProducto,
      tipo: cobro.tipo,
      tipoR: cobro.tipoR,
      fechaTransferencia: ahora,
      montoTransferir: cobro.montoTransferir,
      estado: 'E',
      estadoR: 'Efectivo',
      celular: cobro.celular,
      estadoLumira: 'A',
      ibktrnDatafonoId: cobro.ibktrnDatafonoId,
      cBpartnerId: cobro.cBpartnerId,
      cBpartnerLocationId: cobro.cBpartnerLocationId,
      nitConvenio: 'NIT',
      origenOperacion: this.config.OrigenOperacion,
    });
  }

  /** Writes into the charge which account is to pay it. It stays pending, and no money moves. */
  registrarPagoL(usuario: Usuario, cuenta: CuentaOrigen, cobro: Cobro): Observable<Respuesta> {
    const ahora = fechaHoraDax(new Date());
    return this.pedir(808, usuario, {
      ...cabeza(usuario, cobro, ahora),
      productoOrigen: cuenta.numeroProducto,
      tipoProductoOrigen: cuenta.tipoLinea,
      tipoIdentificacion: cuenta.tipoIdentificacion,
      cuentaOrigenId: cuenta.id,
      cuentaOrigenIdR: cuenta.descripcion,
      productoDest: cobro.productoDest,
      identificacionDest: cobro.identificacionDest,
      tipoIdentificacionDest: cobro.tipoIdentificacionDest,
      identificacion: cobro.identificacion,
      nombreTitularDest: cobro.nombreTitularDest,
      tipoProductoDest: cobro.tipoProductoDest,
      cuentaDestinoId: cobro.cuentaDestinoId,
      cuentaDestinoIdR: cobro.cuentaDestinoIdR,
      tipo: cobro.tipo,
      tipoR: cobro.tipoR,
      fechaTransferencia: ahora,
      montoTransferir: cobro.montoTransferir,
      estado: 'C',
      estadoR: 'Cobro',
      ...datosDeVenta(cobro),
      origenOperacion: this.config.OrigenCompra,
    });
  }

  /** Stores the charge as it is given. The back end takes its date in one form only. */
  actualizarPagoLumira(usuario: Usuario, cobro: Cobro): Observable<Respuesta> {
    const fecha = leerMomento(cobro.fechaTransferencia ?? '');
    return this.pedir(809, usuario, {
      ...cobro,
      ...(fecha && { fechaTransferencia: fechaHoraDax(fecha) }),
    });
  }

  cancelarCobro(usuario: Usuario, cobro: Cobro): Observable<Respuesta> {
    return this.pedir(810, usuario, cobroRechazado(usuario, cobro, cobro.origenOperacion));
  }

  private pedir<T>(codigo: number, usuario: Usuario, objetoVO: object): Observable<T> {
    return this.dax.daxService({ usuario, objetoVO }, codigo, 'B', usuario);
  }
}

const comprador = (usuario: Usuario) => ({
  ...ids(usuario),
  identificacion: usuario.identificacion,
});
