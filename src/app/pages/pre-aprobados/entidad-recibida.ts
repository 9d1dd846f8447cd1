import { parametro } from '@app/commons/navegacion/registro-recibido';

/** Who offers the credit, as the announcement has named them. */
export const entidadRecibida = (): string | undefined => parametro('entidadId') || undefined;
