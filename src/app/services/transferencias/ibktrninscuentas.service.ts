import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';

/** An account of somebody else, as the member has told it. What does not belong to its kind is empty. */
export interface CuentaNueva {
  /** The number once more, of an account in the cooperative. Empty, it tells of another bank. */
  cuentaOrigenId: string;
  identificacionDest: string;
  nombreTitular: string;
  /** What the member calls the account. */
  numCuentaDestAlias: string;
  /** May have blanks around it, and is sent with them. */
  numeroCuentaDest: string;
  /** "E" is an account in the cooperative itself, "O" one in another bank. */
  tipo: string;
  tipoR: string;
  tipoIdentificacionDest: number | string;
  /** Of an account in the cooperative. */
  tipoProductoDest: string;
  /** These three are of an account in another bank. */
  tipoCuentaDest: string;
  tipoCuentaDestR: string;
  bancoIdDest: number | string;
}

/** An account that the member has enrolled to send money to. Some of it only the back end reads. */
export interface CuentaInscrita extends Partial<CuentaNueva> {
  ibktrnInsCuentasId: number | string;
  numeroCuentaDest: string;
  /** The number of the picture that the member chose for it, from "1" to "12". */
  imagenContacto?: string;
  adClientId?: number | string;
  adOrgId?: number | string;
  created?: number | string | null;
  createdby?: number | string | null;
  envioemail?: string | null;
  estado?: string;
  estadoR?: string;
  identificacion?: string;
  isactive?: string;
  origenOperacion?: string;
  tipoIdentificacion?: number | string;
}

/** The accounts that a member has enrolled to send money to. */
@Injectable({ providedIn: 'root' })
export class IbktrninscuentasService {
  private readonly dax = inject(DaxClientService);
  private readonly config = inject(AppConfig).configuracion;

  /** Those in the cooperative. */
  listarCuentasInternas(usuario: Usuario): Observable<Respuesta<unknown, CuentaInscrita>> {
    return this.consumir(2001, usuario, titular(usuario, 'E'));
  }

  /** Those in other banks. */
  listarCuentasExternas(usuario: Usuario): Observable<Respuesta<unknown, CuentaInscrita>> {
    return this.consumir(2002, usuario, titular(usuario, 'O'));
  }

  listarCuentasIns(usuario: Usuario): Observable<Respuesta<unknown, CuentaInscrita>> {
    return this.consumir(2003, usuario, titular(usuario));
  }

  /** Enrols an account in the cooperative. */
  guardarCuentaInternaImagen(
    usuario: Usuario,
    cuenta: CuentaNueva,
    imagen: string,
  ): Observable<Respuesta> {
    const interna = {
      ...cuenta,
      bancoIdDest: undefined,
      tipoCuentaDest: undefined,
      tipoCuentaDestR: undefined,
    };
    return this.consumir(2007, usuario, this.inscripcion(usuario, interna, imagen));
  }

  /** Enrols an account in another bank. */
  guardarCuentaExternaImagen(
    usuario: Usuario,
    cuenta: CuentaNueva,
    imagen: string,
  ): Observable<Respuesta> {
    const externa = { ...cuenta, cuentaOrigenId: undefined, tipoProductoDest: undefined };
    return this.consumir(2008, usuario, this.inscripcion(usuario, externa, imagen));
  }

  actualizarCuenta(
    usuario: Usuario,
    cuenta: CuentaInscrita,
    imagen: string,
  ): Observable<Respuesta> {
    return this.consumir(2009, usuario, registro({ ...cuenta, imagenContacto: imagen }));
  }

  /** Removes an account of either kind. */
  eliminarCuentaInterna(usuario: Usuario, cuenta: CuentaInscrita): Observable<Respuesta> {
    return this.consumir(2010, usuario, registro({ ...cuenta, tipoProductoDest: undefined }));
  }

  private inscripcion(usuario: Usuario, cuenta: Partial<CuentaNueva>, imagenContacto: string) {
    return registro({
      ...cuenta,
      ...titular(usuario, cuenta.tipo),
      estado: 'A',
      estadoR: 'Activada',
      imagenContacto,
      isactive: 'Y',
      origenOperacion: this.config.OrigenOperacion,
    });
  }

  private consumir<T>(codigo: number, usuario: Usuario, objetoVO: object): Observable<T> {
    return this.dax.daxService({ usuario, objetoVO }, codigo, 'B', usuario);
  }
}

const titular = (usuario: Usuario, tipo?: string) => ({
  ...ids(usuario),
  identificacion: usuario.identificacion,
  tipo,
  tipoIdentificacion: usuario.tipoIdentificacion,
});

/** The members of an enrolled account, in the order in which they travel. */
const miembros = [
  'adClientId',
  'adOrgId',
  'created',
  'createdby',
  'envioemail',
  'bancoIdDest',
  'cuentaOrigenId',
  'estado',
  'estadoR',
  'ibktrnInsCuentasId',
  'identificacion',
  'identificacionDest',
  'imagenContacto',
  'isactive',
  'nombreTitular',
  'numCuentaDestAlias',
  'numeroCuentaDest',
  'origenOperacion',
  'tipo',
  'tipoProductoDest',
  'tipoCuentaDest',
  'tipoCuentaDestR',
  'tipoIdentificacion',
  'tipoIdentificacionDest',
  'tipoR',
] as const satisfies (keyof CuentaInscrita)[];

/** The account as it travels. A member that it lacks is left out. */
const registro = (cuenta: Partial<CuentaInscrita>) =>
  Object.fromEntries(miembros.map((miembro) => [miembro, cuenta[miembro]]));
