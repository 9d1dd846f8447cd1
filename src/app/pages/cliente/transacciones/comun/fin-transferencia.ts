import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { contarFin, type Palabras } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { esRechazo, type Respuesta } from '@app/commons/respuestas/respuesta';
import type { Transferencia } from '@app/services/transferencias/transferencia.service';

type Contestada = Respuesta<Transferencia>;
type FinTransferencia = Veredicto<Transferencia, Contestada>;

const sinFondos: Lectura<Contestada> = {
  ok: true,
  valor: { mensajeError: 'No se pudo realizar la transferencia fondos insuficientes.' },
};

/** This refusal comes under any status, as the whole body or inside a record. */
const esSobregiro = (lectura: Lectura<unknown>): boolean =>
  JSON.stringify((lectura.ok ? lectura.valor : lectura.falla.error) ?? '').includes(
    'La cuenta no permite sobregiro',
  );

const noProcesada = ({ objetoVO }: Contestada): boolean => objetoVO?.estado === 'E';

/** Only the states given tell that the money has moved. */
export function juzgarTransferencia(
  lectura: Lectura<Contestada>,
  estaHecha = (estado?: string): boolean => estado === 'R' || estado === 'P',
): FinTransferencia {
  return juzgarOrden(esSobregiro(lectura) ? sinFondos : lectura, {
    prueba: ({ objetoVO }) => estaHecha(objetoVO?.estado) && objetoVO,
    rechaza: (respuesta) => {
      // A refusal may carry the transfer that it refuses, which has no state then.
      const estado = respuesta.objetoVO?.estado;
      return noProcesada(respuesta) || (esRechazo(respuesta) && !(estado && estaHecha(estado)));
    },
  });
}

/** What a screen says and where it leads; the rest is the same for all transfers. */
interface Textos extends Pick<Palabras<Transferencia>, 'hecha' | 'fallida'> {
  /** Where every message leads that tells of no transfer. */
  salida: string;
  noProcesada: Partial<Mensaje>;
}

export function contarTransferencia(fin: FinTransferencia, textos: Textos): Mensaje {
  const { salida, hecha, fallida } = textos;
  if (fin.tipo === 'rechazada' && noProcesada(fin.respuesta)) {
    return errorHacia(salida, textos.noProcesada);
  }
  return contarFin(fin, {
    pagina: salida,
    salida,
    hecha: (transferencia) => ({ ...hecha(transferencia), NavegarPagina: 'transferenciaPage' }),
    desconocida:
      'No recibimos respuesta y no sabemos si la transferencia se realizó. Antes de repetirla, búscala en "Historial".',
    fallida,
  });
}
