/*
 * Finds the member who will receive a deposit, either by mobile number or by document. A number is
 * first resolved to a document, so both searches meet in `consultarCliente`, which asks for the
 * person and then for their products. Each step stops the search with a notice when it fails, and
 * nothing is shown from here: the caller gets a `Hallazgo` and displays its notice.
 */
import { inject } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado } from '@app/commons/respuestas/listado';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { Documento } from '@app/services/cuerpo';
import { TransaccionService } from '@app/services/transacciones/transaccion.service';
import { VentaService } from '@app/services/transacciones/venta.service';
import { Punto } from '../comun/punto';
import type { Titular } from './carga';

/**
 * Check `ok` first: it decides whether there is a member or a notice to show.
 */
export type Hallazgo = { ok: true; titular: Titular } | { ok: false; aviso: Mensaje };

/** Finds the member whose deposit is to be loaded. */
export class BusquedaTitular {
  private readonly ventas = inject(VentaService);
  private readonly transacciones = inject(TransaccionService);
  /**
   * `Punto` calls `inject`, as the fields above do, so this class must be created in an injection
   * context, such as a page's field initializer.
   */
  private readonly agente = new Punto().agente;

  /**
   * `tipos` serves only to put a name to the document type found.
   */
  async consultarCelular(celular: string, tipos: TipoIdentificacion[]): Promise<Hallazgo> {
    const lectura = await leer(this.ventas.ConsultarNumero(this.agente, celular));
    if (!lectura.ok) {
      // Compared with the service's exact wording: this one failure means the number has no
      // member, and any other is told as a failure of the request.
      const noExiste = lectura.falla.error === 'No se encuentran datos de la consulta';
      return sinHallar(noExiste ? sinDeposito(celular) : fallo(lectura.falla));
    }
    const socio = lectura.valor?.objetoVO;
    // An answer without a member counts as a refusal, even when the body is null.
    if (!socio) return sinHallar(rechazado(textoRechazo(lectura.valor ?? {})));
    const { identificationType: tipoIdentificacion, identification: identificacion } = socio;
    // The id is converted before comparing, so '1' matches 1. An unknown type leaves the name
    // empty and the search goes on.
    const tipo = tipos.find((uno) => uno.adIdentificationtypeId === Number(tipoIdentificacion));
    return this.consultarCliente({ tipoIdentificacion, identificacion }, tipo?.name ?? '');
  }

  consultarIdentificacion(tipo: TipoIdentificacion, identificacion: string): Promise<Hallazgo> {
    const documento = { tipoIdentificacion: tipo.adIdentificationtypeId, identificacion };
    return this.consultarCliente(documento, tipo.name);
  }

  private async consultarCliente(documento: Documento, nombreTipo: string): Promise<Hallazgo> {
    const persona = await leer(this.transacciones.consultarCliente(this.agente, documento));
    if (!persona.ok) return sinHallar(fallo(persona.falla));
    const { cliente, mensajeError } = persona.valor ?? {};
    // In these two answers an empty text refuses too.
    if (typeof mensajeError === 'string' || !cliente) {
      // When only the client is missing there is no text, and an empty one is passed on.
      return sinHallar(rechazado(mensajeError ?? '', 'Alerta'));
    }

    const productos = await leer(
      this.transacciones.consultarProductosCliente(this.agente, documento),
    );
    // A failed reading or an empty body gives `{}`, so neither name is set and `leerListado` below
    // deals with the failure.
    const { mensajeError: rechazo, objetoVO: pagador } = (productos.ok && productos.valor) || {};
    if (typeof rechazo === 'string') {
      // A refusal with text is shown in its own words; an empty one is told as having no active
      // accounts.
      return sinHallar(rechazo ? rechazado(rechazo, 'Alerta') : sinCuentas);
    }
    const depositos = leerListado(productos);
    if (!depositos.ok) {
      const Titulo = 'No se encontraron productos registrados para este cliente.';
      // The title changes only when the notice comes from a failed request; other notices stay as
      // they are.
      return sinHallar(depositos.falla ? { ...depositos.aviso, Titulo } : depositos.aviso);
    }
    // Only the first product is used, so the order in the answer decides which deposit gets the
    // cash.
    const [deposito] = depositos.lista;
    if (!deposito) return sinHallar(sinCuentas);
    // The fee is quoted for the holder named in the products answer, or for the searched document
    // if it names none.
    return {
      ok: true,
      titular: { documento, nombreTipo, cliente, deposito, pagador: pagador ?? documento },
    };
  }
}

const sinHallar = (aviso: Mensaje): Hallazgo => ({ ok: false, aviso });

const sinDeposito = (celular: string): Mensaje =>
  rechazado(
    `El usuario ${celular} no cuenta con depósito Tivra activo. Revisa la información ingresada e inténtalo nuevamente.`,
    'Alerta',
  );

const sinCuentas: Mensaje = {
  Tipo: 'Alerta',
  Titulo: 'Lo sentimos',
  Datos: 'No se encontraron cuentas activas.',
};
