import { inject } from '@angular/core';
import { Router, type CanActivateFn } from '@angular/router';
import { AppConfig } from '../config/app-config';
import { MenuModel } from '@app/models/menu.model';
import { UsuarioModel } from '@app/models/usuario.model';

/** The sign-in hears the member's role twice, and the answers may differ. */
const rolesOidos = () => [
  inject(UsuarioModel).getObjUsu()?.usuario.defaultRol,
  inject(MenuModel).getRolMenu(),
];

/** For a merchant's own pages, which the browser's history may offer to the next member. */
export const soloComercio: CanActivateFn = () => {
  const { rolComercio } = inject(AppConfig).roles;
  return rolesOidos().every((rol) => rol === rolComercio) || inject(Router).parseUrl('/login');
};

/**
 * For an agent's own pages, which look people up and take their cash. The point home takes either
 * answer for an agent's.
 */
export const soloCorresponsal: CanActivateFn = () =>
  rolesOidos().includes(inject(AppConfig).roles.rolCorresponsal) ||
  inject(Router).parseUrl('/login');
