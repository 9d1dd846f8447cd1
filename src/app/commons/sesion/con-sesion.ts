import { inject } from '@angular/core';
import type { CanActivateFn, CanDeactivateFn } from '@angular/router';
import { UsuarioModel } from '@app/models/usuario.model';
import { Navegacion } from '../navegacion/navegacion.service';
import { MenuLogin } from './menu-login';
import { SesionEnCurso } from './sesion-en-curso';

/** Addresses hold products and accounts, and the history keeps them for whoever signs in next. */
export const deOtroIngreso = (): boolean => inject(Navegacion).esDeOtroIngreso();

/** A guard that sends everybody else to the sign-in page. */
export const soloSi =
  (admitido: () => boolean): CanActivateFn =>
  () =>
    (admitido() && !deOtroIngreso()) || inject(Navegacion).desviar('login');

/**
 * For the app's own pages. A reload, or the browser's back and forward buttons, may ask for one when
 * nobody is signed in, or somebody who still has to prove who they are.
 */
export const conSesion = soloSi(() => inject(SesionEnCurso).abierta());

/** For the pages where a member proves what their password does not. */
export const conIngreso = soloSi(() => !!inject(UsuarioModel).getObjUsu());

/** Whoever leaves such a page without having proved it does not stay signed in. */
export const cerrarSinProbar: CanDeactivateFn<unknown> = () => {
  if (!inject(SesionEnCurso).abierta()) inject(MenuLogin).logout();
  return true;
};
