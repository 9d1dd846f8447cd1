import { inject, signal } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { hechaSiDiceOK, juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { leerNumero } from '@app/components/credito/numero-solicitud';
import type { DocumentoRequerido, NumeroSolicitud } from '@app/services/solicitudes/credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { aligerar } from './aligerar';

const sinCargar = 'Ocurrio un error al momento de cargar el archivo';
const pesado: Mensaje = {
  Tipo: 'Alerta',
  Titulo: 'Alerta',
  Mensaje: 'El archivo excede el tamaño máximo (1 MB)',
};

/** One required document, and the file that stands for it. */
export class Fila {
  /** The name of the file that is stored for it. */
  readonly archivo = signal<string | undefined>(undefined);
  /** The names of those that are on their way, or wait for their turn. */
  readonly subiendo = signal<string[]>([]);
  /**
   * The name of one that may be stored: the answer to its upload, or to its removal, was lost. Never beside
   * `archivo`.
   */
  enDuda?: string;
  /** Settles when the file that was picked last has had its answer. */
  turno: Promise<unknown> = Promise.resolve();

  constructor(readonly documento: DocumentoRequerido) {}

  /** The names that no other document's file may take. */
  nombres(): string[] {
    return this.subiendo().concat(this.archivo() ?? [], this.enDuda ?? []);
  }
}

/** The folder of an application. It holds one file for each document, and none is sent without it. */
export class Expediente {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly usuario = socioActual();
  private numerando?: Promise<void>;

  /** Has nothing while the back end has given the application no number. */
  numero: Partial<NumeroSolicitud>;

  constructor({ ibktrnSolicitudCreditoId, complementoRuta }: Partial<NumeroSolicitud> = {}) {
    this.numero = { ibktrnSolicitudCreditoId, complementoRuta };
  }

  /** Stores a file in place of the row's earlier one. Gives what to tell the member when it has not. */
  async guardar(fila: Fila, archivo: File): Promise<Mensaje | undefined> {
    fila.subiendo.update((nombres) => [...nombres, archivo.name]);
    // One after the other, or the file that was picked first could be stored last.
    const fin = fila.turno.then(() => this.reemplazar(fila, archivo));
    fila.turno = fin;
    const aviso = await fin;
    fila.subiendo.update((nombres) => nombres.slice(1));
    return aviso;
  }

  async eliminar(fila: Fila): Promise<Veredicto> {
    const archivo = fila.archivo()!;
    const veredicto = await this.borrar(archivo);
    if (veredicto.tipo === 'desconocida') fila.enDuda = archivo;
    if (veredicto.tipo === 'hecha' || fila.enDuda) fila.archivo.set(undefined);
    return veredicto;
  }

  private async reemplazar(fila: Fila, elegido: File): Promise<Mensaje | undefined> {
    const archivo = await aligerar(elegido);
    if (!archivo) return pesado;
    const carpeta = await this.carpeta();
    if (!carpeta || !(await this.despejar(fila, archivo.name))) return rechazado(sinCargar);
    const lectura = await leer(this.servicio.cargarDocumentos(this.usuario, archivo, carpeta));
    const veredicto = juzgarOrden(lectura, hechaSiDiceOK);
    if (veredicto.tipo === 'hecha') {
      fila.archivo.set(archivo.name);
      fila.enDuda = undefined;
      return undefined;
    }
    if (veredicto.tipo === 'desconocida' && !fila.archivo()) fila.enDuda = archivo.name;
    const motivo = veredicto.tipo === 'rechazada' && veredicto.respuesta.data;
    return rechazado(typeof motivo === 'string' && motivo ? motivo : sinCargar);
  }

  /** Removes what the row has stored under another name, and tells whether the new file may follow. */
  private async despejar(fila: Fila, nombre: string): Promise<boolean> {
    if (fila.enDuda && fila.enDuda !== nombre) {
      // It may never have arrived, so its removal need not succeed.
      await this.borrar(fila.enDuda);
      fila.enDuda = undefined;
    }
    const anterior = fila.archivo();
    return !anterior || anterior === nombre || (await this.eliminar(fila)).tipo === 'hecha';
  }

  private async borrar(name: string): Promise<Veredicto> {
    const archivo = { name, complementoRuta: this.numero.complementoRuta };
    const lectura = await leer(this.servicio.eliminarDocumentos(this.usuario, archivo));
    return juzgarOrden(lectura, hechaSiDiceOK);
  }

  /** Files that wait for a number wait for the same one. */
  private async carpeta(): Promise<string | undefined> {
    if (!this.numero.complementoRuta) await (this.numerando ??= this.generarID());
    return this.numero.complementoRuta;
  }

  private async generarID(): Promise<void> {
    this.numero = leerNumero(await leer(this.servicio.generarID(this.usuario))) ?? {};
    this.numerando = undefined;
  }
}
