import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ConsignacioncorresponsalPage } from './consignacioncorresponsal.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: ConsignacioncorresponsalPage }])],
})
export default class ConsignacioncorresponsalPageModule {}
