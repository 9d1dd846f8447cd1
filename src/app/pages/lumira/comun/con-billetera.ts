import { inject } from '@angular/core';
import { Router, type CanActivateFn } from '@angular/router';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { estadoDeBilletera } from '../estado-de-billetera';

/** For the pages that need the member's wallet. Its home sends whoever has none to open one. */
export const conBilletera: CanActivateFn = () =>
  estadoDeBilletera(inject(UsuarioLumiraModel).getUsuarioLumira()) !== 'sin abrir' ||
  inject(Router).parseUrl('/lumira');
