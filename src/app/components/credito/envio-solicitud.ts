import { computed, inject } from '@angular/core';
import { ConfirmacionService } from '@app/commons/confirmacion/confirmacion.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import type { SolicitudCredito } from '@app/services/solicitudes/solicitud-credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { problemasConElCodigo } from '../radicacion/fin-radicacion';
import { contarCredito, tituloSolicitud, type FinDeVia } from './fin-solicitud';

export const tituloDesembolso = 'DESEMBOLSO CRÉDITO';

const enviando = {
  Titulo: tituloSolicitud,
  Mensaje: 'Estamos realizando la solicitud, esto puede tardar unos minutos.',
};

/** Has the member confirm the request for a credit, and files it once. A page makes one as a field. */
export class EnvioSolicitud {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly confirmacion = inject(ConfirmacionService);
  private readonly ordenes = inject(Ordenes);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  private readonly ocupado = new Ocupado();

  readonly activo = computed(() => this.ocupado.activo() || this.ordenes.activo());

  constructor(private readonly fin: FinDeVia) {}

  async solicitar(conCodigo: (otp?: string) => SolicitudCredito): Promise<void> {
    if (this.activo()) return;
    await this.ocupado.correr(async () => {
      const confirmada = await this.confirmacion.pedirPrueba({
        titulo: tituloDesembolso,
        codMotivo: 'SC',
        salida: this.fin.salida,
        sinIntentos: problemasConElCodigo,
      });
      if (!confirmada) return;
      const solicitud = conCodigo(confirmada.otp);
      // The app has no list in which its end could be looked up.
      await this.ordenes.ordenar(enviando, () => this.enviar(solicitud), { cierre: 'nadie' });
    });
  }

  private async enviar(solicitud: SolicitudCredito) {
    // The back office's copy travels beside the request, and nothing depends on its answer.
    void leer(this.servicio.wflProceso(this.usuario, solicitud));
    const lectura = await leer(this.servicio.solicitarCredito(this.usuario, solicitud));
    // No page stays open from which the same application could be sent again.
    void this.navegacion.raiz(this.fin.salida);
    return contarCredito(lectura, this.fin);
  }
}
