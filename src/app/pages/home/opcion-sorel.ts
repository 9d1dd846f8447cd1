import type { SorelActivo } from '@app/models/usuario.model';

/** What the wallet switch makes of the home page; `sorin` holds while it has no value. */
export const opcionSorel = (activo: SorelActivo | undefined, sorin: boolean) => ({
  /** Whether there is a tile for the wallet. Without it "Solicitudes" takes the whole row. */
  mosaico: activo ? activo !== 'N' : sorin,
  /** Whether a member without a wallet account is told of it. */
  bienvenida: activo === 'A',
});
