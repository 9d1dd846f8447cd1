import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  signal,
  type OnInit,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { AdidentificationtypeService } from '@app/services/cliente/adidentificationtype.service';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';
import { errorHacia, falloHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { eliminando, EliminarInscrita } from './eliminar-inscrita';

/** What the back end is asked of an account, because the record has only keys. */
export interface Nombres {
  tipoDocumento: string;
  banco: string;
}

/** In what the two edit pages differ. */
export interface ClaseDeEdicion {
  titulo: string;
  /** The list to which the account belongs. */
  lista: string;
  /** Where the back arrow leads without an earlier page. */
  ruta: string;
  /** Where a member is led when the names can't be read. */
  sinNombres: string;
  /** The name of the account's bank is asked for too. */
  conBanco?: boolean;
  datos: (cuenta: CuentaInscrita, nombres: Nombres) => [nombre: string, valor: string][];
  campoAlias: string;
  /** The holder's name can be changed too, when it has a field. */
  campoTitular?: string;
}

/** Changes or removes an enrolled account. The change is saved on the next page, with a picture. */
@Component({
  selector: 'app-editar-inscrita',
  imports: [DatosConfirmar, Enviar, HeaderComponent, IonButton, IonContent, IonInput, Valor],
  templateUrl: './editar-inscrita.html',
  // The page's own column goes through to the bar and the content.
  styles: ':host { display: contents; }',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EditarInscrita implements OnInit {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly listas = inject(AdidentificationtypeService);
  private readonly consultas = new Consultas();
  private readonly eliminacion = new EliminarInscrita();
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  readonly clase = input.required<ClaseDeEdicion>();
  readonly cuenta = input.required<CuentaInscrita>();

  protected readonly alias = signal('');
  protected readonly titular = signal('');
  private readonly nombres = signal<Nombres>({ tipoDocumento: '', banco: '' });
  protected readonly datos = computed(() => this.clase().datos(this.cuenta(), this.nombres()));

  ngOnInit(): void {
    const { numCuentaDestAlias, nombreTitular } = this.cuenta();
    this.alias.set(numCuentaDestAlias ?? '');
    this.titular.set(nombreTitular ?? '');
    void this.leerNombres();
  }

  protected continuarConfirmar(): void {
    const cuenta: CuentaInscrita = { ...this.cuenta(), numCuentaDestAlias: this.alias() };
    if (this.clase().campoTitular) cuenta.nombreTitular = this.titular();
    void this.navegacion.adelante('edicioncuentaselimg', {
      edicioncuentaselimg: JSON.stringify(cuenta),
    });
  }

  protected eliminar(): Promise<void> {
    return this.eliminacion.eliminar(this.cuenta(), {
      carga: eliminando,
      fallida: (falla) => errorHacia('home', { Error: falla }),
    });
  }

  protected cancelar(): void {
    void this.navegacion.adelante(this.clase().lista);
  }

  private async leerNombres(): Promise<void> {
    const falla = await this.consultas.esperar(validando, this.pedirNombres());
    if (falla) this.mensajes.mostrarMensaje(falloHacia(this.clase().sinNombres, falla));
  }

  /** One after the other, up to the first that fails. */
  private async pedirNombres(): Promise<Falla | undefined> {
    const { tipoIdentificacionDest, bancoIdDest } = this.cuenta();
    const tipo = await leer(
      this.listas.listarTipoDocumentosEdicion(this.usuario, tipoIdentificacionDest),
    );
    if (!tipo.ok) return tipo.falla;
    const tipoDocumento = tipo.valor?.objetoVO?.name ?? '';
    this.nombres.set({ tipoDocumento, banco: '' });
    if (!this.clase().conBanco || !bancoIdDest) return undefined;

    const banco = await leer(this.listas.listarBancoEdicion(this.usuario, bancoIdDest));
    if (!banco.ok) return banco.falla;
    this.nombres.set({ tipoDocumento, banco: banco.valor?.objetoVO?.nombre ?? '' });
    return undefined;
  }
}
