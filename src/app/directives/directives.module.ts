import { NgModule } from '@angular/core';
import { ButtonDirective } from './button.directive';
import { NavBarDirective } from './nav-bar.directive';

const pinturas = [NavBarDirective, ButtonDirective];

/** No template uses these two: a page takes its colour from `Acento`. */
@NgModule({ imports: pinturas, exports: pinturas })
export class DirectivesModule {}
