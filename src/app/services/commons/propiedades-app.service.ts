import { Injectable } from '@angular/core';
import type { TemaUsuario } from '@app/models/tema-usuario.model';

/** The theme that the sign-in chose for the member. */
@Injectable({ providedIn: 'root' })
export class PropiedadesAppService {
  temaService?: TemaUsuario;
  listaTemas: TemaUsuario[] = [];
}
