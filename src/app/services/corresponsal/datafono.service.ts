import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Datafono } from '@app/models/datafono.model';
import type { Usuario } from '@app/models/usuario';
import type { DatosEquipo } from '@app/plataforma/equipo';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';

export interface Comercio {
  cBpartnerId: number | string;
  description?: string;
}

/** One of a merchant's points of sale. */
export interface PuntoVenta {
  cBpartnerLocationId: number | string;
  cBpartnerId: number | string;
  name?: string;
}

export interface ActivacionDatafono {
  /** The terminal's own secret, which its merchant types. */
  codigoSeguridad: string;
  comercio: Comercio;
  punto: PuntoVenta;
  equipo: DatosEquipo;
  datafono: Datafono;
}

/** Merchants, their points of sale, and the phones that serve these as card terminals. */
@Injectable({ providedIn: 'root' })
export class DatafonoService {
  private readonly dax = inject(DaxClientService);

  listarComercioCodigo(usuario: Usuario, code: string): Observable<Respuesta<unknown, Comercio>> {
    const objetoVO = { code, ...ids(usuario), isactive: 'Y' };
    return this.dax.daxService({ usuario, objetoVO }, 101, 'B', usuario);
  }

  listarPuntoComercioCodigo(
    usuario: Usuario,
    cBpartnerId: Comercio['cBpartnerId'],
    code: string,
  ): Observable<Respuesta<unknown, PuntoVenta>> {
    const objetoVO = { cBpartnerId, code, ...ids(usuario) };
    return this.dax.daxService({ usuario, objetoVO }, 102, 'B', usuario);
  }

  /** No screen calls it. */
  listarComercio(usuario: Usuario): Observable<Respuesta<unknown, Comercio>> {
    const objetoVO = { bpartnerType: 'COM', ...ids(usuario), isactive: 'Y' };
    return this.dax.daxService({ usuario, objetoVO }, 103, 'B', usuario);
  }

  /** No screen calls it. */
  listarPuntoComercio(
    usuario: Usuario,
    { cBpartnerId }: Comercio,
  ): Observable<Respuesta<unknown, PuntoVenta>> {
    const objetoVO = { cBpartnerId, ...ids(usuario) };
    return this.dax.daxService({ usuario, objetoVO }, 104, 'B', usuario);
  }

  listarDatafono(
    usuario: Usuario,
    { cBpartnerId, cBpartnerLocationId }: PuntoVenta,
  ): Observable<Respuesta<unknown, Datafono>> {
    const objetoVO = { ...ids(usuario), cBpartnerId, cBpartnerLocationId };
    return this.dax.daxService({ usuario, objetoVO }, 105, 'B', usuario);
  }

  /** The terminals that this phone is registered as. */
  verificarRegistroDatafono(
    usuario: Usuario,
    equipo: DatosEquipo,
  ): Observable<Respuesta<unknown, Datafono>> {
    const objetoVO = { ...ids(usuario), ...datosDatafono(equipo) };
    return this.dax.daxService({ usuario, objetoVO }, 106, 'B', usuario);
  }

  /** Makes this phone one of the point's terminals; `mensaje` "Activo" tells that it is one now. */
  registrarDatafono(
    usuario: Usuario,
    { codigoSeguridad, comercio, punto, equipo, datafono }: ActivacionDatafono,
  ): Observable<Respuesta> {
    const objetoVO = {
      ...ids(usuario),
      cBpartnerId: comercio.cBpartnerId,
      cBpartnerLocationId: punto.cBpartnerLocationId,
      celular: usuario.mobile,
      codigoSeguridad,
      ...datosDatafono(equipo),
      estado: 'Activado',
      ibktrnDatafonoId: datafono.ibktrnDatafonoId,
      isactive: 'Y',
      origenOperacion: 'LMRA',
    };
    return this.dax.daxService({ usuario, objetoVO }, 107, 'B', usuario);
  }
}

const datosDatafono = ({ model, platform, serial, uuid }: DatosEquipo) => ({
  datafonoModel: model,
  datafonoPlatform: platform,
  datafonoSerial: serial,
  datafonoUuid: uuid,
});
