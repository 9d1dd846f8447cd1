import { inject } from '@angular/core';
import { Router, type CanActivateFn } from '@angular/router';
import { AppConfig } from '../config/app-config';
import { MenuModel } from '../../models/menu.model';
import { UsuarioModel } from '../../models/usuario.model';

/**
 * For a merchant's own pages, which the browser's history may offer to the next member. The sign-in
 * hears the role twice, and both must be the merchant's.
 */
export const soloComercio: CanActivateFn = () => {
  const { rolComercio } = inject(AppConfig).roles;
  const roles = [
    inject(UsuarioModel).getObjUsu()?.usuario.defaultRol,
    inject(MenuModel).getRolMenu(),
  ];
  return roles.every((rol) => rol === rolComercio) || inject(Router).parseUrl('/login');
};
