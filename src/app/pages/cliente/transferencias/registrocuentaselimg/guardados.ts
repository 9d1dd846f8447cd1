/*
 * Holds the two ways an enrolled account can be saved, each as a record with the service method to
 * call, the loading message and the messages for each ending. guardadoDe picks one record from the
 * account, and the page reads the method name and messages from it, so the saving code has no
 * branches of its own.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { esperaUnMomento, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Falla } from '@app/commons/respuestas/falla';
import type { CuentaNueva } from '@app/services/transferencias/ibktrninscuentas.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';

/** In what it differs to enrol an account in the cooperative and one in another bank. */
interface Guardado {
  /**
   * Limited to these two names, so that the page can index the service with it and still be
   * type-checked.
   */
  guardar: 'guardarCuentaInternaImagen' | 'guardarCuentaExternaImagen';
  carga: Omit<Mensaje, 'Tipo'>;
  hecha: Pick<Mensaje, 'Titulo' | 'Mensaje'>;
  rechazada: () => Mensaje;
  fallida: (falla: Falla) => Mensaje;
}

const interna: Guardado = {
  guardar: 'guardarCuentaInternaImagen',
  carga: esperaUnMomento('Nos encontramos registrando tu cuenta.'),
  hecha: {
    Titulo: 'Registro completado',
    Mensaje: 'El registro de la cuenta se realizó satisfactoriamente.',
  },
  rechazada: () =>
    errorHacia('home', {
      Mensaje:
        'No es posible realizar la inscripción del cupo, verifica la información ingresada e inténtalo de nuevo.',
    }),
  // A reason given by the back end is shown as Datos; with none, the whole failure is passed on as
  // Error.
  fallida: (falla) => {
    const motivo = primerMotivo(falla);
    return errorHacia('home', motivo ? { Datos: motivo } : { Error: falla });
  },
};

const externa: Guardado = {
  guardar: 'guardarCuentaExternaImagen',
  carga: unMomento('Registrando cupo.'),
  hecha: {
    Titulo: '¡Registro completado!',
    Mensaje: 'El registro de la cuenta se realizó correctamente.',
  },
  rechazada: () =>
    errorHacia('gestionarcuenta', { Mensaje: 'Su registro no se pudo procesar en el CORE.' }),
  fallida: (falla) => errorHacia('gestionarcuenta', { Error: falla }),
};

/**
 * cuentaOrigenId alone decides which record applies.
 */
export const guardadoDe = ({ cuentaOrigenId }: CuentaNueva): Guardado =>
  cuentaOrigenId === '' ? externa : interna;

/** The back end tells what it dislikes of an account as a list. */
function primerMotivo({ status, error }: Falla): string | undefined {
  // Only a 400 whose body is an array is searched; an empty array or a null first item also gives
  // undefined.
  if (status !== 400 || !Array.isArray(error)) return undefined;
  return (error as ({ message?: string } | null)[])[0]?.message;
}
