import type { Datos } from '@app/commons/datos';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import { Currency2PipeProvider } from '@app/pipes/currency2.pipe';
import type { Costos } from '@app/services/lumira/billetera.service';

/** "$15,000", as the wallet's windows show an amount. */
export const enFormatoUSSinDecimales = (monto: Monto): string =>
  new Currency2PipeProvider().transform(monto, 0);

/** The rows with which a list to confirm ends. */
export const filasDeCostos = (monto: string, costos: Costos): Datos => [
  ['Monto: ', enFormatoUSSinDecimales(monto)],
  ['Costo Transacción: ', enFormatoUSSinDecimales(costos.costoTransaccion)],
  ['Tarifa: ', enFormatoUSSinDecimales(costos.costoComision)],
  ['IVA: ', enFormatoUSSinDecimales(costos.costoIVA)],
  ['GMF: ', enFormatoUSSinDecimales(costos.costoGMF)],
];
