/*
 * Holds the form that says how a credit is paid out and turns it into the value to send. The
 * choices in the lists and the typed signals feed entrega, which looks at the chosen channel's
 * code and gives nothing until the fields of that channel are filled. Fields of other channels may
 * hold values, but they are not read for the result. The class injects its service while it is
 * built, so it has to be created in an injection context. cargarListas loads five lists; canal is
 * not among them.
 */
import { computed, inject, signal } from '@angular/core';
import { socioActual } from '@app/commons/sesion/socio-actual';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { CanalDesembolso, CuentaAbono } from '@app/services/solicitudes/credito';
import {
  abonoEn,
  esCanalConocido,
  type DatosDesembolso,
} from '@app/services/solicitudes/solicitud-credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import type { Banco } from '@app/services/transferencias/admbanco.service';
import type { TipoCuenta } from '@app/services/transferencias/adreflist.service';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';
import { textoCuenta } from '@app/components/credito/desembolso';
import { Opciones } from '@app/components/credito/opciones';

/** The fields that tell how a credit is paid out. Those of a channel keep their values while hidden. */
export class FormDesembolso {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly usuario = socioActual();

  /**
   * The amount is read when the list is asked for, not while this field is set up, as the
   * parameter property may not have its value by then.
   */
  readonly canal = new Opciones<CanalDesembolso>(
    ({ nombre }) => nombre,
    () => this.servicio.formasDesembolso(this.usuario, this.porDesembolsar),
    {
      filtrar: (canales) =>
        canales.filter(({ canalDesembolso }) => esCanalConocido(canalDesembolso)),
    },
  );
  readonly cuentaPropia = new Opciones<CuentaAbono>(textoCuenta, () =>
    this.servicio.getCuentaInterna(this.usuario),
  );
  /**
   * A missing holder name leaves the label ending in its dash, as "123-". The trim serves the
   * label alone: entrega passes on the number as it came in the list.
   */
  readonly cuentaTercero = new Opciones<CuentaInscrita>(
    ({ numeroCuentaDest, nombreTitular = '' }) => `${numeroCuentaDest.trim()}-${nombreTitular}`,
    () => this.servicio.getCuentasTerceros(this.usuario),
  );
  readonly tipoDocumento = new Opciones<TipoIdentificacion>(
    ({ name }) => name,
    () => this.servicio.tipoDocumento(this.usuario),
  );
  readonly banco = new Opciones<Banco>(
    ({ nombre }) => nombre,
    () => this.servicio.getBanco(this.usuario),
  );
  readonly tipoCuenta = new Opciones<TipoCuenta>(
    ({ name }) => name,
    () => this.servicio.getTipoCuenta(this.usuario),
  );
  readonly numeroDocumento = signal('');
  readonly nombre = signal('');
  readonly numeroCuenta = signal('');

  /**
   * Undefined while no channel is chosen, which leads entrega to its default branch.
   */
  readonly codigo = computed(() => this.canal.elegida()?.canalDesembolso);

  /** Absent until the chosen channel has all that it needs. */
  readonly entrega = computed<DatosDesembolso | undefined>(() => {
    const formaDesembolso = this.codigo();
    switch (formaDesembolso) {
      case 'ACT': {
        const cuenta = this.cuentaPropia.elegida();
        return cuenta && abonoEn(cuenta, cuenta.numeroCuentaDest);
      }
      case 'AC3': {
        const cuenta = this.cuentaTercero.elegida();
        return cuenta && { formaDesembolso, cuentaDestinoId2: cuenta.numeroCuentaDest };
      }
      case 'CHE': {
        const beneficiario = this.beneficiario();
        return beneficiario && { formaDesembolso, ...beneficiario };
      }
      case 'TRN': {
        // The two parts have no key in common, so neither spread overwrites the other. Both have
        // to be complete.
        const [beneficiario, cuenta] = [this.beneficiario(), this.cuentaExterna()];
        return beneficiario && cuenta && { formaDesembolso, ...beneficiario, ...cuenta };
      }
      case 'EFE': {
        // Cash asks for no further field: the member's own identification serves, so this is
        // complete as soon as the channel is chosen.
        const { identificacion, tipoIdentificacion } = this.usuario;
        return { formaDesembolso, identificacion, tipoIdentificacion };
      }
      default:
        // Reached without a channel, or with a code that has no case above. A new channel needs a
        // case here, or its form never becomes complete.
        return undefined;
    }
  });

  constructor(private readonly porDesembolsar: number) {}

  /** Each list is asked for by itself: one that fails keeps no other channel from the member. */
  cargarListas(): void {
    const { tipoCuenta, cuentaPropia, cuentaTercero, tipoDocumento, banco } = this;
    for (const lista of [tipoCuenta, cuentaPropia, cuentaTercero, tipoDocumento, banco]) {
      // Not awaited, so a slow list does not hold up the next one.
      void lista.cargar();
    }
  }

  private beneficiario() {
    const tipo = this.tipoDocumento.elegida();
    const identificacion = this.numeroDocumento().trim();
    const nombre = this.nombre().trim();
    // Text made only of blanks is empty after the trim, so it counts as not filled in.
    if (!tipo || !identificacion || !nombre) return undefined;
    return { identificacion, tipoIdentificacion: tipo.code, nombre };
  }

  /**
   * The receiving account of a transfer, under the same rule as beneficiario: whole or absent,
   * with the typed number trimmed.
   */
  private cuentaExterna() {
    const banco = this.banco.elegida();
    const tipo = this.tipoCuenta.elegida();
    const numeroCuenta = this.numeroCuenta().trim();
    if (!banco || !tipo || !numeroCuenta) return undefined;
    return { admBancoId: banco.admBancoId, tipoCuenta: tipo.value, numeroCuenta };
  }
}
