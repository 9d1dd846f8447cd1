/*
 * Takes the member from choosing a savings product to filing the application. Choosing a product
 * loads its Oferta through ListasVista; the computed solicitud then exists only while the offer,
 * the accepted terms and any card that is needed are all there. abrirProducto checks the member
 * and fetches the form of payment, which raises btnConfirmar; confirmarApertura asks for proof of
 * identity and files the application through Radicacion. Both presses share one Ocupado, which
 * keeps puedeSeguir false while it is active.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { ConfirmacionService } from '@app/commons/confirmacion/confirmacion.service';
import { enPesos } from '@app/commons/dinero/mostrar-monto';
import { diaIso } from '@app/commons/fecha';
import { alertaDeFalla, rechazado, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Ficha } from '@app/components/ficha/ficha';
import { Acento } from '@app/directives/acento';
import {
  problemasConElCodigo,
  solicitudRechazada,
} from '@app/components/radicacion/fin-radicacion';
import {
  AhorrovistaService,
  type OpcionTarjeta,
  type SolicitudVista,
} from '@app/services/solicitudes/ahorrovista.service';
import {
  SolicitudesService,
  type ProductoOfrecido,
} from '@app/services/solicitudes/solicitudes.service';
import { Averiguaciones } from '../comun/averiguaciones';
import { validandoSolicitante } from '../comun/mensajes';
import { piezasSolicitud, textoProducto } from '../comun/piezas';
import { Radicacion } from '@app/components/radicacion/radicacion';
import { ListasVista, type Oferta } from './listas';

/** The application for a savings account: one press has the member checked, the next files it. */
@Component({
  selector: 'app-ahorrovista',
  imports: [piezasSolicitud, Ficha],
  templateUrl: './ahorrovista.page.html',
  styleUrl: '../comun/formulario.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AhorrovistaPage {
  private readonly solicitudes = inject(SolicitudesService);
  private readonly ahorros = inject(AhorrovistaService);
  private readonly radicacion = inject(Radicacion);
  private readonly confirmacion = inject(ConfirmacionService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  private readonly averiguar = new Averiguaciones();
  private readonly ocupado = new Ocupado();
  /**
   * Taken once, as the page is created, so each solicitud built here carries the same start date.
   */
  private readonly fechaInicio = diaIso(new Date());
  /**
   * Filled in by abrirProducto and read by confirmarApertura. It can stay undefined even after a
   * good answer, when that answer carries no admSystemVariablesVO.
   */
  private formaPago?: string;

  protected readonly listas = new ListasVista();
  protected readonly textoProducto = textoProducto;
  protected readonly textoTarjeta = ({ name }: OpcionTarjeta) => name;
  protected readonly enPesos = enPesos;

  protected readonly tipoProducto = signal<ProductoOfrecido | undefined>(undefined);
  protected readonly oferta = signal<Oferta | undefined>(undefined);
  protected readonly tarjeta = signal<string | undefined>(undefined);
  /** The options are read anew with each product; the answer is known by its value. */
  protected readonly opCampTarjeta = computed(() =>
    this.listas.campos().find(({ value }) => value === this.tarjeta()),
  );
  protected readonly aceptaTYC = signal(false);
  /**
   * Turns true once abrirProducto has passed the validation and received the form of payment.
   */
  protected readonly btnConfirmar = signal(false);

  /** Absent until everything is answered. */
  private readonly solicitud = computed<SolicitudVista | undefined>(() => {
    const oferta = this.oferta();
    const tarjeta = this.tarjeta();
    // The card counts only when the offer asks for one: with conTarjeta false, an undefined
    // tarjeta still gives a complete application.
    if (!oferta || !this.aceptaTYC() || (oferta.conTarjeta && !tarjeta)) return undefined;
    const { producto, montos } = oferta;
    return { producto, montos, tarjeta, fechaInicio: this.fechaInicio };
  });
  protected readonly puedeSeguir = computed(
    () => !!this.solicitud() && !this.ocupado.activo() && !this.radicacion.activa(),
  );

  protected async elegirProducto(producto?: ProductoOfrecido): Promise<void> {
    this.tipoProducto.set(producto);
    // The old offer goes before the new one is asked for. Until the answer comes solicitud is
    // therefore undefined, and the terms of one product cannot be filed with another.
    this.oferta.set(undefined);
    if (!producto) return;
    // Tells whether the product asked about is still the chosen one. If the member picks A and
    // then B, the late answer for A finds B in tipoProducto and is dropped, so it cannot overwrite
    // B's offer.
    const vigente = () => this.tipoProducto() === producto;
    const oferta = await this.listas.oferta(producto, vigente);
    if (!vigente()) return;
    // Without an offer the product is deselected too. An offer that takes no card clears tarjeta,
    // so a card picked for an earlier product is not filed with this one.
    this.oferta.set(oferta);
    // Choosing it again asks again.
    if (!oferta) this.tipoProducto.set(undefined);
    else if (!oferta.conTarjeta) this.tarjeta.set(undefined);
  }

  protected abrirProducto(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Both requests share these two messages; only the first adds a carga, so the second is read
      // silently.
      const avisos = { negada: solicitudRechazada, fallida: alertaDeFalla };
      const validacion = await this.averiguar.pedir(
        this.solicitudes.validacionSolCredito(this.usuario),
        { carga: validandoSolicitante, ...avisos },
      );
      if (!validacion) return;
      // Only an explicit false stops here. An answer without objetoVO, or without
      // resultadoValidacion, goes on to the form of payment.
      if (validacion.objetoVO?.resultadoValidacion === false) {
        this.mensajes.mostrarMensaje(rechazado(validacion.objetoVO.mensajeNoVal ?? '', 'Alerta'));
        return;
      }
      const pago = await this.averiguar.pedir(this.solicitudes.getFormaPago(this.usuario), avisos);
      this.formaPago = pago?.admSystemVariablesVO?.valor;
      // pedir gives undefined on failure or refusal, having shown the message already, so the
      // button then stays off or is turned off again.
      this.btnConfirmar.set(!!pago);
    });
  }

  protected confirmarApertura(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Held from here on: what is filed is the application as it stood when the button was
      // pressed, not as it may be after the proof.
      const solicitud = this.solicitud();
      if (!solicitud) return;
      const confirmada = await this.confirmacion.pedirPrueba({
        titulo: 'Confirmar datos de Apertura',
        codMotivo: 'AV',
        salida: 'solicitudes',
        sinIntentos: problemasConElCodigo,
      });
      // Without a proof nothing is sent, and the answers on the form stay as they were.
      if (!confirmada) return;
      // What the proof returns is spread last, so it wins over a field of the same name in the
      // application.
      const datos = { ...solicitud, ...confirmada };
      await this.radicacion.radicar(
        unMomento('Estamos realizando la solicitud.'),
        this.ahorros.putConfirmacionApertura(this.usuario, datos, this.formaPago),
        { fallida: alertaDeFalla },
      );
    });
  }

  protected cancelar(): void {
    void this.navegacion.raiz('solicitudes');
  }
}
