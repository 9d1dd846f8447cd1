/*
 * Keeps the answers of the form in signals and derives from them one complete application, or none
 * while something is lacking. Choosing a product also fetches its configuration, which decides
 * whether automatic renewal is offered. Going on follows a fixed order: take the application as it
 * stands, ask for proof of identity, have the back end validate the member, and hand everything to
 * the confirmation page.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { ConfirmacionService } from '@app/commons/confirmacion/confirmacion.service';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Entrega } from '@app/commons/navegacion/entrega';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { Acento } from '@app/directives/acento';
import type { Producto } from '@app/services/cliente/producto.service';
import type { SolicitudContractual } from '@app/services/solicitudes/solicitudahorrocontractual.service';
import {
  SolicitudesService,
  type Periodicidad,
  type ProductoOfrecido,
} from '@app/services/solicitudes/solicitudes.service';
import { Averiguaciones } from '../comun/averiguaciones';
import { CampoPlazo } from '../comun/campo-plazo';
import { Casilla } from '@app/components/casilla/casilla';
import { errorHaciaSolicitudes, sinConfiguracion, validandoSolicitante } from '../comun/mensajes';
import { piezasSolicitud, textoPeriodicidad, textoProducto } from '../comun/piezas';
import { problemasConElCodigo } from '@app/components/radicacion/fin-radicacion';
import { Radicacion } from '@app/components/radicacion/radicacion';
import { ListasContractual } from './listas';
import { alertaDeFalla } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';

/**
 * Serves both ways in which the validation can say no: a refused answer, and an accepted one whose
 * result is false.
 */
const noValidado = errorHaciaSolicitudes({
  Mensaje: 'Hubo un error al momento de validar los datos de usuario.',
});

/** Gathers an application for contractual savings, has it confirmed, and hands it on to be filed. */
@Component({
  selector: 'app-soliahorrocontraactual',
  imports: [piezasSolicitud, CampoMonto, CampoPlazo, Casilla],
  templateUrl: './soliahorrocontraactual.page.html',
  styleUrl: '../comun/formulario.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SoliahorrocontraactualPage {
  private readonly solicitudes = inject(SolicitudesService);
  private readonly radicacion = inject(Radicacion);
  private readonly confirmacion = inject(ConfirmacionService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly entrega = inject(Entrega);
  private readonly usuario = socioActual();
  private readonly averiguar = new Averiguaciones();
  /**
   * `abrirProducto` runs inside it and `puedeSeguir` reads it, so the way on is closed while an
   * application is being handed over.
   */
  private readonly ocupado = new Ocupado();

  protected readonly titulo = 'AHORRO PROGRAMADO';
  /**
   * Built in a field initialiser because its own fields call `inject`, which needs the injection
   * context of this page.
   */
  protected readonly listas = new ListasContractual();
  protected readonly textoProducto = textoProducto;
  protected readonly textoPeriodicidad = textoPeriodicidad;
  protected readonly textoCuenta = ({ nombreLinea, numeroProducto }: Producto) =>
    `${nombreLinea} - ${numeroProducto}`;

  protected readonly productoLinea = signal<ProductoOfrecido | undefined>(undefined);
  /** Until the answer, a renewal that is ticked may be that of the product before. */
  protected readonly consultandoProducto = signal(false);
  protected readonly valorAhorro = signal('');
  protected readonly perioricidadCuota = signal<Periodicidad | undefined>(undefined);
  protected readonly plazoMes = signal('');
  protected readonly checkDebitoAuto = signal(false);
  protected readonly cuentasActivas = signal<Producto | undefined>(undefined);
  protected readonly mostrarRenovacionAutomatica = signal(false);
  protected readonly checkRenovacionAuto = signal(false);
  protected readonly checkAcepto = signal(false);

  /** Absent until everything is answered. */
  private readonly datosFormulario = computed<SolicitudContractual | undefined>(() => {
    const productoLinea = this.productoLinea();
    // `Number('')` is 0, so an empty amount and an amount of zero both count as unanswered below.
    // A text that is no number gives NaN, which is falsy too.
    const valorAhorro = Number(montoAEnviar(this.valorAhorro()));
    const periodicidad = this.perioricidadCuota();
    const plazoMes = this.plazoMes();
    // With the debit box unticked, an account chosen earlier is left out of the application, even
    // if its signal still holds it.
    const cuentaDebito = this.checkDebitoAuto() ? this.cuentasActivas() : undefined;
    if (!productoLinea || !valorAhorro || !periodicidad || !plazoMes) return undefined;
    // The account is required only along with the tick: no tick gives an application without
    // `cuentaDebito`, while a tick without an account gives no application at all.
    if (!this.checkAcepto() || (this.checkDebitoAuto() && !cuentaDebito)) return undefined;
    const renovacionAuto = this.checkRenovacionAuto();
    return { productoLinea, valorAhorro, periodicidad, plazoMes, cuentaDebito, renovacionAuto };
  });
  protected readonly puedeSeguir = computed(
    () =>
      !!this.datosFormulario() &&
      !this.consultandoProducto() &&
      !this.ocupado.activo() &&
      !this.radicacion.activa(),
  );

  protected async selProductoLinea(producto?: ProductoOfrecido): Promise<void> {
    this.productoLinea.set(producto);
    this.consultandoProducto.set(!!producto);
    if (!producto) return;
    // Compares by reference whether the product asked about is still the chosen one. Choose A and
    // then B: when the answer for A arrives this is false, so the waiting flag stays up until the
    // answer for B lowers it.
    const vigente = () => this.productoLinea() === producto;
    const configuracion = await this.averiguar.configuracion(producto, {
      vigente,
      negada: errorHaciaSolicitudes(sinConfiguracion),
    });
    // Lowered before the check for an absent configuration; otherwise a query that brings none
    // would keep `puedeSeguir` false until another choice is made.
    if (vigente()) this.consultandoProducto.set(false);
    if (!configuracion) return;
    const renovable = configuracion.snRenovacionAuto === 'Y';
    this.mostrarRenovacionAutomatica.set(renovable);
    // A tick left from an earlier product would otherwise travel in the application of one that
    // cannot renew. A renewable product keeps the tick as it is.
    if (!renovable) this.checkRenovacionAuto.set(false);
  }

  protected abrirProducto(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Read once, before the first wait, so that what is handed on is what stood in the form when
      // the member went on, even if a signal changes in the meantime.
      const datos = this.datosFormulario();
      if (!datos) return;
      const confirmada = await this.confirmacion.pedirPrueba({
        titulo: this.titulo,
        codMotivo: 'AP',
        salida: 'solicitudes',
        sinIntentos: problemasConElCodigo,
      });
      // The short circuit keeps the order: the back end is asked to validate only after the
      // identity is proven.
      if (!confirmada || !(await this.validacionesUsuario())) return;
      // Later members win: a key of `confirmada` replaces the same key of the form, and
      // `formaPago` replaces one from either.
      const solicitud = { ...datos, ...confirmada, formaPago: this.listas.formaPago() };
      await this.entrega.adelante('confiraperahorrocontraactual', solicitud);
    });
  }

  protected cancelar(): void {
    void this.navegacion.raiz('solicitudes');
  }

  private async validacionesUsuario(): Promise<boolean> {
    const validacion = await this.averiguar.pedir(
      this.solicitudes.validacionSolCredito(this.usuario),
      { carga: validandoSolicitante, negada: noValidado, fallida: alertaDeFalla },
    );
    // Only an explicit false goes on to the message below. A true result, or an answer without
    // that field, returns true. When there is no answer the chain yields undefined, which is not
    // false either, and `!!validacion` turns it into a no.
    if (validacion?.objetoVO?.resultadoValidacion !== false) return !!validacion;
    // Waited for, so that `abrirProducto` does not finish before the message has.
    await this.mensajes.mostrarMensaje(noValidado).concluido;
    return false;
  }
}
