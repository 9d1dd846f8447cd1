import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CrearCuentaPage } from './crear-cuenta.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CrearCuentaPage }])] })
export default class CrearCuentaPageModule {}
