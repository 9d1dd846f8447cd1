import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { IngresoclavePage } from './ingresoclave.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: IngresoclavePage }])] })
export default class IngresoclavePageModule {}
