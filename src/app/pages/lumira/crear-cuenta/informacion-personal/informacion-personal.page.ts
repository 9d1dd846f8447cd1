import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { AppConfig } from '@app/commons/config/app-config';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoExpedicion } from '@app/components/campo-expedicion/campo-expedicion';
import { mascaraNumero } from '@app/components/campo-numero/mascara-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { Ojo } from '@app/components/ojo/ojo';
import { Enviar } from '@app/directives/enviar';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';
import { Navegador } from '@app/plataforma/navegador';
import type { DatosPersonales } from '@app/services/lumira/apertura-lumira.service';
import { Casilla } from '@app/components/casilla/casilla';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { leerCamino } from '../camino';
import { CelularProbado } from '../celular-probado';
import { aperturaIncompleta } from '../mensajes';
import {
  consentimientos,
  diaConocido,
  esCorreoDeBilletera,
  estanCompletos,
  faltaDeDocumento,
} from './formulario';
import { CreacionDeposito } from './modal-registro/creacion-deposito';

interface Opcion {
  nombre: string;
  valor: string;
}

const cedula: Opcion = { nombre: 'Cédula de Ciudadania', valor: 'C' };

/** The second page of a wallet's opening: who the applicant is, and what they consent to. */
@Component({
  selector: 'app-informacion-personal',
  imports: [
    CampoExpedicion,
    Casilla,
    ElegirOpcion,
    Enviar,
    FooterComponent,
    HeaderLumiraComponent,
    IonButton,
    IonContent,
    IonInput,
    Mascara,
    Ojo,
    Valor,
  ],
  templateUrl: './informacion-personal.page.html',
  styleUrl: './informacion-personal.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class InformacionPersonalPage {
  private readonly config = inject(AppConfig).configuracion;
  private readonly dialogos = inject(Dialogos);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly navegador = inject(Navegador);
  private readonly creacion = inject(CreacionDeposito);
  private readonly usuario = socioActual();
  private readonly prueba = inject(CelularProbado).prueba;
  private readonly ocupado = new Ocupado();
  protected readonly camino = leerCamino();

  protected readonly tiposDocumento = [cedula];
  protected readonly generos: Opcion[] = [
    { nombre: 'Masculino', valor: 'M' },
    { nombre: 'Femenino', valor: 'F' },
  ];
  protected readonly nombre = ({ nombre }: Opcion) => nombre;
  protected readonly sitio = new URL(this.config.UrlTivra).hostname;

  protected readonly mascaraNumero = mascaraNumero;
  protected readonly documentoFijo = !!this.usuario.identificacion;
  protected readonly numeroDocumento = signal(this.usuario.identificacion ?? '');
  protected readonly fechaExpedicion = signal(diaConocido(this.usuario.fechaExpedicion));
  protected readonly fechaNacimiento = signal(diaConocido(this.usuario.fechaNacimiento));
  protected readonly genero = signal<Opcion | undefined>(undefined);
  protected readonly email = signal(this.usuario.email ?? '');
  protected readonly password = signal('');
  protected readonly confirPassword = signal('');
  protected readonly claveOculta = signal(true);
  protected readonly consentimientos = consentimientos(this.config.Billetera).map((uno) => ({
    ...uno,
    dado: signal(false),
  }));

  /** The field that is being typed into, which does not complain meanwhile. */
  protected readonly enFoco = signal<'documento' | 'email' | undefined>(undefined);
  protected readonly faltaDocumento = computed(
    () =>
      this.enFoco() !== 'documento' &&
      this.numeroDocumento() &&
      faltaDeDocumento(this.numeroDocumento()),
  );
  protected readonly faltaEmail = computed(
    () => this.enFoco() !== 'email' && !!this.email() && !esCorreoDeBilletera(this.email()),
  );

  /** Absent until everything is filled in. */
  protected readonly datos = computed(() => {
    const dado = (numero: number) => this.consentimientos[numero - 1]!.dado();
    const claves = this.camino.crearCuenta ? [this.password(), this.confirPassword()] : [];
    const datos: DatosPersonales = {
      tipoDocumento: cedula.valor,
      numeroDocumento: this.numeroDocumento(),
      fechaExpedicion: this.fechaExpedicion(),
      fechaNacimiento: this.fechaNacimiento(),
      genero: this.genero()?.valor ?? '',
      email: this.email(),
      password: claves[0],
      check1: dado(1),
      check2: dado(2),
      check3: dado(3),
      check4: dado(4),
    };
    return estanCompletos(datos) && claves.every(({ length }) => length >= 6) ? datos : undefined;
  });

  constructor() {
    if (!this.prueba) this.mensajes.mostrar(aperturaIncompleta(this.camino.pathError));
  }

  protected crearCuentaLumira(): Promise<void> {
    return this.ocupado.correr(async () => {
      const datos = this.datos();
      if (!datos || !this.prueba) return;
      if (this.password() !== this.confirPassword()) {
        const Mensaje = 'Contraseñas no coinciden';
        return void this.mensajes.mostrar({ Tipo: 'Error', Titulo: 'Contraseña', Mensaje });
      }
      const fin = await this.presentModal(datos);
      if (fin.modo !== 'respondido') return;
      if (fin.respuesta) await this.creacion.crear({ ...this.camino, datos, prueba: this.prueba });
      else this.navegarPagina('home');
    });
  }

  protected navegarPagina(pagina: string): void {
    void this.navegacion.raiz(pagina);
  }

  protected abrirSitio(pagina: string): void {
    void this.navegador.abrir(this.config.UrlTivra + pagina);
  }

  private presentModal(datos: DatosPersonales) {
    return this.dialogos.abrir<boolean>(
      async () => (await import('./modal-registro/modal-registro.page')).ModalRegistroPage,
      {
        propiedades: { datos, nombre: this.usuario.nombres },
        nombre: 'Confirma tus Datos',
        clase: 'ventana-mensaje',
      },
    ).fin;
  }
}
