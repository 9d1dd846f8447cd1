/*
 * Routes the empty path of this lazily loaded module to the line's detail page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DetalleTarjetaDaxPage } from './detalle-tarjeta-dax.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DetalleTarjetaDaxPage }])] })
export default class DetalleTarjetaDaxPageModule {}
