import { inject } from '@angular/core';
import { AppConfig } from '../config/app-config';
import { MenuModel } from '@app/models/menu.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { soloSi } from './con-sesion';

/** The sign-in hears the member's role twice, and the answers may differ. */
const rolesOidos = () => [
  inject(UsuarioModel).getObjUsu()?.usuario.defaultRol,
  inject(MenuModel).getRolMenu(),
];

/** For a merchant's own pages, which the browser's history may offer to the next member. */
export const soloComercio = soloSi(() => {
  const { rolComercio } = inject(AppConfig).roles;
  return rolesOidos().every((rol) => rol === rolComercio);
});

/**
 * For an agent's own pages, which look people up and take their cash. The point home takes either
 * answer for an agent's.
 */
export const soloCorresponsal = soloSi(() =>
  rolesOidos().includes(inject(AppConfig).roles.rolCorresponsal),
);
