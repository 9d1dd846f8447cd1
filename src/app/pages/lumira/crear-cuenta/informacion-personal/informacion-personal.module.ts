import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { InformacionPersonalPage } from './informacion-personal.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: InformacionPersonalPage }])] })
export default class InformacionPersonalPageModule {}
