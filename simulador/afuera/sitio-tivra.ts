/*
 * Answers with small HTML pages: two that hold only a title, and a top-up form that posts to its
 * own address. The form can be filled in beforehand from the query. On posting, the wallet is
 * looked up by mobile number in the bank's ledger, the amount is entered there, and the page tells
 * whether it went through.
 */
import { Router } from 'express';
import { billeteras } from '../datos/billeteras';
import type { Simulador } from '../simulador';

const pagina = (titulo: string, cuerpo = '') =>
  `<!doctype html><html lang="es"><meta name="viewport" content="width=device-width"><title>${titulo}</title><h1>${titulo}</h1>${cuerpo}`;

/** Nothing else of an address gets into a page. */
const numero = (parametro: unknown): string =>
  typeof parametro === 'string' && /^[\d.]+$/.test(parametro) ? parametro : '';

/** The web pages of the deposit's brand: its rules, and the portal that tops a wallet up through PSE. */
export const sitioTivra = (simulador: Simulador): Router =>
  Router()
    .get('/tivra/politica-de-tratamiento-de-datos/', (_request, response) => {
      response.send(pagina('Política de Tratamiento de Datos Personales'));
    })
    .get('/tivra/reglamento-de-depositos/', (_request, response) => {
      response.send(pagina('Reglamento de Depósito de Dinero Tivra'));
    })
    .get('/mppse/', ({ query }, response) => {
      const formulario = `<form method="post">
        <p><label>Celular <input name="celular" required value="${numero(query['celular'])}"></label>
        <p><label>Valor <input name="valor" type="number" min="1" step="0.01" required value="${numero(query['valor'])}"></label>
        <p><button>Pagar</button></form>`;
      response.send(pagina('Recarga con PSE', formulario));
    })
    .post('/mppse/', (request, response) => {
      // The form arrives as undecoded text, so its fields are taken apart here.
      const pago = new URLSearchParams(request.body as string);
      const libro = simulador.banco.libro(billeteras);
      const billetera = libro.deCelular(pago.get('celular') ?? '');
      const valor = Number(pago.get('valor'));
      // A missing amount becomes 0 and one that isn't a number becomes NaN; neither is greater
      // than 0, so both are rejected, like an unknown number.
      const aprobada = billetera && valor > 0;
      if (aprobada) libro.asentar(billetera, valor, 'Recarga por PSE');
      response.send(pagina(aprobada ? 'Recarga aprobada' : 'Recarga rechazada'));
    });
