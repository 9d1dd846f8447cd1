/*
 * Enrols an account in another bank from what the member types, without looking it up. Three lists
 * are loaded first, for the banks, the account types and the document types. The signals of the
 * form feed cuenta, which is undefined until they are all filled in. The first press of
 * continuarConfirmar locks the form for a last look, and a later one checks for a repeated account
 * and sends the new one as JSON to registrocuentaselimg. Nothing is saved here.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  signal,
  type WritableSignal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import type { Observable } from 'rxjs';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import {
  leerListado,
  sinListaHacia,
  type ConLista,
  type SinLista,
} from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { mascaraNumero } from '@app/components/campo-numero/mascara-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { EnterOculta } from '@app/directives/enter-oculta';
import { Enviar } from '@app/directives/enviar';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';
import {
  AdidentificationtypeService,
  type TipoIdentificacion,
} from '@app/services/cliente/adidentificationtype.service';
import { AdmbancoService, type Banco } from '@app/services/transferencias/admbanco.service';
import { AdreflistService, type TipoCuenta } from '@app/services/transferencias/adreflist.service';
import type { CuentaNueva } from '@app/services/transferencias/ibktrninscuentas.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentaRepetida, yaInscritas } from '../comun/ya-inscritas';

/** Milliseconds in which a second tap belongs to the first. */
const dobleToque = 500;

/** Enrols an account in another bank, which nobody here can look up. */
@Component({
  selector: 'app-registrocuentaexterna',
  imports: [
    ElegirOpcion,
    EnterOculta,
    Enviar,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    Mascara,
    Valor,
  ],
  templateUrl: './registrocuentaexterna.page.html',
  // The locked fields are there to be looked over.
  styles: 'ion-input.input-disabled { opacity: 0.75; }',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistrocuentaexternaPage {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly entidades = inject(AdmbancoService);
  private readonly referencias = inject(AdreflistService);
  private readonly documentos = inject(AdidentificationtypeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  /**
   * Read once when the page is made, from the list that the external accounts page hands over. The
   * numbers are trimmed.
   */
  private readonly yaInscritas = yaInscritas('listaCuentasExternas');

  protected readonly bancos = signal<Banco[]>([]);
  protected readonly tiposCuenta = signal<TipoCuenta[]>([]);
  protected readonly tiposDocumento = signal<TipoIdentificacion[]>([]);
  /**
   * An undefined description becomes empty text, so the name is then followed by a bare dash.
   */
  protected readonly nombreDocumento = ({ name, description = '' }: TipoIdentificacion) =>
    `${name} - ${description}`;
  protected readonly nombreBanco = ({ codigo, nombre }: Banco) => `${codigo} - ${nombre}`;
  protected readonly nombreTipoCuenta = ({ name }: TipoCuenta) => name;

  protected readonly tipoDocumento = signal<TipoIdentificacion | undefined>(undefined);
  protected readonly documento = signal('');
  protected readonly mascaraNumero = mascaraNumero;
  protected readonly titular = signal('');
  protected readonly banco = signal<Banco | undefined>(undefined);
  protected readonly tipoCuenta = signal<TipoCuenta | undefined>(undefined);
  protected readonly numeroCuenta = signal('');
  protected readonly alias = signal('');
  /** Absent until everything is filled in. */
  protected readonly cuenta = computed<CuentaNueva | undefined>(() => {
    // A computed follows just the signals it read in its last run. Leaving early is fine, because
    // nothing unread can change the result until one of those that were read does.
    const tipoDocumento = this.tipoDocumento();
    const banco = this.banco();
    const tipoCuenta = this.tipoCuenta();
    if (!tipoDocumento || !banco || !tipoCuenta) return undefined;
    // At least one digit and nothing else: 12345 passes, while AB123 and an empty field leave the
    // account undefined.
    if (!/^\d+$/.test(this.documento())) return undefined;
    if (!this.titular() || !this.numeroCuenta() || !this.alias()) return undefined;
    // The bank, account type and document type are sent by their identifiers, not by the texts
    // shown in the lists. tipoCuentaDestR takes the description that goes with the account type.
    return {
      bancoIdDest: banco.admBancoId,
      identificacionDest: this.documento(),
      nombreTitular: this.titular(),
      numCuentaDestAlias: this.alias(),
      numeroCuentaDest: this.numeroCuenta(),
      tipo: 'O',
      tipoR: 'Otra entidad',
      tipoCuentaDest: tipoCuenta.value,
      tipoCuentaDestR: tipoCuenta.description,
      tipoIdentificacionDest: tipoDocumento.code,
      tipoProductoDest: '',
      cuentaOrigenId: '',
    };
  });

  /** From the first press on the form can only be looked over. */
  protected readonly bloqueado = signal(false);
  /** For a moment after it, so that a double tap does not skip the look. */
  protected readonly ocupado = new Ocupado();

  constructor() {
    // A constructor can't wait, so the page is there before its lists are, and they start out
    // empty.
    void this.cargarListas();
  }

  protected continuarConfirmar(): void {
    const cuenta = this.cuenta();
    // While ocupado is active a press is dropped without a word. With a first press at 0 ms, one
    // at 200 ms does nothing and one at 700 ms goes on.
    if (!cuenta || this.ocupado.activo()) return;
    if (!this.bloqueado()) {
      // Locking comes before the wait starts, so the next press that gets through takes one of the
      // branches below. No method here unlocks the form again.
      this.bloqueado.set(true);
      // The promise does no work; it just keeps ocupado active until the timer ends.
      void this.ocupado.correr(() => new Promise((seguir) => setTimeout(seguir, dobleToque)));
    } else if (this.yaInscritas.has(cuenta.numeroCuentaDest.trim())) {
      // The spread copies the shared message, so the page to go to is added here without changing
      // it for registrocuenta, which stays on its form.
      this.mensajes.mostrarMensaje({
        ...cuentaRepetida,
        MetodoNavegacion: 'root',
        NavegarPagina: 'cuentaexterna',
      });
    } else {
      void this.navegacion.adelante('registrocuentaselimg', {
        registrocuentaselimg: JSON.stringify(cuenta),
      });
    }
  }

  private async cargarListas(): Promise<void> {
    // pedirListas gives undefined when all went well, so any value here is the reason why a list
    // is missing, and its message leads to gestionarcuenta.
    const sinLista = await this.consultas.esperar(validando, this.pedirListas());
    if (sinLista) this.mensajes.mostrarMensaje(sinListaHacia('gestionarcuenta', sinLista));
  }

  /** One after the other, up to the first that fails. */
  private async pedirListas(): Promise<SinLista | undefined> {
    // llenar gives undefined on success, and ?? then goes on to the next call. If the account
    // types fail, the document types are not asked for, while the banks already loaded stay in
    // their signal.
    return (
      (await llenar(this.bancos, this.entidades.listarEntidades(this.usuario))) ??
      (await llenar(this.tiposCuenta, this.referencias.listarTipoC(this.usuario))) ??
      (await llenar(this.tiposDocumento, this.documentos.listarTipoDocumentos(this.usuario)))
    );
  }
}

/**
 * Fills one signal from one call and returns the reason if it can't. The type parameter ties the
 * signal to the list, so banks can't end up among the account types.
 */
async function llenar<Opcion>(
  opciones: WritableSignal<Opcion[]>,
  llamada: Observable<ConLista<Opcion>>,
): Promise<SinLista | undefined> {
  const listado = leerListado(await leer(llamada), { omiteLaVacia: true });
  // The signal is left as it was when there is no list.
  if (!listado.ok) return listado;
  opciones.set(listado.lista);
  return undefined;
}
