import { mergeApplicationConfig, provideCheckNoChangesConfig } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { AppComponent } from '@app/app.component';
import { appConfig } from '@app/app.config';
import { Puerta } from './puerta';

/** Names every binding that shows something which no signal has announced. */
const vigilancia = provideCheckNoChangesConfig({ exhaustive: true, interval: 500 });

bootstrapApplication(
  AppComponent,
  mergeApplicationConfig(appConfig, { providers: [vigilancia] }),
).then(({ injector }) => {
  window.puerta = new Puerta(injector);
}, reportError);
