/*
 * Enrols an account in two stages that share the signals of this page. First datosFormulario looks
 * up the holder of the typed document and keeps the result in titular. Then continuarConfirmar
 * picks one of that holder's products by line and number, turns away a repeated account, and sends
 * the new one as JSON to registrocuentaselimg. Nothing is saved here. The document types and the
 * introduction are asked for as soon as the page is made.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { cargandoInformacion } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerTexto } from '@app/commons/respuestas/textos';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { mascaraNumero } from '@app/components/campo-numero/mascara-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';
import { DocumentoPipe } from '@app/pipes/documento.pipe';
import {
  AdidentificationtypeService,
  type TipoIdentificacion,
} from '@app/services/cliente/adidentificationtype.service';
import { CommonsService } from '@app/services/commons/commons.service';
import type { ProductoDeSocio } from '@app/services/transferencias/cuentas';
import type { CuentaNueva } from '@app/services/transferencias/ibktrninscuentas.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentaRepetida, registroIncompleto, yaInscritas } from '../comun/ya-inscritas';
import { BusquedaTitular, type Titular } from './busqueda-titular';
import { elegirProducto, lineas, type Linea } from './elegir-producto';

const conPuntos = new DocumentoPipe();

/** Enrols an account of another member, who is found by document. */
@Component({
  selector: 'app-registrocuenta',
  imports: [
    DatosConfirmar,
    ElegirOpcion,
    Enviar,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    Mascara,
    Valor,
  ],
  templateUrl: './registrocuenta.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistrocuentaPage {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly documentos = inject(AdidentificationtypeService);
  private readonly textos = inject(CommonsService);
  private readonly consultas = new Consultas();
  /**
   * Made in a field because its own fields call inject, which works only while the page is being
   * built.
   */
  private readonly busqueda = new BusquedaTitular();
  private readonly usuario = socioActual();
  /**
   * Read once when the page is made; the numbers in it are trimmed, so what is looked up must be
   * trimmed too.
   */
  private readonly yaInscritas = yaInscritas('listaCuentasInternas');

  protected readonly ocupado = new Ocupado();
  /** HTML that the back end keeps. */
  protected readonly introduccion = signal('');

  protected readonly tiposDocumento = signal<TipoIdentificacion[]>([]);
  protected readonly tipoDocumento = signal<TipoIdentificacion | undefined>(undefined);
  protected readonly documento = signal('');
  protected readonly mascaraNumero = mascaraNumero;
  /**
   * Needs a type and at least one character, all capitals or digits: AB12 passes, while ab12, 12-3
   * and an empty field do not.
   */
  protected readonly documentoValido = computed(
    () => !!this.tipoDocumento() && /^[A-Z0-9]+$/.test(this.documento()),
  );
  protected readonly nombreDocumento = ({ name }: TipoIdentificacion) => name;

  /** Once found, it is their account that is enrolled. */
  protected readonly titular = signal<Titular | undefined>(undefined);
  /**
   * Computed even before anyone is found, hence the fallbacks to empty text.
   */
  protected readonly datosTitular = computed<[string, string][]>(() => [
    ['Tipo documento:', this.titular()?.tipo.name ?? ''],
    ['Número documento:', conPuntos.transform(this.titular()?.documento, 'cedula')],
    ['Titular de la cuenta:', this.titular()?.nombre ?? ''],
  ]);
  protected readonly lineas = lineas;
  protected readonly nombreLinea = ({ nombre }: Linea) => nombre;
  protected readonly linea = signal<Linea | undefined>(undefined);
  protected readonly numeroProducto = signal('');
  protected readonly apodo = signal('');

  constructor() {
    // Neither call waits for the other, so a slow introduction does not hold up the document
    // types.
    void this.listarTipodDoc();
    void this.leerIntroduccion();
  }

  protected datosFormulario(): Promise<void> {
    return this.ocupado.correr(async () => {
      const tipo = this.tipoDocumento();
      // Leaving here keeps the titular that was there before.
      if (!tipo || !this.documentoValido()) return;
      // A search that finds nobody sets undefined, which also clears a holder found earlier. The
      // reason has already been shown by buscar.
      this.titular.set(await this.busqueda.buscar(tipo, this.documento()));
    });
  }

  protected continuarConfirmar(titular: Titular): void {
    const linea = this.linea();
    // Stops without a message while the line, the number or the nickname is still missing.
    if (!linea || !this.numeroProducto() || !this.apodo()) return;
    const eleccion = elegirProducto(titular.productos, linea, this.numeroProducto());
    // The two shapes of the result are told apart by their key, so producto can be used in the
    // branches below.
    if ('falta' in eleccion) {
      this.mensajes.mostrarMensaje(registroIncompleto(eleccion.falta));
    } else if (this.yaInscritas.has(eleccion.producto.numeroProducto.trim())) {
      this.mensajes.mostrarMensaje(cuentaRepetida);
    } else {
      // The product that was found is passed on, not the typed number, so the account carries the
      // back end's own data.
      const cuenta = this.cuentaNueva(titular, eleccion.producto);
      void this.navegacion.adelante('registrocuentaselimg', {
        registrocuentaselimg: JSON.stringify(cuenta),
      });
    }
  }

  private cuentaNueva(
    { tipo, documento, nombre }: Titular,
    producto: ProductoDeSocio,
  ): CuentaNueva {
    // The number is sent as the back end gave it, blanks included: typing 4010 for a product kept
    // as '4010 ' sends '4010 '. Trimming is for comparing only. The product's own document and
    // type go before those that were searched for, which step in where the product has null or
    // undefined.
    return {
      cuentaOrigenId: producto.numeroProducto,
      identificacionDest: producto.identificacion ?? documento,
      nombreTitular: nombre,
      numCuentaDestAlias: this.apodo(),
      numeroCuentaDest: producto.numeroProducto,
      tipo: 'E',
      tipoR: 'Entidad',
      tipoIdentificacionDest: producto.tipoIdentificacion ?? tipo.adIdentificationtypeId,
      tipoProductoDest: producto.tipoLinea ?? '',
      tipoCuentaDest: '',
      tipoCuentaDestR: '',
      bancoIdDest: '',
    };
  }

  private async listarTipodDoc(): Promise<void> {
    // When no list comes back, tiposDocumento stays empty, and documentoValido stays false for
    // want of a type.
    const tipos = await this.consultas.listar(
      cargandoInformacion,
      this.documentos.listarTipoDocumentos(this.usuario),
      { omiteLaVacia: true, salida: 'home' },
    );
    // Nobody of that type can receive money here.
    if (tipos) this.tiposDocumento.set(tipos.filter(({ code }) => String(code) !== '3'));
  }

  private async leerIntroduccion(): Promise<void> {
    // Read without a loading message, since the form can be filled in without this text.
    const lectura = await this.consultas.leerEnSilencio(
      this.textos.ListarAdmTextoDetPublico(
        { pantalla: '/ibktrnInsCuentasInt', llave: 'REGIS-CUENTA-INT_ADI_INTRO' },
        this.usuario,
      ),
    );
    this.introduccion.set(leerTexto(lectura));
  }
}
