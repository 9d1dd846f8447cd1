import cors from 'cors';
import express, { type Express } from 'express';
import { rutasDelAutorizador } from './autorizador';
import { leerPeticionFirmada } from './billetera';
import { servidorDeFirmas } from './firmas';
import { sitioTivra } from './sitio-tivra';
import { servidorDeMapas } from './mapas';
import { dibujanteDeQr } from './qr';
import type { Simulador } from '../simulador';
import { portalPse } from './pse-pagos';

/** The servers of others that the app talks to: the partner wallet and small web services. */
export function serviciosDeAfuera(simulador: Simulador): Express {
  const app = express();
  app.use(cors());
  // Photographs of an identity card come in full resolution.
  app.use('/lumira', express.text({ type: () => true, limit: '40mb' }));
  app.use(express.text({ type: () => true }));
  app.use('/pse/pagos', portalPse(simulador));

  app.get('/ip', (_request, response) =>
    simulador.atender('ip', undefined, response, () => ({
      ip: '190.85.0.23',
      city: 'Medellín',
      region: 'Antioquia',
      country: 'CO',
      latitude: 6.2442,
      longitude: -75.5812,
    })),
  );

  app.use('/firmas', servidorDeFirmas(simulador));
  app.use(sitioTivra(simulador));
  app.use('/mapas', servidorDeMapas(simulador));
  app.use(dibujanteDeQr(simulador));

  // A page of somebody else, which the app opens in the phone's browser.
  app.get('/tienda', (_request, response) => {
    response.type('html').send('<!doctype html><title>Tienda</title><h1>Tienda Velora</h1>');
  });

  app.use('/autorizador', rutasDelAutorizador(simulador));

  app.post('/lumira', async (request, response) => {
    try {
      const { operacion, cuerpo } = leerPeticionFirmada(request, simulador.ajustes);
      await simulador.atender(operacion.nombre, cuerpo, response, () =>
        operacion.responder(cuerpo as never, simulador.banco, undefined),
      );
    } catch (error) {
      simulador.rechazar(response, error);
    }
  });
  return app;
}
