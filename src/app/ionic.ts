import {
  makeEnvironmentProviders,
  provideAppInitializer,
  type EnvironmentProviders,
} from '@angular/core';
import { ConfigToken } from '@ionic/angular/common';
import { initialize, type IonicConfig } from '@ionic/core/components';

/** Starts the component library without its dialogs, which would load with the first page. */
export function proveerIonic(
  config: IonicConfig & { useSetInputAPI?: boolean },
): EnvironmentProviders {
  return makeEnvironmentProviders([
    { provide: ConfigToken, useValue: config },
    provideAppInitializer(() => {
      // Its components are shown at once: there is no later moment at which they come to life.
      document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
  ]);
}
