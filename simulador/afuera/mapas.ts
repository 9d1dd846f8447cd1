import { readFileSync } from 'node:fs';
import { Router } from 'express';
import type { Simulador } from '../simulador';

/** The maps server. It gives its script to everybody; a wrong key shows once a map has been drawn. */
export const servidorDeMapas = (simulador: Simulador): Router =>
  Router().get('/guion', ({ query: { key, libraries, callback } }, response) => {
    const pedido = { llaveBuena: key === simulador.ajustes.llaveMapas, libraries, callback };
    const guion = readFileSync('simulador/afuera/guion-mapas.js', 'utf8');
    response.type('js').send(`${guion}window.iniciarMapasSimulados(${JSON.stringify(pedido)});`);
  });
