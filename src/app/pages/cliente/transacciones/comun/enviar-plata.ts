/*
 * Gathers the source account, the recipient and the amount into one order for the component that
 * quotes and then orders it. The page supplies the accounts, the recipient and what is particular
 * to its kind of transfer; the account and the amount are kept here as signals. The order is
 * derived from all three, so it follows every change.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, signal } from '@angular/core';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { ElegirMonto } from '@app/components/campo-monto/elegir-monto';
import type { Decimales } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import type { OrdenTransferencia } from '@app/services/transferencias/registro-transferencia';
import { CotizarYOrdenar, type Cotizada, type Pasos } from './cotizar-y-ordenar';

export type OrdenCotizada<Destino> = Cotizada<OrdenTransferencia<Destino>>;

/** In what the screens differ that send money to somebody. */
export interface Envio<Destino> extends Omit<
  Pasos<OrdenTransferencia<Destino>>,
  'salida' | 'botones'
> {
  campoOrigen: string;
  textoOrigen: (cuenta: CuentaOrigen) => string;
  campoMonto: string;
  decimales: Decimales;
}

/**
 * Sends money to somebody. The page puts in who receives it, and between the fields what belongs to the
 * destination.
 */
@Component({
  selector: 'app-enviar-plata',
  imports: [CotizarYOrdenar, ElegirMonto, ElegirOpcion],
  templateUrl: './enviar-plata.html',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EnviarPlata<Destino> {
  private readonly navegacion = inject(Navegacion);

  /**
   * Carries neither salida nor botones, which are the same for these screens and are added in
   * pasos.
   */
  readonly envio = input.required<Envio<Destino>>();
  readonly origenes = input.required<CuentaOrigen[]>();
  readonly destino = input.required<Destino | undefined>();

  protected readonly selectCuentaOrigen = signal<CuentaOrigen | undefined>(undefined);
  protected readonly monto = signal('');
  protected readonly orden = computed<OrdenTransferencia<Destino> | undefined>(() => {
    const origen = this.selectCuentaOrigen();
    const destino = this.destino();
    const monto = montoAEnviar(this.monto());
    // One missing part leaves the order undefined, and that keeps the continue button disabled.
    // With an account and a recipient but no usable amount, no quote can be asked for.
    return origen && destino && monto ? { origen, destino, monto } : undefined;
  });
  /**
   * What the page gave is spread first, so the values set here win. Both continuar and confirmar
   * read the same, so the button keeps its text once a quote is asked for.
   */
  protected readonly pasos = computed<Pasos<OrdenTransferencia<Destino>>>(() => ({
    ...this.envio(),
    salida: 'transferenciaPage',
    botones: {
      continuar: 'CONTINUAR',
      confirmar: 'CONTINUAR',
      editar: 'EDITAR',
      cancelar: 'CANCELAR',
    },
  }));

  /**
   * Leads to the same page as salida, the one reached after too many wrong passwords.
   */
  protected cancelar(): void {
    void this.navegacion.raiz('transferenciaPage');
  }
}
