import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { esNumero } from '@app/commons/dinero/mostrar-monto';
import { leerParametro } from '@app/commons/navegacion/leer-parametro';
import type {
  Convenio,
  Factura,
  PagoDeFactura,
  Recibo,
} from '@app/services/lumira/pagos-lumira.service';
import { comoParametros, parametrosDeTexto } from '../comun/parametros';
import type { Parametros } from '@app/commons/config/app-config';

/** Hands a bill on to its confirmation. `consultaFactura` is the partner's own text of it. */
export const entregarPago = (
  servicioPagar: Convenio,
  { codigoBarras, referenciaManual }: Recibo,
  consultaFactura: string | undefined,
): Parametros =>
  comoParametros({
    servicioPagar,
    nroreferencia: referenciaManual ?? null,
    codigoBarras,
    referenciaManual: referenciaManual ?? null,
    consultaFactura,
  });

/** The bill that the page was handed; none when something of it is missing or broken. */
export function pagoRecibido(): PagoDeFactura | undefined {
  const texto = parametrosDeTexto();
  const convenio = leerParametro<Convenio>(
    inject(ActivatedRoute).snapshot.queryParamMap.get('servicioPagar'),
  );
  const factura = leerParametro<Factura>(texto('consultaFactura') ?? null);
  const recibo = {
    codigoBarras: texto('codigoBarras'),
    referenciaManual: texto('referenciaManual'),
  };
  const identificada = recibo.codigoBarras ?? recibo.referenciaManual;
  return convenio?.nombre && factura && esNumero(String(factura.amount)) && identificada
    ? { convenio, factura, ...recibo }
    : undefined;
}
