import { esDiaDeExpedicion } from '@app/commons/persona';
import type { DatosPersonales } from '@app/services/lumira/apertura-lumira.service';

/** Between the words of the name any one sign may stand, as in "ana.rios+banco". */
export const esCorreoDeBilletera = (texto: string): boolean =>
  /^[\w-]+([^\w\s@-][\w-]+)*@[a-z\d-]+(\.[a-z\d-]+)*\.[a-z]{2,}$/.test(texto);

export const faltaDeDocumento = ({ length }: string): string =>
  length >= 5 && length <= 10 ? '' : 'El documento tiene entre 5 y 10 dígitos.';

/** A date of the member's record as a date field takes it; empty when it is none. */
export function diaConocido(fecha: string | null | undefined): string {
  const dia = String(fecha).slice(0, 10);
  return esDiaDeExpedicion(dia) ? dia : '';
}

export const estanCompletos = (datos: DatosPersonales): boolean =>
  !faltaDeDocumento(datos.numeroDocumento) &&
  esDiaDeExpedicion(datos.fechaExpedicion) &&
  (!datos.fechaNacimiento || esDiaDeExpedicion(datos.fechaNacimiento)) &&
  !!datos.genero &&
  esCorreoDeBilletera(datos.email) &&
  [datos.check1, datos.check2, datos.check3, datos.check4].every(Boolean);

const tratamiento = '/politica-de-tratamiento-de-datos/';

/** What the deposit's company must be allowed, each with the page of its site that says more. */
export const consentimientos = (billetera: string): { texto: string; pagina?: string }[] => [
  {
    texto:
      'Autorizo a PAGOS ZNQ S.A, el tratamiento de mis datos personales, de acuerdo con la Política de Tratamiento de Datos Personales que me fue dada a conocer previamente a través de la página web',
    pagina: tratamiento,
  },
  {
    texto:
      'Autorizo a Pagos ZNQ S.A. para que me consulte y reporte ante centrales de información financiera y crediticia que operan en Colombia, conforme a la Política de Tratamiento de Datos Personales que me fue dada a conocer previamente a través de la página web',
    pagina: tratamiento,
  },
  {
    texto:
      'Certifico que he leído y acepto el Reglamento de Depósito de Dinero Tivra que me fue dado a conocer previamente a través de la página web',
    pagina: '/reglamento-de-depositos/',
  },
  {
    texto: `Autorizo a PAGOS ZNQ S.A para compartir a ${billetera}, toda la información relacionada con el depósito de dinero del cual soy titular en PAGOS ZNQ S.A, en especial la referida a la información transaccional del mismo`,
  },
];
