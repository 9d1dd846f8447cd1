/*
 * Takes an account handed over by navigation and a range of dates, asks the service for the
 * payments and keeps them as rows in a signal. Each query passes through `Consultas` and then
 * `leerListado`, which yields either a list or a notice to show. A failed query leaves the earlier
 * rows in place, while a successful one replaces them, even with an empty list.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { bagHandle } from 'ionicons/icons';
import type { RangoConsulta } from '@app/commons/fecha';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { cargando, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerListado } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { HeaderComponent } from '@app/components/header/header.component';
import { PorTandas } from '@app/components/por-tandas/por-tandas';
import { RangoFechas } from '@app/components/rango-fechas/rango-fechas';
import { Acento } from '@app/directives/acento';
import type { CuentaLumira } from '@app/models/cuenta-lumira.model';
import { DatafonoModel } from '@app/models/datafono.model';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { TransferencialumiraService } from '@app/services/corresponsal/transferencialumira.service';
import type { Cobro } from '@app/services/transacciones/cobro';
import { treintaDias } from './treinta-dias';

/**
 * It depends on neither the account nor the dates, so one notice serves all queries.
 */
const sinMovimientos = rechazado('No reportas movimientos en las fechas indicadas.', 'Alerta');

/** The sales that were paid into one of the merchant's accounts between two dates. */
@Component({
  selector: 'page-movimiento-producto-lumira',
  imports: [HeaderComponent, IonContent, IonIcon, PorTandas, RangoFechas],
  templateUrl: './movimiento-producto-lumira.page.html',
  styleUrl: './movimiento-producto-lumira.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MovimientoProductoLumiraPage {
  private readonly transferencias = inject(TransferencialumiraService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  /**
   * A registered phone must be in the model before this page is built. It is read once, so a later
   * change in the model does not reach the queries of this page.
   */
  private readonly datafono = inject(DatafonoModel).getObjDatafono()!;

  /**
   * The account must bring `numCuentadestinoTransaccion` as text, because the query is made for
   * that account. The page name and the sentence go along for the case that none was received.
   */
  protected readonly detallePro = registroRecibido<CuentaLumira>(
    'objetoCuenta',
    { numCuentadestinoTransaccion: 'texto' },
    { pagina: 'ProductolumiraPage', texto: 'No encontramos la cuenta. Elígela de nuevo.' },
  );
  protected readonly ocupado = new Ocupado();
  protected readonly regla = treintaDias();
  /**
   * Empty until a query succeeds; later results replace the rows and are not added to them.
   */
  protected readonly movimientosdatafono = signal<Cobro[]>([]);
  /**
   * A template reaches only the members of its class, so the imported function needs a field here.
   */
  protected readonly ultimosCuatro = ultimosCuatro;
  protected readonly bolsa = bagHandle;

  protected movimientosLumira(cuenta: CuentaLumira, fechas: RangoConsulta): Promise<void> {
    // The request, the new rows and the notices form one task, so `ocupado` is handed all of it
    // and not just the request.
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        cargando,
        this.transferencias.listarDetalleProductoLumira(
          this.usuario,
          this.datafono,
          cuenta,
          fechas,
        ),
      );
      const listado = leerListado(lectura);
      // `void` drops what `mostrarMensaje` returns, so the task still resolves to nothing. Leaving
      // here keeps the rows of the query before.
      if (!listado.ok) return void this.mensajes.mostrarMensaje(listado.aviso);
      // A failed call changes no rows, whatever its body says.
      if (lectura.ok) this.movimientosdatafono.set(listado.lista);
      // After a successful call with no sales the rows have just been cleared, and this notice
      // tells the member why the list is blank.
      if (!listado.lista.length) this.mensajes.mostrarMensaje(sinMovimientos);
    });
  }
}
