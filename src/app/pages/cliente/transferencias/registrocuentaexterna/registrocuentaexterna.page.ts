import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { forkJoin } from 'rxjs';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerLista } from '@app/commons/respuestas/respuesta';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import {
  AdidentificationtypeService,
  type TipoIdentificacion,
} from '@app/services/cliente/adidentificationtype.service';
import { AdmbancoService, type Banco } from '@app/services/transferencias/admbanco.service';
import { AdreflistService, type TipoCuenta } from '@app/services/transferencias/adreflist.service';
import type { CuentaNueva } from '@app/services/transferencias/ibktrninscuentas.service';
import { listaSinLeer } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentaRepetida, yaInscritas } from '../comun/ya-inscritas';

/** Enrols an account in another bank, which nobody here can look up. */
@Component({
  selector: 'app-registrocuentaexterna',
  imports: [
    DatosConfirmar,
    ElegirOpcion,
    Enviar,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    Valor,
  ],
  templateUrl: './registrocuentaexterna.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistrocuentaexternaPage {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly bancos = inject(AdmbancoService);
  private readonly referencias = inject(AdreflistService);
  private readonly documentos = inject(AdidentificationtypeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  private readonly yaInscritas = yaInscritas('listaCuentasExternas');

  protected readonly listas = signal<Listas>({ bancos: [], tiposCuenta: [], tiposDocumento: [] });
  protected readonly nombreDocumento = ({ name, description = '' }: TipoIdentificacion) =>
    `${name} - ${description}`;
  protected readonly nombreBanco = ({ codigo, nombre }: Banco) => `${codigo} - ${nombre}`;
  protected readonly nombreTipoCuenta = ({ name }: TipoCuenta) => name;

  protected readonly tipoDocumento = signal<TipoIdentificacion | undefined>(undefined);
  protected readonly documento = signal('');
  protected readonly titular = signal('');
  protected readonly banco = signal<Banco | undefined>(undefined);
  protected readonly tipoCuenta = signal<TipoCuenta | undefined>(undefined);
  protected readonly numeroCuenta = signal('');
  protected readonly alias = signal('');
  /** Absent until everything is filled in. */
  protected readonly cuenta = computed<CuentaNueva | undefined>(() => {
    const tipoDocumento = this.tipoDocumento();
    const banco = this.banco();
    const tipoCuenta = this.tipoCuenta();
    if (!tipoDocumento || !banco || !tipoCuenta) return undefined;
    if (!/^\d+$/.test(this.documento())) return undefined;
    if (!this.titular() || !this.numeroCuenta() || !this.alias()) return undefined;
    return {
      bancoIdDest: banco.admBancoId,
      identificacionDest: this.documento(),
      nombreTitular: this.titular(),
      numCuentaDestAlias: this.alias(),
      numeroCuentaDest: this.numeroCuenta(),
      tipo: 'O',
      tipoR: 'Otra entidad',
      tipoCuentaDest: tipoCuenta.value,
      tipoCuentaDestR: tipoCuenta.description,
      tipoIdentificacionDest: tipoDocumento.code,
      tipoProductoDest: '',
      cuentaOrigenId: '',
    };
  });

  /** What the member looks over before the second press, and is handed on exactly so. */
  protected readonly revisada = signal<CuentaNueva | undefined>(undefined);
  protected readonly datos = computed<[string, string][]>(() => [
    ['Tipo documento destino', this.tipoDocumento()?.name ?? ''],
    ['Número documento destino', this.documento()],
    ['Nombre titular cuenta destino', this.titular()],
    ['Banco destino', this.banco()?.nombre ?? ''],
    ['Tipo cuenta destino', this.tipoCuenta()?.name ?? ''],
    ['Número cuenta destino', this.numeroCuenta()],
    ['Alias cuenta destino', this.alias()],
  ]);

  constructor() {
    void this.cargarListas();
  }

  protected continuarConfirmar(): void {
    const cuenta = this.revisada();
    if (!cuenta) {
      this.revisada.set(this.cuenta());
    } else if (this.yaInscritas.has(cuenta.numeroCuentaDest.trim())) {
      this.mensajes.mostrarMensaje({
        ...cuentaRepetida,
        MetodoNavegacion: 'root',
        NavegarPagina: 'cuentaexterna',
      });
    } else {
      void this.navegacion.adelante('registrocuentaselimg', {
        registrocuentaselimg: JSON.stringify(cuenta),
      });
    }
  }

  private async cargarListas(): Promise<void> {
    const lectura = await this.consultas.leer(
      validando,
      forkJoin({
        bancos: this.bancos.listarEntidades(this.usuario),
        tiposCuenta: this.referencias.listarTipoC(this.usuario),
        tiposDocumento: this.documentos.listarTipoDocumentos(this.usuario),
      }),
    );
    if (!lectura.ok) {
      this.mensajes.mostrarMensaje(listaSinLeer('gestionarcuenta', lectura.falla));
      return;
    }
    const { bancos, tiposCuenta, tiposDocumento } = lectura.valor;
    this.listas.set({
      bancos: leerLista(bancos) ?? [],
      tiposCuenta: leerLista(tiposCuenta) ?? [],
      tiposDocumento: leerLista(tiposDocumento) ?? [],
    });
  }
}

interface Listas {
  bancos: Banco[];
  tiposCuenta: TipoCuenta[];
  tiposDocumento: TipoIdentificacion[];
}
