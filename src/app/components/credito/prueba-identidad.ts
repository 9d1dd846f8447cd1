import { inject } from '@angular/core';
import { ConfirmacionService } from '@app/commons/confirmacion/confirmacion.service';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerListado } from '@app/commons/respuestas/listado';
import { textoPlano } from '@app/commons/texto-plano';
import { CommonsService } from '@app/services/commons/commons.service';
import {
  conCodigo,
  type BloqueCuestionario,
  type Cuestionario,
  type PreguntaContestada,
  type PreguntaIdentidad,
} from '@app/services/solicitudes/cuestionario';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { leerTexto } from '@app/commons/respuestas/textos';
import { socioActual } from '@app/commons/sesion/socio-actual';
import {
  fallaDeIdentidad,
  sinCuentaRegresiva,
  trasPedirPreguntas,
  trasPreparar,
} from './identidad';
import { solicitudNoValidada, terminarSolicitud } from './terminar';

export const tituloPreguntas = 'PREGUNTAS DE SEGURIDAD';

export interface ClaseDePrueba {
  /** Title of the loading window. */
  nombre: string;
  /** Where those are led who have not passed. */
  salida: string;
}

/** The questions to ask, and what has to go back with their answers. */
export interface Examen {
  bloque: BloqueCuestionario;
  cuestionario: Cuestionario;
  preguntas: PreguntaIdentidad[];
}

/** When it has stopped the member has been told why, or has closed the dialog of the code. */
type Fin = 'superada' | 'detenida';

const validando = {
  Titulo: 'Solicitar Crédito',
  Mensaje: 'Estamos validando las preguntas. Un momento por favor.',
};

/** The exchange with the service that proves who applies. Every verdict is the back end's. */
export class PruebaIdentidad {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly commons = inject(CommonsService);
  private readonly confirmacion = inject(ConfirmacionService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly terminar = terminarSolicitud();
  private readonly usuario = socioActual();

  constructor(private readonly clase: () => ClaseDePrueba) {}

  /** Goes as far as it can without the member's answers. */
  async prepararCuestionario(): Promise<Fin | Examen> {
    const lectura = await this.consultas.leer(
      this.carga(),
      this.servicio.prepararEvidente(this.usuario),
    );
    if (!lectura.ok) return this.parar(fallaDeIdentidad(lectura.falla, 'solicitudes'));
    const siguiente = trasPreparar(lectura.valor);
    switch (siguiente.paso) {
      case 'seguir':
        return 'superada';
      case 'parar':
        return this.parar(siguiente.aviso);
      case 'codigo':
        return this.generarOTP(siguiente.bloque);
      case 'preguntas':
        return this.evidentePreguntas(conCodigo(siguiente.bloque));
    }
  }

  async validar({ bloque, cuestionario }: Examen, contestadas: PreguntaContestada[]): Promise<Fin> {
    const lectura = await this.consultas.leer(
      validando,
      this.servicio.validarCuestionario(this.usuario, bloque, cuestionario, contestadas),
    );
    if (!lectura.ok) return this.parar(fallaDeIdentidad(lectura.falla, this.clase().salida));
    return lectura.valor?.satisfactorio === true ? this.validarSolicitante() : this.reprobar();
  }

  private async generarOTP(bloque: BloqueCuestionario): Promise<Fin | Examen> {
    const segundos = await this.consultas.leer(
      this.carga(),
      this.commons.systemVariable('OTP_COUNTDOWN_VAL_IDENTIDAD', this.usuario),
    );
    if (!segundos.ok || segundos.valor?.resultado !== 'OK') return this.parar(sinCuentaRegresiva);
    const respuesta = await this.confirmacion.confirmar({
      titulo: tituloPreguntas,
      // The service wants a code, also where operations are confirmed with the password.
      metodo: 'codigo',
      tipoSolicitud: true,
      count: segundos.valor.objetoVO?.variable,
    });
    if (respuesta.tipo === 'confirmada')
      return this.evidentePreguntas(conCodigo(bloque, respuesta.otp));
    // Whether the member can do without the code is for the back end to say.
    return respuesta.tipo === 'vencida' ? this.evidentePreguntas(conCodigo(bloque)) : 'detenida';
  }

  private async evidentePreguntas(bloque: BloqueCuestionario): Promise<Fin | Examen> {
    const lectura = await this.consultas.leer(
      this.carga(),
      this.servicio.evidentePreguntas(this.usuario, bloque),
    );
    if (!lectura.ok) return this.parar(fallaDeIdentidad(lectura.falla, 'solicitudes'));
    const siguiente = trasPedirPreguntas(lectura.valor, this.clase().salida);
    if (siguiente.paso === 'contestar') return { ...siguiente, bloque };
    return siguiente.paso === 'seguir' ? 'superada' : this.parar(siguiente.aviso);
  }

  private async validarSolicitante(): Promise<Fin> {
    const lectura = await this.consultas.leer(
      validando,
      this.servicio.validacion(this.usuario, 'SOL_CREDITO_VALIDACIONES_POST'),
    );
    if (!lectura.ok) return this.parar(fallo(lectura.falla));
    if (lectura.valor?.objetoVO?.resultadoValidacion === true) return 'superada';
    return this.rechazar(solicitudNoValidada);
  }

  private async reprobar(): Promise<Fin> {
    const lectura = await this.consultas.leer(
      validando,
      this.servicio.textoValidacionFalsa(this.usuario),
    );
    const textos = leerListado(lectura);
    if (!textos.ok && textos.falla)
      return this.parar(fallaDeIdentidad(textos.falla, this.clase().salida));
    return this.rechazar(textoPlano(leerTexto(lectura)) || solicitudNoValidada);
  }

  private async rechazar(Mensaje: string): Promise<Fin> {
    await this.terminar(this.clase().salida, { Titulo: 'Solicitar Crédito', Mensaje });
    return 'detenida';
  }

  private async parar(aviso: Mensaje): Promise<Fin> {
    await this.mensajes.mostrarMensaje(aviso).concluido;
    return 'detenida';
  }

  private carga() {
    return { Titulo: this.clase().nombre, Mensaje: 'Un momento por favor.' };
  }
}
