/*
 * Sends a JSON profile of the member, their first savings account and the device through
 * LumiraService. It first reads the holder's record by name and phone, and goes on only with a 200
 * code, a client and at least one savings account. The sending is not awaited, so a caller that
 * awaits actualizar knows only that it has started.
 */
import { inject, Injectable } from '@angular/core';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import type { Usuario } from '@app/models/usuario';
import type { ClienteLumira } from '@app/models/usuario-lumira.model';
import { Equipo } from '@app/plataforma/equipo';
import { conIndicativo, usuarioGeneral } from '@app/services/lumira/billetera.service';
import { LumiraService } from '@app/services/lumira/lumira.service';
import { leerData } from '@app/services/lumira/respuesta-lumira';

/** Tells the wallet of a member's e-mail and phone. Nothing of it is shown, however it ends. */
@Injectable({ providedIn: 'root' })
export class PerfilBilletera {
  private readonly lumira = inject(LumiraService);
  private readonly equipo = inject(Equipo);

  /** Ends when the news is on its way, or after ten seconds without the holder's record. */
  async actualizar(usuario: Usuario, correo?: string | null): Promise<void> {
    const { nombre = '', mobile = '', remoteAddress } = usuario;
    const lectura = await leerAntesDe(10, this.lumira.daxConnServiceLumira(nombre, mobile));
    // The optional chain makes an empty answer or a missing code end here too, just like a failed
    // or late reading.
    if (!lectura.ok || !lectura.valor?.codigoRespuesta?.includes('200')) return;
    const { cliente, ahorros } = leerData<Partial<ClienteLumira>>(lectura.valor) ?? {};
    if (!cliente || !ahorros?.[0]) return;

    const { uuid, platform, model, manufacturer } = this.equipo.datos;
    // Only a null or undefined correo falls back to the address on record; an empty string would
    // be sent as it is.
    const perfil = {
      idCuenta: ahorros[0].idCuenta,
      correoElectronico: correo ?? cliente.correoElectronico,
      nombres: cliente.nombres,
      apellidos: cliente.apellidos,
      id: cliente.id,
      huellaDispositivo: uuid,
      numeroCelular: conIndicativo(mobile),
      IP: remoteAddress,
      SO: platform,
      nombreDispositivo: model,
      infoDispositivo: manufacturer,
    };
    void leer(this.lumira.daxConnService(JSON.stringify(perfil), 'DAXADA', usuarioGeneral));
  }
}
