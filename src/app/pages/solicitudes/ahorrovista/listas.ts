/*
 * Asks for the texts, products and card options of the savings form and exposes them as signals
 * that start empty and fill in as answers arrive. Averiguaciones does the asking and shows the
 * messages. oferta is called later, once per chosen product, and joins its configuration and its
 * amounts into one Oferta. The class uses inject, so it has to be created in an injection context,
 * such as a field initializer of the page.
 */
import { inject, signal } from '@angular/core';
import { fallo, rechazado, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import {
  AhorrovistaService,
  type OpcionTarjeta,
} from '@app/services/solicitudes/ahorrovista.service';
import {
  SolicitudesService,
  type MontosApertura,
  type ProductoOfrecido,
} from '@app/services/solicitudes/solicitudes.service';
import { Averiguaciones, enSilencio } from '../comun/averiguaciones';
import { sinCargar, sinDatosRecibidos, sinProductos } from '../comun/mensajes';

/** A product with its terms. */
export interface Oferta {
  producto: ProductoOfrecido;
  montos: MontosApertura;
  conTarjeta: boolean;
}

const pantalla = '/ahorro-voluntario';

/** What the form for a savings account shows and offers. It is asked for as the page opens. */
export class ListasVista {
  private readonly solicitudes = inject(SolicitudesService);
  private readonly ahorros = inject(AhorrovistaService);
  private readonly usuario = socioActual();
  /**
   * Has to stand above the fields that use it: initializers run from top to bottom, and those
   * below send their requests at once.
   */
  private readonly averiguar = new Averiguaciones();
  private readonly opcionesTarjeta = signal<OpcionTarjeta[]>([]);

  /**
   * The introduction can be done without, so a failed request is not told; an answer without a
   * body is.
   */
  readonly informacion = this.averiguar.texto(
    this.solicitudes.getTextAyuda(this.usuario, pantalla, 'SOLI-PRODUCTO_ADI_INTRO'),
    { sinCuerpo: sinDatosRecibidos, fallida: enSilencio },
  );
  readonly textoTermYCondiciones = this.averiguar.texto(
    this.solicitudes.getTextAyuda(this.usuario, pantalla, 'TERMINOS_Y_CONDICIONES_AHORRO_VISTA'),
    {
      soloConOK: true,
      fallida: () =>
        rechazado('No fue posible mostrar las ayudas para los términos y condiciones.'),
    },
  );
  readonly listaProducto = this.averiguar.lista(
    this.solicitudes.getProductoLinea(this.usuario, 'AV'),
    { soloConOK: true, negada: sinProductos, vacia: sinProductos },
  );
  readonly tipodocasociado = this.averiguar.tipoDocumento({
    carga: validando,
    // sinCargar is spread last, so its fields replace those of the same name that fallo gives.
    fallida: (falla) => ({ ...fallo(falla), ...sinCargar }),
  });
  readonly campos = this.opcionesTarjeta.asReadonly();

  constructor() {
    const tipos = this.solicitudes.getTipoDocumento(this.usuario);
    // The list itself is not kept; the request matters here only for the messages it may raise.
    void this.averiguar.listar(tipos, { sinCuerpo: sinDatosRecibidos, negada: enSilencio });
    void this.getCombos();
  }

  /** Absent when the terms could not be read, of which the member has been told. */
  async oferta(producto: ProductoOfrecido, vigente: () => boolean): Promise<Oferta | undefined> {
    // Not awaited: the card options refresh on their own, and the offer does not wait for them.
    void this.getCombos();
    // Both requests start together, so the wait is that of the slower one. They share vigente, so
    // neither shows a message once the product has changed.
    const [configuracion, montos] = await Promise.all([
      this.averiguar.configuracion(producto, { vigente }),
      this.averiguar.montos(producto, { vigente, soloConOK: true }),
    ]);
    // A good answer without a product record comes as an empty object. It still counts as a
    // configuration, and conTarjeta is then false.
    const conTarjeta = configuracion?.snSolictarTarjeta === 'Y';
    return configuracion && montos && { producto, montos, conTarjeta };
  }

  private async getCombos(): Promise<void> {
    const opciones = await this.averiguar.listar(this.ahorros.getCombos(this.usuario), {
      sinCuerpo: sinDatosRecibidos,
    });
    // A failed reading leaves the earlier options in place instead of emptying the list.
    if (opciones) this.opcionesTarjeta.set(opciones);
  }
}
