/*
 * Reads the phone's contacts when the page is created, narrows them by name and sends money to the
 * wallet of a chosen one. The form's data and the contact meet in consultarComision, which
 * describes the transfer and hands it to Transferir. That service then calls back for the rows to
 * confirm and, after the code, for the order itself. The member sees the number as the book has
 * it, while the order carries the one that leerCelular makes of it.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { AppConfig } from '@app/commons/config/app-config';
import { Consola } from '@app/commons/consola/consola';
import { fechaDax } from '@app/commons/fecha';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { PorTandas } from '@app/components/por-tandas/por-tandas';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import { Valor } from '@app/directives/valor';
import { Contactos, type Contacto } from '@app/plataforma/contactos';
import { TransferenciasLumiraService } from '@app/services/lumira/transferencias-lumira.service';
import { PaginaLumira } from '../../../comun/pagina-lumira';
import { PasosLumira } from '../../../comun/pasos-lumira';
import { filasDeCostos } from '../../../comun/montos';
import { FormEnvio, type DatosEnvio } from '../../comun/form-envio';
import { leerCelular } from '../../comun/leer-celular';
import { cotizacionEntreBilleteras, Transferir } from '../../comun/transferir';
import { FichaContacto } from './ficha-contacto';

/** Sends money to the wallet of somebody in the phone's contact book. */
@Component({
  selector: 'app-listar-contactos',
  imports: [
    FichaContacto,
    FormEnvio,
    HeaderLumiraComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonInput,
    IonSpinner,
    PorTandas,
    SinDatos,
    Valor,
  ],
  templateUrl: './listar-contactos.page.html',
  styleUrl: './listar-contactos.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListarContactosPage {
  private readonly contactos = inject(Contactos);
  private readonly transferencias = inject(TransferenciasLumiraService);
  private readonly transferir = inject(Transferir);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly consola = inject(Consola);
  /**
   * Goes into the reference that is sent with the order.
   */
  private readonly billetera = inject(AppConfig).configuracion.Billetera;

  /** Absent until the phone has told. */
  private readonly listaContactos = signal<Contacto[] | undefined>(undefined);
  protected readonly leyendo = new Ocupado();
  protected readonly buscado = signal('');
  /**
   * Stays undefined until a reading has succeeded, so that "not read yet" differs from an empty
   * array, "nobody found". An empty search matches every name. Case is ignored but accents count:
   * "jose" finds "JOSE" and not "José".
   */
  protected readonly listaMostrar = computed(() => {
    const buscado = this.buscado().toUpperCase();
    return this.listaContactos()?.filter(({ nombre }) => nombre.toUpperCase().includes(buscado));
  });
  protected readonly selectContact = signal<Contacto | undefined>(undefined);

  constructor() {
    inject(PasosLumira).validarSaldo();
    // Not awaited, since a constructor can't wait; a failed reading is caught inside the method.
    void this.cargarListaContactos();
  }

  /**
   * Can be run again after a failure, which leaves the list as it was: undefined if no reading has
   * succeeded before.
   */
  protected cargarListaContactos(): Promise<void> {
    return this.leyendo.correr(async () => {
      try {
        this.listaContactos.set(await this.contactos.leer());
      } catch (error) {
        // Mostly a permission that the member has refused.
        this.consola.Error('No se pudieron leer los contactos', error);
      }
    });
  }

  protected pedirContacto(): void {
    // The transfer itself needs a Contacto, so this message stands in for it while none is chosen.
    this.mensajes.mostrar(errorLumira('Debe seleccionar un contacto.'));
  }

  protected consultarComision({ numero }: Contacto, datos: DatosEnvio): Promise<void> {
    const { monto } = datos;
    const referencia1 = `Transferencia a ${this.billetera}`;
    // A copy fixed at this moment, so the order sends what the form held when it was confirmed.
    // For "+57 310 555 0102" destino is "3105550102"; "+34 612 34 56 78" isn't ten digits and
    // stays "+34612345678".
    const envio = { ...datos, destino: leerCelular(numero), referencia1 };
    return this.transferir.enviarPlata({
      monto,
      cotizacion: cotizacionEntreBilleteras,
      // Called once the quote has been accepted, because the costs come from it.
      porConfirmar: (costos) => [
        ['Destinatario', numero],
        ...filasDeCostos(monto, costos),
        ['Fecha: ', fechaDax(new Date()).replaceAll('/', '-')],
      ],
      ruta: 'listar-contactos',
      carga: 'Cargando',
      // Called only after the member has confirmed and given a code; leaving either dialog without
      // an answer sends nothing.
      orden: (otp) => this.transferencias.aBilletera(envio, otp),
      siRechaza: '/transferencias-lumira',
      destinatario: [['Destinatario: ', numero]],
    });
  }
}
