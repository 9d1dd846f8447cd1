/*
 * Gathers the answers for opening a contributions product and files them after a yes-or-no
 * question. Choosing a product loads its amounts, and the computed solicitud exists only while
 * product, amounts, frequency, accepted terms and any debit account that is needed are all
 * present. confirmarAporte holds that application, asks the question, makes one more request to
 * the back end and files through Radicacion. limpiarCampos empties the signals, which also calls
 * off an application whose last check is still under way.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import type { Datos } from '@app/commons/datos';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { fallo, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Ficha } from '@app/components/ficha/ficha';
import { Acento } from '@app/directives/acento';
import type { Producto } from '@app/services/cliente/producto.service';
import {
  AperturaAportesService,
  type SolicitudAportes,
} from '@app/services/solicitudes/apertura-aportes.service';
import type {
  MontosApertura,
  Periodicidad,
  ProductoOfrecido,
} from '@app/services/solicitudes/solicitudes.service';
import { Averiguaciones } from '../comun/averiguaciones';
import { Casilla } from '@app/components/casilla/casilla';
import { solicitudRechazada } from '@app/components/radicacion/fin-radicacion';
import { piezasSolicitud, textoPeriodicidad, textoProducto } from '../comun/piezas';
import { Radicacion } from '@app/components/radicacion/radicacion';
import { ListasAportes } from './listas';

/** The application for contributions. A question confirms it, with no password and no code. */
@Component({
  selector: 'app-apertura-aportes',
  imports: [piezasSolicitud, Casilla, Ficha],
  templateUrl: './apertura-aportes.page.html',
  styleUrl: '../comun/formulario.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AperturaAportesPage {
  private readonly aportes = inject(AperturaAportesService);
  private readonly radicacion = inject(Radicacion);
  private readonly dialogos = inject(Dialogos);
  private readonly usuario = socioActual();
  private readonly averiguar = new Averiguaciones();
  private readonly ocupado = new Ocupado();

  protected readonly listas = new ListasAportes();
  protected readonly textoProducto = textoProducto;
  protected readonly textoPeriodicidad = textoPeriodicidad;
  protected readonly textoCuenta = ({ numeroProducto = '' }: Producto) => numeroProducto;

  protected readonly tipoProducto = signal<ProductoOfrecido | undefined>(undefined);
  private readonly montos = signal<MontosApertura | undefined>(undefined);
  protected readonly listPeriodicidad = signal<Periodicidad | undefined>(undefined);
  protected readonly autorizoDebito = signal(false);
  protected readonly cuentaInternaActiva = signal<Producto | undefined>(undefined);
  protected readonly aceptaTYC = signal(false);
  /** The answers are locked, and wait to be confirmed. */
  protected readonly paso3 = signal(false);

  /**
   * Shows 0 in both rows until the amounts arrive, and again as soon as the product changes.
   */
  protected readonly valores = computed<Datos>(() => [
    ['Monto apertura *', enFormatoUS(this.montos()?.valorMontoApertura ?? 0)],
    ['Valor Cuota *', enFormatoUS(this.montos()?.valorMinimoCuota ?? 0)],
  ]);
  /** Absent until everything is answered. */
  private readonly solicitud = computed<SolicitudAportes | undefined>(() => {
    const producto = this.tipoProducto();
    const montos = this.montos();
    const periodicidad = this.listPeriodicidad();
    // An account chosen earlier is left out once the debit is no longer authorised, even though
    // its signal still holds it.
    const cuentaDebito = this.autorizoDebito() ? this.cuentaInternaActiva() : undefined;
    if (!producto || !montos || !periodicidad || !this.aceptaTYC()) return undefined;
    // Authorising the debit makes the account compulsory; without the authorisation cuentaDebito
    // may be undefined.
    if (this.autorizoDebito() && !cuentaDebito) return undefined;
    // An amount that did not come counts as 0: a record with only valorMontoApertura 50000 gives
    // monto 50000 and cuota 0.
    const monto = montos.valorMontoApertura ?? 0;
    return { producto, monto, cuota: montos.valorMinimoCuota ?? 0, periodicidad, cuentaDebito };
  });
  protected readonly puedeSeguir = computed(
    () => !!this.solicitud() && !this.ocupado.activo() && !this.radicacion.activa(),
  );

  protected async elegirProducto(producto?: ProductoOfrecido): Promise<void> {
    this.tipoProducto.set(producto);
    // Cleared before the new amounts are asked for, so solicitud is undefined meanwhile and old
    // amounts cannot go with a new product.
    this.montos.set(undefined);
    if (!producto) return;
    // Compares by reference. After another choice, or after limpiarCampos has set undefined, the
    // late answer no longer matches and is dropped without a message.
    const vigente = () => this.tipoProducto() === producto;
    const montos = await this.averiguar.montos(producto, { vigente });
    if (!vigente()) return;
    this.montos.set(montos);
    // Choosing it again asks again.
    if (!montos) this.tipoProducto.set(undefined);
  }

  protected confirmarAporte(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Read before the question, and this same object is filed at the end, so what is sent is
      // what was on the form when the button was pressed.
      const solicitud = this.solicitud();
      const pregunta = 'Desea Confirmar Apertura del Producto Solicitado?';
      if (
        !solicitud ||
        !(await this.dialogos.preguntar(pregunta, { titulo: 'Confirmar Apertura' }))
      )
        return;
      const guardando = unMomento('Estamos guardando la solicitud.');
      // A computed returns the same object until a signal it read changes, so comparing by
      // identity tells whether the answers were touched. After limpiarCampos, for instance,
      // solicitud() is undefined, no longer equals the one held, and pedir gives undefined without
      // a message. Otherwise the answer serves only as leave to go on.
      const pantalla = await this.averiguar.pedir(this.aportes.validarUsoDeOTP(this.usuario), {
        carga: guardando,
        // Who cancels before the application has gone out has called it off.
        vigente: () => this.solicitud() === solicitud,
        negada: solicitudRechazada,
        fallida: fallo,
      });
      if (!pantalla) return;
      // Past this point the form is not consulted again: the application held since the press goes
      // out, under the same waiting message as the check before it.
      await this.radicacion.radicar(
        guardando,
        this.aportes.guardarAportes(this.usuario, solicitud),
      );
    });
  }

  /**
   * Puts each answer back to its starting value and unlocks the form. Clearing tipoProducto also
   * makes the amounts still on their way unwanted, so they cannot fill the form again.
   */
  protected limpiarCampos(): void {
    this.tipoProducto.set(undefined);
    this.montos.set(undefined);
    this.listPeriodicidad.set(undefined);
    this.autorizoDebito.set(false);
    this.cuentaInternaActiva.set(undefined);
    this.aceptaTYC.set(false);
    this.paso3.set(false);
  }
}
