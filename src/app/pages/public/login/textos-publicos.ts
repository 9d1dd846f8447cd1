import { inject, Injectable, signal } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { leer } from '@app/commons/respuestas/lectura';
import { UsuarioModel, type SorelActivo } from '@app/models/usuario.model';
import { CommonsService } from '@app/services/commons/commons.service';

/** What the sign-in page learns from the back end before anybody has signed in. */
@Injectable({ providedIn: 'root' })
export class TextosPublicos {
  private readonly config = inject(AppConfig).configuracion;
  private readonly commons = inject(CommonsService);
  private readonly usuario = inject(UsuarioModel);

  /** Where newcomers register; empty until it is known, "N" when they can't. */
  readonly urlRegistroUsuario = signal('');
  /** The legal terms, as HTML. */
  readonly textoTerminosLegales = signal(
    `En ${this.config.Nombre} App aplica los mismos términos legales del reglamento para Sucursal Virtual Personas,<br>` +
      'las mismas condiciones de uso, política de privacidad y seguridad. Puede consultarlos ingresando a nuestra sucursal virtual.',
  );

  leerUnaVez(): void {
    void this.obtenerUrlRegistroUsuario();
    void this.obtenerTextoTerminosLegales();
  }

  private async obtenerUrlRegistroUsuario(): Promise<void> {
    const lectura = await leer(this.commons.systemVariable('URL_REGISTRO_USUARIO'));
    if (lectura.ok && lectura.valor?.resultado === 'OK') {
      this.urlRegistroUsuario.set(lectura.valor.objetoVO?.variable ?? '');
    }
  }

  private async obtenerTextoTerminosLegales(): Promise<void> {
    const lectura = await leer(
      this.commons.ListarAdmTextoDetPublico({
        pantalla: '/admTextoDet',
        llave: 'TERMINOS_Y_CONDICIONES_APP',
      }),
    );
    if (!lectura.ok || lectura.valor?.resultado !== 'OK') return;
    // Not by `leerTexto`, which would bring the reader of lists into the first download.
    const texto = lectura.valor.resultadosList?.resultado?.[0]?.contenido;
    if (texto) this.textoTerminosLegales.set(texto);
  }

  /** The wallet switch, which may have changed since the page was last shown. */
  async obtenerVariableSistema(): Promise<void> {
    if (this.config.appSorel === 'Y') return this.usuario.setSorelActivo('Y');
    const lectura = await leer(this.commons.systemVariable('SN_SOREL_ACTIVE'));
    if (!lectura.ok) this.usuario.setSorelActivo('N');
    else if (lectura.valor?.resultado === 'OK') {
      this.usuario.setSorelActivo(lectura.valor.objetoVO?.variable as SorelActivo);
    }
  }
}
