/*
 * Shows the wallet holder's mobile number and balance from two injected sources, without inputs,
 * so a form can place it as it is. The balance passes through a computed that formats it for the
 * template.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { Avatar } from '@app/components/avatar/avatar';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { BilleteraService } from '@app/services/lumira/billetera.service';

/** The member's own wallet and its balance, above a form that moves its money. */
@Component({
  selector: 'app-origen-lumira',
  imports: [Avatar],
  template: `
    <app-avatar />
    <div>
      <p><strong>Origen:</strong> (+57) {{ titular().mobile }}</p>
      <p>
        <strong>Saldo:</strong>&ngsp;<span>{{ disponible() }}</span>
      </p>
    </div>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: 56px 1fr;
      gap: 16px;
      align-items: center;
    }
    p {
      margin: 2px 0;
    }
    span {
      color: var(--my-var);
      font-size: 1.15rem;
      font-weight: 700;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class OrigenLumira {
  /**
   * The function itself is kept, not its result, so that the balance is read anew at each call.
   */
  private readonly saldo = inject(UsuarioLumiraModel).getSaldoLumira;

  protected readonly titular = inject(BilleteraService).titular;
  /**
   * Runs when first read, and again only after a signal read inside it has changed.
   */
  protected readonly disponible = computed(() => enFormatoUS(this.saldo()));
}
