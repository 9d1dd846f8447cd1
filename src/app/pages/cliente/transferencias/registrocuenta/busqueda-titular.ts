/*
 * Looks up the holder of a document and the products that can receive money. The member's own
 * document is turned away before any call is made. What the service answers is then read as a
 * list, and a Titular comes back only if it has at least one product. In the other cases the
 * result is undefined, so a caller has just one thing to check.
 */
import { inject } from '@angular/core';
import { rechazado, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado } from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { ProductoDeSocio } from '@app/services/transferencias/cuentas';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';

/** Somebody who was asked for by document, with the products that can receive money. */
export interface Titular {
  tipo: TipoIdentificacion;
  documento: string;
  nombre: string;
  productos: ProductoDeSocio[];
}

/** Finds the holder of a document, for the page that makes one of these as a field. */
export class BusquedaTitular {
  /**
   * These fields use inject, so the class must be made in an injection context, such as a field of
   * a component.
   */
  private readonly mensajes = inject(MensajeService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  /** Tells the member why nobody is found. */
  async buscar(tipo: TipoIdentificacion, documento: string): Promise<Titular | undefined> {
    if (this.esPropio(tipo, documento)) {
      this.mensajes.mostrarMensaje(
        rechazado(
          'No es posible realizar la inscripción del cupo ingresado, revisa la información e inténtalo nuevamente.',
          'Alerta',
        ),
      );
      return undefined;
    }
    const lectura = await this.consultas.buscar(
      validando,
      leer(
        this.transferencias.listarTipoProductos(
          this.usuario,
          { tipoIdentificacion: tipo.adIdentificationtypeId, identificacion: documento },
          'DV',
        ),
      ),
    );
    if (!lectura) return undefined;
    // A list that can't be read brings its own notice; one that is read but empty is caught by the
    // check for a first product.
    const listado = leerListado(lectura, { omiteLaVacia: true });
    if (!listado.ok) {
      this.mensajes.mostrarMensaje(listado.aviso);
      return undefined;
    }
    const [primero] = listado.lista;
    // Testing lectura.ok as well is what allows valor to be read from it below.
    if (!lectura.ok || !primero) {
      this.mensajes.mostrarMensaje(rechazado('Esta cuenta, no presenta productos registrados.'));
      return undefined;
    }
    // The name for the whole answer comes before that of the first product, and empty text is the
    // last resort.
    const nombre = lectura.valor.objetoVO?.nombreCompleto ?? primero.nombreCompleto ?? '';
    return { tipo, documento, nombre, productos: listado.lista };
  }

  /**
   * Number and type must both match, so the same number under another type is still looked up. The
   * types are compared as text, which makes 1 and '1' equal.
   */
  private esPropio({ adIdentificationtypeId }: TipoIdentificacion, documento: string): boolean {
    const { tipoIdentificacion, identificacion } = this.usuario;
    return (
      documento === identificacion && String(adIdentificationtypeId) === String(tipoIdentificacion)
    );
  }
}
