import { inject, signal } from '@angular/core';
import type { Datos } from '@app/commons/datos';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import { esRechazo } from '@app/commons/respuestas/respuesta';
import { GirosService, type GiroOrdenado } from '@app/services/cliente/giros.service';
import { haciaElPunto, inicioDelPunto, Punto } from '../comun/punto';
import { avisoDeGiro, datosDelRecibo, type Giro } from './giro';
import { ordenando, sinGuardar } from './mensajes';

/** Seconds for which the receipt waits for the history. */
const esperaGuardado = 30;

/** Places a money order, once; keeps it in the sender's history and sends them its code. */
export class EnvioGiro {
  private readonly giros = inject(GirosService);
  private readonly ordenes = inject(Ordenes);
  private readonly punto = new Punto();
  private readonly entregado = signal<{ codigo: string; datos: Datos } | undefined>(undefined);

  readonly activo = this.ordenes.activo;
  /** There from the moment in which the order is known to be placed. */
  readonly recibo = this.entregado.asReadonly();

  enviar(giro: Giro): Promise<void> {
    return this.ordenes.ordenar(ordenando, () => this.ordenarGiro(giro), { cierre: 'nadie' });
  }

  private async ordenarGiro(giro: Giro): Promise<Mensaje | undefined> {
    const { ordenante, beneficiario, cotizacion } = giro;
    const lectura = await leer(
      this.giros.ordenarGiro(ordenante, beneficiario, cotizacion, this.punto.agente),
    );
    const veredicto = juzgarOrden(lectura, {
      prueba: ({ sedpeGiroDTO }) => !!sedpeGiroDTO?.codigoOtp && sedpeGiroDTO,
      // With a code that collects the money, only an error's text says that it was not placed.
      rechaza: (respuesta) =>
        respuesta.sedpeGiroDTO?.codigoOtp ? !!respuesta.mensajeError : esRechazo(respuesta),
    });
    // The page shows the receipt.
    if (veredicto.tipo === 'hecha' && (await this.guardarGiroRealizado(giro, veredicto.prueba))) {
      return undefined;
    }
    return contarFin(veredicto, {
      pagina: inicioDelPunto,
      hecha: () => sinGuardar,
      desconocida: this.punto.sinRespuesta('el giro se envió'),
      salida: inicioDelPunto,
      fallida: (falla) =>
        haciaElPunto({ Titulo: 'Lo sentimos, Hubo un error al enviar el giro', Error: falla }),
    });
  }

  /** Tells whether the history has it. */
  private async guardarGiroRealizado(
    { ordenante, beneficiario, cotizacion }: Giro,
    ordenado: GiroOrdenado,
  ): Promise<boolean> {
    const { agente, config } = this.punto;
    const codigo = ordenado.codigoOtp;
    const datos = (fecha = '') =>
      datosDelRecibo(cotizacion, ordenado, {
        empresa: config.Nombre,
        fecha,
        origen: config.OrigenOperacionCorresponsal,
      });
    this.entregado.set({ codigo, datos: datos() });

    // Before the save, which may never answer: the sender must get the code in any case.
    this.punto.avisar(
      ordenante.numero_celular_ordenante,
      avisoDeGiro(cotizacion, ordenado, new Date()),
    );
    const lectura = await leerAntesDe(
      esperaGuardado,
      this.giros.guardarGiro(ordenante, beneficiario, cotizacion, agente, ordenado),
    );
    const guardado = juzgarOrden(lectura, {
      prueba: ({ objetoVO }) => ({ fecha: objetoVO?.created }),
    });
    if (guardado.tipo === 'hecha')
      this.entregado.set({ codigo, datos: datos(guardado.prueba.fecha) });
    return guardado.tipo === 'hecha';
  }
}
