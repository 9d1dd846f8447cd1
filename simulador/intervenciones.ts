/** How an answer ends when it is not the operation's own. */
export type Final =
  | { tipo: 'fallar'; estado: number; cuerpo: unknown }
  | { tipo: 'responder'; cuerpo: unknown }
  /** The work is done, but its answer is lost on the way. */
  | { tipo: 'perder' };

export interface PeticionRecibida {
  operacion: string;
  cuerpo: unknown;
}

/** One request that waits until the test lets it go on. */
export class Retencion {
  /** The request has arrived. */
  readonly llegada: Promise<void>;
  private readonly salida: Promise<Final | undefined>;
  private llegar!: () => void;
  private salir!: (final?: Final) => void;

  constructor() {
    this.llegada = new Promise((resolver) => (this.llegar = resolver));
    this.salida = new Promise((resolver) => (this.salir = resolver));
  }

  /** Has the request answered now. */
  soltar(): void {
    this.salir();
  }

  fallar(estado: number, cuerpo: unknown = ''): void {
    this.salir({ tipo: 'fallar', estado, cuerpo });
  }

  perder(): void {
    this.salir({ tipo: 'perder' });
  }

  esperar(): Promise<Final | undefined> {
    this.llegar();
    return this.salida;
  }
}

/** The test's hand on one operation. Each call counts for one request, in the order of the calls. */
export class Mando {
  private readonly proximas: (Final | Retencion)[] = [];
  private constante?: Final;

  constructor(
    private readonly operacion: string,
    private readonly registro: readonly PeticionRecibida[],
  ) {}

  /** The bodies that this operation has received. */
  get peticiones(): unknown[] {
    return this.registro
      .filter(({ operacion }) => operacion === this.operacion)
      .map(({ cuerpo }) => cuerpo);
  }

  fallar(estado: number, cuerpo: unknown = ''): void {
    this.proximas.push({ tipo: 'fallar', estado, cuerpo });
  }

  responder(cuerpo: unknown): void {
    this.proximas.push({ tipo: 'responder', cuerpo });
  }

  perder(): void {
    this.proximas.push({ tipo: 'perder' });
  }

  retener(): Retencion {
    const retencion = new Retencion();
    this.proximas.push(retencion);
    return retencion;
  }

  /** Every request fails from now on. */
  fallarSiempre(estado: number, cuerpo: unknown = ''): void {
    this.constante = { tipo: 'fallar', estado, cuerpo };
  }

  /** Every request gets this answer from now on. */
  responderSiempre(cuerpo: unknown): void {
    this.constante = { tipo: 'responder', cuerpo };
  }

  async final(): Promise<Final | undefined> {
    const proxima = this.proximas.shift() ?? this.constante;
    return proxima instanceof Retencion ? proxima.esperar() : proxima;
  }
}
