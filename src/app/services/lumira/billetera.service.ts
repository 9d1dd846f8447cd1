import { computed, inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { Equipo } from '@app/plataforma/equipo';
import { LumiraService, type RespuestaLumira } from './lumira.service';

/** A mobile number as the partner takes it. */
export const conIndicativo = (celular: string): string => `(+57)${celular}`;

/** Some operations go in this name, and not in the member's. */
export const usuarioGeneral = '201';

/** What a one-time code is good for. */
const tiposDeCodigo = {
  apertura: { codigoTransaccion: 'IC', tipoTransaccion: '1' },
  nuevoEquipo: { codigoTransaccion: 'RH', tipoTransaccion: '3' },
  debito: { codigoTransaccion: 'RD', tipoTransaccion: '2' },
  recarga: { codigoTransaccion: 'DP', tipoTransaccion: '2' },
} as const;

export type TipoDeCodigo = keyof typeof tiposDeCodigo;

/** The movement whose costs are asked for. */
export interface Cotizable {
  tipoOperacion: 'TR' | 'RJ' | 'CR';
  tipoTransaccion: 'RET' | 'CON';
  referencia: string;
  /** The member's name when left out. */
  usuario?: string;
}

/** In pesos. */
export interface Costos {
  costoGMF?: number;
  costoIVA?: number;
  costoComision?: number;
  costoTransaccion?: number;
}

/** The wallet of the member who is signed in, and the operations that all its pages share. */
@Injectable({ providedIn: 'root' })
export class BilleteraService {
  private readonly lumira = inject(LumiraService);
  private readonly usuario = inject(UsuarioModel);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly equipo = inject(Equipo);
  private readonly config = inject(AppConfig).configuracion;

  /** Who asks, and from which phone, by the names that most requests have for it. */
  readonly titular = computed(() => {
    const { username, mobile = '', remoteAddress } = this.usuario.getObjUsu()?.usuario ?? {};
    const registro = this.usuarioLumira.getUsuarioLumira();
    const ahorro = registro?.ahorros?.[0];
    const { uuid, platform, manufacturer } = this.equipo.datos;
    return {
      /** Absent for somebody who is about to open an account. */
      username,
      mobile,
      celular: conIndicativo(mobile),
      idCuenta: ahorro?.idCuenta,
      ahorroId: ahorro?.ahorroId,
      clienteId: registro?.cliente?.id,
      IP: remoteAddress,
      SO: platform,
      huellaDispositivo: uuid,
      nombreDispositivo: manufacturer,
      infoDispositivo: manufacturer,
    };
  });

  /** Runs one of the partner's services. Its answer always has a code, if only an empty one. */
  pedir(
    codigoServicio: string,
    datos: object,
    usuario = this.titular().username,
  ): Observable<RespuestaLumira> {
    return this.lumira.daxConnService(JSON.stringify(datos), codigoServicio, usuario).pipe(
      map((respuesta: RespuestaLumira | null) => ({
        ...respuesta,
        codigoRespuesta: String(respuesta?.codigoRespuesta ?? ''),
      })),
    );
  }

  consultarSaldo(): Observable<RespuestaLumira> {
    const { idCuenta, ahorroId, clienteId, celular, huellaDispositivo } = this.titular();
    return this.pedir('DAXCSA', {
      idCuenta,
      ahorroId,
      clienteId,
      actualizarLocal: true,
      numeroCelular: celular,
      huellaDispositivo,
      tipoProducto: 'AHORRO',
    });
  }

  /** Has a one-time code sent to a number, which is given with its country. */
  enviarCodigo(tipo: TipoDeCodigo, celular: string): Observable<RespuestaLumira> {
    const canal = this.config.CodigoOTPLumira;
    const idCuenta = tipo === 'apertura' ? undefined : this.titular().idCuenta;
    const datos = { canal, idCuenta, celular, ...tiposDeCodigo[tipo] };
    return this.pedir('DAXGOT', datos, usuarioGeneral);
  }

  cotizar(movimiento: Cotizable, monto: string): Observable<RespuestaLumira> {
    const { idCuenta, ahorroId, clienteId, celular, IP, SO, infoDispositivo } = this.titular();
    const { tipoOperacion, tipoTransaccion, referencia, usuario } = movimiento;
    const datos = {
      tipoOperacion,
      idCuenta,
      monto,
      clienteId,
      tipoTransaccion,
      numeroCelular: celular,
      canal: 'LUMIRA',
      ahorroId,
      referencia,
      IP,
      SO,
      infoDispositivo,
    };
    return this.pedir('DAXCCT', datos, usuario);
  }
}
