/*
 * Serves one payment slip's page at an address that ends in the slip's token, for both reading it
 * and deciding on it. A GET shows the reference, the amount and what the current state allows; the
 * form posts back to the same address. The decision changes the slip in the bank's ledger, and the
 * page is then built from that same object, so the answer to a POST already shows the outcome.
 */
import { Router } from 'express';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { abonar, aprobadoEnPse, confecciones, type Confeccion } from '../datos/pagos';
import type { Simulador } from '../simulador';

/** The page of PSE on which a payment slip is paid from another bank, or given up. */
export function portalPse(simulador: Simulador): Router {
  return Router().all('/:token', (request, response) => {
    const { banco } = simulador;
    const confeccion = banco
      .libro(confecciones)
      .find(({ token }) => token === request.params.token);
    if (!confeccion) {
      response.status(404).type('html').send(pagina('<p>Este pago no existe.</p>'));
      return;
    }
    // Only a pending slip takes a decision, so sending the form again after paying or cancelling
    // merely shows the result.
    if (request.method === 'POST' && confeccion.estado === 'PE') {
      // The body is compared as raw text, which needs the text parser that the app installs before
      // this router. Anything but this exact text counts as cancelling.
      if (request.body === 'decision=pagar') aprobar(confeccion, banco.ahora());
      else rechazar(confeccion);
    }
    const { nroReferencia, monto, estado } = confeccion;
    response
      .type('html')
      .send(
        pagina(
          `<p>Referencia ${nroReferencia}</p><h2>${enFormatoUS(monto)}</h2>${segunElEstado[estado]}`,
        ),
      );
  });
}

function aprobar(confeccion: Confeccion, fecha: Date): void {
  abonar(confeccion, fecha);
  confeccion.proveedor = aprobadoEnPse(confeccion.nroReferencia, fecha);
}

function rechazar(confeccion: Confeccion): void {
  confeccion.estado = 'RE';
  confeccion.proveedor = {
    estadoProveedor: 'FAILED',
    mensajeProveedor: 'Cancelaste el pago en tu banco.',
  };
}

/**
 * Keyed by the slip's state; a state without an entry would print "undefined" on the page.
 */
const segunElEstado = {
  PE: `<form method="post">
    <button name="decision" value="pagar">Pagar</button>
    <button name="decision" value="cancelar">Cancelar</button>
  </form>`,
  PA: '<p>Pago aprobado. Ya puedes volver a la app.</p>',
  RE: '<p>Pago cancelado. Ya puedes volver a la app.</p>',
};

const pagina = (contenido: string) => `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>PSE simulado</title>
<style>
  body { margin: 48px 24px; font-family: sans-serif; text-align: center; }
  button { min-width: 120px; min-height: 48px; margin: 4px; font: inherit; }
</style>
<h1>PSE simulado</h1>
${contenido}`;
