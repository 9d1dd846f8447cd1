import { inject } from '@angular/core';
import { listaSinLeer } from '@app/commons/ordenes/mensajes';
import { leerLista } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import {
  TarjetaService,
  type Bloqueo,
  type TarjetaDebito,
} from '@app/services/transacciones/tarjeta.service';

export const buscandoTarjetas = {
  Titulo: 'Listar Tarjetas',
  Mensaje: 'Estamos buscando sus tarjetas activas. Un momento por favor.',
};

export const numeroDe = ({ numeroTarjeta }: TarjetaDebito): string => numeroTarjeta;

/** The blocks of the member's debit cards, or those of them that a page is about. */
export function listaDeBloqueos(
  interesa: (bloqueo: Bloqueo) => boolean = () => true,
): ListaConsultada<Bloqueo> {
  const tarjetas = inject(TarjetaService);
  const usuario = socioActual();
  return new ListaConsultada<Bloqueo>({
    carga: buscandoTarjetas,
    llamada: () => tarjetas.listarTarjetasBloqueadas(usuario),
    contestada: (respuesta) => ({ ok: true, lista: (leerLista(respuesta) ?? []).filter(interesa) }),
    fallida: (falla) => listaSinLeer('transferenciaPage', falla),
  });
}
