/*
 * Puts ContactanosPage at the module's own path, ready for lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ContactanosPage } from './contactanos.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ContactanosPage }])] })
export default class ContactanosPageModule {}
