/*
 * Defines the two types of block and which reasons each one admits. Their tests are opposites, so
 * a reason fits exactly one type, which is why the page can drop the reason when the type changes.
 */
import type { EstadoBloqueo } from '@app/services/transacciones/tarjeta.service';
import type { MotivoBloqueo } from '@app/services/transferencias/adreflist.service';

export interface TipoBloqueo extends EstadoBloqueo {
  name: string;
  admite: (motivo: MotivoBloqueo) => boolean;
  /**
   * Completes the page's success message, so it must agree with "de forma".
   */
  forma: 'definitiva' | 'temporal';
}

const esVoluntario = ({ description }: MotivoBloqueo) => description === 'Voluntario';

export const tiposBloqueo: TipoBloqueo[] = [
  {
    name: 'Definitivo',
    estado: 'R',
    estadoR: 'Bloqueo Definitivo',
    admite: (motivo) => !esVoluntario(motivo),
    forma: 'definitiva',
  },
  {
    name: 'Temporal',
    estado: 'B',
    estadoR: 'Bloqueo Temporal',
    admite: esVoluntario,
    forma: 'temporal',
  },
];
