/*
 * Asks for the products, periods, accounts and texts of the deposit page while an instance is
 * being built, and exposes the answers as fields. Since the initialisers inject services, an
 * instance must be created in an injection context, and the service, the user and `averiguar` must
 * stay declared above the fields that use them. Each request carries its own options for refusal,
 * failure or exit.
 */
import { computed, inject } from '@angular/core';
import { fallo, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import {
  llavesCDAT,
  organizacionDeTextos,
  SolicitudCDATService,
} from '@app/services/solicitudes/solicitud-cdat.service';
import { Averiguaciones, enSilencio } from '../comun/averiguaciones';
import { falloHaciaSolicitudes, nadaQueAbrir } from '../comun/mensajes';
import { sinAyuda } from './ayuda';

/**
 * Serves twice: while the products load, and on the page while a deposit is simulated.
 */
export const simulando = unMomento('Estamos iniciando la simulación de CDAT.');

const falloCon = (Mensaje: string) => falloHaciaSolicitudes({ Mensaje });

/** What the page of term deposits shows and offers. It is asked for as the page opens. */
export class ListasCDAT {
  private readonly cdat = inject(SolicitudCDATService);
  private readonly usuario = socioActual();
  private readonly averiguar = new Averiguaciones();

  readonly productos = this.averiguar.lista(this.cdat.listaProductoLinea(this.usuario), {
    carga: simulando,
    salida: 'solicitudes',
    vacia: nadaQueAbrir,
  });
  /**
   * Periods with a code outside the `solo` list are left out: of M, X and T, only M and T remain.
   */
  readonly periodicidades = this.averiguar.lista(this.cdat.listarPeriodicidad(this.usuario), {
    solo: ({ codigo }) => ['M', 'V', 'A', 'B', 'E', 'T'].includes(codigo),
    soloConOK: true,
    negada: enSilencio,
    fallida: falloCon('No fue posible listar los periodos.'),
  });
  readonly destinos = this.averiguar.lista(this.cdat.listarDestinosIntereses(this.usuario), {
    salida: 'solicitudes',
    fallida: falloCon('No fue posible listar las cuentas de destino.'),
  });
  readonly terminos = this.averiguar.texto(this.cdat.mostrarTerminosYCondiciones(this.usuario), {
    llave: llavesCDAT.terminos,
    soloConOK: true,
    fallida: falloCon('No fue posible mostrar las ayudas para los términos y condiciones.'),
  });
  readonly ayudaRenovacion = this.averiguar.texto(this.cdat.mostrarAyudaRenovacion(this.usuario), {
    llave: llavesCDAT.renovacion,
    soloConOK: true,
    fallida: falloCon('No fue posible mostrar las ayudas para la renovación automática'),
  });
  /**
   * Requested whatever the member's organisation; `ayudaProducto` decides whether it is shown, and
   * gives an empty text otherwise.
   */
  private readonly textoProducto = this.averiguar.texto(
    this.cdat.mostrarAyudaProducto(this.usuario),
    {
      llave: llavesCDAT.producto,
      soloConOK: true,
      fallida: falloCon(sinAyuda),
    },
  );
  /** It speaks of one organisation's products alone. */
  readonly ayudaProducto = computed(() =>
    this.usuario.adOrgId === organizacionDeTextos.adOrgId ? this.textoProducto() : '',
  );
  /**
   * The one text here that names a `salida`, and it has no failure message of its own.
   */
  readonly introduccion = this.averiguar.texto(this.cdat.mostrarTextoIntroductorio(this.usuario), {
    llave: llavesCDAT.introduccion,
    soloConOK: true,
    salida: 'solicitudes',
  });
  readonly tipoDocumento = this.averiguar.tipoDocumento({ fallida: fallo });
}
