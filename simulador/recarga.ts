import { Router } from 'express';
import { watch } from 'node:fs';

/** Goes into the start page. The security policy allows no script inside the page itself. */
export const guionRecarga = '<script src="/recarga.js" defer></script>';

/** Tells open pages to load again when the folder of the built app has changed. */
export function recarga(carpeta: string): Router {
  const router = Router();
  router.get('/recarga.js', (_request, response) => {
    response.type('js').send("new EventSource('/recarga').onmessage = () => location.reload();");
  });
  router.get('/recarga', (request, response) => {
    response.writeHead(200, {
      'Content-Type': 'text/event-stream',
      'Cache-Control': 'no-transform',
    });
    response.write(': \n\n');
    let pausa: NodeJS.Timeout | undefined;
    const vigia = watch(carpeta, () => {
      // A build writes many files in a row.
      clearTimeout(pausa);
      pausa = setTimeout(() => response.write('data: construida\n\n'), 200);
    });
    request.on('close', () => vigia.close());
  });
  return router;
}
