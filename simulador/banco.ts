import { randomInt, randomUUID } from 'node:crypto';
import { datafonosDeDemostracion } from './datos/datafonos';
import { sociosDeDemostracion, type Socio } from './datos/socios';

export interface Sesion {
  token: string;
  socio: Socio;
}

/** A one-time code that was sent to a member. */
export interface CodigoEnviado {
  username: string;
  codigo: string;
  usado: boolean;
}

/** A code that was given to withdraw cash. It confirms nothing. */
export interface CodigoRetiro {
  codigoOtp: string;
  numeroProducto: string;
  monto: number;
}

/** Everything that the simulated cooperative knows. A test may read it and change it. */
export class Banco {
  readonly socios = sociosDeDemostracion();
  readonly sesiones = new Map<string, Sesion>();
  readonly codigos: CodigoEnviado[] = [];
  readonly retiros: CodigoRetiro[] = [];
  /** System variables, by name. */
  readonly variables: Record<string, string> = {
    SN_SOREL_ACTIVE: 'Y',
    SN_ANUNCIOS_ACTIVE: 'Y',
    SN_MARKETPLACE_ACTIVE: 'N',
    URL_REGISTRO_USUARIO: 'N',
    /** Minutes. */
    TIEMPO_EXP_OTP: '15',
  };
  readonly datafonos = datafonosDeDemostracion();
  /** Hears of each code that is sent. */
  alEnviarCodigo?: (enviado: CodigoEnviado) => void;
  private adelanto = 0;
  private readonly libros = new Map<unknown, unknown>();

  /** `afuera` is the address of the servers of others, to which some answers lead. */
  constructor(public afuera = '') {}

  /** What one area keeps for itself, opened at its first use: `banco.libro(tarjetas)`. */
  libro<Libro>(abrir: (banco: Banco) => Libro): Libro {
    if (!this.libros.has(abrir)) this.libros.set(abrir, abrir(this));
    return this.libros.get(abrir) as Libro;
  }

  ahora(): Date {
    return new Date(Date.now() + this.adelanto);
  }

  ponerReloj(hora: Date): void {
    this.adelanto = hora.getTime() - Date.now();
  }

  socio(username: string): Socio | undefined {
    return this.socios.find((socio) => socio.usuario.username === username);
  }

  /** Each member has one session; a new one ends the old. */
  abrirSesion(socio: Socio): Sesion {
    for (const sesion of this.sesiones.values()) {
      if (sesion.socio === socio) this.sesiones.delete(sesion.token);
    }
    const sesion = { token: randomUUID(), socio };
    this.sesiones.set(sesion.token, sesion);
    return sesion;
  }

  enviarCodigo(username: string, cifras = 5): string {
    const codigo = String(randomInt(10 ** cifras)).padStart(cifras, '0');
    const enviado = { username, codigo, usado: false };
    this.codigos.push(enviado);
    this.alEnviarCodigo?.(enviado);
    return codigo;
  }

  /** A code is good once, for the member to whom it was sent last. */
  usarCodigo(username: string, codigo: string): boolean {
    const enviado = this.codigos.findLast((uno) => uno.username === username);
    if (!enviado || enviado.usado || enviado.codigo !== codigo) return false;
    enviado.usado = true;
    return true;
  }
}
