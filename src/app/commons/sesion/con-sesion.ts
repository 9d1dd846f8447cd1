import { inject } from '@angular/core';
import { Router, type CanActivateFn } from '@angular/router';
import { UsuarioModel } from '../../models/usuario.model';

/** A reload, or the browser's own forward button, opens a page that has lost its member. */
export const conSesion: CanActivateFn = () =>
  inject(UsuarioModel).getObjUsu() ? true : inject(Router).parseUrl('/login');
