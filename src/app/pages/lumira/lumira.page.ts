import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { enFormatoUS, type Monto } from '@app/commons/dinero/mostrar-monto';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import {
  errorDeTransporte,
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { Mosaico } from '@app/components/mosaico/mosaico';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { BilleteraService } from '@app/services/lumira/billetera.service';
import { ClienteLumiraService } from '@app/services/lumira/cliente-lumira.service';
import { abrirMapa } from './comun/mapa';
import { PaginaLumira } from './comun/pagina-lumira';
import { alTerminarUnaOrden } from './comun/pasos-lumira';
import { Pendientes } from './comun/pendientes';
import { estadoDeBilletera } from './estado-de-billetera';
import { leerSaldo } from './leer-saldo';

/** The wallet's home: the balance, and the ways to use it. */
@Component({
  selector: 'app-lumira',
  imports: [HeaderLumiraComponent, IonContent, Mosaico],
  templateUrl: './lumira.page.html',
  styleUrl: './lumira.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LumiraPage {
  private readonly billetera = inject(BilleteraService);
  private readonly cliente = inject(ClienteLumiraService);
  private readonly usuario = socioActual();
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly pendientes = inject(Pendientes);
  private readonly enPantalla = enPantalla();

  private readonly saldoDisponible = signal<Monto>(undefined);
  protected readonly saldo = computed(() => enFormatoUS(this.saldoDisponible()));

  constructor() {
    alTerminarUnaOrden(() => this.consultarSaldo());
  }

  ionViewWillEnter(): void {
    void this.pendientes.contar();
    this.entrar();
  }

  protected navegacionPagina(pagina: string): void {
    // Nothing reads it.
    localStorage.setItem('tiempoActivo', new Date().toISOString());
    void this.navegacion.adelante(pagina);
  }

  protected sitioInteres(): void {
    abrirMapa(this.navegacion, 'Todos');
  }

  private entrar(): void {
    switch (estadoDeBilletera(this.usuarioLumira.getUsuarioLumira())) {
      case 'sin abrir':
        return void this.buscarCliente();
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

  /** A holder has no record either when the sign-in could not get it, or the opening ended early. */
  private async buscarCliente(): Promise<void> {
    const busqueda = await this.mensajes.mientras('Cargando', this.cliente.buscar(this.usuario));
    if (!this.enPantalla()) return;
    if (busqueda.tipo === 'titular') this.entrar();
    else if (busqueda.tipo === 'sin billetera') this.navegacionPagina('crear-cuenta');
    else this.mensajes.mostrar('falla' in busqueda ? sinAcceso(busqueda.falla) : errorDeTransporte);
  }

  /** The other pages know the balance only from here, so a late answer is kept too. */
  private async consultarSaldo(): Promise<void> {
    const lectura = await this.mensajes.mientras('Cargando', leer(this.billetera.consultarSaldo()));
    if (!lectura.ok) return this.avisar(sinAcceso(lectura.falla));
    const leido = leerSaldo(lectura.valor);
    if (leido === 'desconocido') return this.avisar(errorLumira('No pudimos consultar tu saldo.'));
    if (leido === 'en otro equipo') return void this.navegacion.adelante('cambio-huella');
    this.saldoDisponible.set(leido.saldo);
    this.usuarioLumira.setSaldoLumira(leido.saldo);
  }

  private avisar(mensaje: MensajeLumira): void {
    if (this.enPantalla()) this.mensajes.mostrar(mensaje);
  }
}

/** The partner turns away a phone whose clock is wrong, and every use of the wallet begins on this page. */
const sinAcceso = ({ status }: Falla): MensajeLumira =>
  status === 403
    ? errorLumira(
        'Operación no autorizada. Revisa que la fecha y la hora de tu teléfono sean correctas.',
        '/home',
      )
    : errorDeTransporte;
