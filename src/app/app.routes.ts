import type { Routes } from '@angular/router';
export const rutas: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'login' },
  { path: 'login', loadChildren: () => import('./pages/public/login/login.module') },
];
