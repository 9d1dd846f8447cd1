/*
 * Finds another member by mobile number and gathers the products that can receive money. Two
 * requests run one after the other, because the second needs the identification that the first
 * returns. Either step can end in a Mensaje instead of a member; consultar only returns it, and
 * buscar shows it and answers undefined. A caller therefore has nothing to explain when no member
 * comes back.
 */
import { inject } from '@angular/core';
import { agrupar } from '@app/commons/dinero/mostrar-monto';
import { rechazado, sinConexion, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado } from '@app/commons/respuestas/listado';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import type { ProductoDeSocio } from '@app/services/transferencias/cuentas';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { VentaService } from '@app/services/transacciones/venta.service';
import { falloHacia } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';

/** Another member, with the products that can receive money. */
export interface SocioHallado {
  celular: string;
  /** "52.001.234" */
  documento: string;
  nombre: string;
  productos: ProductoDeSocio[];
}

/** Finds out who has a mobile number, for the page that makes one of these as a field. */
export class BusquedaSocio {
  /**
   * inject() works only in an injection context, so this class has to be created in a field
   * initialiser or constructor of something Angular builds.
   */
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly transferencias = inject(TransferenciaService);
  private readonly ventas = inject(VentaService);
  private readonly usuario = socioActual();

  /** Tells the member why nobody is found. */
  async buscar(celular: string): Promise<SocioHallado | undefined> {
    const hallazgo = await this.consultas.buscar(validando, this.consultar(celular));
    // The productos key tells a found member from a Mensaje. An undefined result is passed on as
    // it is, with nothing shown from here.
    if (!hallazgo || 'productos' in hallazgo) return hallazgo;
    this.mensajes.mostrarMensaje(hallazgo);
    return undefined;
  }

  private async consultar(celular: string): Promise<SocioHallado | Mensaje> {
    const sinCupo = `El usuario ${celular} no cuenta con un cupo activo. Revisa la información ingresada.`;

    const socio = await leer(this.ventas.ConsultarNumero(this.usuario, celular));
    if (!socio.ok) {
      // The comparison is with the exact text, so any other wording takes the general path of
      // falloHacia.
      return socio.falla.error === 'No se encuentran datos de la consulta'
        ? rechazado(sinCupo, 'Alerta')
        : falloHacia('home', socio.falla);
    }
    const datos = socio.valor?.objetoVO;
    // A reading can be ok and still hold no member. The empty object lets textoRechazo work when
    // there is no body at all.
    if (!datos?.identification) return rechazado(textoRechazo(socio.valor ?? {}));

    const { identificationType: tipoIdentificacion, identification: identificacion } = datos;
    const lectura = await leer(
      this.transferencias.cuentasOrigenRegistrarCuenta(this.usuario, {
        tipoIdentificacion,
        identificacion,
      }),
    );
    const listado = leerListado(lectura);
    // Status 0 is told apart to show the connection message; other failures keep the notice that
    // leerListado prepared.
    if (!listado.ok) return listado.falla?.status === 0 ? sinConexion : listado.aviso;
    const productos = listado.lista;
    // A member without products gets the same text as an unknown number.
    if (!productos.length) return rechazado(sinCupo);
    const documento = agrupar(String(identificacion), '.');
    return { celular, documento, nombre: datos.name ?? '', productos };
  }
}
