import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { VerificarventaPage } from './verificarventa.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: VerificarventaPage }])] })
export default class VerificarventaPageModule {}
