import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { LocalizacionPuntosPage } from './localizacion-puntos.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: LocalizacionPuntosPage }])] })
export default class LocalizacionPuntosPageModule {}
