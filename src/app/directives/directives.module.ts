import { NgModule } from '@angular/core';
import { ButtonDirective } from './button.directive';
import { NavBarDirective } from './nav-bar.directive';

const pinturas = [NavBarDirective, ButtonDirective];

@NgModule({ imports: pinturas, exports: pinturas })
export class DirectivesModule {}
