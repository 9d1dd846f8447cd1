/*
 * Starts the app with `appConfig` as it stands, without additions.
 */
import { appConfig } from '@app/app.config';
import { arrancar } from '@app/arranque';

void arrancar(appConfig);
