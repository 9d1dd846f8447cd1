/*
 * Sends money from the wallet to another wallet or to a bank account, reads the lists that a
 * transfer needs, and lists or deletes favourites. Each method builds one record and passes it to
 * BilleteraService with a service code. A favourite isn't saved by a call of its own: a transfer
 * carries the wish in `guardarFavorito`, and the favourites' methods then work by the holder's
 * `clienteId`.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { BilleteraService, conIndicativo, usuarioGeneral } from './billetera.service';
import type { CuentaBancaria } from './favorito-lumira';
import type { RespuestaLumira } from './lumira.service';

/**
 * What the caller gives for a transfer between wallets; the sender's side is added from
 * `titular()`.
 */
interface EnvioABilletera {
  /** Without its country. */
  destino: string;
  monto: string;
  motivo: string;
  referencia1: string;
  /**
   * Sent as "Y" or "N", so an unticked favourite is told too and not left out.
   */
  favorito: boolean;
  /**
   * May be empty: it is then sent as null.
   */
  nombreReceptor: string;
}

/**
 * The bank, the type and number of the account, and the receiver's name and document come from
 * CuentaBancaria.
 */
interface EnvioABanco extends CuentaBancaria {
  monto: string;
  favorito: boolean;
}

/** One entry of a list that the partner keeps: what is shown, and what is sent. */
export interface Parametro {
  nombre: string;
  valor1: string;
}

/** The partner's operations that send money out of a wallet, and keep its favourite recipients. */
@Injectable({ providedIn: 'root' })
export class TransferenciasLumiraService {
  private readonly billetera = inject(BilleteraService);

  aBilletera(envio: EnvioABilletera, otp: string): Observable<RespuestaLumira> {
    const titular = this.billetera.titular();
    // Only the destination passes through `conIndicativo`, since it comes without its country; the
    // holder's `celular` is sent as it stands.
    return this.billetera.pedir('DAXTDE', {
      idCuenta: titular.idCuenta,
      monto: envio.monto,
      numeroCelularDestino: conIndicativo(envio.destino),
      motivo: envio.motivo,
      ahorroId: titular.ahorroId,
      clienteId: titular.clienteId,
      canal: '1',
      referencia1: envio.referencia1,
      otp,
      huellaDispositivo: titular.huellaDispositivo,
      celular: titular.celular,
      IP: titular.IP,
      SO: titular.SO,
      nombreDispositivo: titular.nombreDispositivo,
      infoDispositivo: titular.infoDispositivo,
      guardarFavorito: envio.favorito ? 'Y' : 'N',
      nombreReceptor: envio.nombreReceptor || null,
    });
  }

  aBanco(envio: EnvioABanco, otp: string): Observable<RespuestaLumira> {
    const titular = this.billetera.titular();
    // This record differs from that of `aBilletera` in more than the account: `canal` is "LUMIRA"
    // and not "1", `referencia1` is a fixed text, and `tipoValidacion` and `tipoTransaccion` are
    // added.
    const datos = {
      otp,
      celular: titular.celular,
      clienteId: titular.clienteId,
      ahorroId: titular.ahorroId,
      tipoValidacion: '1',
      tipoTransaccion: '2',
      idCuenta: titular.idCuenta,
      tipoDispersion: 'EF',
      huellaDispositivo: titular.huellaDispositivo,
      nombreBanco: envio.nombreBanco,
      tipoCuenta: envio.tipoCuenta,
      numeroCuenta: envio.numeroCuenta,
      nombreReceptor: envio.nombreReceptor,
      tipoDocumento: envio.tipoDocumento,
      numeroIdentificacion: envio.numeroIdentificacion,
      monto: envio.monto,
      referencia1: 'Transferencia a otra entidad',
      SO: titular.SO,
      IP: titular.IP,
      nombreDispositivo: titular.nombreDispositivo,
      canal: 'LUMIRA',
      infoDispositivo: titular.infoDispositivo,
      guardarFavorito: envio.favorito ? 'Y' : 'N',
    };
    return this.billetera.pedir('DAXTBA', datos, usuarioGeneral);
  }

  /**
   * The type admits just these two lists, and the record names no holder.
   */
  listarParametro(parametroId: 'BANCOS' | 'TIPOS_IDENTIFICACION'): Observable<RespuestaLumira> {
    return this.billetera.pedir('DAXCPA', { parametroId }, usuarioGeneral);
  }

  /** Those of one kind, or all of them for the empty text. */
  listarFavoritos(tipoFavorito: string): Observable<RespuestaLumira> {
    const { clienteId } = this.billetera.titular();
    return this.billetera.pedir('DAXCFV', { clienteId, tipoFavorito });
  }

  /**
   * The favourite's id goes with the holder's `clienteId`, as the listing does.
   */
  eliminarFavorito(favoritoId: string): Observable<RespuestaLumira> {
    const { clienteId } = this.billetera.titular();
    return this.billetera.pedir('DAXEFV', { clienteId, favoritoId });
  }
}
