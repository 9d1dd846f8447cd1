/*
 * Maps the module's empty path to the list of credit cards and exports the module as default for
 * the router.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ListartarjetascreditoComponent } from './listartarjetascredito.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: ListartarjetascreditoComponent }])],
})
export default class ListartarjetascreditoComponentModule {}
