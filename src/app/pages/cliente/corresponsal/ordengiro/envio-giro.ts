import { inject, signal } from '@angular/core';
import type { Datos } from '@app/commons/datos';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leerComprobante, sinComprobante } from '@app/commons/ordenes/sin-comprobante';
import { leer } from '@app/commons/respuestas/lectura';
import { GirosService, type GiroOrdenado } from '@app/services/cliente/giros.service';
import { inicioDelPunto, Punto, resumen } from '../comun/punto';
import { avisoDeGiro, datosDelRecibo, type Giro } from './giro';
import { ordenando, sinGuardar } from './mensajes';

/** Places a money order, once; keeps it in the sender's history and sends them its code. */
export class EnvioGiro {
  private readonly giros = inject(GirosService);
  private readonly ordenes = inject(Ordenes);
  private readonly punto = new Punto();
  private readonly enPantalla = enPantalla();
  private readonly entregado = signal<{ codigo: string; datos: Datos } | undefined>(undefined);

  readonly activo = this.ordenes.activo;
  /** There from the moment in which the order is known to be placed. */
  readonly recibo = this.entregado.asReadonly();

  enviar(giro: Giro): Promise<void> {
    return this.ordenes.ordenar(ordenando, () => this.ordenarGiro(giro));
  }

  private async ordenarGiro(giro: Giro): Promise<Mensaje | undefined> {
    const { ordenante, beneficiario, cotizacion } = giro;
    const lectura = await leer(
      this.giros.ordenarGiro(ordenante, beneficiario, cotizacion, this.punto.agente),
    );
    const ordenado = leerComprobante(lectura, ({ sedpeGiroDTO }) => sedpeGiroDTO);
    if (ordenado?.codigoOtp) return this.guardarGiroRealizado(giro, ordenado);
    return sinComprobante(lectura, {
      pagina: inicioDelPunto,
      desconocida: this.punto.sinRespuesta('el giro se envió'),
      fallida: (falla) => ({
        Titulo: 'Lo sentimos, Hubo un error al enviar el giro',
        Error: falla,
      }),
    });
  }

  private async guardarGiroRealizado(
    { ordenante, beneficiario, cotizacion }: Giro,
    ordenado: GiroOrdenado,
  ): Promise<Mensaje | undefined> {
    const { agente, config } = this.punto;
    const codigo = ordenado.codigoOtp;
    const datos = (fecha = '') =>
      datosDelRecibo(cotizacion, ordenado, {
        empresa: config.Nombre,
        fecha,
        origen: config.OrigenOperacionCorresponsal,
      });
    this.entregado.set({ codigo, datos: datos() });

    const lectura = await leer(
      this.giros.guardarGiro(ordenante, beneficiario, cotizacion, agente, ordenado),
    );
    const guardado = leerComprobante(lectura, ({ objetoVO }) => ({ fecha: objetoVO?.created }));
    this.entregado.set({ codigo, datos: datos(guardado?.fecha) });
    this.punto.avisar(
      ordenante.numero_celular_ordenante,
      avisoDeGiro(cotizacion, ordenado, new Date()),
    );

    if (this.enPantalla()) return guardado ? undefined : sinGuardar;
    return {
      Tipo: 'Confirmacion',
      Titulo: 'Envío de Giro exitoso',
      Mensaje: `Código OTP para cobro de giro: ${codigo}`,
      Lista: resumen('Resumen', datos(guardado?.fecha)),
    };
  }
}
