/*
 * Routes the tabs page and its three lazily loaded views, with an empty path landing on the detail
 * view. The guard sits on the parent, so it runs ahead of whichever view is asked for. When
 * UsuarioModel holds no credit line it returns a UrlTree, which makes the router go to the choice
 * page instead of merely cancelling the navigation.
 */
import { inject, NgModule } from '@angular/core';
import { Router, RouterModule, type CanActivateFn } from '@angular/router';
import { UsuarioModel } from '@app/models/usuario.model';
import { TabsTarjetaCreditoPage } from './tabs-tarjeta-credito.page';

/** The browser's history may ask for the tabs before this member has chosen a line. */
const conLinea: CanActivateFn = () =>
  !!inject(UsuarioModel).getTrjCreditoDax() || inject(Router).parseUrl('/gestionar-trj-Dax');

@NgModule({
  imports: [
    RouterModule.forChild([
      {
        path: '',
        component: TabsTarjetaCreditoPage,
        canActivate: [conLinea],
        children: [
          {
            path: 'detalle-tarjeta-dax',
            // The router takes the module from the default export, which is why no name is picked
            // from the import.
            loadChildren: () => import('../detalle-tarjeta-dax/detalle-tarjeta-dax.module'),
          },
          {
            path: 'movimientos-tarjeta-dax',
            loadChildren: () => import('../movimientos-tarjeta-dax/movimientos-tarjeta-dax.module'),
          },
          {
            path: 'pagos-tarjeta-dax',
            loadChildren: () => import('../pagos-tarjeta-dax/pagos-tarjeta-dax.module'),
          },
          { path: '', pathMatch: 'full', redirectTo: 'detalle-tarjeta-dax' },
        ],
      },
    ]),
  ],
})
export default class TabsTarjetaCreditoPageModule {}
