import { inject, Injectable } from '@angular/core';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { AppConfig } from '@app/commons/config/app-config';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { noExiste, textoRechazo } from '@app/commons/respuestas/respuesta';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { ClaveSeguridadModel } from '@app/models/clave-seguridad.model';
import { registroModel } from '@app/models/registro.model';
import type { RespuestaIngreso, Usuario } from '@app/models/usuario';
import { UsuarioModel } from '@app/models/usuario.model';
import {
  AutenticarService,
  type RespuestaUsuario,
  type UsuarioConsultado,
  type UsuarioHallado,
} from '@app/services/security/autenticar.service';
import { Alto } from './alto';
import { credencialesInvalidas, ingresoSinServicio, terminosPendientes } from './mensajes';

/** Who wants to sign in, and whether the password is theirs. */
@Injectable({ providedIn: 'root' })
export class Credenciales {
  private readonly config = inject(AppConfig).configuracion;
  private readonly autenticar = inject(AutenticarService);
  private readonly usuario = inject(UsuarioModel);
  private readonly sesion = inject(SesionEnCurso);
  private readonly claveSeguridad = inject(ClaveSeguridadModel);
  private readonly registro = inject(registroModel);

  async consultarUsuario(usuario: string): Promise<UsuarioHallado | Alto> {
    const lectura = await leer(this.autenticar.consultarFrase(usuario));
    if (!lectura.ok) return new Alto(fallo(lectura.falla));
    if (noExiste(lectura.valor)) {
      this.registro.setObjRegistro({ usuario });
      return new Alto(credencialesInvalidas);
    }
    return estaHallado(lectura.valor)
      ? lectura.valor
      : new Alto(rechazado(textoRechazo(lectura.valor)));
  }

  async comprobarClave(
    hallado: UsuarioHallado,
    clave: string,
    ip?: string,
  ): Promise<RespuestaIngreso | Alto> {
    const lectura = await leer(this.autenticar.validacionClave(hallado, clave, ip));
    return lectura.ok ? juzgarIngreso(lectura.valor) : juzgarFalla(lectura.falla);
  }

  /** Keeps the session user. From here on somebody is signed in. */
  guardar(ingreso: RespuestaIngreso, { cuCustumermasterId }: UsuarioConsultado): RespuestaIngreso {
    const usuario = {
      ...ingreso.usuario,
      origenOperacion: this.config.OrigenOperacion,
      cuCustumermasterId,
    };
    const sesion = { ...ingreso, usuario };
    // Whatever was open before: this member has not passed the check of the phone yet.
    this.sesion.cerrar();
    this.usuario.setObjUsu(sesion);
    this.claveSeguridad.setObjClave(usuario.keyUser);
    return sesion;
  }
}

const estaHallado = (respuesta: RespuestaUsuario): respuesta is UsuarioHallado =>
  !!respuesta.objetoVO;

/** Whatever is not clearly a sign-in is none. */
export function juzgarIngreso(ingreso: RespuestaIngreso): RespuestaIngreso | Alto {
  // Even a refusal may come with a session.
  const { usuario } = ingreso;
  const opciones = { vaciarClave: true, usuario };
  switch (ingreso.resultado) {
    case 'SR':
      return new Alto(rechazado(ingreso.mensaje ?? ''), opciones);
    case 'NUOD':
      return new Alto(rechazado(ingreso.mensaje ?? '', 'Alerta'), opciones);
    case 'TYC':
      return new Alto(terminosPendientes, opciones);
    case 'CC':
      if (usuario) return cambioDeClave(usuario);
  }
  const ingresa =
    usuario?.token &&
    !ingreso.mensajeError &&
    !['ERROR', 'BLOQUEADO', 'CC'].includes(ingreso.resultado ?? '');
  return ingresa
    ? ingreso
    : new Alto(rechazado(ingreso.mensaje || ingreso.mensajeError || ''), { usuario });
}

/** The page for the new password works with the member's record, before anybody is signed in. */
function cambioDeClave(usuario: Usuario): Alto {
  return new Alto(undefined, {
    vaciarClave: true,
    usuario,
    pagina: 'CambioClaveRequerido',
    // The key string has no business in an address.
    parametros: { usuario: JSON.stringify({ ...usuario, keyUser: undefined }) },
  });
}

export function juzgarFalla(falla: Falla): Alto {
  const cuerpo = falla.error;
  if (cuerpo === 'Credenciales no válidas!') return new Alto(credencialesInvalidas);
  if (Array.isArray(cuerpo)) {
    const [primero] = cuerpo as { message?: string }[];
    if (primero?.message) return new Alto(rechazado(primero.message));
  }
  // The HTTP client gives an empty text as null.
  const texto = cuerpo ?? '';
  if (typeof texto !== 'string') return new Alto(fallo(falla));
  const sinTexto = /^\s*(<|$)/.test(texto);
  return new Alto(sinTexto ? ingresoSinServicio : rechazado(texto));
}
