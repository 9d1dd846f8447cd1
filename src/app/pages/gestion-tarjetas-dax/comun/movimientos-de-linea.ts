/*
 * Builds the list of movements that the movements and payments pages share, along with the rules
 * and the notice for reading it. Creating the list loads nothing; each page calls cargar on it in
 * its constructor.
 */
import { inject } from '@angular/core';
import { tap } from 'rxjs';
import { Consola } from '@app/commons/consola/consola';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { cargando } from '@app/commons/mensajemodal/mensajes-comunes';
import type { ReglasDeLista, SinLista } from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { enConsulta, ultimos91Dias } from '@app/components/rango-fechas/rango';
import type { LineaDax } from '@app/models/linea-dax';
import type { MovimientoDax } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';

/**
 * Also used by the payments page to read a payment's detail, so a change here affects both.
 */
export const reglasDeLinea: ReglasDeLista = { soloConOK: true, omiteLaVacia: true };

/**
 * Tipo comes after the spread, so it replaces whatever kind the notice had.
 */
export const avisoDeLinea = ({ aviso }: SinLista): Mensaje => ({ ...aviso, Tipo: 'Alerta' });

/** What moved on a line in the last 91 days, or what of it a tab is about. */
export function movimientosDeLinea(
  linea: LineaDax,
  solo?: (movimiento: MovimientoDax) => boolean,
): ListaConsultada<MovimientoDax> {
  // inject needs an injection context, so this function must be called from a field initializer or
  // a constructor.
  const servicio = inject(TarjetasCreditoService);
  const consola = inject(Consola);
  const usuario = socioActual();
  return new ListaConsultada<MovimientoDax>({
    carga: cargando,
    // A function, so the 91 days are counted back from the moment of the call and not from when
    // the page was made.
    llamada: () =>
      servicio
        .listarmoviminetosTrjCreditoDax(usuario, linea, enConsulta(ultimos91Dias()))
        .pipe(tap((respuesta) => consola.Debug('Movimientos de la línea', respuesta))),
    ...reglasDeLinea,
    solo,
    aviso: avisoDeLinea,
  });
}
