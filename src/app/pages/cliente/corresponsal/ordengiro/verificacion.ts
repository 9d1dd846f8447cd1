/*
 * Decides whether somebody may take part in a money order. `verificar` goes from the identity to
 * the state of the document, then to the day of issue if one was given, and last to the lists; the
 * first check that fails settles the verdict, so the lists are asked only about people who passed
 * the rest. A lookup that fails or can't be read becomes 'sin verificar', with the message that
 * the caller is to show.
 */
import { inject } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { leer } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { PublicosService, type Identidad } from '@app/services/public/publicos.service';
import { haciaElPunto, Punto } from '../comun/punto';
import { cedula } from './giro';
import { consultaIlegible, personaSinHallar } from './mensajes';

/** Whether somebody may send or collect a money order. */
export type Dictamen =
  | { tipo: 'habilitada'; identidad: Identidad }
  | { tipo: 'no vigente' | 'otra fecha' | 'en listas' }
  | { tipo: 'sin verificar'; aviso: Mensaje };

/** The civil registry answers with a list, the credit bureau with a message and one record. */
export function leerIdentidad(
  respuesta: Respuesta<Identidad, Identidad> | null,
): Identidad | 'no existe' | 'ilegible' {
  if (respuesta?.resultado !== 'OK') return 'ilegible';
  const { resultadosList, mensaje, objetoVO } = respuesta;
  // Has to come before the record is looked for: this answer brings none and would otherwise end
  // as 'ilegible'.
  if (!resultadosList && mensaje === 'Titular no existe en Cifin') return 'no existe';
  // The presence of a list decides which source answered. An empty one gives 'ilegible' and
  // doesn't fall back on `objetoVO`, which counts only beside the exact message of success.
  const identidad = resultadosList
    ? resultadosList.resultado?.[0]
    : mensaje === 'Consulta exitosa' && objetoVO;
  if (!identidad) return 'ilegible';
  // A record with an empty name means that the person wasn't found.
  return identidad.nombreTitular ? identidad : 'no existe';
}

/** Looks people up by their citizen's card, and then in the sanctions lists. */
export class Verificacion {
  private readonly publicos = inject(PublicosService);
  private readonly punto = new Punto();

  /** Who shows their card has its day of issue, "31/12/2026", compared too. */
  async verificar(identificacion: string, fechaExpedicion?: string): Promise<Dictamen> {
    const { agente, config } = this.punto;
    const lectura = await leer(
      this.publicos.validacionRegistraduriaCifin(agente, {
        tipoIdentificacion: cedula,
        identificacion,
      }),
    );
    if (!lectura.ok) {
      const Datos = 'No fue posible consultar la información del ordenante.';
      return sinVerificar(haciaElPunto({ Datos, Error: lectura.falla }));
    }
    const identidad = leerIdentidad(lectura.valor);
    if (identidad === 'ilegible') return sinVerificar(consultaIlegible);
    if (identidad === 'no existe') return sinVerificar(personaSinHallar(config.LineaAtencionTivra));
    // Any other state, or none, counts as not in force.
    if (identidad.estado !== 'VIGENTE') return { tipo: 'no vigente' };
    if (fechaExpedicion && fechaExpedicion !== identidad.fechaExpedicion) {
      return { tipo: 'otra fecha' };
    }
    return this.consultaListasOFAC(identidad, identificacion);
  }

  private async consultaListasOFAC(
    identidad: Identidad,
    identificacion: string,
  ): Promise<Dictamen> {
    const lectura = await leer(
      this.publicos.validarRegistroOFAC({
        nombreCompleto: identidad.nombreTitular,
        identificacion,
      }),
    );
    if (!lectura.ok) return sinVerificar(haciaElPunto({ Error: lectura.falla }));
    const block = lectura.valor?.results?.[0]?.block;
    // An answer without a plain true or false must not pass for "not in the lists", so a missing
    // result stops the order as unverified.
    if (typeof block !== 'boolean') return sinVerificar(consultaIlegible);
    return block ? { tipo: 'en listas' } : { tipo: 'habilitada', identidad };
  }
}

/**
 * Defined after the class that uses it, which works because the methods run only once the module
 * has been evaluated.
 */
const sinVerificar = (aviso: Mensaje): Dictamen => ({ tipo: 'sin verificar', aviso });
