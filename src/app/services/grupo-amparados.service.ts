/*
 * Lists, registers, updates and deletes the people covered by a member's accounts. Each operation
 * builds an `objetoVO` in the field names of the requests and hands it, with the member, to
 * `OperacionDirecta.enviar` under a route of its own; the resulting observable goes back to the
 * caller unchanged. A registration grows through a chain of interfaces, one adding to the other,
 * and `guardarAmparado` takes only the complete last one. People already registered travel as
 * `Amparado`, and the update and the deletion find them by the three ids that `llave` picks out.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import type { TipoIdentificacion } from './cliente/adidentificationtype.service';
import { OperacionDirecta } from './clientes/operacion-directa.service';
import { ids } from './cuerpo';

/** A person whom a member has registered under one of their accounts, with an amount to use. */
export interface Amparado {
  /**
   * Required, unlike the rest, because an update or a deletion names the registration by it.
   */
  ibktrnInsCuentasAmparadasId: number | string;
  adClientId?: number | string;
  adOrgId?: number | string;
  numCuenta?: number | string;
  tipoIdentificacionAmparado?: number | string;
  identificacionAmparado?: number | string;
  primerNombre?: string;
  segundoNombre?: string | null;
  primerApellido?: string;
  segundoApellido?: string | null;
  nombreCompleto?: string;
  nomAmparadoAlias?: string;
  email?: string;
  celular?: number | string;
  genero?: string;
  montoAsignado?: Monto;
  montoUsado?: Monto;
  imagenContacto?: string;
}

/** What the first step of a registration gathers. Each later step adds to it. */
export interface ConIdentidad {
  documentoAmparado: TipoIdentificacion;
  ndocumento: number;
  numCuenta: number;
  /** "2026-12-31". */
  fecha_expedicion: string;
  /** The member's own account, under which the person is registered. */
  numeroProducto: string;
}

export interface ConNombres extends ConIdentidad {
  PNombre: string;
  SNombre: string | null;
  PApellido: string;
  SApellido: string | null;
  /** The full name. */
  razonSocial: string;
  Alias: string;
}

export interface ConContacto extends ConNombres {
  genero: 'M' | 'F';
  corroeElectronico: string;
  celular: number;
  /** Plain decimal text. */
  montoAsignado: string;
}

/**
 * The end of the chain: the type obliges a caller to have gone through identity, names and contact
 * and to bring an image as well.
 */
interface AmparadoNuevo extends ConContacto {
  imagenContacto: string;
}

/** The people covered by the member's accounts. */
@Injectable({ providedIn: 'root' })
export class GrupoAmparadosService {
  private readonly directa = inject(OperacionDirecta);

  listarAmparados(
    usuario: Usuario,
    numeroProducto: string,
  ): Observable<Respuesta<unknown, Amparado>> {
    // `userId` stands after the spread, so the member's own value wins should `ids` bring one too.
    const objetoVO = { ...ids(usuario), userId: usuario.userId, numeroProducto };
    return this.directa.enviar(
      'ibktrninscuentasAmparadas/listar-service',
      { usuario, objetoVO },
      { usuario },
    );
  }

  eliminarAmparado(usuario: Usuario, cuenta: Amparado): Observable<Respuesta> {
    // Nothing but the three ids and the acting member's id is sent, so stale names or amounts in
    // `cuenta` have no effect here.
    const objetoVO = { ...llave(cuenta), userId: usuario.userId };
    return this.directa.enviar(
      'ibktrninscuentasAmparadas/borrar-service',
      { usuario, objetoVO },
      { usuario },
    );
  }

  actualizarAmparado(usuario: Usuario, cuenta: Amparado): Observable<Respuesta> {
    // Copied field by field: `montoUsado` and `imagenContacto` stay behind, so changing them in
    // `cuenta` changes nothing in the request. A new editable field has to be added here as well.
    const objetoVO = {
      ...llave(cuenta),
      numCuenta: cuenta.numCuenta,
      tipoIdentificacionAmparado: cuenta.tipoIdentificacionAmparado,
      identificacionAmparado: cuenta.identificacionAmparado,
      primerNombre: cuenta.primerNombre,
      segundoNombre: cuenta.segundoNombre,
      primerApellido: cuenta.primerApellido,
      segundoApellido: cuenta.segundoApellido,
      nombreCompleto: cuenta.nombreCompleto,
      nomAmparadoAlias: cuenta.nomAmparadoAlias,
      email: cuenta.email,
      celular: cuenta.celular,
      genero: cuenta.genero,
      montoAsignado: cuenta.montoAsignado,
      estado: 'A',
    };
    return this.directa.enviar(
      'ibktrninscuentasAmparadas/actualizar-service',
      { usuario, objetoVO },
      { usuario },
    );
  }

  guardarAmparado(usuario: Usuario, cuenta: AmparadoNuevo): Observable<Respuesta> {
    // Translates the names used while registering into those of the request, for instance
    // `PNombre` to `primerNombre` and `razonSocial` to `nombreCompleto`. Of the chosen document
    // kind only its id is sent, not the whole object.
    const objetoVO = {
      adOrgId: usuario.adOrgId,
      adClientId: usuario.adClientId,
      numCuenta: cuenta.numCuenta,
      numeroProducto: cuenta.numeroProducto,
      tipoIdentificacionAmparado: cuenta.documentoAmparado.adIdentificationtypeId,
      identificacionAmparado: cuenta.ndocumento,
      primerNombre: cuenta.PNombre,
      segundoNombre: cuenta.SNombre,
      primerApellido: cuenta.PApellido,
      segundoApellido: cuenta.SApellido,
      nombreCompleto: cuenta.razonSocial,
      nomAmparadoAlias: cuenta.Alias,
      email: cuenta.corroeElectronico,
      celular: cuenta.celular,
      genero: cuenta.genero,
      montoAsignado: cuenta.montoAsignado,
      estado: 'A',
      fechaExpedicion: cuenta.fecha_expedicion,
      imagenContacto: cuenta.imagenContacto,
    };
    // The one operation here that names its method; the others leave `metodo` out.
    return this.directa.enviar(
      'ibktrninscuentasAmparadas/guardar-service',
      { usuario, objetoVO },
      { usuario, metodo: 'PUT' },
    );
  }
}

/**
 * A constant declared below the class, which works because the methods run only after the module
 * has loaded. A use while the class itself is being defined would fail.
 */
const llave = ({ ibktrnInsCuentasAmparadasId, adOrgId, adClientId }: Amparado) => ({
  ibktrnInsCuentasAmparadasId,
  adOrgId,
  adClientId,
});
