/*
 * Lists the wallet's movements for a chosen range of dates and opens one of them as a detail
 * message. The range becomes two dashed days for the service, and leerMovimientos turns the answer
 * into rows, or into undefined when it can't be taken as a list. The movimientos signal keeps that
 * difference: an empty list is a search that found nothing, undefined a search not yet made or one
 * that was refused.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import type { RangoConsulta } from '@app/commons/fecha';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { Ficha } from '@app/components/ficha/ficha';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { listaLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { RangoFechas } from '@app/components/rango-fechas/rango-fechas';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import { MiCurrencyPipe } from '@app/pipes/mi-currency.pipe';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import {
  MovimientosLumiraService,
  type MovimientoLumira,
} from '@app/services/lumira/movimientos-lumira.service';
import { leerData, tieneEstado } from '@app/services/lumira/respuesta-lumira';
import { avisoDeNegativa } from '../../comun/aviso-de-negativa';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { detalleDe } from './detalle';
import { hastaTreintaDias } from './fechas';

/** "31-12-2026" of "31/12/2026 23:59:59". */
const dia = (momento: string): string => momento.slice(0, 10).replaceAll('/', '-');

/** What has moved in the wallet between two dates. */
@Component({
  selector: 'app-consulta-movimientos',
  imports: [
    Ficha,
    FooterComponent,
    HeaderLumiraComponent,
    IonContent,
    MiCurrencyPipe,
    RangoFechas,
    SinDatos,
  ],
  templateUrl: './consulta-movimientos.page.html',
  styleUrl: './consulta-movimientos.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConsultaMovimientosPage {
  private readonly servicio = inject(MovimientosLumiraService);
  private readonly mensajes = inject(MensajeLumiraService);

  protected readonly ocupado = new Ocupado();
  /**
   * Reckoned once, when the page is created, so the day taken as today stays that of the opening.
   */
  protected readonly regla = hastaTreintaDias();
  /** Absent until a search has found out. */
  protected readonly movimientos = signal<MovimientoLumira[] | undefined>(undefined);

  protected listarMovimientos({ fechaInicial, fechaFinal }: RangoConsulta): Promise<void> {
    return this.ocupado.correr(async () => {
      const respuesta = await this.mensajes.consultar(
        'Cargando información solicitada.',
        this.servicio.listarMovimientos(dia(fechaInicial), dia(fechaFinal)),
      );
      // Without an answer nothing is set, so the rows of the last search stay as they were.
      if (!respuesta) return;
      // Rows of an earlier search would pass for those of these dates.
      this.movimientos.set(leerMovimientos(respuesta));
      // An empty list is truthy and passes without a notice; only undefined brings the refusal.
      if (!this.movimientos()) this.mensajes.mostrar(avisoDeNegativa(respuesta));
    });
  }

  /**
   * The service isn't asked again, as the row already holds what the detail shows.
   */
  protected detalleMovimiento(movimiento: MovimientoLumira): void {
    const Lista = listaLumira(detalleDe(movimiento), 'Detalle de Movimiento');
    this.mensajes.mostrar({ Tipo: 'Info', Ventana: 'Detalle', Lista });
  }
}

/**
 * Gives rows only when the state is 200 and the list is an array; otherwise undefined, which
 * listarMovimientos tells as a refusal.
 */
function leerMovimientos(respuesta: RespuestaLumira): MovimientoLumira[] | undefined {
  const listado = leerData<{ listaMovimientos?: MovimientoLumira[] | null }>(respuesta);
  // Data whose list is null or absent counts as a search without rows, while missing data stays
  // falsy and ends as undefined.
  const lista = listado && (listado.listaMovimientos ?? []);
  return tieneEstado(respuesta, '200') && Array.isArray(lista) ? lista.filter(Boolean) : undefined;
}
