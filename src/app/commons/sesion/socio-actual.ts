import { inject } from '@angular/core';
import type { Usuario } from '@app/models/usuario';
import { UsuarioModel } from '@app/models/usuario.model';

/**
 * The signed-in member, for a page or a part of one while it is being built. There always is one:
 * the route's guard has seen to it, and a sign-out takes the page away. A service outlives the session,
 * and is given the member with each call.
 */
export const socioActual = (): Usuario => inject(UsuarioModel).getObjUsu()!.usuario;
