import { mergeApplicationConfig, provideCheckNoChangesConfig } from '@angular/core';
import { appConfig } from '@app/app.config';
import { arrancar } from '@app/arranque';
import { Puerta } from './puerta';

/** Names every binding that shows something which no signal has announced. */
const vigilancia = provideCheckNoChangesConfig({ exhaustive: true, interval: 500 });

void arrancar(mergeApplicationConfig(appConfig, { providers: [vigilancia] })).then((app) => {
  if (app) window.puerta = new Puerta(app.injector);
});
