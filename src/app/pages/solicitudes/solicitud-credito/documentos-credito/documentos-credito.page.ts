import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { esperaUnMomento, fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { sinDatos } from '@app/commons/respuestas/falla';
import { leerLista, textoRechazo } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderComponent } from '@app/components/header/header.component';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import { Acento } from '@app/directives/acento';
import type { DocumentoRequerido } from '@app/services/solicitudes/credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import type { DatosCredito } from '@app/components/credito/datos-credito';
import { recibirCredito, relevo } from '@app/components/credito/relevo';
import { DocumentoCredito } from './documento-credito';
import { nombreParaGuardar } from './nombre-archivo';

const bytesPorArchivo = 1024 * 1024;

class Fila {
  /** The name of the file that is stored for it. */
  readonly archivo = signal<string | undefined>(undefined);
  /** The names of those that are on their way. */
  readonly subiendo = signal<string[]>([]);

  constructor(readonly documento: DocumentoRequerido) {}
}

/** The member attaches a file for each document that the credit requires. */
@Component({
  selector: 'app-documentos-credito',
  imports: [DocumentoCredito, HeaderComponent, IonButton, IonContent, IonFooter, SinDatos],
  templateUrl: './documentos-credito.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DocumentosCreditoPage {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly relevar = relevo('datosPage');
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  protected readonly datos = recibirCredito<DatosCredito>('solicitudes');
  /** Absent until the back end has told. */
  protected readonly filas = signal<Fila[] | undefined>(undefined);
  /** Also those that are not marked as mandatory have to be there. */
  protected readonly completos = computed(() => !!this.filas()?.every((fila) => fila.archivo()));

  constructor() {
    if (this.datos) void this.listarDocumentos(this.datos);
  }

  protected listarDocumentos({ producto }: DatosCredito): Promise<void> {
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        {
          Titulo: 'Listar Documentos',
          Mensaje: 'Estamos buscando la información. Un momento por favor.',
        },
        this.servicio.listarDocumentos(this.usuario, producto),
      );
      if (!lectura.ok && !sinDatos(lectura.falla)) {
        return this.avisar(errorHacia('solicitudes', { Error: lectura.falla }));
      }
      const documentos = lectura.ok ? leerLista(lectura.valor) : [];
      if (!documentos) return this.avisar(fallo());
      this.filas.set(documentos.map((documento) => new Fila(documento)));
    });
  }

  protected async cambiar(
    { complementoRuta }: DatosCredito,
    fila: Fila,
    elegido: File,
  ): Promise<void> {
    if (elegido.size > bytesPorArchivo) {
      const Mensaje = 'El archivo excede el tamaño máximo (1 MB)';
      return this.avisar({ Tipo: 'Alerta', Titulo: 'Alerta', Mensaje });
    }
    const nombre = nombreParaGuardar(elegido.name, this.nombresOcupados());
    const archivo = new File([elegido], nombre, { type: elegido.type });
    fila.subiendo.update((nombres) => [...nombres, nombre]);
    const lectura = await this.consultas.leerEnSilencio(
      this.servicio.cargarDocumentos(this.usuario, archivo, complementoRuta),
    );
    fila.subiendo.update((nombres) => nombres.filter((otro) => otro !== nombre));
    if (lectura.ok && lectura.valor?.resultado === 'OK') return fila.archivo.set(nombre);
    const motivo = lectura.ok && lectura.valor?.data;
    const sinMotivo = 'Ocurrio un error al momento de cargar el archivo';
    this.avisar(rechazado(typeof motivo === 'string' && motivo ? motivo : sinMotivo));
  }

  protected eliminarDocumento({ complementoRuta }: DatosCredito, fila: Fila): Promise<void> {
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        esperaUnMomento('Estamos eliminando la información.'),
        this.servicio.eliminarDocumentos(this.usuario, { name: fila.archivo()!, complementoRuta }),
      );
      if (!lectura.ok) return this.avisar(errorHacia('solicitudes', { Error: lectura.falla }));
      if (lectura.valor?.resultado !== 'OK') {
        return this.avisar(rechazado(textoRechazo(lectura.valor ?? {})));
      }
      fila.archivo.set(undefined);
      const Datos = 'El archivo se elimino con éxito.';
      this.avisar({ Tipo: 'Confirmacion', Titulo: 'Eliminado', Datos });
    });
  }

  protected navegarPagina(datos: DatosCredito): void {
    void this.relevar('desembolso-credito', datos);
  }

  private nombresOcupados(): string[] {
    const filas = this.filas() ?? [];
    return filas.flatMap((fila) => fila.subiendo().concat(fila.archivo() ?? []));
  }

  private avisar(mensaje: Mensaje): void {
    this.mensajes.mostrarMensaje(mensaje);
  }
}
