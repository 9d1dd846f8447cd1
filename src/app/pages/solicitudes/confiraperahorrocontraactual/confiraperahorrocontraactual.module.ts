/*
 * Routes the empty path to the confirmation page, as a default export that a lazy route can load.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ConfiraperahorrocontraactualPage } from './confiraperahorrocontraactual.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: ConfiraperahorrocontraactualPage }])],
})
export default class ConfiraperahorrocontraactualPageModule {}
