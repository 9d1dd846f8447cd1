import { inject, Injectable } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import {
  errorDeTransporte,
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import type { Usuario } from '@app/models/usuario';
import { UsuarioLumiraModel, type ClienteLumira } from '@app/models/usuario-lumira.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { Equipo } from '@app/plataforma/equipo';
import { UserService } from '@app/services/cliente/user.service';
import { FerroxService } from '@app/services/ferrox/ferrox.service';
import {
  AperturaLumiraService,
  type DatosPersonales,
  type PruebaDeCelular,
} from '@app/services/lumira/apertura-lumira.service';
import { LumiraService } from '@app/services/lumira/lumira.service';
import { esNegada, leerData, tieneEstado } from '@app/services/lumira/respuesta-lumira';
import { estadoDeBilletera } from '../../../estado-de-billetera';
import { Autorizador } from '../../../recargas/autorizador';
import type { Camino } from '../../camino';
import { depositoEnDuda, falloDelDeposito } from '../../mensajes';

export interface Solicitud extends Camino {
  datos: DatosPersonales;
  prueba: PruebaDeCelular;
}

const registrando = 'Estamos realizando el registro. Un momento por favor.';
const validando = 'Estamos validando información';

/**
 * Creates the electronic deposit and makes it known to whoever must know. Each step gives the message
 * with which the opening ends, and that is told wherever the applicant has gone meanwhile.
 */
@Injectable({ providedIn: 'root' })
export class CreacionDeposito {
  private readonly apertura = inject(AperturaLumiraService);
  private readonly lumira = inject(LumiraService);
  private readonly ferrox = inject(FerroxService);
  private readonly autorizador = inject(Autorizador);
  private readonly cuentas = inject(UserService);
  private readonly usuarioModel = inject(UsuarioModel);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly equipo = inject(Equipo);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly config = inject(AppConfig).configuracion;
  private readonly ocupado = new Ocupado();

  crear(solicitud: Solicitud): Promise<void> {
    return this.ocupado.correr(async () => {
      const fin = await this.crearDeposito(solicitud);
      await this.mensajes.mostrar(fin, { hastaLeer: true }).concluido;
    });
  }

  private get usuario(): Usuario {
    return this.usuarioModel.getObjUsu()!.usuario;
  }

  private async crearDeposito(solicitud: Solicitud): Promise<MensajeLumira> {
    const { datos, prueba, crearCuenta, pathError } = solicitud;
    const creacion = this.apertura.crearDeposito(this.usuario, datos, prueba);
    const lectura = await this.mensajes.mientras(registrando, leer(creacion));
    if (!lectura.ok) return falloDelDeposito(lectura.falla, pathError);

    const { valor: respuesta } = lectura;
    const esNuevo = tieneEstado(respuesta, '200');
    if (!esNuevo && !tieneEstado(respuesta, '201')) {
      return esNegada(respuesta)
        ? errorLumira(respuesta.mensaje, pathError)
        : depositoEnDuda(pathError);
    }
    if (crearCuenta) return this.mensajes.mientras(validando, this.crearUsuarioFERROX(solicitud));
    if (!esNuevo) return this.mensajes.mientras(validando, this.consultarLumira());
    if (this.usuario.mobile !== prueba.celular) void this.actualizarCelular(prueba.celular);
    return this.mensajes.mientras(validando, this.registrarBilletera(solicitud));
  }

  /** Goes on beside the opening, which does not depend on it. */
  private async actualizarCelular(mobile: string): Promise<void> {
    const usuario = { ...this.usuario, mobile };
    this.usuarioModel.setObjUsu({ ...this.usuarioModel.getObjUsu(), usuario });

    const leida = await leer(this.cuentas.getInformacionUsuario(usuario));
    const cuenta = leida.ok && leida.valor?.resultado === 'OK' && leida.valor.objetoVO;
    if (!cuenta) return;
    const guardada = await leer(this.cuentas.guardarUsuario(usuario, { ...cuenta, mobile }));
    if (!guardada.ok || guardada.valor?.resultado !== 'OK') return;
    const enElCore = await leer(this.apertura.actualizarCelular(usuario, mobile));
    if (!enElCore.ok) this.mensajes.mostrar(errorDeTransporte);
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
    return registro.ok ? this.consultarLumira() : errorLumira(registro.texto, '/recargas');
  }

  private async consultarLumira(): Promise<MensajeLumira> {
    const { nombre = '', mobile = '' } = this.usuario;
    const lectura = await leer(this.lumira.daxConnServiceLumira(nombre, mobile));
    if (!lectura.ok) return errorDeTransporte;

    const respuesta = { ...lectura.valor, codigoRespuesta: String(lectura.valor?.codigoRespuesta) };
    const cliente = leerData<ClienteLumira>(respuesta) ?? null;
    if (tieneEstado(respuesta, '404') || estadoDeBilletera(cliente) === 'sin abrir') {
      return errorLumira('Hubó un problema en la creación de cuenta.', '/home');
    }
    this.usuarioLumira.setUsuarioDevice(this.equipo.datos);
    this.usuarioLumira.setUsuarioLumira(cliente);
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
    if (!lectura.ok) return { ...errorDeTransporte, Redireccionar: '/login' };
    return lectura.valor?.resultado === 'OK'
      ? this.bienvenida('/login')
      : { ...errorLumira(lectura.valor?.mensaje, '/login'), Tipo: 'Alerta' };
  }

  private bienvenida(Redireccionar: string): MensajeLumira {
    const Mensaje = `Ya eres parte del equipo ${this.config.Billetera}`;
    return { Tipo: 'Confirmacion', Ventana: 'Mensaje_confirma', Mensaje, Redireccionar };
  }
}
