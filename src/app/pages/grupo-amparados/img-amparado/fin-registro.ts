import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { contarOrden } from '@app/commons/ordenes/fin-orden';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { sesionTerminada } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { paginaCuentas, paginaGrupo } from '../comun/grupo';

const sinGuardar = 'No fue posible guardar la información. Por favor intentalo de nuevo';

/** An answer leads back to the accounts. Without one the group shows whom the back end has. */
export const contarRegistro = (lectura: Lectura<Respuesta | null>): Mensaje =>
  contarOrden(lectura, {
    pagina: lectura.ok ? paginaCuentas : paginaGrupo,
    hecha: { Titulo: 'Guadado con éxito', Datos: 'Tu amparado fue guardado con éxito.' },
    desconocida:
      'No recibimos respuesta y no sabemos si tu amparado se guardó. Antes de repetirlo, búscalo en la lista.',
    rechazada: (texto) => errorHacia(paginaCuentas, { Datos: texto || sinGuardar }),
    fallida: (falla) =>
      errorHacia(paginaGrupo, sesionTerminada(falla) ? { Error: falla } : { Datos: sinGuardar }),
  });
