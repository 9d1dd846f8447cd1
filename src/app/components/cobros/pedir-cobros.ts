import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { leerListado } from '@app/commons/respuestas/listado';
import { leerLista, type Respuesta } from '@app/commons/respuestas/respuesta';
import type { Cobro } from '@app/services/transacciones/cobro';
import { ListaConsultada } from '../estado-lista/lista-consultada';

/** A list of charges, for a page that makes one as a field. `Tipo` is the window of a failed call. */
export const pedirCobros = (
  carga: Omit<Mensaje, 'Tipo'>,
  llamada: () => Observable<Respuesta<unknown, Cobro>>,
  Tipo: 'Alerta' | 'Error' = 'Alerta',
) =>
  new ListaConsultada<Cobro>({
    carga,
    llamada,
    // A list counts whatever result comes with it, but a refusal is no empty list.
    contestada: (valor) => {
      const lista = leerLista(valor);
      return lista ? { ok: true, lista } : leerListado({ ok: true, valor });
    },
    fallida: (falla) => ({ ...fallo(falla), Tipo }),
  });
