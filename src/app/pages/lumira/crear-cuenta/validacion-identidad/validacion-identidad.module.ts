import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ValidacionIdentidadPage } from './validacion-identidad.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ValidacionIdentidadPage }])] })
export default class ValidacionIdentidadPageModule {}
