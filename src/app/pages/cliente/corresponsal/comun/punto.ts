import { inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Consola } from '@app/commons/consola/consola';
import type { Datos } from '@app/commons/datos';
import type { ListaMensaje, Mensaje } from '@app/commons/mensajemodal/mensaje';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { DocumentoPipe } from '@app/pipes/documento.pipe';
import { CodigoOTPService } from '@app/services/commons/codigo-otp.service';

/** Where an agent's operations begin and end. */
export const inicioDelPunto = 'ProductolumiraPage';

/** The same message, after which the operation is over. */
export const haciaElPunto = (mensaje: Partial<Mensaje>): Mensaje =>
  errorHacia(inicioDelPunto, { ...mensaje, MetodoNavegacion: 'root' });

export const resumen = (titulo_lista: string, filas: Datos): ListaMensaje[] => [
  {
    titulo_lista,
    datos: filas.map(([titulo_dato, informacion_dato]) => ({ titulo_dato, informacion_dato })),
  },
];

export const cotizando = danosUnMomento('Estamos procesando solicitud.');

export const comoCedula = (numero: string): string =>
  new DocumentoPipe().transform(numero, 'cedula');

/** The point at which the signed-in agent serves people. */
export class Punto {
  private readonly navegacion = inject(Navegacion);
  private readonly sms = inject(CodigoOTPService);
  private readonly consola = inject(Consola);

  readonly config = inject(AppConfig).configuracion;
  readonly agente = socioActual();

  volver(): void {
    void this.navegacion.raiz(inicioDelPunto);
  }

  /** Sends a text message. Nobody waits for it, and the operation stands without it. */
  avisar(destino: string, mensaje: string): void {
    const asunto = `${this.config.Nombre} punto`;
    void leer(this.sms.enviarSMS({ destino, asunto, mensaje }, this.agente)).then((envio) => {
      if (!envio.ok) this.consola.Warn('No se pudo enviar un aviso', envio.falla.status);
    });
  }

  /** For an order whose answer was lost. `duda` goes on from "no sabemos si". */
  sinRespuesta(duda: string): string {
    return `No recibimos respuesta y no sabemos si ${duda}. Antes de repetir la operación, revisa el cupo disponible de tu punto o comunícate con nuestra Tivra línea ${this.config.LineaAtencionTivra}.`;
  }
}
