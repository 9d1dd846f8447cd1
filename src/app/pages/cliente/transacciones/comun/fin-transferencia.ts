import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { Falla } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { esRechazo, type Respuesta } from '@app/commons/respuestas/respuesta';
import type { Transferencia } from '@app/services/transferencias/transferencia.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { sinComprobante } from '@app/commons/ordenes/sin-comprobante';

/** How a transfer ended. */
type FinTransferencia =
  | { tipo: 'hecha'; transferencia: Transferencia }
  | { tipo: 'no procesada' }
  | { tipo: 'sin fondos' }
  | { tipo: 'sin comprobante'; lectura: Lectura<Respuesta> };

const hechas: (string | undefined)[] = ['R', 'P'];

/** Doubt is never success: only the states given tell that the money has moved. */
export function juzgarTransferencia(
  lectura: Lectura<Respuesta<Transferencia>>,
  estaHecha = (estado?: string) => hechas.includes(estado),
): FinTransferencia {
  // The body may be this text, or a record with it.
  const cuerpo = JSON.stringify(lectura.ok ? lectura.valor : lectura.falla.error) ?? '';
  if (cuerpo.includes('La cuenta no permite sobregiro')) return { tipo: 'sin fondos' };
  const transferencia = lectura.ok ? lectura.valor?.objetoVO : undefined;
  const estado = transferencia?.estado;
  if (estado === 'E') return { tipo: 'no procesada' };
  // A refusal may carry the transfer that it refuses, which has no state then.
  const negada = !estado && lectura.ok && !!lectura.valor && esRechazo(lectura.valor);
  if (transferencia && !negada && estaHecha(estado)) return { tipo: 'hecha', transferencia };
  return { tipo: 'sin comprobante', lectura };
}

/** What a screen says and where it leads; the rest is the same for all transfers. */
interface Textos {
  /** Where every message leads that tells of no transfer. */
  pagina: string;
  noProcesada: Partial<Mensaje>;
  fallida: (falla: Falla) => Partial<Mensaje>;
  hecha: (transferencia: Transferencia) => Mensaje;
}

export function contarTransferencia(fin: FinTransferencia, textos: Textos): Mensaje {
  switch (fin.tipo) {
    case 'hecha':
      return textos.hecha(fin.transferencia);
    case 'no procesada':
      return errorHacia(textos.pagina, textos.noProcesada);
    case 'sin fondos':
      return errorHacia(textos.pagina, {
        Mensaje: 'No se pudo realizar la transferencia fondos insuficientes.',
      });
    case 'sin comprobante':
      return sinComprobante(fin.lectura, {
        pagina: textos.pagina,
        desconocida:
          'No recibimos respuesta y no sabemos si la transferencia se realizó. Antes de repetirla, búscala en "Historial".',
        fallida: textos.fallida,
      });
  }
}
