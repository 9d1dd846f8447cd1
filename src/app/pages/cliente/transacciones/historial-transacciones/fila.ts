/*
 * Turns a past transfer into its date and a sentence that names both accounts. Neither function
 * changes the transfer.
 */
import { fechaDax, leerMomento } from '@app/commons/fecha';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import type { TransferenciaPasada } from '@app/services/transferencias/transferencia.service';

/** "31-12-2026". What is no date shows as it came. */
export function mostrarFecha({ fechaTransferencia }: TransferenciaPasada): string {
  // Null can arrive in spite of the type, and becomes an empty text.
  const recibida = fechaTransferencia ?? '';
  const fecha = leerMomento(recibida);
  return fecha ? fechaDax(fecha).replaceAll('/', '-') : String(recibida);
}

/**
 * A missing account name becomes an empty text, so the sentence never reads "undefined" there.
 */
export function describir(transferencia: TransferenciaPasada): string {
  const { cuentaOrigenIdR, productoOrigen, cuentaDestinoIdR, productoDest } = transferencia;
  const origen = `${cuentaOrigenIdR ?? ''} ***${ultimosCuatro(productoOrigen)}`;
  const destino = `${cuentaDestinoIdR ?? ''} *** ${ultimosCuatro(productoDest)}`;
  return `Tx desde la cuenta ${origen} hacia la cuenta ${destino}`;
}
