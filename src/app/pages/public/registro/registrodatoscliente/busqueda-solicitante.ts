import { inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, falloFinal, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { leer } from '@app/commons/respuestas/lectura';
import { esRegistro } from '@app/commons/respuestas/respuesta';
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
    if (lectura.ok && esRegistro(lectura.valor) && lectura.valor.resultado !== 'ERROR') {
      return { tipo: 'hallado', solicitante: { ...presentado, persona: lectura.valor } };
    }
    // Without an answer nobody has said that the person does not exist.
    const sinRespuesta = !lectura.ok && lectura.falla.status === 0;
    return {
      tipo: 'sin hallar',
      aviso: sinRespuesta ? fallo(lectura.falla) : noExiste(this.lineaAtencion),
    };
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
