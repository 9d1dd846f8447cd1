/*
 * Loads the data-treatment terms, lets the newcomer tick each one and stores the answers in the
 * registration kept by registroModel. The page starts only if that registration already holds a
 * telefono. cargarTerminos keeps the list's container in tipoTerminos and its rows in the terminos
 * signal; confirmar joins the two again and goes on to ingresoclave.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { danosUnMomento, falloFinal } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import { Casilla } from '@app/components/casilla/casilla';
import { Acento } from '@app/directives/acento';
import { registroModel } from '@app/models/registro.model';
import { PublicosService, type EntradaLista } from '@app/services/public/publicos.service';
import { registroInterrumpido } from '../registro-interrumpido';

const cargandoTerminos = danosUnMomento('Cargando datos para realizar el registro.');

/** Where a newcomer consents to what the cooperative does with their data. */
@Component({
  selector: 'app-tratamientodatos',
  imports: [Casilla, IonButton, IonContent],
  templateUrl: './tratamientodatos.page.html',
  styleUrls: ['../../../../components/header/encabezado.css', './tratamientodatos.page.css'],
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TratamientodatosPage {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly publicos = inject(PublicosService);
  private readonly registro = inject(registroModel);
  private readonly consultas = new Consultas();
  /** The list as it came: the back end wants it back whole. */
  private tipoTerminos?: object | null;

  protected readonly nombreEntidad = inject(AppConfig).configuracion.Nombre;
  protected readonly terminos = signal<(EntradaLista & { checked: boolean })[]>([]);
  /**
   * The length is tested because every is true for an empty array: without it, confirmar would go
   * through before the terms had loaded.
   */
  protected readonly aceptados = computed(
    () => this.terminos().length > 0 && this.terminos().every(({ checked }) => checked),
  );

  constructor() {
    // telefono stands for the earlier steps having been done. Without it nothing is loaded, and
    // terminos stays empty, so aceptados stays false.
    if (this.registro.getObjRegistro()?.['telefono']) void this.cargarTerminos();
    else this.mensajes.mostrarMensaje(registroInterrumpido);
  }

  protected marcar(lugar: number, checked: boolean): void {
    // Builds a new array and a new object for the row at lugar, since a signal does not notify
    // when it is given the same reference. The other rows are kept as they are.
    this.terminos.update((terminos) =>
      terminos.map((termino, suyo) => (suyo === lugar ? { ...termino, checked } : termino)),
    );
  }

  protected confirmar(): void {
    if (!this.aceptados()) {
      this.mensajes.mostrarMensaje({
        Tipo: 'Error',
        Titulo: 'Lo sentimos',
        Mensaje: 'Debe aceptar las condiciones de la política de tratamiento de datos personales.',
      });
      return;
    }
    // resultado comes after the spread, so the ticked rows replace those that came with the
    // container. Spreading null or undefined adds nothing, which leaves an object with just
    // resultado.
    const resultadosList = { ...this.tipoTerminos, resultado: this.terminos() };
    // The earlier registration is spread first, so what the previous steps stored, telefono among
    // it, is kept.
    this.registro.setObjRegistro({ ...this.registro.getObjRegistro(), resultadosList });
    void this.navegacion.adelante('ingresoclave');
  }

  private async cargarTerminos(): Promise<void> {
    const lectura = await this.consultas.esperar(cargandoTerminos, this.leerAvisoYTerminos());
    const terminos = leerListado(lectura);
    // The page has no way back: without terms it would hold the newcomer for good.
    if (!terminos.ok) return void this.mensajes.mostrarMensaje(sinListaHacia('login', terminos));
    // A list without rows counts as a failure here, since aceptados could never become true.
    // Testing lectura.ok as well lets TypeScript read valor below.
    if (!lectura.ok || !terminos.lista.length)
      return void this.mensajes.mostrarMensaje(falloFinal());
    this.tipoTerminos = lectura.valor.resultadosList;
    // Each term starts unticked, whatever the answer says, because checked is written after the
    // spread.
    this.terminos.set(terminos.lista.map((termino) => ({ ...termino, checked: false })));
  }

  private async leerAvisoYTerminos() {
    // The second request goes out only when the first succeeds. A failed first reading is returned
    // in place of the list, so cargarTerminos handles both failures the same way.
    const aviso = await leer(this.publicos.listarAdmCoddesc('106', 'LISTAR'));
    return aviso.ok ? leer(this.publicos.listarAdmCoddesc('105', 'LISTAR_EXTERNO')) : aviso;
  }
}
