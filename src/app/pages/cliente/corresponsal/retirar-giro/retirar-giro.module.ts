import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RetirarGiroPage } from './retirar-giro.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RetirarGiroPage }])] })
export default class RetirarGiroPageModule {}
