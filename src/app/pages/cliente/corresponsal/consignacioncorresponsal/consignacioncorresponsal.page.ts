/*
 * Leads an agent through a cash deposit: find the member, enter amount and depositor, get the fee
 * quoted, confirm. The `etapa` signal holds the current step together with the data gathered so
 * far, and each step hands its result to the next. Searches and quotes run under `ocupado`, the
 * payment itself under `Ordenes`, and `enEspera` joins both. After the order, its verdict decides
 * the closing message, and only a payment that was made sends text messages.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import {
  cargandoInformacion,
  esperaUnMomento,
  rechazado,
} from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { Cotizador } from '@app/commons/ordenes/cotizador';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { ElegirMonto } from '@app/components/campo-monto/elegir-monto';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import {
  AdidentificationtypeService,
  type TipoIdentificacion,
} from '@app/services/cliente/adidentificationtype.service';
import { GirosService } from '@app/services/cliente/giros.service';
import { TransaccionService } from '@app/services/transacciones/transaccion.service';
import { cotizando, haciaElPunto, inicioDelPunto, Punto, resumen } from '../comun/punto';
import { BusquedaTitular } from './busqueda-titular';
import {
  avisosDeCarga,
  cargaHecha,
  datosDeLaCarga,
  datosDelDepositante,
  datosDelRecibo,
  datosDelTitular,
  type Carga,
  type Titular,
} from './carga';
import { FormularioBusqueda, FormularioCarga } from './formulario-carga';

const consignando = esperaUnMomento(
  'En este momento estamos procesando tu solicitud. Un momento por favor.',
);
/**
 * Kept as text because `code` is converted with `String` before the comparison, so a numeric code
 * matches too.
 */
const codigosOfrecidos = ['1', '3'];

/**
 * Only the confirmation step has a `carga`, so the type itself keeps an unquoted payment from
 * being confirmed.
 */
type Etapa =
  | { nombre: 'busqueda' }
  | { nombre: 'monto' | 'depositante'; titular: Titular }
  | { nombre: 'confirmacion'; titular: Titular; carga: Carga };

/** An agent takes cash at the counter and pays it into a member's deposit. */
@Component({
  selector: 'app-consignacioncorresponsal',
  imports: [CampoNumero, ElegirMonto, ElegirOpcion, Ficha, HeaderComponent, IonButton, IonContent],
  templateUrl: './consignacioncorresponsal.page.html',
  styleUrl: './consignacioncorresponsal.page.css',
  host: { class: 'acento-punto' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConsignacioncorresponsalPage {
  private readonly mensajes = inject(MensajeService);
  private readonly listas = inject(AdidentificationtypeService);
  private readonly giros = inject(GirosService);
  private readonly transacciones = inject(TransaccionService);
  private readonly ordenes = inject(Ordenes);
  private readonly consultas = new Consultas();
  private readonly cotizador = new Cotizador();
  /**
   * Created in a field initializer because its own fields call `inject`; the same goes for
   * `punto`.
   */
  private readonly titulares = new BusquedaTitular();
  private readonly ocupado = new Ocupado();
  /**
   * Holds the full list; the agent is offered only part of it, through `tiposOfrecidos`.
   */
  private readonly tipos = signal<TipoIdentificacion[]>([]);

  protected readonly punto = new Punto();
  /**
   * True while a search, a quote or an order is running.
   */
  protected readonly enEspera = computed(() => this.ocupado.activo() || this.ordenes.activo());
  protected readonly etapa = signal<Etapa>({ nombre: 'busqueda' });
  /**
   * The signal holds the whole form object, so a form is cleared by putting a new one in its
   * place.
   */
  protected readonly busqueda = signal(new FormularioBusqueda('celular'));
  protected readonly form = signal(new FormularioCarga());
  /**
   * Empty until the list has arrived. A search by mobile number uses the unfiltered `tipos`, so a
   * member whose type is not offered here still gets its name shown.
   */
  protected readonly tiposOfrecidos = computed(() =>
    this.tipos().filter(({ code }) => codigosOfrecidos.includes(String(code))),
  );
  protected readonly nombreDelTipo = ({ name }: TipoIdentificacion) => name;
  /**
   * A template reaches only members of its class, so the row builders are exposed here.
   */
  protected readonly filas = { datosDelTitular, datosDeLaCarga, datosDelDepositante };

  constructor() {
    void this.listarTipodDoc();
  }

  /**
   * Choosing the mode already in use keeps what was typed; changing it starts with an empty form.
   */
  protected selBusqueda(por: FormularioBusqueda['por']): void {
    if (por !== this.busqueda().por) this.busqueda.set(new FormularioBusqueda(por));
  }

  protected consultar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const { por, celular, tipo, documento } = this.busqueda();
      // The `!` on `tipo` presumes that the form was valid, since a search by document needs a
      // type.
      const hallazgo = await this.consultas.buscar(
        cargandoInformacion,
        por === 'celular'
          ? this.titulares.consultarCelular(celular(), this.tipos())
          : this.titulares.consultarIdentificacion(tipo()!, documento().trim()),
      );
      // With no result at all, neither branch runs and the agent stays at the search.
      if (hallazgo?.ok) this.etapa.set({ nombre: 'monto', titular: hallazgo.titular });
      else if (hallazgo) this.mensajes.mostrarMensaje(hallazgo.aviso);
    });
  }

  /** Starts over, for another member. */
  protected editarDatos(): void {
    // Both forms are replaced, so neither the amount nor the depositor carries over to the next
    // member.
    this.busqueda.set(new FormularioBusqueda('celular'));
    this.form.set(new FormularioCarga());
    this.etapa.set({ nombre: 'busqueda' });
  }

  /**
   * The fee depends on the amount and on `titular.pagador`, not on the person who brings the cash.
   */
  protected consultarTarifaACliente(titular: Titular): Promise<void> {
    return this.ocupado.correr(async () => {
      // Both are undefined while the form is incomplete, so this must be called only once they are
      // filled in.
      const monto = this.form().monto()!;
      const depositante = this.form().depositante()!;
      const comision = await this.cotizador.cotizar(
        this.giros.consultar_TarfiaACliente(monto, titular.pagador, this.punto.agente),
        cotizando,
      );
      // Without a quote the step does not change and the typed data stay in place.
      if (!comision) return;
      const carga = { titular, depositante, monto, comision };
      // From here on the payment is read from `carga`: later changes to the form cannot alter what
      // was quoted.
      this.etapa.set({ nombre: 'confirmacion', titular, carga });
    });
  }

  /**
   * The order is passed as a function, so `Ordenes` decides when it starts.
   */
  protected confirmar(carga: Carga): Promise<void> {
    return this.ordenes.ordenar(consignando, () => this.consignar(carga), { cierre: 'nadie' });
  }

  private async listarTipodDoc(): Promise<void> {
    const tipos = await this.consultas.listar(
      cargandoInformacion,
      this.listas.listarTipoDocumentos_SinLogin(),
      { salida: inicioDelPunto },
    );
    // If nothing came back the list stays empty.
    if (tipos) this.tipos.set(tipos);
  }

  private async consignar(carga: Carga): Promise<Mensaje> {
    const { titular, depositante, monto } = carga;
    const { agente, config } = this.punto;
    // The member's document goes in under the plain field names and the depositor's under
    // `identDepositante`. `documento` is spread after `deposito`, so it wins if they share a
    // field.
    const lectura = await leer(
      this.transacciones.consignacionEfectivoCorresponsal(agente, {
        ...titular.deposito,
        ...titular.documento,
        monto,
        identDepositante: depositante.documento,
        celularDepositante: depositante.celular,
      }),
    );
    const veredicto = juzgarOrden(lectura, cargaHecha);
    // Taken once, after the answer, so that the text messages and the receipt show the same time.
    const ahora = new Date();
    if (veredicto.tipo === 'hecha') {
      // An answer that omits the charges gives `{}`, and the messages then tell the quoted
      // figures.
      for (const aviso of avisosDeCarga(carga, veredicto.prueba.objetoVO ?? {}, ahora)) {
        // Not awaited: a message that cannot be sent neither delays nor changes the result shown
        // to the agent.
        this.punto.avisar(...aviso);
      }
    }
    return contarFin(veredicto, {
      pagina: inicioDelPunto,
      // Receives the answer that `cargaHecha` returned as proof, so an operation number is
      // present.
      hecha: ({ numeroOperacion }) => ({
        Titulo: '¡Transacción Exitosa!',
        Mensaje: `Código Transacción: ${numeroOperacion}.`,
        Lista: resumen('Resumen de la transacción', [
          ['Entidad: ', config.Nombre],
          ...datosDelRecibo(carga, ahora),
          ['Origen: ', config.OrigenOperacionCorresponsal],
        ]),
      }),
      desconocida: this.punto.sinRespuesta('la carga se realizó'),
      salida: inicioDelPunto,
      // A refusal ends the operation: the message leads back to the start as the new root, not to
      // the form.
      rechazada: (texto) => haciaElPunto(rechazado(texto, 'Alerta')),
    });
  }
}
