import { inject, Injectable } from '@angular/core';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import type { FavoritoLumira } from '@app/services/lumira/favorito-lumira';
import { comoParametros } from '../comun/parametros';

/**
 * Hands a favourite to the page that asked for one. It stays in that page's address, which therefore
 * can't tell a new pick from a mere return.
 */
@Injectable({ providedIn: 'root' })
export class EleccionDeFavorito {
  private readonly navegacion = inject(Navegacion);
  private sinTomar = false;

  entregar(pagina: string, favorito: FavoritoLumira): void {
    const seleccion = comoParametros({
      nombreReceptor: favorito.nombreReceptor,
      tipoDocumento: favorito.tipoDocumento,
      numeroIdentificacion: favorito.numeroIdentificacion,
      nombreBanco: favorito.nombreBanco,
      tipoCuenta: favorito.tipoCuenta,
      numeroCuenta: favorito.numeroCuenta,
      celular: favorito.celular,
    });
    this.sinTomar = true;
    void this.navegacion.adelante(pagina, seleccion);
  }

  /** True once for each pick. */
  tomar(): boolean {
    const { sinTomar } = this;
    this.sinTomar = false;
    return sinTomar;
  }
}
