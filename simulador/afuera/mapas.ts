import { Router } from 'express';
import type { Simulador } from '../simulador';

/** The maps server. It gives its script to who has the key. */
export const servidorDeMapas = (simulador: Simulador): Router =>
  Router().get('/guion', ({ query }, response) => {
    if (query['key'] !== simulador.ajustes.llaveMapas) response.sendStatus(403);
    else response.sendFile('guion-mapas.js', { root: 'simulador/afuera' });
  });
