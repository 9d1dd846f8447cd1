import { leerMonto } from '@app/commons/dinero/leer-monto';

/**
 * The plain decimal text of the amount in a money field, or undefined when it may not be sent: a
 * single digit is too little, and no amount begins with 0.
 */
export const montoAEnviar = (tecleado: string): string | undefined =>
  /^[1-9]+[0-9.,]+$/.test(tecleado) ? leerMonto(tecleado) : undefined;
