import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import type { Datos } from '@app/commons/datos';
import { enFormatoUS, type Monto } from '@app/commons/dinero/mostrar-monto';
import { DatosConfirmar } from '../datos-confirmar/datos-confirmar';
import { Ficha } from '../ficha/ficha';
import type { CuotaPlan, DiaPago } from '@app/services/solicitudes/credito';

export interface Resultado {
  producto: string;
  monto: number;
  periodicidad: string;
  cuotas?: number;
  destino: string;
  /** With its sign. */
  tasa: string;
  valorCuota?: Monto;
  /** Of a revolving quota, which has no instalment to show. */
  diaPago?: DiaPago;
  plan: CuotaPlan[];
}

/** A simulated credit, and its instalments when the member has asked for them. */
@Component({
  selector: 'app-resultado-simulacion',
  imports: [DatosConfirmar, Ficha],
  template: `
    <app-datos-confirmar titulo="Tu simulación" [datos]="datos()" />
    @for (cuota of plan(); track $index) {
      <app-ficha [titulo]="cuota.titulo" [datos]="cuota.datos" />
    }
  `,
  // It holds no control, and must be scrolled by a keyboard too.
  host: { class: 'filas', tabindex: '0' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ResultadoSimulacion {
  readonly resultado = input.required<Resultado>();
  /** The words before an instalment's date. */
  readonly vence = input.required<string>();

  protected readonly datos = computed(() => resumen(this.resultado()));
  protected readonly plan = computed(() =>
    this.resultado().plan.map((cuota) => ({
      titulo: `Cuota ${cuota.numeroCuota} · ${this.vence()} ${cuota.fechaVencimientoCuota}`,
      datos: desglose(cuota),
    })),
  );
}

function resumen({ diaPago, ...resultado }: Resultado): Datos {
  const pago: Datos = diaPago
    ? [
        ['Día de pago:', String(diaPago.diaPago)],
        ['Día de corte:', String(diaPago.diaCorte)],
      ]
    : [['Valor cuota:', enFormatoUS(resultado.valorCuota)]];
  return [
    ['Producto:', resultado.producto],
    ['Monto:', enFormatoUS(resultado.monto)],
    ['Periodicidad:', resultado.periodicidad],
    ['Cuotas:', String(resultado.cuotas ?? '')],
    ['Destino:', resultado.destino],
    ['Tasa E.A.:', resultado.tasa],
    ...pago,
  ];
}

const desglose = (cuota: CuotaPlan): Datos => [
  ['Abono Capital:', enFormatoUS(cuota.capitalBase)],
  ['Interes Corriente:', enFormatoUS(cuota.interesCorrienteBase)],
  ['Cargos:', enFormatoUS(cuota.montoTotalCobrosAdicionales)],
  ['Saldo Capital:', enFormatoUS(cuota.capitalProyectado)],
  ['Total a Pagar:', enFormatoUS(cuota.montoTotalpago)],
];
