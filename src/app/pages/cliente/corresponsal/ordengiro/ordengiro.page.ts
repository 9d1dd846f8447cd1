/*
 * Leads an agent through a money order: amount, charges, the sender's document, their earlier
 * orders, the beneficiary and the confirmation. `etapa` says which step is on screen and carries
 * what is known by then; a handler receives that data, does its lookup inside `ocupado.correr` and
 * moves on only with a result. A verdict against somebody goes through `detener`, which picks the
 * step to return to and the reason to show. What was typed lives in `form`, apart from the steps,
 * and the sending itself is left to `EnvioGiro`.
 */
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
import type { GiroAnterior } from '@app/services/cliente/giros.service';
import { Punto } from '../comun/punto';
import { ConsultasGiro, type Apertura } from './consultas-giro';
import { EnvioGiro } from './envio-giro';
import { titulos, type Cotizado, type Documentado, type Etapa, type Verificado } from './etapas';
import { FormularioGiro } from './formulario-giro';
import {
  comoBeneficiario,
  comoOrdenante,
  datosDeCobros,
  datosDelDocumento,
  datosDelPunto,
  fichasDelEnvio,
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
  /**
   * Created in a field initializer because it calls `inject` itself, as `EnvioGiro` does below;
   * built later, in a handler, it would have no injection context and throw.
   */
  private readonly verificacion = new Verificacion();
  private readonly ocupado = new Ocupado();
  /**
   * Mismatched days of issue, counted across documents: typing another number doesn't start the
   * count anew, but a hit in the lists does.
   */
  private fechasFallidas = 0;

  protected readonly punto = new Punto();
  protected readonly envio = new EnvioGiro();
  protected readonly form = new FormularioGiro();
  /**
   * Lookups and the sending report their activity separately; either one makes the page wait.
   */
  protected readonly enEspera = computed(() => this.ocupado.activo() || this.envio.activo());
  /**
   * Undefined until the opening lookups have answered.
   */
  protected readonly apertura = signal<Apertura | undefined>(undefined);
  protected readonly etapa = signal<Etapa>({ nombre: 'punto' });
  protected readonly titulo = computed(() => titulos[this.etapa().nombre]);

  protected readonly estrella = star;
  protected readonly nombreDelTipo = ({ name }: TipoIdentificacion) => name;
  /**
   * A template reaches only members of its class, so the imported row functions are handed over
   * here.
   */
  protected readonly filas = { datosDelPunto, datosDeCobros, datosDelDocumento, fichasDelEnvio };

  constructor() {
    // A constructor can't wait, so the first step is already there while this loads.
    void this.consultasGiro.abrir().then((apertura) => this.apertura.set(apertura));
  }

  protected pedirMonto(): void {
    this.etapa.set({ nombre: 'monto' });
  }

  protected cotizar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const monto = this.form.monto();
      if (!monto) return;
      // Compared as numbers: as text, "900000" would come after "1000000" and seem not to fit. An
      // amount equal to the quota fits. While `apertura` is absent the right side is NaN and the
      // comparison false, so nothing is quoted before the quota is known.
      const cabe = Number(monto) <= Number(this.apertura()?.cupo.cupoDisponible);
      if (!cabe) return this.volverA({ nombre: 'monto' }, sinCupo);
      const cotizacion = await this.consultasGiro.cotizar(monto);
      if (cotizacion) this.etapa.set({ nombre: 'cobros', cotizacion });
    });
  }

  protected pedirOrdenante({ cotizacion }: Cotizado): void {
    this.etapa.set({ nombre: 'ordenante', cotizacion });
  }

  /**
   * Does nothing until the document is complete. `hasta` may still carry the name of its own step,
   * so `nombre` has to come after the spread here and in the other handlers.
   */
  protected revisar(hasta: Cotizado): void {
    const documento = this.form.documentoOrdenante();
    if (documento) this.etapa.set({ ...hasta, nombre: 'revision', documento });
  }

  protected verificarOrdenante(hasta: Documentado): Promise<void> {
    return this.ocupado.correr(async () => {
      const { documento } = hasta;
      // Turns "2026-12-31" into "31/12/2026". The check compares the two days as text, so any
      // other form would count as a different day.
      const expedicion = fechaDax(leerDia(documento.expedicion));
      const dictamen = await this.verificar(documento.numero, expedicion);
      if (!dictamen) return;
      if (dictamen.tipo !== 'habilitada') {
        // The quote in `hasta` goes back with the step, so the amount needn't be asked for again.
        return this.detener(dictamen, { ...hasta, nombre: 'ordenante' }, ordenanteNoVigente);
      }
      const ordenante = comoOrdenante(documento, dictamen.identidad);
      const anteriores = await this.consultasGiro.historicoGiros(ordenante);
      // An empty list passes too: a sender without earlier orders still reaches this step. Only an
      // absent answer leaves the page where it is.
      if (anteriores) this.etapa.set({ ...hasta, nombre: 'historial', ordenante, anteriores });
    });
  }

  /** Somebody to whom the sender has sent money before, or nobody yet. */
  protected elegirBeneficiario(hasta: Verificado, anterior?: GiroAnterior): void {
    // With nobody chosen both fields are cleared, so the data of an earlier choice can't stay
    // behind. The `?? ''` stands inside `String`, which would otherwise write "undefined" into the
    // field.
    this.form.celularOrdenante.set(String(anterior?.numeroCelularOrdenante ?? ''));
    this.form.documentoBeneficiario.set(String(anterior?.documentoBeneficiario ?? ''));
    this.etapa.set({ ...hasta, nombre: 'beneficiario' });
  }

  protected verificarBeneficiario(hasta: Verificado): Promise<void> {
    return this.ocupado.correr(async () => {
      const destino = this.form.destino();
      // An incomplete `destino` skips the lookup and ends below like a missing verdict. No day of
      // issue is passed for the beneficiary, so 'otra fecha' can't come out of this check.
      const dictamen = destino && (await this.verificar(destino.documento));
      if (!dictamen) return;
      if (dictamen.tipo !== 'habilitada') {
        return this.detener(dictamen, { ...hasta, nombre: 'beneficiario' }, beneficiarioNoVigente);
      }
      // Document and phone both come from the `destino` read before the lookup, so the order names
      // the person who was checked even if the fields have changed since. The sender is copied,
      // which leaves the one in `hasta` without a phone for another try.
      const giro = {
        ordenante: { ...hasta.ordenante, numero_celular_ordenante: destino.celular },
        beneficiario: comoBeneficiario(destino.documento, dictamen.identidad),
        cotizacion: hasta.cotizacion,
      };
      this.etapa.set({ ...hasta, nombre: 'confirmacion', giro });
    });
  }

  private verificar(documento: string, expedicion?: string): Promise<Dictamen | undefined> {
    return this.consultas.buscar(verificando, this.verificacion.verificar(documento, expedicion));
  }

  /** Back to the step at which the person's data were typed, or to the start. */
  private detener(
    dictamen: Exclude<Dictamen, { tipo: 'habilitada' }>,
    etapa: Etapa,
    noVigente: Mensaje,
  ): void {
    // Callers have dealt with 'habilitada' already, and the parameter's type holds them to it.
    switch (dictamen.tipo) {
      case 'en listas':
        this.fechasFallidas = 0;
        // Ignores the `etapa` it was given and drops the quote and the document with it: the order
        // starts over.
        return this.volverA({ nombre: 'punto' }, enListas);
      case 'otra fecha':
        // Raised before it is used, so the first mismatch reads "Intento 1 de 3" and the third
        // brings the final message.
        return this.volverA(etapa, otraFecha(++this.fechasFallidas));
      case 'no vigente':
        return this.volverA(etapa, noVigente);
      case 'sin verificar':
        return this.volverA(etapa, dictamen.aviso);
    }
  }

  /**
   * Changes the step first, so that the message opens over the step to which the agent returns.
   * What they typed is still in `form`.
   */
  private volverA(etapa: Etapa, porQue: Mensaje): void {
    this.etapa.set(etapa);
    this.mensajes.mostrarMensaje(porQue);
  }
}
