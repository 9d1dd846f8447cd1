import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { FavoritosPage } from './favoritos.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: FavoritosPage }])] })
export default class FavoritosPageModule {}
