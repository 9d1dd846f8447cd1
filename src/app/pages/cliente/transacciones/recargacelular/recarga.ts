import { conPuntos } from '../../../../commons/dinero/mostrar-monto';
import { fechaHoraIso } from '../../../../commons/fecha';
import type { Operador } from '../../../../services/cliente/adidentificationtype.service';
import type { Comision } from '../../../../services/cliente/giros.service';
import type { CuentaOrigen } from '../../../../services/transferencias/cuentas';
import { ProductoPipe } from '../../../../pipes/producto.pipe';
import { nombreYNumero } from '../comun/cuentas';

/** What the member asks for. */
export interface DatosRecarga {
  /** Only shown: the back end itself chooses the account that pays. */
  cuenta: CuentaOrigen;
  operador: Operador;
  celular: string;
  /** Plain decimal text. */
  monto: string;
}

/** The top-up as it was quoted, and is ordered. */
export interface RecargaCotizada extends DatosRecarga {
  comision: Comision;
}

type Filas = [nombre: string, valor: string][];

const producto = new ProductoPipe();

export const textoCuenta = ({ descripcion, numeroProducto }: CuentaOrigen): string =>
  nombreYNumero({ descripcion: producto.transform(descripcion), numeroProducto });

export const datosAConfirmar = (recarga: RecargaCotizada): Filas => {
  const { cuenta, operador, celular, monto, comision } = recarga;
  return [
    [
      'Número cuenta:',
      textoCuenta({ ...cuenta, numeroProducto: cuenta.numeroProducto.trim().slice(-4) }),
    ],
    ['Operador:', operador.name],
    ['Número a recargar:', celular],
    ['Valor a recargar:', `$${conPuntos(monto)}`],
    ['Tarifa:', `$${conPuntos(comision.montoComision)}`],
    ['Otros conceptos:', `$${conPuntos(comision.montoIva)}`],
  ];
};

/** The rows of the receipt, dated now. */
export const datosDelRecibo = ({ celular, monto, comision }: RecargaCotizada): Filas => [
  ['Transacción: ', 'Recarga celular'],
  ['Número cargado: ', celular],
  ['Monto: ', `$${conPuntos(monto)}`],
  ['Tarifa: ', conPuntos(comision.montoComision)],
  ['Otros conceptos: ', conPuntos(comision.montoIva)],
  ['Total transacción: ', conPuntos(comision.montoTotalGiro)],
  ['Fecha y hora: ', fechaHoraIso(new Date())],
];
