import { sinContinuar } from '@app/commons/sin-continuar';

/**
 * One sign-in, from the tap to its end. When it has ended otherwise, by a sign-out or because the
 * member has left the page, nothing goes on that had waited for an answer.
 */
export class Corrida {
  private terminada = false;

  constructor(private readonly sinSalidas: () => boolean) {}

  get enCurso(): boolean {
    return !this.terminada && this.sinSalidas();
  }

  terminar(): void {
    this.terminada = true;
  }

  /** `sobrante` deals with a result that nobody waits for any more. */
  async esperar<T>(paso: Promise<T>, sobrante?: (resultado: T) => void): Promise<T> {
    const resultado = await paso;
    if (this.enCurso) return resultado;
    sobrante?.(resultado);
    return sinContinuar();
  }
}
