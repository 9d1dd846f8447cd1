import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RegistrodatosclientePage } from './registrodatoscliente.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RegistrodatosclientePage }])] })
export default class RegistrodatosclientePageModule {}
