/*
 * Holds the lists, texts and settings of the contractual savings form, each in a field of its own
 * that the form reads. Every one goes through the same `Averiguaciones`, which takes a call
 * together with options: which rows to keep, and what to say when the answer is refused, empty or
 * failed. An instance must be created within an injection context, such as a field initialiser of
 * the page, because its own fields call `inject`.
 */
import { inject } from '@angular/core';
import { fallo, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { SolicitudahorrocontractualService } from '@app/services/solicitudes/solicitudahorrocontractual.service';
import { SolicitudesService } from '@app/services/solicitudes/solicitudes.service';
import { Averiguaciones, enSilencio } from '../comun/averiguaciones';
import { falloCon, falloHaciaSolicitudes, nadaQueAbrir, sinCargar } from '../comun/mensajes';

/** What the form for contractual savings shows and offers. It is asked for as the page opens. */
export class ListasContractual {
  private readonly solicitudes = inject(SolicitudesService);
  private readonly contractuales = inject(SolicitudahorrocontractualService);
  private readonly usuario = socioActual();
  private readonly averiguar = new Averiguaciones();

  readonly textoAyuda = this.averiguar.texto(
    this.solicitudes.getTextAyuda(this.usuario, '/contractuales', 'SOLICITUD_CONTRACTUAL_INTRO'),
    { soloConOK: true, fallida: enSilencio },
  );
  /**
   * Without a product there is nothing to apply for, so an empty list has a message that leads
   * back to the applications.
   */
  readonly tipoProLin = this.averiguar.lista(
    this.solicitudes.getProductoLinea(this.usuario, 'AP'),
    {
      soloConOK: true,
      negada: enSilencio,
      vacia: nadaQueAbrir,
      fallida: (falla) => falloCon(falla, 'No ha sido posible obtener los productos disponibles.'),
    },
  );
  /**
   * The match is exact and case-sensitive: of the codes M, Q and S, the first two stay and S is
   * dropped.
   */
  readonly tipoPeriodicidadCuota = this.averiguar.lista(
    this.contractuales.getPeriodicidadCuota(this.usuario),
    {
      // Each month, or each fortnight.
      solo: ({ codigo }) => ['M', 'Q'].includes(codigo),
      soloConOK: true,
      negada: enSilencio,
      fallida: (falla) => falloCon(falla, 'No ha sido posible obtener los periodos disponibles.'),
    },
  );
  readonly tipoCuotasInternas = this.averiguar.lista(
    this.contractuales.getCuotasInternas(this.usuario),
    { solo: ({ tipoproducto }) => tipoproducto === 'AV' },
  );
  /**
   * A failure here leads back to the applications, while one in the product list above only gets
   * its own wording.
   */
  readonly tipodocasociado = this.averiguar.tipoDocumento({
    carga: validando,
    fallida: falloHaciaSolicitudes(sinCargar),
  });
  readonly textoTermYCondiciones = this.averiguar.texto(
    this.contractuales.getTextoTermYCondiciones(this.usuario),
    { fallida: enSilencio },
  );
  /**
   * An answer that is null or lacks the variable gives undefined instead of throwing. The page
   * reads the value as it hands the application on.
   */
  readonly formaPago = this.averiguar.dato(
    this.solicitudes.getFormaPago(this.usuario),
    (respuesta) => respuesta?.admSystemVariablesVO?.valor,
    { fallida: fallo },
  );
}
