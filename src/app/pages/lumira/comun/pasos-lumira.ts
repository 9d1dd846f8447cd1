import { DestroyRef, inject, Injectable } from '@angular/core';
import { Subject, type Observable } from 'rxjs';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import type { OpcionesEspera } from '@app/commons/mensajemodal/mensaje.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import { sesionTerminada } from '@app/commons/respuestas/falla';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import {
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import type { Usuario } from '@app/models/usuario';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { UserService } from '@app/services/cliente/user.service';
import {
  BilleteraService,
  type Costos,
  type Cotizable,
  type TipoDeCodigo,
} from '@app/services/lumira/billetera.service';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { leerData } from '@app/services/lumira/respuesta-lumira';
import type { CriterioLumira, FinLumira } from './fin-lumira';

export interface Cotizacion extends Cotizable {
  /** The text of the loading window. */
  carga: string;
  /** The page over which a refusal is told. */
  siRechaza: string;
  /** Only the code "DAXCCT_200" when left out. */
  aceptada?: (respuesta: RespuestaLumira) => boolean;
}

/** Seconds for which an order waits until its session is checked. */
const esperaSesion = 20;

const sesionCerrada = errorLumira(
  'Tu sesión ha finalizado y no se realizó ninguna operación. Debes volver a ingresar.',
  '/login',
);
const sesionSinComprobar = errorLumira(
  'No pudimos comprobar tu sesión y no se realizó ninguna operación. Inténtalo de nuevo.',
);

/**
 * The steps of which the wallet's movements are made. Those before the order tell their own
 * failure and then give nothing, so that whoever asked only has to stop. They outlive the page that
 * started them.
 */
@Injectable({ providedIn: 'root' })
export class PasosLumira {
  private readonly billetera = inject(BilleteraService);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly cuentas = inject(UserService);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly ordenes = inject(Ordenes);

  /** Whether money is being moved anywhere in the app. */
  readonly activo = this.ordenes.activo;
  private readonly finales = new Subject<void>();
  /** Tells of each order that has ended, after which the balance may be another. */
  readonly terminadas = this.finales.asObservable();

  /** Tells whether there is anything to spend, and turns the member away when there is not. */
  validarSaldo(): boolean {
    if (Number(this.usuarioLumira.getSaldoLumira()) > 0) return true;
    this.mensajes.mostrar({
      Tipo: 'Alerta',
      Mensaje: 'Saldo insuficiente',
      Redireccionar: '/lumira',
    });
    return false;
  }

  /** Runs the steps of one movement, unless another one is under way. */
  mover(pasos: () => Promise<unknown>): Promise<void> {
    return this.ordenes.enExclusiva(pasos);
  }

  /**
   * Tells whether the back end still knows the session, which a sign-in on another phone ends. For an order
   * that begins without it and can't be completed then. Only a plain yes lets it begin.
   */
  async comprobarSesion(carga: string, usuario: Usuario): Promise<boolean> {
    const pedida = leerAntesDe(esperaSesion, this.cuentas.getInformacionUsuario(usuario));
    const lectura = await this.mensajes.mientras(carga, pedida, { cierre: 'nadie' });
    if (lectura.ok && lectura.valor?.resultado === 'OK') return true;
    const terminada = !lectura.ok && sesionTerminada(lectura.falla);
    this.mensajes.mostrar(terminada ? sesionCerrada : sesionSinComprobar);
    return false;
  }

  async cotizar(cotizacion: Cotizacion, monto: string): Promise<Costos | undefined> {
    const pedido = this.billetera.cotizar(cotizacion, monto);
    const respuesta = await this.mensajes.consultar(cotizacion.carga, pedido);
    if (!respuesta) return undefined;
    const aceptada = cotizacion.aceptada?.(respuesta) ?? respuesta.codigoRespuesta === 'DAXCCT_200';
    const costos = aceptada ? leerData<Costos>(respuesta) : undefined;
    if (costos) return costos;
    await this.navegacion.raiz(cotizacion.siRechaza);
    this.mensajes.mostrar(errorLumira(aceptada ? undefined : respuesta.mensaje));
    return undefined;
  }

  /** Has a code sent and typed. `ruta` is where the dialog's back arrow leads. */
  async pedirCodigo(
    tipo: TipoDeCodigo,
    ruta: string,
    celular = this.billetera.titular().celular,
  ): Promise<string | undefined> {
    const fin = await this.dialogos.abrir<string | undefined>(
      async () =>
        (await import('@app/components/modal-otp-lumira/modal-otp-lumira.component'))
          .ModalOtpLumiraComponent,
      {
        propiedades: { tipo, ruta, celular },
        nombre: 'Código de verificación',
        clase: 'dialogo-pantalla',
      },
    ).fin;
    return fin.modo === 'respondido' ? fin.respuesta : undefined;
  }

  /** Sends an order, and gives its end. Closing the window does not give it up. */
  async ordenar<Prueba>(
    carga: string,
    orden: Observable<RespuestaLumira>,
    criterio: CriterioLumira<Prueba>,
    espera?: OpcionesEspera,
  ): Promise<FinLumira<Prueba>> {
    return juzgarOrden(await this.mensajes.mientras(carga, leer(orden), espera), criterio);
  }

  /** Tells how an order ended, over whatever page is shown, until it has been read. */
  contar(mensaje: MensajeLumira): Promise<void> {
    const { concluido } = this.mensajes.mostrar(mensaje, { cierre: 'tras leer' });
    this.finales.next();
    return concluido;
  }
}

/** For a page to which the member may have come while an order was on its way. */
export function alTerminarUnaOrden(actualizar: () => unknown): void {
  const aLaVista = enPantalla();
  const escucha = inject(PasosLumira).terminadas.subscribe(() => {
    if (aLaVista()) actualizar();
  });
  inject(DestroyRef).onDestroy(() => escucha.unsubscribe());
}
