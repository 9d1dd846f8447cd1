import { inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, falloFinal, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { sinDatos } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { esRechazo, esRegistro, textoRechazo } from '@app/commons/respuestas/respuesta';
import { PublicosService } from '@app/services/public/publicos.service';
import type { DocumentoPresentado, Solicitante } from './solicitante';

export type Hallazgo =
  | { tipo: 'hallado'; solicitante: Solicitante }
  | { tipo: 'ya registrado' | 'sin hallar'; aviso: Mensaje };

/** Finds the person behind a document that is no member's yet. */
export class BusquedaSolicitante {
  private readonly publicos = inject(PublicosService);
  private readonly lineaAtencion = inject(AppConfig).configuracion.lineaAtencion;

  async buscar(presentado: DocumentoPresentado): Promise<Hallazgo> {
    const { tipo, numero, fechaExpedicion } = presentado;
    const documento = { tipoIdentificacion: tipo.code, identificacion: numero };
    const libre = await leer(this.publicos.consultarDocumento(documento));
    if (!libre.ok) return { tipo: 'sin hallar', aviso: falloFinal(libre.falla) };
    if (libre.valor?.mensajeError) return { tipo: 'ya registrado', aviso: yaRegistrado(numero) };

    const lectura = await leer(this.publicos.validarAutTercero(documento, fechaExpedicion));
    const sinPersona = lectura.ok ? lectura.valor?.resultado === 'ERROR' : sinDatos(lectura.falla);
    if (sinPersona) return { tipo: 'sin hallar', aviso: noExiste(this.lineaAtencion) };
    if (!lectura.ok) return { tipo: 'sin hallar', aviso: fallo(lectura.falla) };
    if (!esRegistro(lectura.valor)) return { tipo: 'sin hallar', aviso: fallo() };
    if (esRechazo(lectura.valor))
      return { tipo: 'sin hallar', aviso: rechazado(textoRechazo(lectura.valor)) };
    return { tipo: 'hallado', solicitante: { ...presentado, persona: lectura.valor } };
  }
}

const yaRegistrado = (numero: string): Mensaje =>
  rechazado(
    `El número de identificación ${numero} ya se encuentra registrado con un cupo, debes iniciar el proceso de registro con un número diferente.`,
    'Alerta',
  );

const noExiste = (linea: string): Mensaje => ({
  Tipo: 'Error',
  Titulo: 'Lo sentimos',
  Datos: `Al parecer el usuario consultado no existe, por favor verifique la información registrada. Inténtalo de nuevo o comunícate con nuestra línea ${linea} para más información.`,
});
