import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { fechaHoraDax } from '@app/commons/fecha';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { CuentaLumira } from '@app/models/cuenta-lumira.model';
import type { Datafono } from '@app/models/datafono.model';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';
import { cobroRechazado, type Cobro } from './cobro';

/** Who a mobile number belongs to. */
export interface SocioPorCelular {
  /** An `adIdentificationtypeId`. */
  identificationType: number | string;
  identification: string;
  name?: string;
}

/** What a merchant asks of whom. */
export interface Venta {
  /** Plain decimal text. */
  monto: string;
  /** The buyer's product number, or "0" when it is for whoever scans its QR code. */
  numero: string;
  /** The buyer's; null for a QR code. */
  identificacion: string | null;
}

/** The merchant's side of a charge, and finding members for whoever pays them or sells to them. */
@Injectable({ providedIn: 'root' })
export class VentaService {
  private readonly dax = inject(DaxClientService);
  private readonly config = inject(AppConfig).configuracion;

  /** Makes a charge, which waits for its buyer. */
  registrarVenta(
    usuario: Usuario,
    datafono: Datafono,
    { monto, numero, identificacion }: Venta,
    cuenta: CuentaLumira,
  ): Observable<Respuesta<Cobro>> {
    return this.pedir(407, usuario, {
      ...ids(usuario),
      isactive: 'Y',
      identificacion,
      tipoIdentificacionDest: usuario.tipoIdentificacion,
      identificacionDest: usuario.identificacion,
      nombreTitularDest: usuario.nombre,
      tipoProductoDest: cuenta.tipoProductoDest,
      productoDest: cuenta.numCuentadestinoTransaccion,
      cuentaDestinoId: cuenta.cuentaDestinoId,
      cuentaDestinoIdR: usuario.nombres,
      tipo: 'E',
      tipoR: 'Entidad',
      fechaTransferencia: fechaHoraDax(new Date()),
      montoTransferir: monto,
      estado: 'C',
      estadoR: 'Cobro',
      tipoOperacion: 'Venta',
      celular: numero,
      estadoLumira: 'A',
      ibktrnDatafonoId: datafono.ibktrnDatafonoId,
      cBpartnerId: datafono.cBpartnerId,
      cBpartnerLocationId: datafono.cBpartnerLocationId,
      nitConvenio: 'NIT',
      origenOperacion: this.config.OrigenCompra,
    });
  }

  listarTodasPendientes(
    usuario: Usuario,
    datafono: Datafono,
  ): Observable<Respuesta<unknown, Cobro>> {
    return this.pedir(402, usuario, { ...vendedor(usuario, datafono), estado: 'C' });
  }

  listarTodasEfectivas(
    usuario: Usuario,
    datafono: Datafono,
  ): Observable<Respuesta<unknown, Cobro>> {
    return this.pedir(403, usuario, { ...vendedor(usuario, datafono), estado: 'E' });
  }

  /** The charge as it is now, first in the answer's list. */
  listar(
    usuario: Usuario,
    { ibktrnTransfLumiraId, adClientId, adOrgId }: Cobro,
  ): Observable<Respuesta<unknown, Cobro>> {
    return this.pedir(404, usuario, { ibktrnTransfLumiraId, adClientId, adOrgId });
  }

  /** Only for a charge that has just been read as pending. */
  cancelarCobro(usuario: Usuario, cobro: Cobro): Observable<Respuesta> {
    return this.pedir(401, usuario, cobroRechazado(usuario, cobro, this.config.OrigenOperacion));
  }

  /** Finds a member by mobile number. When nobody has it, the call fails with a text that says so. */
  ConsultarNumero(usuario: Usuario, mobile: string): Observable<Respuesta<SocioPorCelular>> {
    return this.pedir(405, usuario, { ...ids(usuario), mobile });
  }

  private pedir<T>(codigo: number, usuario: Usuario, objetoVO: object): Observable<T> {
    return this.dax.daxService({ usuario, objetoVO }, codigo, 'B', usuario);
  }
}

const vendedor = (usuario: Usuario, { ibktrnDatafonoId }: Datafono) => ({
  ibktrnDatafonoId,
  ...ids(usuario),
  identificacionDest: usuario.identificacion,
});
