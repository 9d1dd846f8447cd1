import { provideHttpClient, withFetch } from '@angular/common/http';
import { inject, provideAppInitializer, type ApplicationConfig } from '@angular/core';
import { provideRouter, RouteReuseStrategy } from '@angular/router';
import { EstrategiaDeRutas } from './commons/navegacion/estrategia-de-rutas';
import { proveerIonic } from './ionic';
import { LoginPage } from './pages/public/login/login.page';
import { Equipo } from './plataforma/equipo';

export const appConfig: ApplicationConfig = {
  providers: [
    proveerIonic({ mode: 'md', useSetInputAPI: true, hardwareBackButton: true }),
    // The other transport rewrites the content type that the back end wants to the letter.
    provideHttpClient(withFetch()),
    provideRouter([
      { path: '', pathMatch: 'full', redirectTo: 'login' },
      { path: 'login', component: LoginPage },
      // Only the first page comes with the app, not even the names of the others.
      { path: '', loadChildren: async () => (await import('./app.routes')).rutas },
    ]),
    { provide: RouteReuseStrategy, useExisting: EstrategiaDeRutas },
    provideAppInitializer(() => inject(Equipo).leer()),
  ],
};
