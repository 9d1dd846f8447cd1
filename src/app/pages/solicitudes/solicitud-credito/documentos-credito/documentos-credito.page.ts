/*
 * Lets the member attach, replace or remove the file of each required document, and then hands the
 * credit on to the payout step. Each listed document becomes a Fila that holds its state;
 * Expediente carries out uploads and removals and changes the signals of that Fila, from which
 * completos follows. Without credit data no list is asked for.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { esperaUnMomento, fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import type { Veredicto } from '@app/commons/ordenes/veredicto';
import { Consultas } from '@app/commons/respuestas/consultas';
import { sinListaHacia } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { DatosCredito, DocumentoRequerido } from '@app/services/solicitudes/credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { recibirCredito, relevo } from '@app/components/credito/relevo';
import { DocumentoCredito } from './documento-credito';
import { Expediente, Fila } from './expediente';
import { nombreParaGuardar } from './nombre-archivo';

/** The member attaches a file for each document that the credit requires. */
@Component({
  selector: 'app-documentos-credito',
  imports: [DocumentoCredito, EstadoLista, HeaderComponent, IonButton, IonContent, IonFooter],
  templateUrl: './documentos-credito.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DocumentosCreditoPage {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly relevar = relevo('datosPage');
  private readonly consultas = new Consultas();
  private readonly enPantalla = enPantalla();
  private readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  protected readonly datos = recibirCredito<DatosCredito>('solicitudes');
  /**
   * Has to stand after datos, which is read here. A number that datos already carries is taken
   * over; otherwise the first upload asks for one.
   */
  private readonly expediente = new Expediente(this.datos);
  protected readonly documentos = new ListaConsultada<DocumentoRequerido>({
    carga: {
      Titulo: 'Listar Documentos',
      Mensaje: 'Estamos buscando la información. Un momento por favor.',
    },
    // The assertion leans on the constructor, which starts the load only when datos is there.
    llamada: () => this.servicio.listarDocumentos(this.usuario, this.datos!.producto),
    aviso: (sinLista) => (sinLista.falla ? sinListaHacia('solicitudes', sinLista) : sinLista.aviso),
  });
  /**
   * A change of the list builds new rows, which start without stored names or uploads. A known
   * list with no documents counts as complete.
   */
  protected readonly filas = computed(() =>
    this.documentos.elementos().map((documento) => new Fila(documento)),
  );
  /** Also those that are not marked as mandatory have to be there. */
  protected readonly completos = computed(
    () =>
      !!this.documentos.conocida() &&
      this.filas().every((fila) => fila.archivo() && !fila.subiendo().length),
  );

  constructor() {
    if (this.datos) void this.documentos.cargar();
  }

  protected async cambiar(fila: Fila, elegido: File): Promise<void> {
    // The row's own names are left out, since its new file replaces the old one. If another row
    // holds image.jpg, a picked image.jpg becomes image-2.jpg. guardar notes the name before its
    // first await, so a pick in another row already sees it as taken.
    const ajenos = this.filas().flatMap((otra) => (otra === fila ? [] : otra.nombres()));
    const nombre = nombreParaGuardar(elegido.name, ajenos);
    // The name of a File is read-only, so renaming takes a new one. The type has to be passed
    // along, or it would be empty.
    const archivo = new File([elegido], nombre, { type: elegido.type });
    const aviso = await this.expediente.guardar(fila, archivo);
    // An upload can end after the member has moved on, and its message is then dropped.
    if (aviso && this.enPantalla()) this.mensajes.mostrarMensaje(aviso, { cierre: 'tras leer' });
  }

  /**
   * Meant for a row with a stored file: Expediente.eliminar takes the name without a check.
   * DocumentoCredito offers removal only when it has been given one.
   */
  protected eliminarDocumento(fila: Fila): Promise<void> {
    return this.ocupado.correr(async () => {
      const veredicto = await this.consultas.esperar(
        esperaUnMomento('Estamos eliminando la información.'),
        this.expediente.eliminar(fila),
      );
      this.mensajes.mostrarMensaje(contarEliminacion(veredicto), { cierre: 'tras leer' });
    });
  }

  protected navegarPagina(datos: DatosCredito): void {
    // The number comes last, because an upload may have obtained one that datos lacks.
    void this.relevar('desembolso-credito', { ...datos, ...this.expediente.numero });
  }
}

function contarEliminacion(veredicto: Veredicto): Mensaje {
  if (veredicto.tipo === 'hecha') {
    return { Tipo: 'Confirmacion', Titulo: 'Eliminado', Datos: 'El archivo se elimino con éxito.' };
  }
  if (veredicto.tipo === 'rechazada') return rechazado(veredicto.texto);
  // The outcome is unknown here. The row has already lost its file name and keeps it as enDuda, so
  // the document has to be attached again.
  return veredicto.falla ? errorHacia('solicitudes', { Error: veredicto.falla }) : fallo();
}
