import { inject } from '@angular/core';
import { Router, type CanActivateFn } from '@angular/router';
import { AppConfig } from '../../../../commons/config/app-config';
import { MenuModel } from '../../../../models/menu.model';
import { UsuarioModel } from '../../../../models/usuario.model';

/**
 * For an agent's own pages, which look people up and take their cash. The sign-in hears the role twice,
 * and the point home takes either answer for an agent's.
 */
export const soloCorresponsal: CanActivateFn = () => {
  const roles = [
    inject(UsuarioModel).getObjUsu()?.usuario.defaultRol,
    inject(MenuModel).getRolMenu(),
  ];
  return (
    roles.includes(inject(AppConfig).roles.rolCorresponsal) || inject(Router).parseUrl('/login')
  );
};
