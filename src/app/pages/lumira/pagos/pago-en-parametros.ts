import { esNumero } from '@app/commons/dinero/mostrar-monto';
import type {
  Convenio,
  Factura,
  PagoDeFactura,
  Recibo,
} from '@app/services/lumira/pagos-lumira.service';
import { comoParametros, parametrosDeTexto } from '../comun/parametros';
import type { Parametros } from '@app/commons/config/app-config';
import { leerRegistro } from '@app/commons/navegacion/forma';
import { parametro } from '@app/commons/navegacion/registro-recibido';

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
  const convenio = leerRegistro<Convenio>(parametro('servicioPagar'), {
    nombre: 'texto',
    convenioId: 'valor?',
  });
  const factura = leerRegistro<Factura>(texto('consultaFactura'), {
    amount: 'valor?',
    productId: 'valor?',
  });
  const recibo = {
    codigoBarras: texto('codigoBarras'),
    referenciaManual: texto('referenciaManual'),
  };
  const identificada = recibo.codigoBarras ?? recibo.referenciaManual;
  return convenio && factura && esNumero(String(factura.amount)) && identificada
    ? { convenio, factura, ...recibo }
    : undefined;
}
