import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { star } from 'ionicons/icons';
import { fechaDax, leerDia } from '@app/commons/fecha';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { CampoExpedicion } from '@app/components/campo-expedicion/campo-expedicion';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { CotizacionGiro, GiroAnterior } from '@app/services/cliente/giros.service';
import { Punto } from '../comun/punto';
import { ConsultasGiro, type Apertura } from './consultas-giro';
import { EnvioGiro } from './envio-giro';
import { FormularioGiro } from './formulario-giro';
import {
  comoBeneficiario,
  comoOrdenante,
  datosDeCobros,
  datosDelDocumento,
  datosDelPunto,
  fichasDelEnvio,
  type Giro,
} from './giro';
import {
  beneficiarioNoVigente,
  enListas,
  ordenanteNoVigente,
  otraFecha,
  sinCupo,
  verificando,
} from './mensajes';
import { Verificacion, type Dictamen } from './verificacion';

const titulos = {
  punto: 'Datos Tivra punto',
  monto: 'Envío Giro',
  cobros: 'Cobros adicionales del Giro',
  ordenante: 'Quien envía la plata',
  revision: 'Quien envía la plata',
  historial: 'Historial envío de giros',
  beneficiario: 'Ingresar datos',
  confirmacion: 'Datos del envío',
};
type Paso = keyof typeof titulos;

/** An agent sends a money order for somebody who has come to the point with cash. */
@Component({
  selector: 'app-ordengiro',
  imports: [
    CampoExpedicion,
    CampoMonto,
    CampoNumero,
    DatosConfirmar,
    ElegirOpcion,
    Ficha,
    HeaderComponent,
    IonButton,
    IonContent,
    IonIcon,
  ],
  templateUrl: './ordengiro.page.html',
  styleUrl: './ordengiro.page.css',
  host: { class: 'acento-punto' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class OrdengiroPage {
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly consultasGiro = new ConsultasGiro();
  private readonly verificacion = new Verificacion();
  private readonly ocupado = new Ocupado();
  private ordenante?: Giro['ordenante'];
  private fechasFallidas = 0;

  protected readonly punto = new Punto();
  protected readonly envio = new EnvioGiro();
  protected readonly form = new FormularioGiro();
  protected readonly enEspera = computed(() => this.ocupado.activo() || this.envio.activo());
  protected readonly paso = signal<Paso>('punto');
  protected readonly titulo = computed(() => titulos[this.paso()]);
  protected readonly apertura = signal<Apertura | undefined>(undefined);
  protected readonly cotizacion = signal<CotizacionGiro | undefined>(undefined);
  protected readonly historialGiros = signal<GiroAnterior[]>([]);
  protected readonly giro = signal<Giro | undefined>(undefined);

  protected readonly estrella = star;
  protected readonly nombreDelTipo = ({ name }: TipoIdentificacion) => name;
  protected readonly filas = { datosDelPunto, datosDeCobros, datosDelDocumento, fichasDelEnvio };

  constructor() {
    void this.consultasGiro.abrir().then((apertura) => this.apertura.set(apertura));
  }

  protected cotizar(monto: string): Promise<void> {
    return this.ocupado.correr(async () => {
      const cabe = Number(monto) <= Number(this.apertura()?.cupo.cupoDisponible);
      if (!cabe) return this.volverA('monto', sinCupo);
      this.cotizacion.set(await this.consultasGiro.cotizar(monto));
      if (this.cotizacion()) this.paso.set('cobros');
    });
  }

  protected verificarOrdenante(): Promise<void> {
    return this.ocupado.correr(async () => {
      const documento = this.form.documentoOrdenante()!;
      const expedicion = fechaDax(leerDia(documento.expedicion));
      const dictamen = await this.verificar(documento.numero, expedicion);
      if (!dictamen) return;
      if (dictamen.tipo !== 'habilitada') {
        return this.detener(dictamen, 'ordenante', ordenanteNoVigente);
      }
      const ordenante = comoOrdenante(documento, dictamen.identidad);
      const anteriores = await this.consultasGiro.historicoGiros(ordenante);
      if (!anteriores) return;
      this.ordenante = ordenante;
      this.historialGiros.set(anteriores);
      this.paso.set('historial');
    });
  }

  /** Somebody to whom the sender has sent money before, or nobody yet. */
  protected elegirBeneficiario(anterior?: GiroAnterior): void {
    this.form.celularOrdenante.set(anterior?.numeroCelularOrdenante ?? '');
    this.form.documentoBeneficiario.set(anterior?.documentoBeneficiario ?? '');
    this.paso.set('beneficiario');
  }

  protected verificarBeneficiario(): Promise<void> {
    return this.ocupado.correr(async () => {
      const { celular, documento } = this.form.destino()!;
      const dictamen = await this.verificar(documento);
      if (!dictamen) return;
      if (dictamen.tipo !== 'habilitada') {
        return this.detener(dictamen, 'beneficiario', beneficiarioNoVigente);
      }
      this.giro.set({
        ordenante: { ...this.ordenante!, numero_celular_ordenante: celular },
        beneficiario: comoBeneficiario(documento, dictamen.identidad),
        cotizacion: this.cotizacion()!,
      });
      this.paso.set('confirmacion');
    });
  }

  private verificar(documento: string, expedicion?: string): Promise<Dictamen | undefined> {
    return this.consultas.buscar(verificando, this.verificacion.verificar(documento, expedicion));
  }

  /** Back to the step at which the person's data were typed, or to the start. */
  private detener(
    dictamen: Exclude<Dictamen, { tipo: 'habilitada' }>,
    paso: Paso,
    noVigente: Mensaje,
  ): void {
    switch (dictamen.tipo) {
      case 'en listas':
        this.fechasFallidas = 0;
        return this.volverA('punto', enListas);
      case 'otra fecha':
        return this.volverA(paso, otraFecha(++this.fechasFallidas));
      case 'no vigente':
        return this.volverA(paso, noVigente);
      case 'sin verificar':
        return this.volverA(paso, dictamen.aviso);
    }
  }

  private volverA(paso: Paso, porQue: Mensaje): void {
    this.paso.set(paso);
    this.mensajes.mostrarMensaje(porQue);
  }
}
