import compression from 'compression';
import express, { type Express, type Request, type Response } from 'express';
import { readFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { ponerPolitica } from '../herramientas/politica';
import { ajustesSimulados } from '../src/ajustes/ajustes.simulador';
import type { Ajustes } from '../src/ajustes/tipo';
import { serviciosDeAfuera } from './afuera/index';
import { Banco } from './banco';
import { comprimidos } from './comprimidos';
import { Rechazo } from './contrato';
import { FaltaDeContrato, leerPeticion } from './entrada';
import { guionRecarga, recarga } from './recarga';
import { Mando, type PeticionRecibida } from './intervenciones';

interface Opciones {
  /** Folder of the built app. */
  app: string;
  /** Another free port when left out or taken. */
  puerto?: number;
  /** Has open pages load again whenever the app has been built anew. */
  recargar?: boolean;
}

/**
 * The simulated back end: serves the built app, answers its requests as the cooperative's servers do,
 * and lets a test hold, change or lose any answer.
 */
export class Simulador {
  banco = new Banco();
  /**
   * Requests that the real servers would not understand, which are faults of the app, and what has
   * broken in here.
   */
  readonly faltas: string[] = [];
  readonly peticiones: PeticionRecibida[] = [];

  private readonly mandos = new Map<string, Mando>();
  private readonly servidores: Server[] = [];
  private cambios: Partial<Ajustes> = {};
  private _ajustes?: Ajustes;

  constructor(private readonly opciones: Opciones) {}

  async iniciar(): Promise<void> {
    const afuera = await this.escuchar(serviciosDeAfuera(this));
    const propio = await this.escuchar(this.servidorDelBanco(), this.opciones.puerto);
    this._ajustes = ajustesSimulados(propio, afuera);
    this.banco.afuera = afuera;
  }

  detener(): void {
    for (const servidor of this.servidores) {
      servidor.closeAllConnections();
      servidor.close();
    }
  }

  /** The settings that the next page gets. */
  get ajustes(): Ajustes {
    if (!this._ajustes) throw new Error('The simulated back end has not been started.');
    return { ...this._ajustes, ...this.cambios };
  }

  get direccion(): string {
    return this.ajustes.Url;
  }

  /** Has pages loaded from now on run with other settings. */
  ajustar(cambios: Partial<Ajustes>): void {
    Object.assign(this.cambios, cambios);
  }

  /** The test's hand on an operation: a service code, a path, or an outside service's name. */
  en(operacion: string): Mando {
    const mando = this.mandos.get(operacion) ?? new Mando(operacion, this.peticiones);
    this.mandos.set(operacion, mando);
    return mando;
  }

  /** As newly started. */
  reiniciar(): void {
    this.banco = new Banco(this.banco.afuera);
    this.mandos.clear();
    this.cambios = {};
    this.faltas.length = 0;
    this.peticiones.length = 0;
  }

  /** Answers with what the work gives, unless a test wants another end. */
  async atender(
    operacion: string,
    cuerpo: unknown,
    response: Response,
    trabajo: () => unknown,
  ): Promise<void> {
    this.peticiones.push({ operacion, cuerpo });
    const final = await this.en(operacion).final();
    if (final?.tipo === 'fallar') return responder(response, final.estado, final.cuerpo);
    if (final?.tipo === 'responder') return responder(response, 200, final.cuerpo);
    const { estado, respuesta } = hacer(trabajo);
    if (final?.tipo === 'perder') return cortar(response);
    responder(response, estado, respuesta);
  }

  private servidorDelBanco(): Express {
    const app = express();
    app.use(compression());
    app.use('/bmovilservices/dax', express.raw({ type: () => true, limit: '20mb' }));
    app.all('/bmovilservices/dax/*ruta', (request, response) =>
      this.responderOperacion(request, response),
    );
    app.use(this.opciones.recargar ? recarga(this.opciones.app) : comprimidos(this.opciones.app));
    app.use(express.static(this.opciones.app, { index: false }));
    app.use((request, response) => {
      // An address typed or reloaded names a page of the app. With an extension it is a missing file.
      if (extname(request.path)) response.sendStatus(404);
      else response.type('html').send(this.paginaInicial());
    });
    return app;
  }

  private async responderOperacion(request: Request, response: Response): Promise<void> {
    const { banco } = this;
    try {
      const { operacion, cuerpo, identificar } = leerPeticion(request, banco);
      await this.atender(operacion.nombre, cuerpo, response, () =>
        operacion.responder(cuerpo as never, banco, identificar()),
      );
    } catch (error) {
      this.rechazar(response, error);
    }
  }

  /** Refuses a request that is off contract, and keeps why. */
  rechazar(response: Response, error: unknown): void {
    const deLaApp = error instanceof FaltaDeContrato;
    const falta = deLaApp ? error.message : String((error as Error).stack);
    this.faltas.push(falta);
    responder(response, deLaApp ? 400 : 500, falta);
  }

  private paginaInicial(): string {
    const pagina = readFileSync(join(this.opciones.app, 'index.html'), 'utf8');
    const ajustes = JSON.stringify(this.ajustes).replaceAll('&', '&amp;').replaceAll('"', '&quot;');
    return ponerPolitica(pagina, this.ajustes).replace(
      '<head>',
      `<head><meta name="ajustes" content="${ajustes}">${this.opciones.recargar ? guionRecarga : ''}`,
    );
  }

  private async escuchar(app: Express, puerto = 0): Promise<string> {
    const servidor = createServer(app);
    this.servidores.push(servidor);
    await new Promise<void>((listo, fallo) => {
      servidor.once('error', (error: NodeJS.ErrnoException) => {
        if (error.code === 'EADDRINUSE') servidor.listen(0, '127.0.0.1');
        else fallo(error);
      });
      servidor.listen(puerto, '127.0.0.1', listo);
    });
    return `http://127.0.0.1:${(servidor.address() as AddressInfo).port}`;
  }
}

function hacer(trabajo: () => unknown): { estado: number; respuesta: unknown } {
  try {
    return { estado: 200, respuesta: trabajo() };
  } catch (error) {
    if (error instanceof Rechazo) return { estado: error.estado, respuesta: error.cuerpo };
    throw error;
  }
}

function responder(response: Response, estado: number, cuerpo: unknown): void {
  if (typeof cuerpo === 'string') response.status(estado).type('text').send(cuerpo);
  else response.status(estado).json(cuerpo ?? null);
}

/**
 * Loses an answer. Its headers are sent, because a browser may repeat a request by itself when the
 * connection closes without any.
 */
function cortar(response: Response): void {
  response.writeHead(200, { 'Content-Type': 'application/json', 'Content-Length': '1000' });
  response.write('{', () => response.destroy());
}
