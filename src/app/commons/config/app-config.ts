import { inject, Injectable, signal } from '@angular/core';
import { ajustes } from '../../../ajustes/ajustes';
import type { DatosEquipo } from '@app/plataforma/equipo';
import { Consola } from '../consola/consola';
import { construirConfiguracion } from './configuracion';
import { menuGeneralPorDefecto, type MenuGeneral } from './menu-general';

export type Conexion = 'conectado' | 'desconectado';
/** Query parameters of a navigation. */
export type Parametros = Record<string, unknown>;

/** The settings, and the little state that the whole app shares. */
@Injectable({ providedIn: 'root' })
export class AppConfig {
  private readonly consola = inject(Consola);

  readonly configuracion = construirConfiguracion(ajustes);

  private readonly tema = signal('tivraAgil');
  private readonly color = signal('tivraAgil');
  private readonly conexion = signal<Conexion>('conectado');
  private readonly temaService = signal<object | undefined>(undefined);
  private dispositivo?: DatosEquipo;
  private celular?: DatosEquipo;
  private tiempos = 0;
  private modalActivo = false;
  private paginaNav = '';
  private paginaNavExtra = '';
  private parametrosNav?: Parametros;
  private llaveActiva?: string;

  /** Whether `terminal` is the phone's own record and not the fixed one. */
  isDispositivo = true;
  /** Whether the signed-out menu shows its icons: only while there is a network. */
  readonly IconsMenu = signal(true);

  constructor() {
    this.consola.Info('Cargando configuracion', '');
    this.terminal = this.configuracion.dispositivoLocal;
  }

  /** A record of the reader's own, to change as it likes. */
  get MenuGeneral(): MenuGeneral {
    return { ...menuGeneralPorDefecto, ...this.configuracion.menuGeneral };
  }

  get roles() {
    const rol = (sufijo: string) => Number(this.configuracion.OrgId + sufijo);
    return {
      rolCliente: rol('8'),
      rolComercio: rol('7'),
      rolCorresponsal: rol('0001'),
      rolMixto: rol('0002'),
    };
  }

  /** The device record for device checks; absent until the sign-in page has set `datosCelular`. */
  get terminal(): DatosEquipo | undefined {
    return this.dispositivo;
  }

  set terminal(esLocal: boolean) {
    this.consola.Succes('Terminal local', esLocal);
    this.isDispositivo = !esLocal;
    this.dispositivo = esLocal ? this.equipoLocal() : this.celular;
  }

  get datosCelular(): DatosEquipo | undefined {
    return this.celular;
  }

  set datosCelular(datos: DatosEquipo) {
    this.consola.Log('Datos del celular', datos);
    this.celular = datos;
  }

  /**
   * Milliseconds without activity that the server allows. Nothing reads it: the watch goes by
   * `tiempoInactivoApp`.
   */
  getTiemposApp(): number {
    return this.tiempos;
  }

  setTiemposApp(milisegundos: number): void {
    this.tiempos = milisegundos;
  }

  readonly getConexion = this.conexion.asReadonly();

  setConexion(estado: Conexion): void {
    this.consola.Log('Conexion', estado);
    this.conexion.set(estado);
  }

  /** Whether a message window is open, the app's or the wallet's. */
  getModalActivo(): boolean {
    return this.modalActivo;
  }

  setModalActivo(abierta: boolean): void {
    this.modalActivo = abierta;
  }

  /** Nothing reads these slots: a window leads where its `Mensaje` says. */
  getPaginaNavegar(): string {
    return this.paginaNav;
  }

  setPaginaNavegar(pagina: unknown): void {
    this.paginaNav = String(pagina);
    this.consola.Log('Pagina a navegar', this.paginaNav);
  }

  getPaginaNavegarExtra(): string {
    return this.paginaNavExtra;
  }

  setPaginaNavegarExtra(pagina: unknown): void {
    this.paginaNavExtra = String(pagina);
    this.consola.Log('Pagina a navegar del boton extra', this.paginaNavExtra);
  }

  /** One slot serves both buttons of the message window. */
  getParametrosNavegar(): Parametros | undefined {
    return this.parametrosNav;
  }

  getParametrosNavegarExtra(): Parametros | undefined {
    return this.parametrosNav;
  }

  setParametrosNavegar(parametros: Parametros | undefined): void {
    this.parametrosNav = parametros;
  }

  /** Nothing reads it: pages take `Acento`. */
  readonly getTemaActivo = this.tema.asReadonly();

  setTemaActivo(tema: string): void {
    this.consola.Log('Tema activo', tema);
    this.tema.set(tema);
  }

  /** A colour value, or a palette name that the style sheet gives its colour. */
  readonly getColorActivo = this.color.asReadonly();

  setColorActivo(color: string): void {
    this.consola.Log('Color activo', color);
    this.color.set(color);
  }

  /** Nothing reads it: pages take `Acento`. */
  readonly getTemaService = this.temaService.asReadonly();

  setTemaService(tema: object): void {
    this.consola.Log('Tema del servicio', tema);
    this.temaService.set(tema);
  }

  /** Nothing reads it. */
  getllaveActiva(): string | undefined {
    return this.llaveActiva;
  }

  setllaveActiva(llave: string): void {
    this.llaveActiva = llave;
  }

  private equipoLocal(): DatosEquipo {
    return {
      platform: 'Android',
      model: 'LM-X210',
      uuid: this.configuracion.uuidLocal,
      serial: this.configuracion.serialLocal,
      version: '10',
      manufacturer: 'Samsung',
      isVirtual: false,
    };
  }
}
