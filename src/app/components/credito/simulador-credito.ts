import { inject, Injectable } from '@angular/core';
import { Consola } from '@app/commons/consola/consola';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Consultas } from '@app/commons/respuestas/consultas';
import type { SinLista } from '@app/commons/respuestas/listado';
import { diceOK, textoRechazo } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import {
  esCupoRotativo,
  type DiaPago,
  type PedidoSimulacion,
  type Simulacion,
} from '@app/services/solicitudes/credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import type { RespuestaValidacion } from '@app/services/solicitudes/validacion-previa';
import { Opciones } from './opciones';
import { solicitudNoValidada, terminarSolicitud } from './terminar';

const Titulo = 'Simular Crédito';

interface ReglaSimulacion {
  /** An offer's simulation counts whatever its `resultado` says. */
  exigeOK?: boolean;
  /** Where a failed call leads. The form stays when left out. */
  siFalla?: string;
}

export interface SalidasValidacion {
  siRechaza: string;
  siFalla: string;
}

/** What the pages that simulate a credit have in common. Each page provides its own. */
@Injectable()
export class SimuladorCredito {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly consola = inject(Consola);
  private readonly consultas = new Consultas();
  private readonly enPantalla = enPantalla();
  private readonly terminar = terminarSolicitud();
  private readonly usuario = socioActual();

  readonly diaPago = new Opciones<DiaPago>(
    ({ diaPago }) => String(diaPago),
    () => this.servicio.listarCpoPeriodicidad(this.usuario),
    { soloConOK: true },
  );

  /**
   * Tells when the call for the payment days has failed; a refusal shows in their field alone. For a page
   * that has its form: one that is leading the member away has nothing to say of them.
   */
  avisarSinDias(sinDias?: SinLista): void {
    if (!sinDias?.falla || !this.enPantalla()) return;
    const aviso = rechazado('Hubo un error al momento de listar las fechas de días de pagos');
    // The page's other requests must not take it away unread.
    this.mensajes.mostrarMensaje(aviso, { cierre: 'tras leer' });
  }

  /** Absent when there is no simulation, of which the member has been told. */
  async simular(
    pedido: PedidoSimulacion,
    { exigeOK = false, siFalla }: ReglaSimulacion,
  ): Promise<Simulacion | undefined> {
    const lectura = await this.consultas.leer(
      { Titulo, Mensaje: 'Estamos realizando la simulación de su crédito. Un momento por favor.' },
      this.servicio.simularCredito(this.usuario, pedido),
    );
    if (!lectura.ok) {
      const { falla } = lectura;
      this.consola.Error('No se pudo simular el crédito', falla);
      this.mensajes.mostrarMensaje(siFalla ? errorHacia(siFalla, { Error: falla }) : fallo(falla));
      return undefined;
    }
    const respuesta = lectura.valor ?? {};
    const simulacion = respuesta.objetoVO;
    if (estaCompleta(simulacion, pedido) && (diceOK(respuesta) || !exigeOK)) return simulacion;
    this.mensajes.mostrarMensaje(
      rechazado(respuesta.objetoVO?.msgError || textoRechazo(respuesta)),
    );
    return undefined;
  }

  /** Whether the member may apply. Those who may not are led away. */
  async validacionInicial(
    Mensaje: string,
    { siRechaza, siFalla }: SalidasValidacion,
  ): Promise<boolean> {
    const lectura = await this.consultas.leer(
      { Titulo, Mensaje },
      this.servicio.validacion(this.usuario, 'SOL_CREDITO_VALIDACIONES_INICIALES'),
    );
    if (!lectura.ok) {
      await this.mensajes.mostrarMensaje(errorHacia(siFalla, { Error: lectura.falla })).concluido;
      return false;
    }
    if (lectura.valor?.objetoVO?.resultadoValidacion === true) return true;
    await this.terminar(siRechaza, { Titulo, Mensaje: motivoDelRechazo(lectura.valor ?? {}) });
    return false;
  }
}

function estaCompleta(
  simulacion: Simulacion | null | undefined,
  pedido: PedidoSimulacion,
): simulacion is Simulacion {
  if (!simulacion || simulacion.msgError) return false;
  const cifra = esCupoRotativo(pedido) ? simulacion.tasaTotal : simulacion.valorCuota;
  return cifra !== undefined && cifra !== null;
}

/** The reason comes in `resultado`, unless that only tells whether the checks have run. */
const motivoDelRechazo = ({ resultado, objetoVO }: RespuestaValidacion): string =>
  resultado && !['OK', 'ERROR'].includes(resultado)
    ? resultado
    : objetoVO?.mensajeNoVal || solicitudNoValidada;
