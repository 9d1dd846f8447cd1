/*
 * Lists, creates, changes and deletes the pockets of an account. Each method builds an `objetoVO`,
 * puts it beside the member in the body and returns what `OperacionDirecta` gives for the route.
 * The service keeps no copy of the pockets, so a caller sees the effect of a change by listing
 * them again.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids } from '../cuerpo';
import type { CuentaOrigen } from '../transferencias/cuentas';

/** An amount with a name, set aside inside one of the member's accounts. */
export interface Bolsillo {
  ibktrnInsBolsilloId: number | string;
  nombre?: string;
  montoAsignado?: Monto;
}

export interface BolsilloNuevo {
  nombre: string;
  /** Plain decimal text. */
  monto: string;
}

/** The pockets of the member's accounts. */
@Injectable({ providedIn: 'root' })
export class GrupobolsilloService {
  private readonly directa = inject(OperacionDirecta);

  listarBolsillos(
    usuario: Usuario,
    { numeroProducto }: CuentaOrigen,
  ): Observable<Respuesta<unknown, Bolsillo>> {
    // `numeroProducto` is passed on untouched, blanks included: '0042 ' is asked for as '0042 '.
    const objetoVO = { ...ids(usuario), userId: usuario.userId, numeroProducto };
    return this.directa.enviar(
      'ibktrninsBolsillo/listar-service',
      { usuario, objetoVO },
      { usuario },
    );
  }

  eliminarBolsillo(
    usuario: Usuario,
    { numeroProducto }: CuentaOrigen,
    { ibktrnInsBolsilloId }: Bolsillo,
  ): Observable<Respuesta> {
    // Takes the two organisation ids by name from the member. The pocket is named by its own id,
    // and the account's number goes along with it.
    const { adOrgId, adClientId, userId } = usuario;
    const objetoVO = { ibktrnInsBolsilloId, adOrgId, adClientId, userId, numeroProducto };
    return this.directa.enviar(
      'ibktrninsBolsillo/borrar-service',
      { usuario, objetoVO },
      { usuario },
    );
  }

  /**
   * Neither value is checked or converted here, so the caller must hand over a `monto` that is
   * already plain decimal text, such as '50000'.
   */
  guardarBolsillo(
    usuario: Usuario,
    { numeroProducto }: CuentaOrigen,
    { nombre, monto }: BolsilloNuevo,
  ): Observable<Respuesta> {
    const objetoVO = {
      // The back end wants this id and the date below, the same for every pocket.
      ibktrnInsCuentasAmparadasId: 18,
      adOrgId: usuario.adOrgId,
      adClientId: usuario.adClientId,
      numeroProducto,
      bolsillo: nombre,
      montoAsignado: monto,
      estado: 'A',
      fecha_expedicion: '03-03-2019',
    };
    return this.directa.enviar(
      'ibktrninsBolsillo/guardar-service',
      { usuario, objetoVO },
      { usuario, metodo: 'PUT' },
    );
  }

  /** No screen calls it. */
  actualizarBolsillo(
    usuario: Usuario,
    { ibktrnInsBolsilloId, nombre, montoAsignado }: Bolsillo,
  ): Observable<Respuesta> {
    // Holds neither the account nor the member's ids; the member travels in `usuario` alone.
    const objetoVO = {
      // This operation has names of its own for these two.
      ibktrnInsBolsillosId: ibktrnInsBolsilloId,
      nomBolsillo: nombre,
      montoAsignado,
      estado: 'A',
    };
    // The route says `ibktrninsBolsillos`, in the plural, unlike the other three.
    return this.directa.enviar(
      'ibktrninsBolsillos/actualizar-service',
      { usuario, objetoVO },
      { usuario },
    );
  }
}
