import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { LumiraPage } from './lumira.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: LumiraPage }])] })
export default class LumiraPageModule {}
