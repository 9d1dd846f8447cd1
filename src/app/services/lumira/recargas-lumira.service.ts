/*
 * Takes a wallet top-up from the choice of an entity to the credit. The caller lists the entities,
 * then the products of one of them, asks for a quote, debits the product and at last credits the
 * wallet. The listings, the quote and the debit go through FerroxService, the credit through
 * BilleteraService. Nothing is kept here between calls, so the caller carries the headers, the
 * quote's id and the Recarga from step to step. The wallet holder's data is read afresh for the
 * quote, the debit and the credit.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import { diaIso } from '@app/commons/fecha';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import type { Usuario } from '@app/models/usuario';
import { FerroxService, type CabecerasFerrox, type EntidadFerrox } from '../ferrox/ferrox.service';
import { BilleteraService, usuarioGeneral } from './billetera.service';
import type { RespuestaLumira } from './lumira.service';

/** A product from which a wallet can be topped up. */
export interface ProductoOrigen {
  /**
   * Goes out as `tipoProducto` in the debit; the quote leaves it out.
   */
  tipoLinea?: string;
  descripcionTipoLinea?: string;
  numeroProducto?: string;
  valorDisponible?: Monto;
}

/**
 * The same record serves the quote, the debit and the credit, so the three speak of one amount.
 * The entity gives its `codigo` to the first two and its `cuentaCompensatoria` to the credit.
 */
export interface Recarga {
  entidad: EntidadFerrox;
  producto: ProductoOrigen;
  /** Whole pesos, in digits. */
  monto: string;
}

/**
 * The identity that both listings send. Here `ipOrigen` is the member's `remoteAddress`, while the
 * debit fills the field of that name with the wallet holder's `IP`.
 */
const asociado = ({ tipoIdentificacion, identificacion, remoteAddress }: Usuario) => ({
  tipoIdentificacion,
  identificacion,
  ipOrigen: remoteAddress,
});

/** The two halves of a top-up: the authorizer debits a product, and the partner credits the wallet. */
@Injectable({ providedIn: 'root' })
export class RecargasLumiraService {
  private readonly ferrox = inject(FerroxService);
  private readonly billetera = inject(BilleteraService);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);

  /** Goes with the member's own token. */
  listarEntidades(usuario: Usuario) {
    return this.ferrox.consultaEntidades(asociado(usuario), this.ferrox.definirHeader({ usuario }));
  }

  listarProductos(usuario: Usuario, { codigo }: EntidadFerrox, cabeceras: CabecerasFerrox) {
    return this.ferrox.consultaProductos({ ...asociado(usuario), codEntidad: codigo }, cabeceras);
  }

  cotizarDebito({ entidad, producto, monto }: Recarga, cabeceras: CabecerasFerrox) {
    // The means of payment is the holder's `mobile`, as in the debit; the credit names its
    // destination by `celular`, another field of the same holder.
    const pedido = {
      numeroMedioPago: this.billetera.titular().mobile,
      cuenta: producto.numeroProducto,
      monto,
      codEntidad: entidad.codigo,
    };
    return this.ferrox.cotizarRetiro(pedido, cabeceras);
  }

  /**
   * The quote's id may be undefined and is passed on as it is. The date is that of the call, by
   * the device's clock.
   */
  debitar(recarga: Recarga, idCotizacion: string | undefined, cabeceras: CabecerasFerrox) {
    const { mobile, IP } = this.billetera.titular();
    const pedido = {
      numeroMedioPago: mobile,
      tipoProducto: recarga.producto.tipoLinea,
      cuenta: recarga.producto.numeroProducto,
      monto: recarga.monto,
      ipOrigen: IP,
      idCotizacion,
      fecha: diaIso(new Date()),
      codEntidad: recarga.entidad.codigo,
    };
    return this.ferrox.retiroDeposito(pedido, cabeceras);
  }

  /**
   * The order is the caller's to keep: this method knows nothing of the debit's outcome.
   */
  abonar(usuario: Usuario, { entidad, monto }: Recarga, otp: string): Observable<RespuestaLumira> {
    const titular = this.billetera.titular();
    // Two holders of data meet here. `clienteId` is that of the first savings entry in
    // UsuarioLumiraModel, and undefined when there is no wallet user or the list is empty;
    // `idCuenta` and `ahorroId` come from `titular()`.
    const datos = {
      tipo: 'NIT',
      identificador: usuario.cBpartnerIdentification,
      idCuenta: titular.idCuenta,
      idAutenticacionAliado: usuario.token,
      monto,
      numeroCelularDestino: titular.celular,
      motivo: 'RECARGA LUMIRA DESDE ENTIDAD',
      ahorroId: titular.ahorroId,
      clienteId: this.usuarioLumira.getUsuarioLumira()?.ahorros[0]?.clienteId,
      canal: '1',
      nombreConvenio: usuario.cBpartnerName,
      otp,
      tipoTransaccion: '2',
      tipoValidacion: '1',
      IP: titular.IP,
      SO: titular.SO,
      nombreDispositivo: titular.nombreDispositivo,
      infoDispositivo: titular.infoDispositivo,
      cuentaCompensatoria: entidad.cuentaCompensatoria,
    };
    return this.billetera.pedir('DAXRDE', datos, usuarioGeneral);
  }
}
