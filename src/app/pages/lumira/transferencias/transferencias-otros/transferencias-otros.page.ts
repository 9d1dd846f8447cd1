/*
 * Sends money to a bank account that is typed in or taken from a favourite. One signal holds the
 * whole account, and whether it is complete or its number too short is computed from that.
 * Creating the page loads the lists of banks and document types, each on its own. On submission
 * the account and the form's amount are frozen into one object, from which Transferir gets the
 * rows to confirm, the order and the summary.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  signal,
  type WritableSignal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { mascaraNumero } from '@app/components/campo-numero/mascara-numero';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import {
  errorDeTransporte,
  errorLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';
import { usuarioGeneral } from '@app/services/lumira/billetera.service';
import type { CuentaBancaria } from '@app/services/lumira/favorito-lumira';
import { leerData, tieneEstado } from '@app/services/lumira/respuesta-lumira';
import {
  TransferenciasLumiraService,
  type Parametro,
} from '@app/services/lumira/transferencias-lumira.service';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { comoParametros, parametrosDeTexto } from '../../comun/parametros';
import { PasosLumira, type Cotizacion } from '../../comun/pasos-lumira';
import { filasDeCostos } from '../../comun/montos';
import { EleccionDeFavorito } from '../../favoritos/eleccion-de-favorito';
import { FormEnvio, type DatosEnvio } from '../comun/form-envio';
import { Transferir } from '../comun/transferir';
import { esNumeroCorto, estaCompleta, filasDeCuenta, leerCuenta } from './cuenta-bancaria';
import { ElegirParametro } from './elegir-parametro';

/**
 * Unlike the quote between wallets, this one names a usuario of its own.
 */
const cotizacion: Cotizacion = {
  tipoOperacion: 'RJ',
  tipoTransaccion: 'RET',
  referencia: 'Transferencia otros bancos',
  usuario: usuarioGeneral,
  carga: 'Cargando',
  siRechaza: '/transferencias',
};

/**
 * Shown along with the data to confirm, so the member reads it before the code is asked for.
 */
const infoAdicional =
  'Los envíos realizados en días hábiles antes de las 2:00 pm seran abonados el mismo día y los envíos realizados después de las 2:00 pm en días hábiles y aquellos realizados en días no hábiles serán abonados el dia hábil siguiente';

/** Sends money from the wallet to an account at a bank. */
@Component({
  selector: 'app-transferencias-otros',
  imports: [
    ElegirParametro,
    FormEnvio,
    HeaderLumiraComponent,
    IonButton,
    IonContent,
    IonInput,
    Mascara,
    Valor,
  ],
  templateUrl: './transferencias-otros.page.html',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TransferenciasOtrosPage {
  private readonly transferencias = inject(TransferenciasLumiraService);
  private readonly transferir = inject(Transferir);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly eleccion = inject(EleccionDeFavorito);
  private readonly consultas = new Consultas();
  private readonly parametro = parametrosDeTexto();

  /**
   * A template reaches only members of its class, not imports.
   */
  protected readonly mascaraNumero = mascaraNumero;
  /**
   * Empty until the answer arrives. A bank that came with a favourite is shown even then, as
   * ElegirParametro adds the current value to its options.
   */
  protected readonly listaBancos = signal<Parametro[]>([]);
  protected readonly listaTiposDocumento = signal<Parametro[]>([]);
  /**
   * Has the shape of the partner's lists so that the same chooser can show it: nombre is read by
   * the member, valor1 is sent.
   */
  protected readonly listaTipoCuenta = [
    { nombre: 'Cuenta de Ahorros', valor1: 'AHORROS' },
    { nombre: 'Cuenta Corriente', valor1: 'CORRIENTE' },
  ];

  protected readonly cuenta = signal(leerCuenta(this.parametro));
  protected readonly completa = computed(() => estaCompleta(this.cuenta()));
  /**
   * An empty number is short by esNumeroCorto, but it isn't reported here, so the member gets no
   * warning before typing. "123" is reported, "12345" no longer.
   */
  protected readonly numeroCorto = computed(() => {
    const { numeroCuenta } = this.cuenta();
    return !!numeroCuenta && esNumeroCorto(numeroCuenta);
  });

  constructor() {
    inject(PasosLumira).validarSaldo();
    // Neither list waits for the other, and a failure of one doesn't keep the other from being
    // filled.
    void this.consultarLista('BANCOS', this.listaBancos);
    void this.consultarLista('TIPOS_IDENTIFICACION', this.listaTiposDocumento);
  }

  ionViewWillEnter(): void {
    // The page may still be alive when the member comes back to it. Without the condition, each
    // return would replace what they had typed with the route's values.
    if (this.eleccion.tomar()) this.cuenta.set(leerCuenta(this.parametro));
  }

  protected escribir(campo: keyof CuentaBancaria, valor: string): void {
    // Sets a new object instead of changing the old one: a signal given the same reference tells
    // nobody, and completa and numeroCorto would go stale.
    this.cuenta.update((cuenta) => ({ ...cuenta, [campo]: valor }));
  }

  protected verFavoritos(): void {
    // The path is where a chosen favourite leads, so it has to remain this page's route.
    const pedido = { linkSeleccion: '/transferencias-otros', tipoFavorito: 'transOtros' };
    void this.navegacion.adelante('favoritosLumira', comoParametros(pedido));
  }

  protected consultarComision({ monto, favorito }: DatosEnvio): Promise<void> {
    // Takes only two values from the form. Its nombreReceptor must stay out, as spreading it after
    // the account would overwrite the holder's name with the form's.
    const envio = { ...this.cuenta(), monto, favorito };
    // The same rows serve the confirmation and the summary, so both name the recipient alike.
    const destinatario = filasDeCuenta(envio);
    return this.transferir.enviarPlata({
      monto,
      cotizacion,
      // Transferir waits for this between an accepted quote and the confirmation; a refused quote
      // leaves the member on the page. From here on the page may be gone, so the later steps use
      // the values captured above and not its signals.
      alCotizar: () => this.navegacion.retroceder(),
      porConfirmar: (costos) => [...destinatario, ...filasDeCostos(monto, costos)],
      nota: infoAdicional,
      ruta: 'transferencias-otros',
      carga: 'Transacción en proceso.',
      // Runs only with a code in hand, after the member has accepted the costs.
      orden: (otp) => this.transferencias.aBanco(envio, otp),
      siRechaza: '/transferencias',
      destinatario,
    });
  }

  /**
   * Fills the given signal with one of the partner's lists. When that fails the signal keeps its
   * value, so the chooser is empty but works.
   */
  private async consultarLista(
    nombre: 'BANCOS' | 'TIPOS_IDENTIFICACION',
    lista: WritableSignal<Parametro[]>,
  ): Promise<void> {
    const lectura = await this.consultas.leerEnSilencio(
      this.transferencias.listarParametro(nombre),
    );
    // No usable answer came back, so there is no text of the partner to show, only the general
    // one. The void makes the early return fit Promise<void>.
    if (!lectura.ok) return void this.mensajes.mostrar(errorDeTransporte);
    const { parametro } = leerData<{ parametro?: Parametro[] }>(lectura.valor) ?? {};
    // Empty entries are dropped because ElegirParametro destructures each one and would throw on
    // null. An empty array is accepted as a list, without a message.
    if (Array.isArray(parametro)) return lista.set(parametro.filter(Boolean));
    // Reached only without an array. Status "200" then passes in silence and the list stays as it
    // was; with another one the partner's own message is shown.
    if (!tieneEstado(lectura.valor, '200'))
      this.mensajes.mostrar(errorLumira(lectura.valor.mensaje, '/home'));
  }
}
