import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { falloFinal, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { AppConfig } from '@app/commons/config/app-config';
import { sinDatos } from '@app/commons/respuestas/falla';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import {
  esRechazo,
  leerLista,
  noExiste,
  textoRechazo,
  type Respuesta,
} from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { CommonsService } from '@app/services/commons/commons.service';
import { ClienteLumiraService } from '@app/services/lumira/cliente-lumira.service';
import { AutenticarService } from '@app/services/security/autenticar.service';
import { Alto } from './alto';
import { equipoNuevo } from './mensajes';

/** What a client's sign-in needs to know before the home page. */
@Injectable({ providedIn: 'root' })
export class EntradaCliente {
  private readonly config = inject(AppConfig);
  private readonly usuarioModel = inject(UsuarioModel);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly commons = inject(CommonsService);
  private readonly clienteLumira = inject(ClienteLumiraService);
  private readonly autenticar = inject(AutenticarService);

  /** Nobody waits for these: a late answer counts from the next time that the home page is built. */
  leerInterruptores(usuario: Usuario): void {
    void this.leerInterruptor(this.commons.systemVariableAnunciosActivo(usuario), (activo) =>
      this.usuarioModel.setmostrarAnuncios(activo),
    );
    void this.leerInterruptor(this.commons.systemVariableMarketplaceActivo(usuario), (activo) =>
      this.usuarioModel.setmostrarMarketplace(activo),
    );
  }

  /** Keeps the member's wallet account, if there is one. Without an answer the sign-in goes on. */
  async consultarLumira(usuario: Usuario): Promise<void> {
    // Never the wallet of the member before.
    this.usuarioLumira.setUsuarioLumira(null);
    await this.clienteLumira.buscar(usuario, this.config.configuracion.esperaBilletera);
  }

  /** Asks whether the member has signed in from this phone before. */
  async validarDispositivo(usuario: Usuario): Promise<Alto | undefined> {
    const { esperaDispositivo } = this.config.configuracion;
    const lectura = await leerAntesDe(
      esperaDispositivo,
      this.autenticar.validacionDispositivo(usuario, this.config.terminal!),
    );
    if (!lectura.ok) {
      if (sinDatos(lectura.falla)) return new Alto(equipoNuevo, { conSesion: true });
      return new Alto(falloFinal(lectura.falla));
    }
    const respuesta = lectura.valor ?? {};
    if (noExiste(respuesta)) return new Alto(equipoNuevo, { conSesion: true });
    if (esRechazo(respuesta)) return new Alto(rechazado(textoRechazo(respuesta)));
    // An answer without a list is a yes; only a list without a phone in it is a no.
    const sinEquipos = leerLista(respuesta)?.length === 0;
    return sinEquipos ? new Alto(equipoNuevo, { conSesion: true }) : undefined;
  }

  private async leerInterruptor(
    llamada: Observable<Respuesta<{ variable?: string }>>,
    guardar: (activo: boolean) => void,
  ): Promise<void> {
    if (this.config.configuracion.appSorel === 'Y') return guardar(false);
    const lectura = await leer(llamada);
    if (!lectura.ok) guardar(false);
    else if (lectura.valor?.resultado === 'OK') guardar(lectura.valor.objetoVO?.variable === 'Y');
  }
}
