import { Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { enFormatoUS, type Monto } from '../../commons/dinero/mostrar-monto';
import { enPantalla } from '../../commons/navegacion/en-pantalla';
import { Navegacion } from '../../commons/navegacion/navegacion.service';
import { leer } from '../../commons/respuestas/lectura';
import { HeaderLumiraComponent } from '../../components/header/header-lumira.component';
import { errorDeTransporte } from '../../components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '../../components/mensaje-lumira-modal/mensaje-lumira.service';
import { Mosaico } from '../../components/mosaico/mosaico';
import { UsuarioLumiraModel } from '../../models/usuario-lumira.model';
import { BilleteraService } from '../../services/lumira/billetera.service';
import { leerData, tieneEstado } from '../../services/lumira/respuesta-lumira';
import { abrirMapa } from './comun/mapa';
import { PaginaLumira } from './comun/pagina-lumira';
import { PasosLumira } from './comun/pasos-lumira';
import { estadoDeBilletera } from './estado-de-billetera';

/** The wallet's home: the balance, and the ways to use it. */
@Component({
  selector: 'app-lumira',
  imports: [HeaderLumiraComponent, IonContent, Mosaico],
  templateUrl: './lumira.page.html',
  styleUrl: './lumira.page.css',
  hostDirectives: [PaginaLumira],
})
export class LumiraPage {
  private readonly billetera = inject(BilleteraService);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly enPantalla = enPantalla();

  private readonly saldoDisponible = signal<Monto>(undefined);
  protected readonly saldo = computed(() => enFormatoUS(this.saldoDisponible()));

  constructor() {
    // The member may have come here while an order was on its way.
    const escucha = inject(PasosLumira).terminadas.subscribe(() => {
      if (this.enPantalla()) void this.consultarSaldo();
    });
    inject(DestroyRef).onDestroy(() => escucha.unsubscribe());
  }

  ionViewWillEnter(): void {
    switch (estadoDeBilletera(this.usuarioLumira.getUsuarioLumira())) {
      case 'sin abrir':
        return this.navegacionPagina('crear-cuenta');
      case 'bloqueada':
        return void this.mensajes.mostrar({
          Tipo: 'Alerta',
          Mensaje: 'El depósito se encuentra pendiente de verificación',
          Redireccionar: '/home',
        });
      case 'en otro equipo':
        return void this.navegacion.adelante('cambio-huella');
      case 'lista':
        return void this.consultarSaldo();
    }
  }

  protected navegacionPagina(pagina: string): void {
    localStorage.setItem('tiempoActivo', new Date().toISOString());
    void this.navegacion.adelante(pagina);
  }

  protected sitioInteres(): void {
    abrirMapa(this.navegacion, 'Todos');
  }

  /** The other pages know the balance only from here, so a late answer is kept too. */
  private async consultarSaldo(): Promise<void> {
    const lectura = await this.mensajes.mientras('Cargando', leer(this.billetera.consultarSaldo()));
    if (!lectura.ok) {
      if (this.enPantalla()) this.mensajes.mostrar(errorDeTransporte);
    } else if (lectura.valor.codigoRespuesta === 'DAXCSA_200') {
      this.guardarSaldo(
        leerData<{ saldoDeposito?: number | string }>(lectura.valor)?.saldoDeposito,
      );
    } else if (tieneEstado(lectura.valor, '502')) {
      await this.navegacion.adelante('cambio-huella');
    } else {
      this.guardarSaldo(0);
    }
  }

  private guardarSaldo(saldo: Monto): void {
    this.saldoDisponible.set(saldo);
    this.usuarioLumira.setSaldoLumira(saldo ?? null);
  }
}
