/*
 * Gathers the operations of every area into one list and finds the one that should answer a
 * request. A request is matched by name first, then by how well its body fits each candidate's
 * schema. A new area takes effect once it is imported and spread into the list.
 */
import type { Operacion } from '../contrato';
import { ahorros } from './ahorros';
import { amparados } from './amparados';
import { anuncios } from './anuncios';
import { aperturas } from './aperturas';
import { clienteBilletera } from './billetera';
import { aperturaBilletera } from './billetera-apertura';
import { movimientosBilletera } from './billetera-movimientos';
import { nucleoBilletera } from './billetera-nucleo';
import { pagosBilletera } from './billetera-pagos';
import { retirosBilletera } from './billetera-retiros';
import { transferenciasBilletera } from './billetera-transferencias';
import { bolsillos } from './bolsillos';
import { cargas } from './cargas';
import { claves } from './claves';
import { cobros } from './cobros';
import { codigos } from './codigos';
import { creditos } from './creditos';
import { creditosDesembolso } from './creditos-desembolso';
import { creditosDocumentos } from './creditos-documentos';
import { creditosIdentidad } from './creditos-identidad';
import { cuentasUsuario } from './cuentas-usuario';
import { datafonos } from './datafonos';
import { datosPersonales } from './datos-personales';
import { giros } from './giros';
import { ingreso } from './ingreso';
import { inscritas } from './inscritas';
import { pagos } from './pagos';
import { personas } from './personas';
import { preguntas } from './preguntas';
import { productos } from './productos';
import { publico } from './publico';
import { puntos } from './puntos';
import { recargas } from './recargas';
import { registro } from './registro';
import { retiros } from './retiros';
import { sesion } from './sesion';
import { sms } from './sms';
import { solicitudes } from './solicitudes';
import { tarjetasCredito } from './tarjetas-credito';
import { tarjetasDax } from './tarjetas-dax';
import { tarjetasDebito } from './tarjetas-debito';
import { transferencias } from './transferencias';

/**
 * The order matters just for ties: between operations of the same name that fit a body equally
 * well, the earlier one wins.
 */
const operaciones: Operacion[] = [
  ...ahorros,
  ...amparados,
  ...anuncios,
  ...aperturas,
  ...clienteBilletera,
  ...aperturaBilletera,
  ...movimientosBilletera,
  ...nucleoBilletera,
  ...pagosBilletera,
  ...retirosBilletera,
  ...transferenciasBilletera,
  ...bolsillos,
  ...cargas,
  ...claves,
  ...cobros,
  ...codigos,
  ...creditos,
  ...creditosDesembolso,
  ...creditosDocumentos,
  ...creditosIdentidad,
  ...cuentasUsuario,
  ...datafonos,
  ...datosPersonales,
  ...giros,
  ...ingreso,
  ...inscritas,
  ...pagos,
  ...personas,
  ...preguntas,
  ...productos,
  ...publico,
  ...puntos,
  ...recargas,
  ...registro,
  ...retiros,
  ...sesion,
  ...sms,
  ...solicitudes,
  ...tarjetasCredito,
  ...tarjetasDax,
  ...tarjetasDebito,
  ...transferencias,
];

/** Several operations may share a code or a path. What they are sent tells them apart. */
export function buscarOperacion(nombre: string, cuerpo: unknown): Operacion | undefined {
  // Scores a body against one schema: 0 is a perfect fit, 0.5 has the right members in another
  // order, and 1 or more is the number of issues that zod reports. Wrong order thus beats any real
  // fault and loses to an exact match.
  const faltas = (operacion: Operacion) => {
    // Zod builds its objects in the schema's order, so the two texts differ when the body was
    // ordered otherwise. This is why schemas must list their members as they are sent.
    const { data, error } = operacion.cuerpo.safeParse(cuerpo);
    // The right members in another order are half a fault.
    return error?.issues.length ?? (JSON.stringify(data) === JSON.stringify(cuerpo) ? 0 : 0.5);
  };
  // The best candidate is returned even when it has faults, and undefined means that no operation
  // has the name. A lone candidate is returned without being scored. The filter makes a new array,
  // so the sort leaves the shared list in place.
  return operaciones
    .filter((operacion) => operacion.nombre === nombre)
    .sort((una, otra) => faltas(una) - faltas(otra))[0];
}
