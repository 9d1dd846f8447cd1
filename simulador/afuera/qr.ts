import { Router } from 'express';
import encodeQR from 'qr';
import { z } from 'zod';
import { revisar } from '../entrada';
import type { Simulador } from '../simulador';

const color = z.string().regex(/^[0-9A-F]{6}$/i);
const consulta = z.strictObject({
  data: z.string().min(1),
  size: z.string().regex(/^(\d+)x\1$/),
  margin: z.literal('5'),
  qzone: z.literal('2'),
  color,
  bgcolor: color,
});

/** The web service that draws QR codes. A test finds what it was asked under the name "qr". */
export const dibujanteDeQr = (simulador: Simulador): Router =>
  Router().get('/v1/create-qr-code/', (request, response) => {
    try {
      const pedido = revisar('qr', consulta, { ...request.query });
      simulador.peticiones.push({ operacion: 'qr', cuerpo: pedido });
      response.type('svg').send(dibujar(pedido));
    } catch (error) {
      simulador.rechazar(response, error);
    }
  });

/** The quiet zone is counted in the code's squares, the margin around it in pixels. */
function dibujar({ data, size, margin, qzone, color, bgcolor }: z.output<typeof consulta>): string {
  const filas = encodeQR(data, 'raw', { border: Number(qzone) });
  const lado = parseInt(size);
  const escala = (lado - 2 * Number(margin)) / filas.length;
  const cuadros = filas.flatMap((fila, y) =>
    fila.map((oscuro, x) => (oscuro ? `M${x} ${y}h1v1h-1z` : '')),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${lado}" height="${lado}">
  <rect width="100%" height="100%" fill="#${bgcolor}"/>
  <path transform="translate(${margin} ${margin}) scale(${escala})" fill="#${color}" shape-rendering="crispEdges" d="${cuadros.join('')}"/>
</svg>`;
}
