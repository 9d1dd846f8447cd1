import { inject, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Consultas } from '@app/commons/respuestas/consultas';
import {
  leerListado,
  sinListaHacia,
  type ConLista,
  type ReglasDeLista,
} from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';

interface Pedido extends ReglasDeLista {
  /** No loading window when left out. */
  carga?: Omit<Mensaje, 'Tipo'>;
  /** Where a member who can't go on is led. */
  salida: string;
  /** What is said of an empty list. When left out the member stays, with nothing to choose. */
  vacia?: string;
  /** The kind of that window; an error when left out. */
  tipoVacia?: 'Alerta';
  /** The page goes back before that window comes, which then only closes. */
  retrocede?: boolean;
  /** What is said when the back end tells by a failure that there is nothing; else `vacia`. */
  sinDatos?: string;
}

/** The options of a field without which no money can be moved. The page makes one as a field. */
export class ListaNecesaria<Elemento> {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();
  private readonly leida = signal<Elemento[]>([]);

  readonly elementos = this.leida.asReadonly();

  constructor(
    private readonly llamada: () => Observable<ConLista<Elemento>>,
    private readonly pedido: Pedido,
  ) {}

  /** Whether the page can go on. If not, the member is told why and led away. */
  async cargar(): Promise<boolean> {
    const { carga, salida, vacia, sinDatos = vacia } = this.pedido;
    const lectura = await (carga
      ? this.consultas.leer(carga, this.llamada())
      : this.consultas.leerEnSilencio(this.llamada()));
    const listado = leerListado(lectura, this.pedido);
    if (!listado.ok) {
      this.mensajes.mostrarMensaje(sinListaHacia(salida, listado));
      return false;
    }
    this.leida.set(listado.lista);
    const siNoHay = lectura.ok ? vacia : sinDatos;
    if (listado.lista.length || !siNoHay) return true;
    await this.salirSinOpciones(siNoHay);
    return false;
  }

  private async salirSinOpciones(texto: string): Promise<void> {
    const { salida, tipoVacia, retrocede } = this.pedido;
    const aviso = rechazado(texto, tipoVacia);
    if (retrocede) await this.navegacion.atras(salida);
    this.mensajes.mostrarMensaje(retrocede ? aviso : errorHacia(salida, aviso));
  }
}

/** The member's accounts that money can come from. */
export function cuentasDeOrigen(pedido: Pedido): ListaNecesaria<CuentaOrigen> {
  const transferencias = inject(TransferenciaService);
  const usuario = socioActual();
  return new ListaNecesaria(() => transferencias.cuentasOrigen(usuario), pedido);
}
