import { inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Equipo, type DatosEquipo } from '@app/plataforma/equipo';

/** The phone that the app goes by, also on a page that is opened before the sign-in page has set it. */
export const equipoEnUso = (): DatosEquipo => inject(AppConfig).terminal ?? inject(Equipo).datos;
