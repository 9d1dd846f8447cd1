import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { MapaCercano, type MapaAbierto } from '@app/components/mapa/mapa-cercano';
import {
  errorDeTransporte,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { alfiler, elemento, type Mapa, type Marcador, type Ventana } from '@app/plataforma/mapas';
import { BilleteraService } from '@app/services/lumira/billetera.service';
import { leerData, tieneEstado } from '@app/services/lumira/respuesta-lumira';
import { PaginaDeRetiro } from '../comun/pagina-lumira';
import { comoParametros, parametrosDeTexto } from '../comun/parametros';
import {
  imagenDe,
  imagenes,
  lugarDe,
  puntosCercanos,
  servicioDePuntos,
  type PuntoDeServicio,
} from './puntos';

const zoomInicial = 13;

/** The places near the member where cash is taken out or paid in. Another page may have one picked. */
@Component({
  selector: 'app-localizacion-puntos',
  imports: [HeaderLumiraComponent, IonContent, MapaCercano],
  template: `
    <app-header-lumira titulo="LOCALIZACIÓN" [showBack]="true" ruta="/lumira" />
    <ion-content [scrollY]="false"><app-mapa-cercano (fallido)="avisar($event)" /></ion-content>
  `,
  hostDirectives: [PaginaDeRetiro],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LocalizacionPuntosPage {
  private readonly billetera = inject(BilleteraService);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly enPantalla = enPantalla();
  private readonly vista = viewChild.required(MapaCercano);
  private readonly parametro = parametrosDeTexto();
  /** The service whose points are held. */
  private servicio?: string;
  private puntos: PuntoDeServicio[] = [];
  private dibujo?: { mapa: Mapa; ventana: Ventana };
  private marcadores: Marcador[] = [];

  /** The page to which a point was handed may open this one again, for other points. */
  ionViewWillEnter(): void {
    const servicio = servicioDePuntos(this.parametro('sitiosInteres'));
    if (servicio !== this.servicio) void this.listarPuntos(servicio);
    this.refrescarPuntosMap();
  }

  /** Without its map the page is empty. */
  protected avisar(Mensaje: string): Promise<void> {
    return this.volverTras({ Tipo: 'Error', Titulo: 'Lo sentimos', Mensaje });
  }

  private async listarPuntos(servicio: string): Promise<unknown> {
    this.servicio = servicio;
    this.puntos = [];
    const lectura = await this.mensajes.mientras(
      'Cargando información solicitada.',
      leer(this.billetera.pedir(servicio, {})),
    );
    if (!this.enPantalla()) return undefined;
    if (!lectura.ok) return this.volverTras({ ...errorDeTransporte, Redireccionar: undefined });
    const puntos = tieneEstado(lectura.valor, '200') && leerData<PuntoDeServicio[]>(lectura.valor);
    if (Array.isArray(puntos)) this.puntos = puntos;
    if (this.dibujo) return this.refrescarPuntosMap();

    const abierto = await this.vista().abrir(zoomInicial);
    return abierto && this.cargarPuntosMap(abierto);
  }

  private async volverTras(mensaje: MensajeLumira): Promise<void> {
    await this.mensajes.mostrar(mensaje).concluido;
    // Not home: the page beneath may show the code that was to be used at one of the points.
    if (this.enPantalla()) await this.navegacion.atras('lumira');
  }

  private cargarPuntosMap({ mapa, posicion }: MapaAbierto): void {
    const title = 'Estas aqui!';
    const icon = alfiler(`${imagenes}/location32.png`);
    const socio = mapa.marcar({ position: posicion, icon, title, animation: 'drop' });
    mapa.informar(socio, elemento('h4', title));

    this.dibujo = { mapa, ventana: mapa.ventana() };
    this.refrescarPuntosMap();
    mapa.trasArrastrar(() => this.refrescarPuntosMap());
  }

  private refrescarPuntosMap(): void {
    if (!this.dibujo) return;
    const { mapa, ventana } = this.dibujo;
    ventana.close();
    for (const marcador of this.marcadores) mapa.quitar(marcador);
    this.marcadores = puntosCercanos(this.puntos, mapa.centro).map((punto) => {
      const marcador = mapa.marcar({
        position: lugarDe(punto),
        icon: alfiler(imagenDe(punto)),
        title: punto.descripcion,
      });
      mapa.informar(marcador, this.fichaDe(punto), ventana);
      return marcador;
    });
  }

  private fichaDe({ tipo, descripcion, direccion, ubicacion }: PuntoDeServicio): Element {
    const ficha = elemento(
      'div',
      elemento('h1', descripcion ?? ''),
      direccion ?? '',
      elemento('br'),
      ubicacion ?? '',
    );
    const linkSeleccion = this.parametro('linkSeleccion');
    if (linkSeleccion) {
      const enlace = elemento('button', 'Seleccionar este punto, haga clic aqui');
      enlace.className = 'enlace';
      enlace.onclick = () =>
        this.navegacion.adelante(linkSeleccion, comoParametros({ tipoLocalizacion: tipo }));
      ficha.append(Object.assign(elemento('h3', enlace), { id: 'clicme' }));
    }
    return ficha;
  }
}
