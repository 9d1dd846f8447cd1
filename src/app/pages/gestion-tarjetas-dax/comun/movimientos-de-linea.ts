import { inject } from '@angular/core';
import { Consola } from '@app/commons/consola/consola';
import { alertaDeFalla, cargando } from '@app/commons/mensajemodal/mensajes-comunes';
import { leerLista, type Respuesta } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { enConsulta, ultimos91Dias } from '@app/components/rango-fechas/rango';
import type { LineaDax } from '@app/models/linea-dax';
import type { MovimientoDax } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';

/** These operations answer anything but "OK" when they have no rows. */
export const leerFilas = <Fila>(respuesta: Respuesta<unknown, Fila> | null): Fila[] =>
  (respuesta?.resultado === 'OK' && leerLista(respuesta)) || [];

/** What moved on a line in the last 91 days, or what of it a tab is about. */
export function movimientosDeLinea(
  linea: LineaDax,
  interesa: (movimiento: MovimientoDax) => boolean = () => true,
): ListaConsultada<MovimientoDax> {
  const servicio = inject(TarjetasCreditoService);
  const consola = inject(Consola);
  const usuario = socioActual();
  return new ListaConsultada<MovimientoDax>({
    carga: cargando,
    llamada: () =>
      servicio.listarmoviminetosTrjCreditoDax(usuario, linea, enConsulta(ultimos91Dias())),
    contestada: (respuesta) => {
      const filas = leerFilas(respuesta);
      if (filas.length) consola.Debug('Movimientos de la línea', respuesta);
      return { ok: true, lista: filas.filter(interesa) };
    },
    fallida: alertaDeFalla,
  });
}
