import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { leerJson } from '@app/commons/json';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Entrega } from '@app/commons/navegacion/entrega';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ocupado } from '@app/commons/sesion/ocupado';

type Parametro = 'dataCredito' | 'datosPage';

/** Gives a page the way to hand the credit on to the next step of the application. */
export function relevo(
  parametro: Parametro = 'dataCredito',
): (pagina: string, datos: object) => Promise<void> {
  const entrega = inject(Entrega);
  const ocupado = new Ocupado();
  return (pagina, datos) => {
    const texto = JSON.stringify(datos);
    return ocupado.correr(() => entrega.adelante(pagina, texto, { [parametro]: texto }));
  };
}

/**
 * The credit that the step before has just handed on; without one the way leads to `salida`. An address
 * alone does not count: a forged one would pass over the proof of identity, and one from the browser's
 * history would file an application again, or that of the member who was signed in before.
 */
export function recibirCredito<Datos>(
  salida: string,
  parametro: Parametro = 'dataCredito',
): Datos | undefined {
  const texto = inject(ActivatedRoute).snapshot.queryParamMap.get(parametro);
  if (texto === inject(Entrega).recibir()) return leerJson(texto) as Datos;
  const Mensaje = 'No encontramos los datos de tu crédito. Inicia de nuevo la solicitud.';
  inject(MensajeService).mostrarMensaje(errorHacia(salida, { Mensaje }));
  return undefined;
}
