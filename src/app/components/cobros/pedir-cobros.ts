import { map, type Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { ReglasDeLista } from '@app/commons/respuestas/listado';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Cobro } from '@app/services/transacciones/cobro';
import { ListaConsultada } from '../estado-lista/lista-consultada';

type Cobros = Respuesta<unknown, Cobro> | null;

interface Pedido extends ReglasDeLista {
  carga: Omit<Mensaje, 'Tipo'>;
  llamada: () => Observable<Cobros>;
  /** The window of a failed call; an alert when left out. */
  Tipo?: 'Alerta' | 'Error';
}

/** A list of charges, for a page that makes one as a field. */
export const pedirCobros = ({ llamada, Tipo = 'Alerta', ...pedido }: Pedido) =>
  new ListaConsultada<Cobro>({
    ...pedido,
    llamada: () => llamada().pipe(map(nulaEsVacia)),
    aviso: ({ aviso, falla }) => (falla ? { ...aviso, Tipo } : aviso),
  });

/** These operations may write an empty list as null. */
const nulaEsVacia = (respuesta: Cobros): Cobros =>
  respuesta?.resultadosList?.resultado === null
    ? { ...respuesta, resultadosList: { resultado: [] } }
    : respuesta;
