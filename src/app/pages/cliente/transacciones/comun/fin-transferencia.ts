import type { Mensaje } from '../../../../commons/mensajemodal/mensaje';
import type { Falla } from '../../../../commons/respuestas/falla';
import type { Lectura } from '../../../../commons/respuestas/lectura';
import { esRechazo, textoRechazo, type Respuesta } from '../../../../commons/respuestas/respuesta';
import type { Transferencia } from '../../../../services/transferencias/transferencia.service';
import { errorHacia } from './mensajes';

/** How a transfer ended. */
type FinTransferencia =
  | { tipo: 'hecha'; transferencia: Transferencia }
  | { tipo: 'no procesada' }
  | { tipo: 'sin fondos' }
  | { tipo: 'rechazada'; texto: string }
  /** It may have been made or not. */
  | { tipo: 'desconocida' }
  | { tipo: 'fallida'; falla: Falla };

/** After these nobody can tell whether the order has arrived. 200 is an answer that can't be read. */
export const resultadoDesconocido = ({ status }: Falla): boolean =>
  [0, 200, 502, 503, 504].includes(status);

const hechas: (string | undefined)[] = ['R', 'P'];

/** Doubt is never success: only the states given tell that the money has moved. */
export function juzgarTransferencia(
  lectura: Lectura<Respuesta<Transferencia>>,
  estaHecha = (estado?: string) => hechas.includes(estado),
): FinTransferencia {
  if (!lectura.ok) {
    const { falla } = lectura;
    if (String(falla.error).includes('La cuenta no permite sobregiro')) {
      return { tipo: 'sin fondos' };
    }
    return resultadoDesconocido(falla) ? { tipo: 'desconocida' } : { tipo: 'fallida', falla };
  }
  const transferencia = lectura.valor?.objetoVO;
  if (transferencia?.estado === 'E') return { tipo: 'no procesada' };
  if (transferencia && estaHecha(transferencia.estado)) return { tipo: 'hecha', transferencia };
  if (lectura.valor && esRechazo(lectura.valor)) {
    return { tipo: 'rechazada', texto: textoRechazo(lectura.valor) };
  }
  return { tipo: 'desconocida' };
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
    case 'rechazada':
      return errorHacia(textos.pagina, fin.texto ? { Mensaje: fin.texto } : { Error: {} });
    case 'desconocida':
      return errorHacia(textos.pagina, {
        Tipo: 'Alerta',
        Mensaje:
          'No recibimos respuesta y no sabemos si la transferencia se realizó. Antes de repetirla, búscala en "Historial".',
      });
    case 'fallida':
      return errorHacia(textos.pagina, textos.fallida(fin.falla));
  }
}
