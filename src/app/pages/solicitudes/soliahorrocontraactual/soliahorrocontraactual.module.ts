/*
 * Routes the empty path to the contractual savings form, as a default export for a lazy route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SoliahorrocontraactualPage } from './soliahorrocontraactual.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: SoliahorrocontraactualPage }])],
})
export default class SoliahorrocontraactualPageModule {}
