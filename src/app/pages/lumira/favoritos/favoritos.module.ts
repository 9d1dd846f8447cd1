import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { conBilletera } from '../comun/con-billetera';
import { FavoritosPage } from './favoritos.page';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: FavoritosPage, canActivate: [conBilletera] }]),
  ],
})
export default class FavoritosPageModule {}
