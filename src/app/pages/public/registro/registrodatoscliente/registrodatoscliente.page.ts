import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  signal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { danosUnMomento, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { esCelular, esDiaDeExpedicion } from '@app/commons/persona';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerListado } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { CampoExpedicion } from '@app/components/campo-expedicion/campo-expedicion';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderofflineComponent } from '@app/components/header/headeroffline.component';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { registroModel } from '@app/models/registro.model';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import { PublicosService } from '@app/services/public/publicos.service';
import { registroInterrumpido } from '../registro-interrumpido';
import { BusquedaSolicitante } from './busqueda-solicitante';
import {
  comoRegistro,
  datosAConfirmar,
  datosAVerificar,
  esCorreoDeRegistro,
  esNumeroDelTipo,
  estaCompleta,
  type DocumentoPresentado,
  type Solicitante,
} from './solicitante';

const completando = danosUnMomento('Estamos completando la información ingresada.');
const milisegundosCompletando = 2000;

/** Where a newcomer is found by their document, and confirms who they are. */
@Component({
  selector: 'app-registrodatoscliente',
  imports: [
    CampoExpedicion,
    CampoNumero,
    DatosConfirmar,
    ElegirOpcion,
    Enviar,
    HeaderofflineComponent,
    IonButton,
    IonContent,
    IonInput,
    Valor,
  ],
  templateUrl: './registrodatoscliente.page.html',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistrodatosclientePage {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly publicos = inject(PublicosService);
  private readonly registro = inject(registroModel);
  private readonly consultas = new Consultas();
  private readonly busqueda = new BusquedaSolicitante();

  protected readonly ocupado = new Ocupado();
  protected readonly nombreDelTipo = ({ name }: TipoIdentificacion) => name;
  protected readonly estaCompleta = estaCompleta;
  protected readonly datosAVerificar = datosAVerificar;
  protected readonly datosAConfirmar = datosAConfirmar;

  protected readonly celular = parametro('celular') ?? '';
  protected readonly tipos = signal<TipoIdentificacion[]>([]);
  protected readonly tiposSinLeer = signal(false);
  protected readonly tipoDocumento = signal<TipoIdentificacion | undefined>(undefined);
  protected readonly numeroDocumento = signal('');
  protected readonly fechaExpedicion = signal('');
  protected readonly faltaNumero = computed(() => {
    const tipo = this.tipoDocumento();
    return tipo && !esNumeroDelTipo(this.numeroDocumento(), tipo)
      ? 'Escribe el número como aparece en el documento, sin puntos ni espacios.'
      : '';
  });
  /** Absent until the first step is filled in. */
  protected readonly documento = computed<DocumentoPresentado | undefined>(() => {
    const tipo = this.tipoDocumento();
    const fechaExpedicion = this.fechaExpedicion();
    if (!tipo || this.faltaNumero() || !esDiaDeExpedicion(fechaExpedicion)) return undefined;
    return { celular: this.celular, tipo, numero: this.numeroDocumento(), fechaExpedicion };
  });

  protected readonly solicitante = signal<Solicitante | undefined>(undefined);
  protected readonly correoEscrito = signal('');
  protected readonly correoDejado = signal(false);
  /** A keyboard's suggestion ends in a blank. */
  protected readonly correo = computed(() => this.correoEscrito().trim());
  protected readonly faltaCorreo = computed(
    () => this.correoDejado() && !esCorreoDeRegistro(this.correo()),
  );
  protected readonly completo = computed(
    () => estaCompleta(this.solicitante()?.persona ?? {}) && esCorreoDeRegistro(this.correo()),
  );
  protected readonly confirmando = signal(false);

  constructor() {
    // This page lies beneath the later ones: when it goes, nobody may go on with what it gathered.
    inject(DestroyRef).onDestroy(() => this.registro.vaciarObjregistro());
    if (esCelular(this.celular)) void this.listarTipos();
    else this.mensajes.mostrarMensaje(registroInterrumpido);
  }

  protected seleccionDocumento(tipo: TipoIdentificacion | undefined): void {
    this.tipoDocumento.set(tipo);
    this.numeroDocumento.set('');
  }

  protected validarDocumento(): Promise<void> {
    return this.ocupado.correr(async () => {
      const documento = this.documento();
      const hallazgo =
        documento && (await this.consultas.buscar(validando, this.busqueda.buscar(documento)));
      if (!hallazgo) return;
      if (hallazgo.tipo === 'hallado') return this.solicitante.set(hallazgo.solicitante);
      if (hallazgo.tipo === 'ya registrado') this.tipoDocumento.set(undefined);
      this.mensajes.mostrarMensaje(hallazgo.aviso);
    });
  }

  protected completarDatos(): Promise<void> {
    return this.ocupado.correr(async () => {
      const pausa = new Promise((pasada) => setTimeout(pasada, milisegundosCompletando));
      await this.consultas.esperar(completando, pausa);
      this.confirmando.set(true);
    });
  }

  protected continuarRegistro(solicitante: Solicitante): void {
    this.registro.setObjRegistro(comoRegistro(solicitante, this.correo()));
    void this.navegacion.adelante('tratamientodatos');
  }

  protected editarRegistro(): void {
    this.confirmando.set(false);
  }

  protected cancelar(): void {
    void this.navegacion.raiz('login');
  }

  protected async listarTipos(): Promise<void> {
    this.tiposSinLeer.set(false);
    const listado = leerListado(
      await this.consultas.leerEnSilencio(this.publicos.listarTipoDocumentos_SinLogin()),
    );
    this.tiposSinLeer.set(!listado.ok || !listado.lista.length);
    if (listado.ok) this.tipos.set(listado.lista);
    else this.mensajes.mostrarMensaje(listado.aviso);
  }
}
