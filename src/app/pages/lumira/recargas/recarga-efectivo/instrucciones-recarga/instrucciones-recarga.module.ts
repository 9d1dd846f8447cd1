/*
 * Routes the empty child path to the instructions page, as a default export for lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { InstruccionesRecargaPage } from './instrucciones-recarga.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: InstruccionesRecargaPage }])] })
export default class InstruccionesRecargaModule {}
