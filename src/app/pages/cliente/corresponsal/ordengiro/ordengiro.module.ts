import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { OrdengiroPage } from './ordengiro.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: OrdengiroPage }])] })
export default class OrdengiroPageModule {}
