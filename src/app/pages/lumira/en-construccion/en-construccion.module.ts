import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EnConstruccionPage } from './en-construccion.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: EnConstruccionPage }])] })
export default class EnConstruccionPageModule {}
