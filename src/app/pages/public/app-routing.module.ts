import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';

const paginas = ['registrar-datafono', 'acercade', 'sitiosinteres', 'localizacion'];

/** Second addresses of some public pages. They lead to the first ones, whose guards then hold. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: '/login' },
      ...paginas.map((path) => ({ path, redirectTo: `/${path}` })),
    ]),
  ],
})
export default class AppRoutingModule {}
