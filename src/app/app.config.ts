import { provideHttpClient, withFetch } from '@angular/common/http';
import { inject, provideAppInitializer, type ApplicationConfig } from '@angular/core';
import { provideRouter, RouteReuseStrategy } from '@angular/router';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';
import { rutas } from './app.routes';
import { proveerIonic } from './ionic';
import { Equipo } from './plataforma/equipo';

export const appConfig: ApplicationConfig = {
  providers: [
    proveerIonic({ mode: 'md', useSetInputAPI: true, hardwareBackButton: true }),
    // The other transport rewrites the content type that the back end wants to the letter.
    provideHttpClient(withFetch()),
    provideRouter(rutas),
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
    provideAppInitializer(() => inject(Equipo).leer()),
  ],
};
