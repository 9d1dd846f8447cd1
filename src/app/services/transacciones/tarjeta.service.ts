/*
 * Lists a member's debit cards, their blocks and the credit lines, and sets or lifts a block. The
 * three listings start from `titular`, while the two writes build their records in full. Lifting
 * needs a `Bloqueo`, because the id and the active flags of that record go back in the request.
 * Every call goes through `OperacionDirecta`, and the service itself remembers nothing between
 * calls.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { fechaHoraDax } from '@app/commons/fecha';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { LineaDax } from '@app/models/linea-dax';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids } from '../cuerpo';
import type { MotivoBloqueo } from '../transferencias/adreflist.service';

export interface TarjetaDebito {
  numeroTarjeta: string;
}

/**
 * Chosen by the caller when a card is blocked, for example 'R' with 'Definitivo'. Lifting a block
 * ignores the record's own pair and sends a fixed one.
 */
export interface EstadoBloqueo {
  estado: string;
  estadoR: string;
}

/** One block of a debit card, standing or lifted. */
export interface Bloqueo extends TarjetaDebito, Partial<EstadoBloqueo> {
  /**
   * Tells the back end which block to lift; the card's number goes with it.
   */
  ibktrnBloqueoId: number | string;
  motivoBloqueoR?: string;
  created?: string;
  isactive?: string;
  isactiveR?: string;
}

/** The user under whom the back end files every block that is lifted from the app. */
const autor = 61;

/**
 * The member's debit cards and their blocks, and the list of the branded credit lines. A body with a
 * card's whole number is kept out of the log.
 */
@Injectable({ providedIn: 'root' })
export class TarjetaService {
  private readonly directa = inject(OperacionDirecta);
  private readonly config = inject(AppConfig).configuracion;

  listarTarjetas(usuario: Usuario): Observable<Respuesta<unknown, TarjetaDebito>> {
    const objetoVO = titular(usuario);
    return this.directa.enviar('ibktrntarjeta/listar-service', { usuario, objetoVO }, { usuario });
  }

  listarTarjetasBloqueadas(usuario: Usuario): Observable<Respuesta<unknown, Bloqueo>> {
    const objetoVO = titular(usuario);
    return this.directa.enviar('ibktrnbloqueo/listar-service', { usuario, objetoVO }, { usuario });
  }

  bloquearTarjeta(
    usuario: Usuario,
    { numeroTarjeta }: TarjetaDebito,
    motivo: MotivoBloqueo,
    { estado, estadoR }: EstadoBloqueo,
  ): Observable<Respuesta> {
    // Of the reason, just the code travels: for `{ name: 'ROBO', value: '02' }` the body has
    // `motivoBloqueo: '02'`, without name or description.
    const objetoVO = {
      ...ids(usuario),
      estado,
      estadoR,
      identificacion: usuario.identificacion,
      numeroTarjeta,
      motivoBloqueo: motivo.value,
      tipoIdentificacion: usuario.tipoIdentificacion,
      origenOperacion: this.config.OrigenOperacion,
    };
    // `reservada` has to stay on both writes, since each body has the card's whole number.
    return this.directa.enviar(
      'ibktrnbloqueo/guardar-service',
      { usuario, objetoVO },
      { usuario, metodo: 'PUT', reservada: true },
    );
  }

  /**
   * Writes the block's record anew rather than sending a change to it. The id, the card's number
   * and the active flags come from `bloqueo`; state and reason are fixed, whatever the block was
   * made with. An id such as '14' becomes 14, but text that is no number becomes NaN, which JSON
   * writes as null.
   */
  desbloquearTarjeta(usuario: Usuario, bloqueo: Bloqueo): Observable<Respuesta> {
    // Read once, so that `created` and `updated` are equal to the second.
    const ahora = fechaHoraDax(new Date());
    // This operation alone wants the member's three ids as numbers, however the sign-in gave them.
    const objetoVO = {
      adClientId: Number(usuario.adClientId),
      adOrgId: Number(usuario.adOrgId),
      created: ahora,
      createdby: autor,
      estado: 'D',
      estadoR: 'Temporal',
      ibktrnBloqueoId: bloqueo.ibktrnBloqueoId,
      identificacion: usuario.identificacion,
      isactive: bloqueo.isactive,
      isactiveR: bloqueo.isactiveR,
      motivoBloqueo: '03',
      motivoBloqueoR: 'Voluntario',
      numeroTarjeta: bloqueo.numeroTarjeta,
      tipoIdentificacion: Number(usuario.tipoIdentificacion),
      type: 'ibktrnBloqueoVO',
      updated: ahora,
      updatedby: autor,
      origenOperacion: this.config.OrigenOperacion,
    };
    return this.directa.enviar(
      'ibktrnbloqueo/actualizar-service',
      { usuario, objetoVO },
      { usuario, reservada: true },
    );
  }

  listarTrjDax(usuario: Usuario): Observable<Respuesta<unknown, LineaDax>> {
    // `origen` is taken from the member, whereas the two writes take `origenOperacion` from the
    // configuration.
    const objetoVO = {
      ...titular(usuario),
      tipoLinea: 'CP',
      proceso: 'TARJETAS_CREDITO',
      origen: usuario.origenOperacion,
    };
    // Here `objetoVO` goes before `usuario`, the reverse of the other calls in this class.
    return this.directa.enviar(
      'tarjetacredito/listarTrjDax-service',
      { objetoVO, usuario },
      { usuario },
    );
  }
}

/**
 * Being a `const`, it is not ready while the class above is being defined; that works because the
 * methods read it when they are called. The credit card service has its own `titular`, which adds
 * `canalServicio`.
 */
const titular = (usuario: Usuario) => ({
  ...ids(usuario),
  identificacion: usuario.identificacion,
  tipoIdentificacion: usuario.tipoIdentificacion,
});
