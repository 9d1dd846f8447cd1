import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { bagHandle } from 'ionicons/icons';
import { MensajeService } from '../../../../../commons/mensajemodal/mensaje.service';
import { cargando, rechazado } from '../../../../../commons/mensajemodal/mensajes-comunes';
import { ultimosCuatro } from '../../../../../commons/numero-oculto';
import { Consultas } from '../../../../../commons/respuestas/consultas';
import { leerListado } from '../../../../../commons/respuestas/listado';
import { Ocupado } from '../../../../../commons/sesion/ocupado';
import { HeaderComponent } from '../../../../../components/header/header.component';
import type { RangoConsulta } from '../../../../../components/rango-fechas/rango';
import { RangoFechas } from '../../../../../components/rango-fechas/rango-fechas';
import { Acento } from '../../../../../directives/acento';
import type { CuentaLumira } from '../../../../../models/cuenta-lumira.model';
import { DatafonoModel } from '../../../../../models/datafono.model';
import { UsuarioModel } from '../../../../../models/usuario.model';
import { cuentaRecibida } from '../../../../../commons/navegacion/cuenta-recibida';
import { TransferencialumiraService } from '../../../../../services/corresponsal/transferencialumira.service';
import type { Cobro } from '../../../../../services/transacciones/cobro';
import { treintaDias } from './treinta-dias';

const sinMovimientos = rechazado('No reportas movimientos en las fechas indicadas.', 'Alerta');

/** The sales that were paid into one of the merchant's accounts between two dates. */
@Component({
  selector: 'page-movimiento-producto-lumira',
  imports: [HeaderComponent, IonContent, IonIcon, RangoFechas],
  templateUrl: './movimiento-producto-lumira.page.html',
  styleUrl: './movimiento-producto-lumira.page.css',
  hostDirectives: [Acento],
})
export class MovimientoProductoLumiraPage {
  private readonly transferencias = inject(TransferencialumiraService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;
  private readonly datafono = inject(DatafonoModel).getObjDatafono()!;

  protected readonly detallePro = cuentaRecibida<CuentaLumira>(
    'objetoCuenta',
    ['numCuentadestinoTransaccion'],
    { pagina: 'ProductolumiraPage', texto: 'No encontramos la cuenta. Elígela de nuevo.' },
  );
  protected readonly ocupado = new Ocupado();
  protected readonly regla = treintaDias();
  protected readonly movimientosdatafono = signal<Cobro[]>([]);
  protected readonly ultimosCuatro = ultimosCuatro;
  protected readonly bolsa = bagHandle;

  protected movimientosLumira(cuenta: CuentaLumira, fechas: RangoConsulta): Promise<void> {
    return this.ocupado.correr(async () => {
      const listado = leerListado(
        await this.consultas.leer(
          cargando,
          this.transferencias.listarDetalleProductoLumira(
            this.usuario,
            this.datafono,
            cuenta,
            fechas,
          ),
        ),
      );
      if (listado.ok && listado.lista.length) this.movimientosdatafono.set(listado.lista);
      else this.mensajes.mostrarMensaje(listado.ok ? sinMovimientos : listado.aviso);
    });
  }
}
