import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '../../../../../commons/config/app-config';
import { MensajeService } from '../../../../../commons/mensajemodal/mensaje.service';
import { Navegacion } from '../../../../../commons/navegacion/navegacion.service';
import { Consultas } from '../../../../../commons/respuestas/consultas';
import { leerLista } from '../../../../../commons/respuestas/respuesta';
import { ElegirOpcion } from '../../../../../components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '../../../../../components/header/header.component';
import { Acento } from '../../../../../directives/acento';
import { Enviar } from '../../../../../directives/enviar';
import { UsuarioModel } from '../../../../../models/usuario.model';
import type { CuentaOrigen } from '../../../../../services/transferencias/cuentas';
import { TransferenciaService } from '../../../../../services/transferencias/transferencia.service';
import { nombreYNumero } from '../../comun/cuentas';
import { listaSinLeer } from '../../../../../commons/ordenes/mensajes';

/** Where a member chooses the account whose pockets they want to see. */
@Component({
  selector: 'app-listar-cuenta-bolsillo',
  imports: [ElegirOpcion, Enviar, HeaderComponent, IonButton, IonContent],
  templateUrl: './listar-cuenta-bolsillo.page.html',
  hostDirectives: [Acento],
})
export class ListarCuentaBolsilloPage {
  private readonly transferencias = inject(TransferenciaService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;

  protected readonly conLogo = inject(AppConfig).configuracion.metodoImagenTitulo;
  /** Absent until the back end has told. */
  protected readonly cuentas = signal<CuentaOrigen[] | undefined>(undefined);
  protected readonly cuenta = signal<CuentaOrigen | undefined>(undefined);
  protected readonly textoCuenta = nombreYNumero;

  constructor() {
    void this.listarTipoCuenta();
  }

  protected listarBolsillos(): void {
    const cuenta = this.cuenta();
    if (!cuenta) return;
    void this.navegacion.adelante('cuentaBolsilloPage', { objetoCuenta: JSON.stringify(cuenta) });
  }

  private async listarTipoCuenta(): Promise<void> {
    const lectura = await this.consultas.leer(
      { Titulo: 'Espera un momento por favor', Mensaje: 'Cargando información.' },
      this.transferencias.cuentasOrigenLembo(this.usuario),
    );
    if (lectura.ok) this.cuentas.set(leerLista(lectura.valor) ?? []);
    else this.mensajes.mostrarMensaje(listaSinLeer('home', lectura.falla));
  }
}
