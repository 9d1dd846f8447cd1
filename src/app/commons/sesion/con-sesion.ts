import { inject } from '@angular/core';
import { Router, type CanActivateFn, type CanDeactivateFn } from '@angular/router';
import { UsuarioModel } from '@app/models/usuario.model';
import { MenuLogin } from './menu-login';
import { SesionEnCurso } from './sesion-en-curso';

/**
 * For the app's own pages. A reload, or the browser's back and forward buttons, may ask for one when
 * nobody is signed in, or somebody who still has to prove who they are.
 */
export const conSesion: CanActivateFn = () =>
  inject(SesionEnCurso).abierta() || inject(Router).parseUrl('/login');

/** For the pages where a member proves what their password does not. */
export const conIngreso: CanActivateFn = () =>
  !!inject(UsuarioModel).getObjUsu() || inject(Router).parseUrl('/login');

/** Whoever leaves such a page without having proved it does not stay signed in. */
export const cerrarSinProbar: CanDeactivateFn<unknown> = () => {
  if (!inject(SesionEnCurso).abierta()) inject(MenuLogin).logout();
  return true;
};
