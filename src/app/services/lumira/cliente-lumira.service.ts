/*
 * Looks a member up at the partner by name and mobile number and sorts the outcome into four
 * kinds. Failures come back as values of `Busqueda`, so a caller switches on `tipo`. Only a
 * complete record is stored in `UsuarioLumiraModel`, where the wallet's pages read it.
 */
import { inject, Injectable } from '@angular/core';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import type { Usuario } from '@app/models/usuario';
import { UsuarioLumiraModel, type ClienteLumira } from '@app/models/usuario-lumira.model';
import { Equipo } from '@app/plataforma/equipo';
import { LumiraService, type RespuestaLumira } from './lumira.service';
import { leerData, niegaPorFuera, sinContenido, tieneEstado } from './respuesta-lumira';

/** Only "sin billetera" says that the member has none. */
export type Busqueda =
  | { tipo: 'titular'; respuesta: RespuestaLumira }
  | { tipo: 'sin billetera' | 'ilegible' }
  | { tipo: 'fallida'; falla: Falla };

/** Finds a member's wallet at the partner, and keeps its record for the wallet's pages. */
@Injectable({ providedIn: 'root' })
export class ClienteLumiraService {
  private readonly lumira = inject(LumiraService);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly equipo = inject(Equipo);

  /** An answer that comes later than `segundos` counts as none. */
  async buscar({ nombre = '', mobile }: Usuario, segundos?: number): Promise<Busqueda> {
    const consulta = this.lumira.daxConnServiceLumira(nombre, mobile);
    const lectura = await (segundos === undefined
      ? leer(consulta)
      : leerAntesDe(segundos, consulta));
    if (!lectura.ok) return { tipo: 'fallida', falla: lectura.falla };
    // Runs after every answer that could be read, even when no wallet turns up; a failed reading
    // leaves the model untouched.
    this.usuarioLumira.setUsuarioDevice(this.equipo.datos);

    // A null answer spreads to an empty object, and a missing code becomes the text "undefined",
    // which matches no known code.
    const respuesta = { ...lectura.valor, codigoRespuesta: String(lectura.valor?.codigoRespuesta) };
    if (respuesta.codigoRespuesta === 'DAXCCL_404') return { tipo: 'sin billetera' };
    const registro = leerData<ClienteLumira>(respuesta);
    if (!registro?.ahorros?.[0]) {
      // Having no deposit proves nothing by itself. Only an accepted answer, with a record or
      // plainly without content, means that there is no wallet; otherwise it counts as unreadable.
      const aceptada = tieneEstado(respuesta, '200') && !niegaPorFuera(respuesta);
      const sinDeposito = !!registro || sinContenido(respuesta);
      return { tipo: aceptada && sinDeposito ? 'sin billetera' : 'ilegible' };
    }
    // Checked before storing, so that a record kept here has both a customer and a first deposit.
    if (!registro.cliente) return { tipo: 'ilegible' };
    this.usuarioLumira.setUsuarioLumira(registro);
    return { tipo: 'titular', respuesta };
  }
}
