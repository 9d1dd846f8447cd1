import { inject, Injectable } from '@angular/core';
import { fallo, rechazado, sinConexion } from '@app/commons/mensajemodal/mensajes-comunes';
import { AppConfig } from '@app/commons/config/app-config';
import { Eventos } from '@app/commons/eventos';
import { leer } from '@app/commons/respuestas/lectura';
import { listaEnSilencio } from '@app/commons/respuestas/listado';
import { UsuarioModel } from '@app/models/usuario.model';
import { DireccionRed } from '@app/plataforma/direccion-red';
import { PublicosService } from '@app/services/public/publicos.service';
import { AutenticarService } from '@app/services/security/autenticar.service';
import { Alto } from './alto';
import { versionVencida } from './mensajes';

const inactividadPorDefecto = 300_000;

/** Whether this phone and this version of the app may ask for a sign-in at all. */
@Injectable({ providedIn: 'root' })
export class AccesoApp {
  private readonly config = inject(AppConfig);
  private readonly eventos = inject(Eventos);
  private readonly usuario = inject(UsuarioModel);
  private readonly direccionRed = inject(DireccionRed);
  private readonly publicos = inject(PublicosService);
  private readonly autenticar = inject(AutenticarService);

  /** The phone's address; kept from one sign-in to the next. */
  ipCelular?: string;

  /** Gives what stands in the way, if anything. */
  async preparar(): Promise<Alto | undefined> {
    const sinDireccion = await this.buscarDireccion();
    if (sinDireccion) return sinDireccion;
    // Asked anew: after a standby the phone tells of a lost network, but not always of its return.
    if (!navigator.onLine) return new Alto(sinConexion);
    const versionRechazada = await this.verificarVersion();
    await this.leerTiempoInactividad();
    return versionRechazada;
  }

  private async buscarDireccion(): Promise<Alto | undefined> {
    if (this.config.configuracion.dispositivoLocal) return this.preguntarDireccion();
    try {
      const { ip } = await this.direccionRed.wifi().catch(() => this.direccionRed.operador());
      this.ipCelular = ip;
    } catch {
      // No interface tells its address: the sign-in goes on without one.
    }
    return undefined;
  }

  private async preguntarDireccion(): Promise<Alto | undefined> {
    const lectura = await leer(this.autenticar.ipCliente());
    if (!lectura.ok) return new Alto(fallo(lectura.falla));
    const { ip, region, latitude, longitude } = lectura.valor;
    this.ipCelular = ip;
    this.usuario.setRegion(region);
    this.usuario.setLatitude(latitude);
    this.usuario.setLongitude(longitude);
    return undefined;
  }

  private async verificarVersion(): Promise<Alto | undefined> {
    const lectura = await leer(this.publicos.verificarVersion(this.config.terminal!));
    if (!lectura.ok) return new Alto(fallo(lectura.falla));
    const { resultado, mensaje, mensajeError } = lectura.valor;
    if (mensajeError) return new Alto(versionVencida);
    if (resultado === 'OK') return undefined;
    return new Alto(mensaje ? rechazado(mensaje) : versionVencida);
  }

  private async leerTiempoInactividad(): Promise<void> {
    const lectura = await leer(this.publicos.listarAdmCoddesc(200, 'LISTAR'));
    const [tiempo] = listaEnSilencio(lectura);
    const milisegundos = /^\d+/.exec(tiempo?.value ?? '')?.[0];
    this.config.setTiemposApp(Number(milisegundos ?? inactividadPorDefecto));
    this.eventos.publicar('tiempo_app');
  }
}
