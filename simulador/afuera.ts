import cors from 'cors';
import express, { type Express } from 'express';
import { leerPeticionFirmada } from './billetera';
import type { Simulador } from './simulador';

/** The servers of others that the app talks to: the partner wallet and small web services. */
export function serviciosDeAfuera(simulador: Simulador): Express {
  const app = express();
  app.use(cors());
  app.use(express.text({ type: () => true }));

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

  // A page of somebody else, which the app opens in the phone's browser.
  app.get('/tienda', (_request, response) => {
    response.type('html').send('<!doctype html><title>Tienda</title><h1>Tienda Velora</h1>');
  });

  app.post('/lumira', async (request, response) => {
    try {
      const { operacion, cuerpo } = await leerPeticionFirmada(request, simulador.ajustes);
      await simulador.atender(operacion.nombre, cuerpo, response, () =>
        operacion.responder(cuerpo as never, simulador.banco, undefined),
      );
    } catch (error) {
      simulador.rechazar(response, error);
    }
  });
  return app;
}
