import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { AppConfig } from '../../../../commons/config/app-config';
import { fallo, rechazado } from '../../../../commons/mensajemodal/fallos';
import type { Mensaje } from '../../../../commons/mensajemodal/mensaje';
import { MensajeService } from '../../../../commons/mensajemodal/mensaje.service';
import { Navegacion } from '../../../../commons/navegacion/navegacion.service';
import { Consultas } from '../../../../commons/respuestas/consultas';
import { leer } from '../../../../commons/respuestas/lectura';
import { esRechazo, leerLista, textoRechazo } from '../../../../commons/respuestas/respuesta';
import { Ocupado } from '../../../../commons/sesion/ocupado';
import { CampoMonto } from '../../../../components/campo-monto/campo-monto';
import { montoAEnviar } from '../../../../components/campo-monto/monto-a-enviar';
import { DatosConfirmar } from '../../../../components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '../../../../components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '../../../../components/header/header.component';
import { Acento } from '../../../../directives/acento';
import { Enviar } from '../../../../directives/enviar';
import { Valor } from '../../../../directives/valor';
import { UsuarioModel } from '../../../../models/usuario.model';
import { Teclado } from '../../../../plataforma/teclado';
import {
  AdidentificationtypeService,
  type Operador,
} from '../../../../services/cliente/adidentificationtype.service';
import { GirosService } from '../../../../services/cliente/giros.service';
import type { CuentaOrigen } from '../../../../services/transferencias/cuentas';
import { TransferenciaService } from '../../../../services/transferencias/transferencia.service';
import { Cotizador } from '../comun/cotizador';
import { enPantalla } from '../comun/en-pantalla';
import { errorHacia, listaSinLeer, recibo } from '../comun/mensajes';
import { MovimientoDinero } from '../comun/movimiento-dinero';
import { sinComprobante } from '../comun/sin-comprobante';
import {
  datosAConfirmar,
  datosDelRecibo,
  textoCuenta,
  type DatosRecarga,
  type RecargaCotizada,
} from './recarga';

const cargando = {
  Titulo: 'Danos un momento por favor',
  Mensaje: 'Cargando información solicitada.',
};

/** Tops a mobile phone up. */
@Component({
  selector: 'app-recargacelular',
  imports: [
    CampoMonto,
    DatosConfirmar,
    ElegirOpcion,
    Enviar,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    Valor,
  ],
  templateUrl: './recargacelular.page.html',
  styles: `
    .falta {
      color: var(--ion-color-danger);
    }
  `,
  hostDirectives: [Acento],
})
export class RecargacelularPage {
  private readonly config = inject(AppConfig).configuracion;
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly giros = inject(GirosService);
  private readonly listas = inject(AdidentificationtypeService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly consultas = new Consultas();
  private readonly cotizador = new Cotizador();
  private readonly enPantalla = enPantalla('RecargacelularPage');
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;
  protected readonly dinero = inject(MovimientoDinero);
  protected readonly teclado = inject(Teclado);

  protected readonly titulo = ' Recarga celular';
  protected readonly conLogo = this.config.metodoImagenTitulo;
  protected readonly textoCuenta = textoCuenta;
  protected readonly textoOperador = ({ name }: Operador) => name;
  protected readonly datosAConfirmar = datosAConfirmar;
  protected readonly ocupado = new Ocupado();

  protected readonly cuentOrig = signal<CuentaOrigen[]>([]);
  protected readonly tipoOperador = signal<Operador[]>([]);
  protected readonly cuentaOrigen = signal<CuentaOrigen | undefined>(undefined);
  protected readonly operador = signal<Operador | undefined>(undefined);
  protected readonly celular = signal('');
  protected readonly celularTocado = signal(false);
  protected readonly celularValido = computed(() => /^3\d{9}$/.test(this.celular()));
  protected readonly monto = signal('');
  protected readonly btnContinuar = signal('Continuar');
  /** Absent until everything is filled in. */
  protected readonly datos = computed<DatosRecarga | undefined>(() => {
    const cuenta = this.cuentaOrigen();
    const operador = this.operador();
    const monto = montoAEnviar(this.monto());
    if (!cuenta || !operador || !monto || !this.celularValido()) return undefined;
    return { cuenta, operador, celular: this.celular(), monto };
  });
  /** What waits for the second press. */
  protected readonly cotizada = signal<RecargaCotizada | undefined>(undefined);
  protected readonly recargaExitosa = signal<RecargaCotizada | undefined>(undefined);

  constructor() {
    void this.ocupado.correr(() => this.cargarListas());
  }

  /** The first press: what it costs. */
  protected consultarTarifa(): Promise<void> {
    return this.ocupado.correr(async () => {
      const datos = this.datos();
      if (!datos) return;
      this.btnContinuar.set('Confirmar');
      const comision = await this.cotizador.cotizar(this.tarifa(datos));
      if (comision) this.cotizada.set({ ...datos, comision });
    });
  }

  /** The second press: the member gives the password, and the phone is topped up. */
  protected recargar(recarga: RecargaCotizada): Promise<void> {
    return this.dinero.mover({
      confirmacion: { titulo: this.titulo, metodo: 'clave' },
      sinIntentos: 'login',
      ordenar: () => this.recargarCelular(recarga),
    });
  }

  protected editarDatos(): void {
    this.btnContinuar.set('Continuar');
    this.cotizada.set(undefined);
  }

  protected irAlInicio(): void {
    void this.navegacion.adelante('home');
  }

  private async cargarListas(): Promise<unknown> {
    const operadores = await this.consultas.leer(
      cargando,
      this.listas.listarTipoOperadores(this.usuario),
    );
    if (!operadores.ok) {
      return this.mensajes.mostrarMensaje(errorHacia('home', { Error: operadores.falla }));
    }
    this.tipoOperador.set(leerLista(operadores.valor) ?? []);

    const origen = await this.consultas.leer(
      cargando,
      this.transferencias.cuentasOrigen(this.usuario),
    );
    if (!origen.ok) {
      const sinCuentas = 'No tienes productos registrados.';
      return this.mensajes.mostrarMensaje(listaSinLeer('home', origen.falla, sinCuentas));
    }
    const cuentas = leerLista(origen.valor) ?? [];
    if (cuentas.length) return this.cuentOrig.set(cuentas);
    return this.mensajes.mostrarMensaje(
      errorHacia('home', {
        Mensaje: 'No tienes productos registrados para hacer la recarga.',
      }),
    );
  }

  private async recargarCelular(recarga: RecargaCotizada): Promise<Mensaje | undefined> {
    const tarifa = await leer(this.tarifa(recarga));
    // Whoever leaves before the order has gone out has called it off.
    if (!this.enPantalla()) return undefined;
    if (!tarifa.ok) return fallo(tarifa.falla);
    if (tarifa.valor?.resultado !== 'OK' || esRechazo(tarifa.valor)) {
      return rechazado(textoRechazo(tarifa.valor ?? {}), 'Alerta');
    }

    const { celular, operador, monto } = recarga;
    const lectura = await leer(
      this.transferencias.recargaCelular(this.usuario, {
        celular,
        operador: operador.value,
        monto,
      }),
    );
    const respuesta = lectura.ok && lectura.valor && !esRechazo(lectura.valor) && lectura.valor;
    if (!respuesta || !respuesta.numeroOperacion) {
      return sinComprobante(lectura, {
        pagina: 'home',
        desconocida:
          'No recibimos respuesta y no sabemos si la recarga se realizó. Antes de repetirla, revisa los movimientos de tus cuentas.',
        fallida: (falla) => ({ Mensaje: 'No se pudo generar la recarga.', Error: falla }),
      });
    }
    this.recargaExitosa.set(recarga);
    return {
      Tipo: 'Confirmacion',
      Titulo: '¡Transacción Exitosa!',
      Mensaje: `Código Transacción: ${respuesta.numeroOperacion}.`,
      Lista: recibo(this.config, datosDelRecibo(recarga)),
      MetodoNavegacion: 'root',
      NavegarPagina: 'home',
    };
  }

  private tarifa({ monto }: DatosRecarga) {
    return this.giros.consultar_ComisionClienteRecargaCelular(monto, this.usuario);
  }
}
