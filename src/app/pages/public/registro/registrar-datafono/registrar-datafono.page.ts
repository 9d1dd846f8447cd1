import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import type { Datos } from '@app/commons/datos';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { danosUnMomento, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { sesionTerminada } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, type SinLista } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { Datafono } from '@app/models/datafono.model';
import {
  DatafonoService,
  type Comercio,
  type PuntoVenta,
} from '@app/services/corresponsal/datafono.service';
import { contarActivacion } from './activacion';

/** A point of sale, with the two codes by which it was found. */
interface Hallado {
  codigos: Datos;
  comercio: Comercio;
  punto: PuntoVenta;
  datafonos: Datafono[];
}

const carga = danosUnMomento('Estamos cargando información.');

/** The back end fails a lookup by a code that it does not know. */
const culpaALosCodigos = ({ falla }: SinLista): boolean =>
  !!falla && falla.status !== 0 && !sesionTerminada(falla);

/**
 * Makes the phone in a merchant's hand one of the terminals of a point of sale. It lets nobody into
 * the app: that is left to the next sign-in.
 */
@Component({
  selector: 'page-registrar-datafono',
  imports: [CampoNumero, ElegirOpcion, Ficha, HeaderComponent, IonButton, IonContent],
  templateUrl: './registrar-datafono.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistrarDatafonoPage {
  private readonly config = inject(AppConfig);
  private readonly datafonos = inject(DatafonoService);
  private readonly mensajes = inject(MensajeService);
  private readonly ordenes = inject(Ordenes);
  private readonly consultas = new Consultas();
  private readonly equipo = this.config.terminal!;

  protected readonly usuario = socioActual();
  protected readonly ocupado = new Ocupado();
  protected readonly comercio = signal('');
  protected readonly puntoComercio = signal('');
  protected readonly consultable = computed(
    () => !!(this.usuario.mobile && this.comercio() && this.puntoComercio()),
  );
  protected readonly hallado = signal<Hallado | undefined>(undefined);
  protected readonly datos = computed<Datos>(() => [
    ['Información del equipo:', this.equipo.model],
    ['Modelo:', this.equipo.platform],
    ['Teléfono:', this.usuario.mobile ?? ''],
    ...(this.hallado()?.codigos ?? []),
  ]);
  protected readonly selectDatafono = signal<Datafono | undefined>(undefined);
  protected readonly codigoSeguridad = signal('');
  protected readonly confirmar = signal(false);
  protected readonly descripcion = (datafono: Datafono) => datafono.descripcion ?? '';

  protected consultarComercio(): Promise<void> {
    return this.ocupado.correr(async () => {
      const busqueda = this.buscar(this.comercio(), this.puntoComercio());
      const fin = await this.consultas.buscar(carga, busqueda);
      if (!fin) return;
      if (fin !== 'no existe') {
        if ('punto' in fin) return this.hallado.set(fin);
        if (!culpaALosCodigos(fin)) return this.mensajes.mostrarMensaje(fin.aviso);
      }
      this.comercio.set('');
      this.puntoComercio.set('');
      return this.mensajes.mostrarMensaje(
        rechazado('Valida la información ingresada e inténtalo nuevamente.', 'Alerta'),
      );
    });
  }

  protected continuarConfirmar({ comercio, punto }: Hallado): Promise<void> {
    return this.ocupado.correr(async () => {
      const datafono = this.selectDatafono();
      if (!datafono) return;
      if (!this.confirmar()) return this.confirmar.set(true);
      const activacion = this.datafonos.registrarDatafono(this.usuario, {
        codigoSeguridad: this.codigoSeguridad(),
        comercio,
        punto,
        equipo: this.equipo,
        datafono,
      });
      await this.ordenes.ordenar(carga, async () => contarActivacion(await leer(activacion)));
      // Whoever is still here has something to correct.
      this.confirmar.set(false);
    });
  }

  private async buscar(
    codigo: string,
    codigoPunto: string,
  ): Promise<Hallado | SinLista | 'no existe'> {
    const { datafonos: servicio, usuario } = this;
    const comercios = leerListado(await leer(servicio.listarComercioCodigo(usuario, codigo)));
    if (!comercios.ok) return comercios;
    const [comercio] = comercios.lista;
    if (!comercio) return 'no existe';

    const puntos = leerListado(
      await leer(servicio.listarPuntoComercioCodigo(usuario, comercio.cBpartnerId, codigoPunto)),
    );
    if (!puntos.ok) return puntos;
    const [punto] = puntos.lista;
    if (!punto) return 'no existe';

    const datafonos = leerListado(await leer(servicio.listarDatafono(usuario, punto)));
    if (!datafonos.ok) return datafonos;
    const codigos: Datos = [
      ['Código comercio:', codigo],
      ['Código punto de venta:', codigoPunto],
    ];
    return { codigos, comercio, punto, datafonos: datafonos.lista };
  }
}
