/*
 * Edits or removes one covered person, whose record arrives as cuentaConfiguracion. The record
 * itself is never changed: the typed alias and amount live in signals, and editado merges them
 * into a copy that is undefined while a field is wrong. Saving and removing both hand Ordenes a
 * function that makes the call and returns the closing message. That message passes through
 * conCuenta, because the group page cannot load its list without the account.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { Consola } from '@app/commons/consola/consola';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { DocumentoPipe } from '@app/pipes/documento.pipe';
import { MiCurrencyPipe } from '@app/pipes/mi-currency.pipe';
import { AdidentificationtypeService } from '@app/services/cliente/adidentificationtype.service';
import { GrupoAmparadosService, type Amparado } from '@app/services/grupo-amparados.service';
import { conCuenta, recibido, type CuentaDelGrupo } from '../comun/grupo';
import { contarActualizacion, contarEliminacion } from './fin-edicion';

/**
 * The group page adds numeroProducto before it navigates here, and conCuenta needs it for the way
 * back.
 */
type DelGrupo = Amparado & CuentaDelGrupo;

/** Changes a covered person's alias and amount, or takes them out of the group. */
@Component({
  selector: 'app-edicion-amparados',
  imports: [
    CampoMonto,
    DocumentoPipe,
    Enviar,
    Ficha,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    MiCurrencyPipe,
    Valor,
  ],
  templateUrl: './edicion-amparados.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EdicionAmparadosPage {
  private readonly servicio = inject(GrupoAmparadosService);
  private readonly listas = inject(AdidentificationtypeService);
  private readonly mensajes = inject(MensajeService);
  private readonly dialogos = inject(Dialogos);
  private readonly consola = inject(Consola);
  private readonly consultas = new Consultas();
  /**
   * Wraps a whole removal, question included, since Ordenes comes in only after the member has
   * said yes.
   */
  private readonly ocupado = new Ocupado();
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  protected readonly amparado = recibido<DelGrupo>('cuentaConfiguracion', {
    ibktrnInsCuentasAmparadasId: 'valor',
    montoUsado: 'valor?',
  });
  /** The type's key, until the back end has told its name. */
  protected readonly tipoDocumento = signal(
    String(this.amparado?.tipoIdentificacionAmparado ?? ''),
  );
  protected readonly alias = signal(this.amparado?.nomAmparadoAlias ?? '');
  /** Left empty, the amount stays as it is. */
  protected readonly nuevoSaldo = signal('');
  /** Absent while a field breaks its rule. */
  protected readonly editado = computed((): DelGrupo | undefined => {
    const [nomAmparadoAlias, tecleado] = [this.alias(), this.nuevoSaldo()];
    const nuevo = montoAEnviar(tecleado);
    // An empty amount is allowed, but one that was typed and that montoAEnviar cannot turn into a
    // value blocks saving. An empty alias blocks it as well.
    if (!this.amparado || !nomAmparadoAlias || (tecleado && !nuevo)) return undefined;
    // The identifiers go back to the service as they came. With an assigned amount of 500 and no
    // new one, ?? keeps 500.
    return {
      ...this.amparado,
      nomAmparadoAlias,
      montoAsignado: nuevo ?? this.amparado.montoAsignado,
    };
  });

  /**
   * The reading is not awaited, so the page can show the type's key at once and swap in the name
   * later.
   */
  constructor() {
    if (this.amparado) void this.listarTipoIdentificacion(this.amparado);
  }

  protected async continuarConfirmar(): Promise<void> {
    // Taken once, before any waiting, so the record that is sent and the account in the closing
    // message stay the same even if a field changes meanwhile.
    const editado = this.editado();
    if (!editado) return;
    await this.ordenes.ordenar(validando, async () => {
      // A failed call comes back as a reading with ok false instead of an exception. It is logged,
      // and still reaches contarActualizacion to become a message.
      const lectura = await leer(this.servicio.actualizarAmparado(this.usuario, editado));
      if (!lectura.ok) this.consola.Error('Hubo un error al actualizar : ', lectura.falla);
      return conCuenta(contarActualizacion(lectura), editado);
    });
  }

  /** Waits for the answer: a list that is read meanwhile may still show who was removed. */
  protected eliminar(amparado: DelGrupo): Promise<void> {
    // The question lies inside the run as well, so the run ends only when the member declines or
    // the order is over.
    return this.ocupado.correr(async () => {
      if (!(await this.dialogos.preguntar('¿Estas seguro que deseas eliminar?'))) return;
      await this.ordenes.ordenar(validando, async () => {
        // Sends the record it was given and not editado, so an empty alias or a half-typed amount
        // does not stand in the way of a removal.
        const lectura = await leer(this.servicio.eliminarAmparado(this.usuario, amparado));
        if (!lectura.ok) this.consola.Error('Hubo un error al eliminar : ', lectura.falla);
        return conCuenta(contarEliminacion(lectura), amparado);
      });
    });
  }

  private async listarTipoIdentificacion({ tipoIdentificacionAmparado }: Amparado): Promise<void> {
    const lectura = await this.consultas.leerEnSilencio(
      this.listas.listarTipoDocumentosEdicion(this.usuario, tipoIdentificacionAmparado),
    );
    if (lectura.ok) {
      // An answer without a name leaves the current text alone: a key shown as '4' stays '4'.
      this.tipoDocumento.update((llave) => lectura.valor?.objetoVO?.name ?? llave);
    } else {
      // Unlike a missing name, a failed reading is told to the member in a message that leads to
      // home.
      this.consola.Error('Hubo un error al traer las cuentas : ', lectura.falla);
      const Datos = 'No fue posible cargar la información.';
      this.mensajes.mostrarMensaje(errorHacia('home', { Datos, Error: lectura.falla }));
    }
  }
}
