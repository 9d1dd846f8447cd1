import { inject } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { bastaLaRespuesta, juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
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
export function listaDeBloqueos(solo?: (bloqueo: Bloqueo) => boolean): ListaConsultada<Bloqueo> {
  const tarjetas = inject(TarjetaService);
  const usuario = socioActual();
  return new ListaConsultada<Bloqueo>({
    carga: buscandoTarjetas,
    llamada: () => tarjetas.listarTarjetasBloqueadas(usuario),
    solo,
    salida: 'transferenciaPage',
  });
}

interface TextosBloqueo {
  hecha: Pick<Mensaje, 'Titulo' | 'Mensaje'>;
  /** How the card may have been left. */
  estado: 'bloqueada' | 'desbloqueada';
  /** Where a failed call leads. */
  salida: string;
}

/** Tells how a block or its lifting has ended. Any answer that does not refuse it will do. */
export const contarBloqueo = (
  lectura: Lectura<Respuesta | null>,
  { hecha, estado, salida }: TextosBloqueo,
): Mensaje =>
  contarFin(juzgarOrden(lectura, { prueba: bastaLaRespuesta, contestaEnTexto: true }), {
    pagina: 'tarjetadebito',
    hecha: () => ({ ...hecha, NavegarPagina: 'producto' }),
    desconocida: `No recibimos respuesta y no sabemos si la tarjeta quedó ${estado}. Míralo en "Historial de tarjetas".`,
    fallida: (falla) => errorHacia(salida, { Error: falla }),
  });
