import { enFormatoUS, type Monto } from '@app/commons/dinero/mostrar-monto';

export interface Segmento {
  nombre: string;
  valor: Monto;
  color: string;
}

/** A stretch of a ring that is 1 long. */
interface Arco extends Segmento {
  desde: number;
  largo: number;
  texto: string;
}

/** Shares a ring out. What is no amount takes none of it, nor does the minus of an overdrawn line. */
export function arcosDe(segmentos: Segmento[]): Arco[] {
  const peso = ({ valor }: Segmento) => Math.max(Number(valor) || 0, 0);
  const suma = (unos: Segmento[]) => unos.reduce((total, uno) => total + peso(uno), 0);
  const total = suma(segmentos) || 1;
  return segmentos.map((segmento, lugar) => ({
    ...segmento,
    desde: suma(segmentos.slice(0, lugar)) / total,
    largo: peso(segmento) / total,
    texto: `${segmento.nombre}: ${enFormatoUS(segmento.valor)}`,
  }));
}
