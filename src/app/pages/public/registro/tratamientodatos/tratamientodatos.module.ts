/*
 * Gives the module's own root, the empty path, to TratamientodatosPage through a child route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TratamientodatosPage } from './tratamientodatos.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: TratamientodatosPage }])] })
export default class TratamientodatosPageModule {}
