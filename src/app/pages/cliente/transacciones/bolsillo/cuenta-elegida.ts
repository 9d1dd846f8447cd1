import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { MensajeService } from '../../../../commons/mensajemodal/mensaje.service';
import { leerParametro } from '../../../../commons/navegacion/leer-parametro';
import type { CuentaOrigen } from '../../../../services/transferencias/cuentas';
import { errorHacia } from '../comun/mensajes';

/** The account that a page of pockets was handed. Without one the member is led back to choose it. */
export function cuentaElegida(): CuentaOrigen | undefined {
  const parametros = inject(ActivatedRoute).snapshot.queryParamMap;
  const cuenta = leerParametro<CuentaOrigen>(parametros.get('objetoCuenta'));
  if (cuenta?.numeroProducto) return cuenta;
  inject(MensajeService).mostrarMensaje(
    errorHacia('listar-cuenta-bolsillo', { Mensaje: 'Elige de nuevo la cuenta de tus bolsillos.' }),
  );
  return undefined;
}
