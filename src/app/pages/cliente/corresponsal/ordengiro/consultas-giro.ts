/*
 * Asks the services what a money order needs: document types and the agent's quota at the start,
 * then the quote and the earlier orders of a sender. Callers get either the data or undefined, and
 * in the latter case the agent has been told the reason, so they only have to stop. `abrir` and
 * `cotizar` show that reason through `contar`, while `historicoGiros` leaves it to `Consultas`.
 */
import { inject } from '@angular/core';
import { sinServicio, type Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { leerComision } from '@app/commons/ordenes/cotizador';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado } from '@app/commons/respuestas/listado';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import {
  AdidentificationtypeService,
  type TipoIdentificacion,
} from '@app/services/cliente/adidentificationtype.service';
import {
  GirosService,
  type CotizacionGiro,
  type CupoCorresponsal,
  type GiroAnterior,
  type OrdenanteGiro,
} from '@app/services/cliente/giros.service';
import { cotizando, haciaElPunto, inicioDelPunto, Punto } from '../comun/punto';
import { cedula, comoCotizacion } from './giro';
import { cargandoPunto, sinCotizar, verificando } from './mensajes';

/** What an agent needs before the first money order. */
export interface Apertura {
  /**
   * Only the types whose code equals `cedula`, and at least one of them.
   */
  tipos: TipoIdentificacion[];
  cupo: CupoCorresponsal;
}

/** What a money order asks on its way. Each gives nothing after it has told the agent why. */
export class ConsultasGiro {
  private readonly mensajes = inject(MensajeService);
  private readonly giros = inject(GirosService);
  private readonly listas = inject(AdidentificationtypeService);
  /**
   * `new Punto()` and the `inject` calls tie the creation of this class to an injection context.
   */
  private readonly agente = new Punto().agente;
  private readonly consultas = new Consultas();

  async abrir(): Promise<Apertura | undefined> {
    const apertura = await this.consultas.esperar(cargandoPunto, this.leerApertura());
    // Only a complete opening has the key `cupo`, which tells it apart from a message. A failure
    // here ends the operation and leads back to the agent's start page.
    return 'cupo' in apertura ? apertura : this.contar(haciaElPunto(apertura));
  }

  async cotizar(monto: string): Promise<CotizacionGiro | undefined> {
    const lectura = await this.consultas.leer(
      cotizando,
      this.giros.consultar_ComisionCorresponsal(monto, this.agente),
    );
    // A request that failed sends the agent back to the start; an answer without a usable fee is
    // handled separately below.
    if (!lectura.ok) return this.contar(haciaElPunto({ Error: lectura.falla }));
    const comision = leerComision(lectura.valor);
    // The answer's own refusal text explains why there is no quote; a null body is read as an
    // empty answer.
    if (!comision) return this.contar(sinCotizar(textoRechazo(lectura.valor ?? {})));
    return comoCotizacion(monto, comision);
  }

  historicoGiros(ordenante: OrdenanteGiro): Promise<GiroAnterior[] | undefined> {
    return this.consultas.listar(verificando, this.giros.historialGiros(ordenante, this.agente), {
      salida: inicioDelPunto,
      omiteLaVacia: true,
    });
  }

  /**
   * Returns the reason for a failure without showing it, so that `abrir` tells it once the waiting
   * is over. The two requests run in turn: without a usable document type the quota is not asked
   * for.
   */
  private async leerApertura(): Promise<Apertura | Partial<Mensaje>> {
    const tipos = leerListado(await leer(this.listas.listarTipoDocumentos(this.agente)));
    if (!tipos.ok) return tipos.aviso;
    // `code` is converted to text first, so a number and its text form count as equal.
    const cedulas = tipos.lista.filter(({ code }) => String(code) === cedula);
    if (!cedulas.length) return rechazado(sinServicio);
    const lectura = await leer(this.giros.consultar_CupoCorresponsal(this.agente));
    if (!lectura.ok) return { Error: lectura.falla };
    const { mensajeError, sedpeCupoCorrespDTO: cupo } = lectura.valor ?? {};
    // An empty error text does not refuse by itself here; it does so only when the quota is
    // missing too.
    if (mensajeError || !cupo) return rechazado(mensajeError ?? '', 'Alerta');
    return { tipos: cedulas, cupo };
  }

  /**
   * Returns undefined so that callers can tell the agent and leave in a single `return`.
   */
  private contar(mensaje: Mensaje): undefined {
    this.mensajes.mostrarMensaje(mensaje);
  }
}
