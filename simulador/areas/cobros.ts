import { z } from 'zod';
import { fechaHoraDax } from '@app/commons/fecha';
import type { Banco } from '../banco';
import { central, directa, Rechazo, sinDatos } from '../contrato';
import {
  cobro,
  cobrosDeDemostracion,
  negocio,
  numerosDeOperacion,
  type Cobro,
} from '../datos/cobros';
import { asentar } from '../datos/cuenta';
import { documentoInverso, idsSocio, lista, objeto, usuario } from '../esquemas';
import { leerFecha, rangoDeFechas } from '../fechas';
import { montoEnTexto, sacar } from './transferencias';

/** What buyer and merchant each pay for a sale. */
const tarifaDeCompra = { comision: 500, iva: 95, total: 595 };

const pedido = <Miembros extends z.ZodRawShape>(miembros: Miembros) =>
  z.strictObject({ usuario, objetoVO: z.strictObject(miembros) });

const completo = cobro.required().shape;

/** Some members of a charge, in this order. None may be missing. */
const deCobro = <Nombre extends keyof Cobro>(...nombres: Nombre[]) =>
  Object.fromEntries(nombres.map((uno) => [uno, completo[uno]])) as Pick<typeof completo, Nombre>;

const estado = <Letra extends string, Texto extends string>(letra: Letra, texto: Texto) => ({
  estado: z.literal(letra),
  estadoR: z.literal(texto),
});
const clave = { ...deCobro('ibktrnTransfLumiraId'), ...idsSocio };
const cabeza = { ...clave, ...deCobro('isactive', 'created', 'createdby', 'updated', 'updatedby') };
const puntoDeVenta = deCobro('cBpartnerId', 'cBpartnerLocationId');
const datosDeVenta = {
  ...deCobro('tipoOperacion', 'celular', 'estadoLumira', 'ibktrnDatafonoId'),
  ...puntoDeVenta,
  ...deCobro('nitConvenio'),
};

const ventaNueva = pedido({
  ...idsSocio,
  ...deCobro('isactive', 'identificacion', 'tipoIdentificacionDest', 'identificacionDest'),
  ...deCobro('nombreTitularDest', 'tipoProductoDest', 'productoDest', 'cuentaDestinoId'),
  ...deCobro('cuentaDestinoIdR', 'tipo', 'tipoR', 'fechaTransferencia'),
  montoTransferir: montoEnTexto,
  ...estado('C', 'Cobro'),
  ...datosDeVenta,
  origenOperacion: z.literal('LMRA'),
});

const origenDelPago = pedido({
  ...cabeza,
  ...deCobro('productoOrigen', 'tipoProductoOrigen', 'tipoIdentificacion', 'cuentaOrigenId'),
  ...deCobro('cuentaOrigenIdR', 'productoDest', 'identificacionDest', 'tipoIdentificacionDest'),
  ...deCobro('identificacion', 'nombreTitularDest', 'tipoProductoDest', 'cuentaDestinoId'),
  ...deCobro('cuentaDestinoIdR', 'tipo', 'tipoR', 'fechaTransferencia', 'montoTransferir'),
  ...estado('C', 'Cobro'),
  ...datosDeVenta,
  origenOperacion: z.literal('LMRA'),
});

const rechazo = (origen: string) =>
  pedido({
    ...cabeza,
    ...deCobro('identificacion', 'identificacionDest', 'nombreTitularDest'),
    ...deCobro('tipoIdentificacionDest', 'tipoProductoDest', 'cuentaDestinoId', 'cuentaDestinoIdR'),
    ...deCobro('productoDest', 'tipo', 'tipoR', 'fechaTransferencia', 'montoTransferir'),
    ...estado('R', 'Rechazado'),
    ...datosDeVenta,
    origenOperacion: z.literal(origen),
  });

const ventasEn = (codigo: number, letra: Cobro['estado']) =>
  central(
    codigo,
    pedido({
      ...deCobro('ibktrnDatafonoId'),
      ...idsSocio,
      ...deCobro('identificacionDest'),
      estado: z.literal(letra),
    }),
    ({ objetoVO }, banco) => lista(conMiembros(banco, objetoVO)),
  );

const comprasEn = (codigo: number, letra: Cobro['estado']) =>
  central(
    codigo,
    pedido({ ...idsSocio, identificacion: z.string(), estado: z.literal(letra) }),
    ({ objetoVO }, banco) => lista(conMiembros(banco, objetoVO)),
  );

/** The life of a charge, on the merchant's phone and on the buyer's. */
export const cobros = [
  central(407, ventaNueva, ({ objetoVO, usuario: { userId } }, banco) => {
    const libro = banco.libro(cobrosDeDemostracion);
    const ahora = fechaHoraDax(banco.ahora());
    const nuevo = cobro.parse({
      ...objetoVO,
      ...negocio,
      ibktrnTransfLumiraId: libro.at(-1)!.ibktrnTransfLumiraId + 1,
      created: ahora,
      createdby: userId,
      updated: ahora,
      updatedby: userId,
      montoTransferir: Number(objetoVO.montoTransferir),
    });
    libro.push(nuevo);
    return objeto(nuevo);
  }),
  ventasEn(402, 'C'),
  ventasEn(403, 'E'),
  central(404, pedido(clave), ({ objetoVO }, banco) => lista(conMiembros(banco, objetoVO))),
  central(401, rechazo('APPM'), ({ objetoVO }, banco) => anular(banco, objetoVO)),
  central(
    301,
    pedido({
      ...idsSocio,
      ...deCobro('ibktrnDatafonoId', 'productoDest'),
      ...puntoDeVenta,
      estado: z.literal('E'),
      fechaFinal: rangoDeFechas.fechaFinal,
      fechaInicial: rangoDeFechas.fechaInicial,
    }),
    ({ objetoVO: { fechaInicial, fechaFinal, ...miembros } }, banco) => {
      const hallados = conMiembros(banco, miembros).filter(({ fechaTransferencia }) => {
        const fecha = leerFecha(fechaTransferencia);
        return fecha >= leerFecha(fechaInicial) && fecha <= leerFecha(fechaFinal);
      });
      if (!hallados.length) throw sinDatos();
      return lista(hallados);
    },
  ),
  directa(
    'producto/consultar-service',
    pedido({ ...idsSocio, numeroProducto: z.string() }),
    ({ objetoVO }, { socios }) => {
      const titular = socios.find(({ cuentas }) =>
        cuentas.some(({ numeroProducto }) => numeroProducto.trim() === objetoVO.numeroProducto),
      );
      if (!titular) throw new Rechazo(404, 'No se encontró el producto.');
      return objeto({ identificacion: titular.usuario.identificacion });
    },
  ),
  central(
    1004,
    z.strictObject({
      tipoOperacion: z.literal(5),
      sedpeComisionesDTO: z.strictObject({
        userId: z.number(),
        ...idsSocio,
        canalServicio: z.literal('LMRA'),
        identificacionOrde: z.string(),
        tipoIdentifOrdenane: z.number(),
        tipoTransaccion: z.literal('CM'),
        // The merchant's is typed, the buyer's comes from the charge.
        montoGiro: montoEnTexto.or(z.number().positive()),
        esComercio: z.enum(['Y', 'N']),
        numeroProducto: z.string().optional(),
      }),
      usuario,
    }),
    ({ sedpeComisionesDTO: { montoGiro } }) => ({
      resultado: 'OK',
      sedpeComisionesDTO: {
        codigoTarifa: 21,
        montoComision: tarifaDeCompra.comision,
        montoIva: tarifaDeCompra.iva,
        montoTotalGiro: Number(montoGiro) + tarifaDeCompra.total,
      },
    }),
  ),

  comprasEn(802, 'E'),
  comprasEn(803, 'C'),
  central(
    804,
    pedido({
      // Cut from a QR code, it is text.
      ibktrnTransfLumiraId: z.number().or(z.string()),
      ...idsSocio,
      ...documentoInverso,
    }),
    ({ objetoVO }, banco) => objeto(conClave(banco, Number(objetoVO.ibktrnTransfLumiraId))),
  ),
  // A charge for anybody becomes the buyer's by naming their account.
  central(808, origenDelPago, ({ objetoVO, usuario: { identificacion } }, banco) =>
    reescribir(banco, { ...objetoVO, identificacion }),
  ),
  central(8008, pedido(cobro.shape), ({ objetoVO }, banco, { socio }) => {
    const guardado = conClave(banco, objetoVO.ibktrnTransfLumiraId);
    if (guardado.estado !== 'C') throw new Rechazo(400, yaCerrado);
    const monto = objetoVO.montoTransferir;
    const origen = socio.cuentas.find((una) => una.numeroProducto === objetoVO.productoOrigen);
    const descripcion = `Compra en ${guardado.nombreTitularDest}`;
    sacar(banco, origen, { monto, costo: tarifaDeCompra.total, descripcion });
    const comercio = banco.socios.find(({ usuario }) => usuario.userId === guardado.createdby)!;
    const fecha = banco.ahora();
    asentar(comercio.cuentas[0]!, { fecha, valor: monto, descripcion: 'Venta con QR' });
    asentar(comercio.cuentas[0]!, { fecha, valor: -tarifaDeCompra.total, descripcion: 'Tarifa' });
    return objeto(numerosDeOperacion(guardado.ibktrnTransfLumiraId));
  }),
  central(809, pedido({ ...completo, ...estado('E', 'Efectivo') }), ({ objetoVO }, banco) =>
    reescribir(banco, objetoVO),
  ),
  central(810, rechazo('LMRA'), ({ objetoVO }, banco) => anular(banco, objetoVO)),
];

const yaCerrado = 'El cobro ya no está pendiente.';

/** The newest first. */
const conMiembros = (banco: Banco, miembros: Partial<Cobro>): Cobro[] =>
  banco
    .libro(cobrosDeDemostracion)
    .filter((uno) =>
      Object.entries(miembros).every(([nombre, valor]) => uno[nombre as keyof Cobro] === valor),
    )
    .reverse();

function conClave(banco: Banco, ibktrnTransfLumiraId: number): Cobro {
  const [hallado] = conMiembros(banco, { ibktrnTransfLumiraId });
  if (!hallado) throw new Rechazo(404, 'No se encontró el cobro.');
  return hallado;
}

type Cambios = Partial<Cobro> & Pick<Cobro, 'ibktrnTransfLumiraId'>;

/** Stores what it is sent, whatever the charge's state was. */
function reescribir(banco: Banco, cambios: Cambios) {
  const guardado = conClave(banco, cambios.ibktrnTransfLumiraId);
  const libro = banco.libro(cobrosDeDemostracion);
  libro[libro.indexOf(guardado)] = cobro.parse({ ...guardado, ...cambios });
  return { resultado: 'OK' };
}

const anular = (banco: Banco, cambios: Cambios) =>
  conClave(banco, cambios.ibktrnTransfLumiraId).estado === 'C'
    ? reescribir(banco, cambios)
    : { resultado: 'ERROR', mensajeError: yaCerrado };
