import type { Pagador } from '@app/services/pagos-consignaciones/confeccion-pago';
import type { TipoProceso } from '@app/services/pagos-consignaciones/pagos.service';
import { tipoProceso } from '@app/services/solicitudes/wflproceso.service';
import type { Recaudo } from '../../comun/form-recaudo';

export const etiquetas: Recaudo['etiquetas'] = {
  forma: 'Forma de pago*',
  tipo: 'Tipo de Documento',
  documento: 'Número de Documento',
  nombre: 'Nombre',
  segundoNombre: 'Segundo Nombre',
  apellido: 'Primer Apellido',
  segundoApellido: 'Segundo Apellido',
  correo: 'Correo Electrónico',
  telefono: 'Télefono',
  ordenar: 'PAGAR',
};

export const quienPaga: Recaudo['quienPaga'] = (canal) => {
  if (canal === 'PSE') return 'quien se indique';
  return canal === 'CAJA' || canal === 'BALOTO' ? 'el socio' : undefined;
};

/**
 * A payment through PSE sends the payer's document and phone as numbers, and a second name that was
 * not typed as null.
 */
export function pagadorAEnviar(pagador: Pagador): Pagador {
  if (pagador.canalRecaudo !== 'PSE') return pagador;
  const { identification, telefono, segundoNombre = null, segundoApellido = null } = pagador;
  return {
    ...pagador,
    identification: comoNumero(identification),
    telefono: comoNumero(telefono),
    segundoNombre,
    segundoApellido,
  };
}

/** What a number would lose something of, a leading zero or a letter, stays text. */
const comoNumero = (dato?: number | string) =>
  /^[1-9]\d{0,14}$/.test(String(dato)) ? Number(dato) : dato;

/** The back end's entry for payments. A list without one does not keep anybody from paying. */
export const procesoDePago = (procesos: TipoProceso[] = []): TipoProceso =>
  procesos.find(({ wflTipoProcesoId }) => wflTipoProcesoId === tipoProceso.pago) ?? {
    wflTipoProcesoId: tipoProceso.pago,
    descripcion: 'Pago productos',
  };
