/*
 * Holds what the agent is told while a money order is prepared and sent: notices of waiting,
 * refusals and warnings. Fixed texts are constants; those that depend on an answer, a phone line
 * or a count of attempts are functions. Nothing is shown from here: the callers pick a message and
 * hand it on.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { danosUnMomento, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { haciaElPunto } from '../comun/punto';

export const cargandoPunto = danosUnMomento('Estamos cargando información.');
export const verificando = danosUnMomento('Estamos validando la información.');
export const ordenando = danosUnMomento('Estamos ordenando el giro. ');

export const sinCupo: Mensaje = {
  Tipo: 'Alerta',
  ...danosUnMomento('No cuentas con saldo suficiente para realizar este giro.'),
};

/**
 * An empty `texto` gives "No pudimos calcular la tarifa, por favor intenta nuevamente."
 */
export const sinCotizar = (texto: string): Mensaje => ({
  Tipo: 'Error',
  Titulo: 'No se puede continuar con el giro',
  Mensaje: `${texto || 'No pudimos calcular la tarifa'}, por favor intenta nuevamente.`,
});

/**
 * Puts the text in `Datos` and leaves `Mensaje` free, which `otraFecha` uses for its second line.
 */
const conDetalle = (Datos: string): Mensaje => ({ Tipo: 'Error', Titulo: 'Lo sentimos', Datos });

export const personaSinHallar = (linea: string): Mensaje =>
  conDetalle(
    `Al parecer el usuario consultado no existe, por favor verifique la información registrada. Inténtalo de nuevo o comunícate con nuestra Tivra línea ${linea} para más información.`,
  );

export const ordenanteNoVigente = haciaElPunto({
  Datos:
    'Documento de Identidad no habilitado consulte con la Registraduria Nacional del Estado Civil.',
});

export const beneficiarioNoVigente = conDetalle(
  'Documento de identidad no habilitado, consulte con la Registraduria Nacional del Estado Civil.',
);

const intentosPermitidos = 3;

/**
 * Expects a count that starts at 1 and is kept by the caller. Attempts 1 and 2 give "Intento 1 de
 * 3" and "Intento 2 de 3"; from the third on, the agent is told that the attempts are used up.
 */
export const otraFecha = (intento: number): Mensaje =>
  intento < intentosPermitidos
    ? {
        ...conDetalle(`Intento ${intento} de ${intentosPermitidos}`),
        Mensaje: 'Información de fecha de expedición no coincide, valide con el documento físico.',
      }
    : haciaElPunto({
        Datos:
          'Ha superado el número de intentos de registro de la información, valide con el documento físico y vuelva a iniciar el proceso de vinculación.',
      });

export const enListas = rechazado(
  'No es posible realizar el giro, inténtalo de nuevo o comunícate con nosotros para mayor información.',
  'Alerta',
);

export const consultaIlegible = haciaElPunto({
  Datos: 'Hubo un error consultando la información del ordenante.',
});

/**
 * The money order exists by now and only its entry in the history failed, so the text has to keep
 * the agent from sending it again.
 */
export const sinGuardar: Mensaje = {
  ...rechazado(
    'El giro se envió, pero no pudimos guardarlo en el historial. No lo repitas: el código para cobrarlo es válido.',
    'Alerta',
  ),
  // The receipt beneath it has the code.
  MetodoNavegacion: 'pop',
};
