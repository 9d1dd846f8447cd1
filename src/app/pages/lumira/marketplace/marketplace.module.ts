/*
 * Puts the marketplace page on the empty child path; the default export suits lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { MarketplacePage } from './marketplace.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: MarketplacePage }])] })
export default class MarketplacePageModule {}
