/*
 * Asks for the texts, products, frequencies and accounts of the contributions form and exposes
 * them as signals that start empty. Each request goes out on its own through Averiguaciones, and
 * its rules say which shortfalls the member hears of. It has to be created in an injection
 * context, because its fields call inject.
 */
import { inject } from '@angular/core';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { AperturaAportesService } from '@app/services/solicitudes/apertura-aportes.service';
import { SolicitudesService } from '@app/services/solicitudes/solicitudes.service';
import { Averiguaciones, enSilencio } from '../comun/averiguaciones';
import {
  errorHaciaSolicitudes,
  falloHaciaSolicitudes,
  nadaQueAbrir,
  sinCargar,
  sinDatosRecibidos,
} from '../comun/mensajes';

/** What the form for contributions shows and offers. It is asked for as the page opens. */
export class ListasAportes {
  private readonly solicitudes = inject(SolicitudesService);
  private readonly aportes = inject(AperturaAportesService);
  private readonly usuario = socioActual();
  private readonly averiguar = new Averiguaciones();

  readonly informacion = this.averiguar.texto(
    // The back end knows this screen by its number, and the key with its last blank.
    this.solicitudes.getTextAyuda(this.usuario, 12, 'SOLI-PRODUCTO_ADI_INTRO '),
    { sinCuerpo: errorHaciaSolicitudes(sinDatosRecibidos), fallida: enSilencio },
  );
  /**
   * A refused answer has no message of its own here, so the name just stays empty.
   */
  readonly tipodocasociado = this.averiguar.tipoDocumento({
    carga: validando,
    fallida: falloHaciaSolicitudes(sinCargar),
  });
  /**
   * An answer without a body and a list without rows are told alike, since either way there is no
   * product to choose.
   */
  readonly listaProducto = this.averiguar.lista(
    this.solicitudes.getProductoLinea(this.usuario, 'AT'),
    { sinCuerpo: nadaQueAbrir, vacia: nadaQueAbrir },
  );
  /**
   * With no rules given, a failure or refusal shows the usual error, while an empty list passes
   * without a word.
   */
  readonly listaPeriodicidad = this.averiguar.lista(this.aportes.listarPeriodicidad(this.usuario));
  readonly textoTermYCondiciones = this.averiguar.texto(
    this.aportes.mostrarTerminosYCondiciones(this.usuario),
    { fallida: enSilencio },
  );
  readonly listaActivas = this.averiguar.lista(this.aportes.listarCuentasInternas(this.usuario), {
    fallida: enSilencio,
    negada: enSilencio,
    // The filter runs on the rows that came: of AT, AV and AT, two remain. If none match, the
    // signal is empty and nothing is said.
    solo: ({ tipoproducto }) => tipoproducto === 'AT',
  });

  constructor() {
    // The list is not kept. Failures and refusals are silent, which leaves the answer without a
    // body as the one case that is told.
    void this.averiguar.listar(this.solicitudes.getTipoDocumento(this.usuario), {
      sinCuerpo: errorHaciaSolicitudes(sinDatosRecibidos),
      fallida: enSilencio,
      negada: enSilencio,
    });
  }
}
