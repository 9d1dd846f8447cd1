/*
 * Lets a member adjust an offer of credit, simulates it and, once the result is accepted, hands
 * the figures to the next page. The form's signals are gathered into one `OfertaElegida`, from
 * which `oferta.ts` builds both the request and the result. While `simulada` is absent the form
 * shows; setting it brings up the result, from which `validacionInicial` goes on. Both steps run
 * through `ocupado`, and `ClaseDeOferta` says where each of them may lead.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  signal,
  type OnInit,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { fechaDax } from '@app/commons/fecha';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { CampoMonto } from '../campo-monto/campo-monto';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { esCupoRotativo, type Oferta } from '@app/services/solicitudes/credito';
import { Casilla } from '../casilla/casilla';
import { CampoCuotas, leerCuotas } from './campo-cuotas';
import { CampoOpciones } from './campo-opciones';
import { relevo } from './relevo';
import { ResultadoSimulacion } from './resultado-simulacion';
import { SimuladorCredito } from './simulador-credito';
import {
  cuotasDe,
  montoDe,
  montoNoValido,
  pedidoDe,
  simuladaCon,
  type OfertaSimulada,
} from './oferta';

/**
 * What a page sets to fit this form to its own kind of offer.
 */
export interface ClaseDeOferta {
  campoMonto: string;
  /** The member may type another count of instalments. That count and the offer's rate then hold. */
  cuotasLibres?: boolean;
  /** Who offers the credit. */
  entidadId?: string;
  /**
   * The page that receives the simulated figures, together with `entidadId`.
   */
  siguiente: string;
  /** Where those are led who may not apply. */
  salida: string;
  /** Where a failed simulation leads. The form stays when left out. */
  sinSimulacion?: string;
}

/** An offer whose amount the member may lower, and what it then costs. */
@Component({
  selector: 'app-oferta-credito',
  imports: [
    CampoCuotas,
    CampoMonto,
    CampoOpciones,
    Casilla,
    Enviar,
    IonButton,
    IonContent,
    IonFooter,
    IonInput,
    ResultadoSimulacion,
  ],
  templateUrl: './oferta-credito.html',
  styleUrl: './oferta-credito.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class OfertaCredito implements OnInit {
  private readonly mensajes = inject(MensajeService);
  private readonly relevar = relevo();
  private readonly simulador = inject(SimuladorCredito);

  readonly clase = input.required<ClaseDeOferta>();
  readonly oferta = input.required<Oferta>();

  protected readonly ocupado = new Ocupado();
  /**
   * Kept as typed. Left empty, it asks for the whole approved amount.
   */
  protected readonly monto = signal('');
  /**
   * Also text, since `leerCuotas` has to tell a count from what is none.
   */
  protected readonly cuotas = signal('');
  protected readonly conPlan = signal(false);
  /**
   * The simulator's own object, not a copy, so a day chosen in the form is at once the simulator's
   * choice too.
   */
  protected readonly diaPago = this.simulador.diaPago;
  protected readonly esCupoRotativo = computed(() => esCupoRotativo(this.oferta()));
  protected readonly aprobado = computed(() => enFormatoUS(this.oferta().montoAprobado));
  /** An empty field takes the offer's count. */
  private readonly plazo = computed(() =>
    this.cuotas() ? leerCuotas(this.cuotas()) : cuotasDe(this.oferta()),
  );
  /**
   * A revolving quota needs a payment day and ignores the count. Any other offer takes an empty
   * count or a readable one above zero: "12" passes, while "abc" reads as undefined and "0" as 0,
   * and both fail.
   */
  protected readonly completa = computed(() =>
    this.esCupoRotativo() ? !!this.diaPago.elegida() : !this.cuotas() || !!this.plazo(),
  );
  /** Absent while the form is shown. */
  protected readonly simulada = signal<OfertaSimulada | undefined>(undefined);

  /**
   * The offer is a required input and can't be read earlier than this. A revolving quota leaves
   * the field empty, so `plazo` falls back on the offer's own count; other offers start with
   * theirs filled in, if they have one.
   */
  ngOnInit(): void {
    this.cuotas.set(this.esCupoRotativo() ? '' : String(cuotasDe(this.oferta()) ?? ''));
  }

  /**
   * Checks the form, then the amount, and only then calls the simulator, so a refused amount costs
   * no call and leaves the form as it was.
   */
  protected simulacionCredito(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Asked again here, so that an incomplete form sends nothing however it is submitted.
      if (!this.completa()) return;
      const oferta = this.oferta();
      const monto = montoDe(this.monto(), oferta);
      const Mensaje = montoNoValido(monto, oferta);
      if (Mensaje) {
        this.mensajes.mostrarMensaje({
          Tipo: 'Alerta',
          Titulo: 'Crédito',
          Mensaje,
          Titulo_btn: 'OK',
        });
        return;
      }
      // Fixes the form's values before the call. The request and the result are both built from
      // it, so they agree even if a field changes during the wait.
      const elegida = {
        oferta,
        monto,
        cuotas: this.plazo(),
        diaPago: this.diaPago.elegida(),
        conPlan: this.conPlan(),
        fechaDesembolso: fechaDax(new Date()),
      };
      const { cuotasLibres, sinSimulacion } = this.clase();
      const simulacion = await this.simulador.simular(pedidoDe(elegida), {
        siFalla: sinSimulacion,
      });
      // Without a simulation `simulada` stays unset, and the form remains.
      if (!simulacion) return;
      // Spread after the simulation, these replace its count and rate. If the member typed 24 and
      // the answer says 12, the result shows 24 with the offer's rate. Without `cuotasLibres` the
      // empty object leaves the answer as it came.
      const pactado = cuotasLibres ? { plazo: elegida.cuotas, tasaTotal: oferta.tasa } : {};
      this.simulada.set(simuladaCon(elegida, { ...simulacion, ...pactado }));
    });
  }

  /**
   * Takes the data from the result on screen and not from the form's fields. Only a validated
   * member is led on; for the others the simulator is told where a refusal and a failure lead.
   */
  protected validacionInicial({ datos }: OfertaSimulada): Promise<void> {
    return this.ocupado.correr(async () => {
      const { entidadId, siguiente, salida } = this.clase();
      const validado = await this.simulador.validacionInicial(
        'Estamos validando su información. Un momento por favor.',
        { siRechaza: salida, siFalla: 'home' },
      );
      if (validado) await this.relevar(siguiente, { ...datos, entidadId });
    });
  }
}
