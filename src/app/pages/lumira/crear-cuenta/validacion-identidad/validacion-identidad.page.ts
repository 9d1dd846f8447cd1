import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { leerRegistro } from '@app/commons/navegacion/forma';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import {
  errorDeTransporte,
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { Camara } from '@app/plataforma/camara';
import {
  AperturaLumiraService,
  type DatosPersonales,
  type PruebaDeCelular,
} from '@app/services/lumira/apertura-lumira.service';
import { esExitosa } from '@app/services/lumira/respuesta-lumira';
import { sinPrueba, type CriterioLumira } from '../../comun/fin-lumira';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { PasosLumira } from '../../comun/pasos-lumira';
import { CelularProbado } from '../celular-probado';
import { aperturaIncompleta, depositoEnDuda } from '../mensajes';

const sinFotos = ['', '', ''];

const deposito: CriterioLumira<true> = {
  prueba: esExitosa,
  rechaza: (respuesta) =>
    !esExitosa(respuesta) && !!(respuesta.mensaje || respuesta.codigoRespuesta),
};

/** Opens a wallet for an applicant whose face is the one on their identity card. */
@Component({
  selector: 'app-validacion-identidad',
  imports: [HeaderLumiraComponent, IonButton, IonContent],
  templateUrl: './validacion-identidad.page.html',
  styleUrl: './validacion-identidad.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ValidacionIdentidadPage {
  private readonly apertura = inject(AperturaLumiraService);
  private readonly camara = inject(Camara);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly pasosLumira = inject(PasosLumira);
  private readonly usuario = socioActual();
  private readonly prueba = inject(CelularProbado).prueba;
  private readonly datos = leerRegistro<DatosPersonales>(parametro('datos'), {
    numeroDocumento: 'valor',
    fechaExpedicion: 'texto',
    fechaNacimiento: 'texto?',
  });

  protected readonly ocupado = new Ocupado();
  protected readonly pasos = [
    { nombre: 'Foto frontal de documento', muestra: 'frontal.JPG' },
    { nombre: 'Foto Posterior de documento', muestra: 'posterior.jpg' },
    { nombre: 'Foto Personal', muestra: 'selfie.png' },
  ];
  /** A data URL for each step; empty until its picture is taken. */
  protected readonly imagenesTemporales = signal(sinFotos);

  constructor() {
    if (!this.datos || !this.prueba) this.mensajes.mostrar(aperturaIncompleta('/home'));
  }

  protected async tomarFoto(ubicacion: number): Promise<void> {
    const foto = await this.camara.fotografiar();
    if (foto) this.imagenesTemporales.update((fotos) => fotos.with(ubicacion, foto));
  }

  protected verificarFotos(): Promise<void> {
    return this.ocupado.correr(async () => {
      const { datos, prueba } = this;
      if (!datos || !prueba) return;
      const [frente = '', , rostro = ''] = this.imagenesTemporales();
      const respuesta = await this.mensajes.consultar(
        'Estamos verificando las fotografías',
        this.apertura.verificarFotos(datos.numeroDocumento, frente, rostro),
      );
      if (!respuesta) return;
      this.imagenesTemporales.set(sinFotos);
      const fin =
        respuesta.data === 'true'
          ? await this.crearDeposito(datos, prueba)
          : errorLumira('Las fotos no coinciden. Vuelve a intentar');
      await this.mensajes.mostrar(fin, { cierre: 'tras leer' }).concluido;
    });
  }

  private async crearDeposito(
    datos: DatosPersonales,
    prueba: PruebaDeCelular,
  ): Promise<MensajeLumira> {
    const fin = await this.pasosLumira.ordenar(
      'Estamos realizando el registro. un momento por favor.',
      this.apertura.crearDepositoConFotos(datos, prueba),
      deposito,
      { cierre: 'nadie' },
    );
    if (fin.tipo !== 'hecha') {
      return sinPrueba(fin, {
        rechazada: ({ mensaje }) => ({ ...errorLumira(mensaje), Titulo: 'Hubo Problemas' }),
        desconocida: depositoEnDuda('/home'),
      });
    }
    if (!this.usuario.mobile) void this.actualizarCelular(prueba.celular);
    const Mensaje = 'Ya eres parte del equipo LUMIRA';
    return { Tipo: 'Crear', Ventana: 'Mensaje_confirma', Mensaje, Redireccionar: '/lumira' };
  }

  private async actualizarCelular(celular: string): Promise<void> {
    const lectura = await leer(this.apertura.actualizarCelular(this.usuario, celular));
    if (!lectura.ok) this.mensajes.mostrar(errorDeTransporte);
  }
}
