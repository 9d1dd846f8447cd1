import { computed, signal } from '@angular/core';
import { esNumeroDeDocumento, faltaDeCelular } from '@app/commons/persona';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { Depositante } from './carga';

/** What the agent types to find a member: their mobile number, or their document. */
export class FormularioBusqueda {
  readonly celular = signal('');
  readonly faltaCelular = computed(() => faltaDeCelular(this.celular()));
  readonly tipo = signal<TipoIdentificacion | undefined>(undefined);
  readonly documento = signal('');

  readonly valido = computed(() =>
    this.por === 'celular' ? !this.faltaCelular() : !!this.tipo() && !!this.documento().trim(),
  );

  constructor(readonly por: 'celular' | 'documento') {}
}

/** What the agent types of the cash, and of the person who brings it. */
export class FormularioCarga {
  readonly valor = signal('');
  /** Plain decimal text; absent while the field holds no amount. */
  readonly monto = computed(() => montoAEnviar(this.valor()));

  readonly tipo = signal<TipoIdentificacion | undefined>(undefined);
  readonly documento = signal('');
  readonly faltaDocumento = computed(() =>
    esNumeroDeDocumento(this.documento()) ? '' : 'Escribe solo dígitos, quince como máximo.',
  );
  readonly celular = signal('');
  readonly faltaCelular = computed(() => faltaDeCelular(this.celular()));
  /** Absent until the three are filled in. */
  readonly depositante = computed<Depositante | undefined>(() => {
    const tipo = this.tipo();
    if (!tipo || this.faltaDocumento() || this.faltaCelular()) return undefined;
    return { nombreTipo: tipo.name, documento: this.documento(), celular: this.celular() };
  });
}
