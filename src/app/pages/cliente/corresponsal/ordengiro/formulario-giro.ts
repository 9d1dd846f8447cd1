import { computed, signal } from '@angular/core';
import { esDiaDeExpedicion, faltaDeCelular } from '@app/commons/persona';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { DocumentoOrdenante } from './giro';

/** What the agent types for a money order. It outlives the steps, so going back loses nothing. */
export class FormularioGiro {
  readonly valorGiro = signal('');
  /** Plain decimal text; absent while the field holds no amount. */
  readonly monto = computed(() => montoAEnviar(this.valorGiro()));

  readonly tipoDocumento = signal<TipoIdentificacion | undefined>(undefined);
  readonly numeroDocumento = signal('');
  readonly fechaExpedicion = signal('');
  /** Absent until the three are filled in. */
  readonly documentoOrdenante = computed<DocumentoOrdenante | undefined>(() => {
    const tipo = this.tipoDocumento();
    const numero = this.numeroDocumento().trim();
    const expedicion = this.fechaExpedicion();
    if (!tipo || !numero || !esDiaDeExpedicion(expedicion)) return undefined;
    return { nombreTipo: tipo.name, numero, expedicion };
  });

  readonly celularOrdenante = signal('');
  readonly faltaCelular = computed(() => faltaDeCelular(this.celularOrdenante()));
  readonly documentoBeneficiario = signal('');
  /** Absent until both are filled in. */
  readonly destino = computed(() => {
    const documento = this.documentoBeneficiario().trim();
    if (!documento || this.faltaCelular()) return undefined;
    return { celular: this.celularOrdenante(), documento };
  });
}
