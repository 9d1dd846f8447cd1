import { Directive, inject, Injectable } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { AspectoLumira } from '@app/directives/aspecto-lumira';
import { IdleService } from '@app/services/lumira/idle.service';

/** Runs beside the app's own watch, and goes on when the wallet has been left. */
@Injectable({ providedIn: 'root' })
class InactividadLumira extends IdleService {}

/** Gives a page the wallet's look and its inactivity watch: `hostDirectives: [PaginaLumira]`. */
@Directive({ hostDirectives: [AspectoLumira] })
export class PaginaLumira {
  constructor() {
    inject(InactividadLumira).start(inject(AppConfig).configuracion.tiempoInactivoPorDefecto);
  }
}

/** The same with a limit of their own, for the pages that stay open on the way to a cash point. */
@Directive({ hostDirectives: [AspectoLumira] })
export class PaginaDeRetiro {
  constructor() {
    inject(InactividadLumira).start(inject(AppConfig).configuracion.tiempoInactivoRetiros);
  }
}
