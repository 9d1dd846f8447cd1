import { inject, Injectable, Injector, runInInjectionContext } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { hechaSiDiceOK, juzgarOrden } from '@app/commons/ordenes/veredicto';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import {
  errorDeTransporte,
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import type { Usuario } from '@app/models/usuario';
import { UsuarioModel } from '@app/models/usuario.model';
import { UserService } from '@app/services/cliente/user.service';
import { FerroxService } from '@app/services/ferrox/ferrox.service';
import {
  AperturaLumiraService,
  type DatosPersonales,
  type PruebaDeCelular,
} from '@app/services/lumira/apertura-lumira.service';
import { ClienteLumiraService } from '@app/services/lumira/cliente-lumira.service';
import { motivoExterno, niegaPorFuera, tieneEstado } from '@app/services/lumira/respuesta-lumira';
import { sinPrueba, type CriterioLumira } from '../../../comun/fin-lumira';
import { PasosLumira } from '../../../comun/pasos-lumira';
import { Autorizador } from '../../../recargas/autorizador';
import type { Camino } from '../../camino';
import {
  celularSinGuardar,
  depositoEnDuda,
  depositoSinHallar,
  usuarioEnDuda,
} from '../../mensajes';

export interface Solicitud extends Camino {
  datos: DatosPersonales;
  prueba: PruebaDeCelular;
}

const registrando = 'Estamos realizando el registro. Un momento por favor.';
const validando = 'Estamos validando información';

/** Seconds for which the opening waits for each step by which the new number is stored. */
const esperaCelular = 20;

const deposito: CriterioLumira<'nuevo' | 'existente'> = {
  prueba: (respuesta) =>
    tieneEstado(respuesta, '200') ? 'nuevo' : tieneEstado(respuesta, '201') && 'existente',
  rechaza: (respuesta) => niegaPorFuera(respuesta) && !tieneEstado(respuesta, '201'),
};

/**
 * Creates the electronic deposit and makes it known to whoever must know. Each step gives the message
 * with which the opening ends, and that is told wherever the applicant has gone meanwhile.
 */
@Injectable({ providedIn: 'root' })
export class CreacionDeposito {
  private readonly injector = inject(Injector);
  private readonly apertura = inject(AperturaLumiraService);
  private readonly cliente = inject(ClienteLumiraService);
  private readonly pasos = inject(PasosLumira);
  private readonly ferrox = inject(FerroxService);
  private readonly autorizador = inject(Autorizador);
  private readonly cuentas = inject(UserService);
  private readonly usuarioModel = inject(UsuarioModel);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly config = inject(AppConfig).configuracion;
  private readonly ocupado = new Ocupado();

  crear(solicitud: Solicitud): Promise<void> {
    return this.ocupado.correr(async () => {
      // The partner asks for no session, but the steps after the deposit need it. A newcomer has none.
      const puede =
        solicitud.crearCuenta || (await this.pasos.comprobarSesion(registrando, this.usuario));
      if (!puede) return;
      const fin = await this.crearDeposito(solicitud);
      await this.mensajes.mostrar(fin, { cierre: 'tras leer' }).concluido;
    });
  }

  /** Asked anew at each step: the opening itself may change the member's mobile number. */
  private get usuario(): Usuario {
    return runInInjectionContext(this.injector, socioActual);
  }

  private async crearDeposito(solicitud: Solicitud): Promise<MensajeLumira> {
    const { datos, prueba, crearCuenta, pathError } = solicitud;
    const creacion = this.apertura.crearDeposito(this.usuario, datos, prueba);
    const fin = await this.pasos.ordenar(registrando, creacion, deposito, { cierre: 'nadie' });
    if (fin.tipo !== 'hecha') {
      return sinPrueba(fin, {
        rechazada: (respuesta) => errorLumira(motivoExterno(respuesta), pathError),
        desconocida: depositoEnDuda(pathError),
        fallida: { ...errorDeTransporte, Redireccionar: pathError },
      });
    }
    if (crearCuenta) return this.mensajes.mientras(validando, this.crearUsuarioFERROX(solicitud));
    if (fin.prueba === 'nuevo') return this.darAConocer(solicitud);
    const consulta = this.consultarLumira(depositoSinHallar(this.config.lineaAtencion));
    return this.mensajes.mientras(validando, consulta);
  }

  /** Whoever got away meanwhile and signed out would have a wallet that can be neither found nor topped up. */
  private async darAConocer(solicitud: Solicitud): Promise<MensajeLumira> {
    const { celular } = solicitud.prueba;
    const pasos = Promise.all([
      this.usuario.mobile === celular || this.actualizarCelular(celular),
      this.registrarBilletera(solicitud),
    ]);
    const [guardado, fin] = await this.mensajes.mientras(validando, pasos, { cierre: 'nadie' });
    if (!guardado) {
      const aviso = celularSinGuardar(celular, this.config.lineaAtencion);
      await this.mensajes.mostrar(aviso, { cierre: 'tras leer' }).concluido;
    }
    return fin;
  }

  /** Gives whether the number is stored. For this session it is the member's own in any case. */
  private async actualizarCelular(mobile: string): Promise<boolean> {
    const usuario = { ...this.usuario, mobile };
    this.usuarioModel.setObjUsu({ ...this.usuarioModel.getObjUsu(), usuario });

    const leida = await leerAntesDe(esperaCelular, this.cuentas.getInformacionUsuario(usuario));
    const cuenta = leida.ok && leida.valor?.resultado === 'OK' && leida.valor.objetoVO;
    if (!cuenta) return false;
    const guardada = await leerAntesDe(
      esperaCelular,
      this.cuentas.guardarUsuario(usuario, { ...cuenta, mobile }),
    );
    if (!guardada.ok || guardada.valor?.resultado !== 'OK') return false;
    const enElCore = this.apertura.actualizarCelular(usuario, mobile);
    return (await leerAntesDe(esperaCelular, enElCore)).ok;
  }

  private async registrarBilletera({ datos, prueba }: Solicitud): Promise<MensajeLumira> {
    const billetera = {
      numeroMedioPago: prueba.celular,
      tipoIdentificacion: datos.tipoDocumento,
      identificacion: datos.numeroDocumento,
    };
    const registro = await this.autorizador.transar((cabeceras) =>
      this.ferrox.registrarBilletera(billetera, cabeceras),
    );
    return registro.tipo === 'hecha'
      ? this.consultarLumira()
      : errorLumira(registro.texto, '/recargas');
  }

  private async consultarLumira(
    sinHallar = errorLumira('Hubó un problema en la creación de cuenta.', '/home'),
  ): Promise<MensajeLumira> {
    const busqueda = await this.cliente.buscar(this.usuario);
    if (busqueda.tipo === 'fallida') return errorDeTransporte;
    if (busqueda.tipo !== 'titular') return sinHallar;
    const { respuesta } = busqueda;
    return tieneEstado(respuesta, '201')
      ? { Tipo: 'Alerta', Mensaje: respuesta.mensaje, Redireccionar: '/home' }
      : this.bienvenida('/lumira');
  }

  private async crearUsuarioFERROX({ datos, prueba }: Solicitud): Promise<MensajeLumira> {
    const lectura = await leer(
      this.ferrox.crearUsuario({
        username: prueba.celular,
        tipoIdentificacion: datos.tipoDocumento,
        identificacion: datos.numeroDocumento,
        password: datos.password,
        correoElectronico: datos.email,
        genero: datos.genero,
        estado: 'ACTIVO',
      }),
    );
    const fin = juzgarOrden(lectura, hechaSiDiceOK);
    if (fin.tipo === 'hecha') return this.bienvenida('/login');
    return sinPrueba(fin, {
      rechazada: ({ mensaje }) => ({ ...errorLumira(mensaje, '/login'), Tipo: 'Alerta' }),
      desconocida: usuarioEnDuda,
      fallida: { ...errorDeTransporte, Redireccionar: '/login' },
    });
  }

  private bienvenida(Redireccionar: string): MensajeLumira {
    const Mensaje = `Ya eres parte del equipo ${this.config.Billetera}`;
    return { Tipo: 'Confirmacion', Ventana: 'Mensaje_confirma', Mensaje, Redireccionar };
  }
}
