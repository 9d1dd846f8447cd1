/*
 * Answers the credit card requests of the simulated bank and keeps their effects in the book
 * opened by `libroCredito`. Each request body is checked by a strict schema, then the card is
 * looked up among the cards of the session's member. Requests that change a card go through
 * `operacion`, which numbers the request, compares the card's state and runs the work given to it.
 * The listings only read, and shape their answers with `comoTarjeta` and `comoMovimientos`.
 */
import { z } from 'zod';
import { diaIso } from '@app/commons/fecha';
import type { Banco, Sesion } from '../banco';
import { directa, Rechazo } from '../contrato';
import { asentar } from '../datos/cuenta';
import type { Socio } from '../datos/socios';
import {
  cuotasFacturadas,
  deSocio,
  deudaDe,
  libroCredito,
  type TarjetaCredito,
} from '../datos/tarjetas';
import { documento, documentoInverso, idsSocio, objeto, usuario } from '../esquemas';
import { montoEnTexto } from './transferencias';

/**
 * Both objects are strict, so a member that is not listed here makes the request fail. It is
 * called while the table below is being built, so as a `const` it must stay above it.
 */
const cuerpo = <Miembros extends z.core.$ZodLooseShape>(miembros: Miembros) =>
  z.strictObject({ objetoVO: z.strictObject(miembros), usuario });

const canalServicio = z.literal('APPM');
const tarjetaId = z.number();
const titular = {
  ...idsSocio,
  canalServicio,
  ...documentoInverso,
};
/**
 * Eight base64 characters carry four to six bytes: `MTIzNA==` is the PIN 1234.
 */
const clave = z.base64().length(8);
const conClave = { ...idsSocio, ...documento, canalServicio, tarjetaId, claveTarjeta: clave };

/** Credit cards: their states, their PINs and what is charged to them. */
export const tarjetasCredito = [
  directa('tarjetacredito/listar-service', cuerpo(titular), (_cuerpo, banco, { socio }) =>
    listado(deSocio(banco.libro(libroCredito).tarjetas, socio).map(comoTarjeta)),
  ),
  directa(
    'tarjetacredito/consultaMovimientoTarjeta-service',
    cuerpo({ canalServicio, fechaIni: z.iso.date(), fechaFin: z.iso.date(), tarjetaId }),
    ({ objetoVO }, banco, { socio }) =>
      listado(
        comoMovimientos(tarjetaDe(banco, socio, objetoVO), banco.ahora())
          .filter(({ fecMovimiento: dia }) => dia >= objetoVO.fechaIni && dia <= objetoVO.fechaFin)
          .reverse(),
      ),
  ),
  directa(
    'transferencia/listar-cuentasdp-service-tipo',
    cuerpo({ ...idsSocio, userId: z.number(), ...documento, tipoProductoOrigen: z.literal('AV') }),
    (_cuerpo, _banco, { socio }) =>
      aLaVista(socio).map(({ nombreLinea, numeroProducto }) => ({
        descripcion: nombreLinea,
        numeroProducto,
      })),
  ),
  directa(
    'tarjetacredito/activar-service',
    cuerpo({ ...titular, tarjetaId }),
    operacion('P', (tarjeta) => {
      tarjeta.estado = 'A';
    }),
  ),
  directa(
    'tarjetacredito/bloquear-service',
    cuerpo({ ...titular, tarjetaId }),
    operacion('A', (tarjeta) => {
      // Activation asks for state P, so it cannot bring a blocked card back.
      tarjeta.estado = 'B';
    }),
  ),
  directa(
    'tarjetacredito/asignarClave-service',
    cuerpo(conClave),
    operacion('A', (tarjeta, pedido) =>
      tarjeta.clave ? 'La tarjeta ya tiene clave.' : ponerClave(tarjeta, pedido),
    ),
  ),
  directa(
    'tarjetacredito/cambiarClave-service',
    cuerpo({ ...conClave, claveTarjetaOld: clave }),
    operacion('A', (tarjeta, pedido) =>
      atob(pedido.claveTarjetaOld) === tarjeta.clave
        ? ponerClave(tarjeta, pedido)
        : 'La clave actual no es correcta.',
    ),
  ),
  directa(
    'tarjetacredito/cambiarClaveOlvido-service',
    cuerpo(conClave),
    operacion('A', (tarjeta, pedido) => ponerClave(tarjeta, pedido)),
  ),
  directa(
    'tarjetacredito/avanceTarjeta-service',
    cuerpo({
      ...titular,
      tarjetaId,
      fechaFin: z.string().regex(/^\d\d(0[1-9]|1[0-2])$/),
      nrCuotas: z.int().positive(),
      token: z.string().length(4),
      observaciones: z.string().min(1),
      numeroProductoDestino: z.strictObject({
        descripcion: z.string(),
        numeroProducto: z.string(),
      }),
      monto: montoEnTexto,
    }),
    operacion('A', (tarjeta, pedido, banco, socio) => {
      const valor = Number(pedido.monto);
      // Only the account number is compared; the description sent with it has no effect.
      const destino = aLaVista(socio).find(
        ({ numeroProducto }) => numeroProducto === pedido.numeroProductoDestino.numeroProducto,
      );
      if (pedido.token !== tarjeta.codigoSeguridad || pedido.fechaFin !== tarjeta.vencimiento) {
        return 'Los datos de la tarjeta no coinciden.';
      }
      if (!destino) return 'La cuenta de destino no existe.';
      // What is left is the limit less the present debt. With a limit of 1,000,000 and a debt of
      // 400,000, an advance of 600,000 passes and one of 600,001 does not.
      if (valor > tarjeta.cupo - deudaDe(tarjeta.movimientos))
        return 'El avance supera el cupo disponible.';
      // The same positive value serves both sides: on the card it is a charge, in the account a
      // deposit.
      const asiento = { fecha: banco.ahora(), valor, descripcion: 'Avance de tarjeta de crédito' };
      // `operacion` has already raised the counter for this request, so it is read and not raised
      // again. The movement then bears the number that the answer gives in `param1`.
      const numero = banco.libro(libroCredito).ultimaOperacion;
      tarjeta.movimientos.push({ ...asiento, numero, plazo: pedido.nrCuotas });
      asentar(destino, asiento);
      return undefined;
    }),
  ),
];

const listado = (resultados: unknown[]) => ({ resultado: 'OK', resultadosList: { resultados } });

const aLaVista = ({ cuentas }: Socio) =>
  cuentas.filter(({ tipoproducto }) => tipoproducto === 'AV');

/**
 * Another member's card gives the same 404 as a card that does not exist, because only the
 * member's own cards are searched.
 */
function tarjetaDe(banco: Banco, socio: Socio, pedido: { tarjetaId: number }): TarjetaCredito {
  const tarjeta = deSocio(banco.libro(libroCredito).tarjetas, socio).find(
    (una) => una.tarjetaId === pedido.tarjetaId,
  );
  if (!tarjeta) throw new Rechazo(404, 'La tarjeta no existe.');
  return tarjeta;
}

/** An operation on a card that is in a given state. The work gives its reason when it refuses. */
function operacion<Pedido extends { tarjetaId: number }>(
  estado: TarjetaCredito['estado'],
  trabajo: (tarjeta: TarjetaCredito, pedido: Pedido, banco: Banco, socio: Socio) => string | void,
) {
  return ({ objetoVO }: { objetoVO: Pedido }, banco: Banco, { socio }: Sesion) => {
    const tarjeta = tarjetaDe(banco, socio, objetoVO);
    // The number is taken before the state is checked, so a refused request uses one up too. An
    // unknown card does not, since `tarjetaDe` has thrown by then.
    const numero = ++banco.libro(libroCredito).ultimaOperacion;
    const mensajeError =
      tarjeta.estado === estado
        ? trabajo(tarjeta, objetoVO, banco, socio)
        : `La tarjeta está ${estados[tarjeta.estado].toLowerCase()}.`;
    // Any text from the work is a refusal and undefined is success. `param2` has no padding:
    // operation 123456 gives A3456, but 120005 gives A5.
    return mensajeError
      ? { resultado: 'ERROR', mensajeError }
      : objeto({ param1: String(numero), param2: `A${numero % 10_000}` });
  };
}

/**
 * The PIN is kept decoded, which is why a change of PIN decodes the old one before comparing.
 * Returning nothing tells `operacion` that the work succeeded.
 */
function ponerClave(tarjeta: TarjetaCredito, { claveTarjeta }: { claveTarjeta: string }): void {
  tarjeta.clave = atob(claveTarjeta);
}

const estados = { P: 'Pendiente de activación', A: 'Activa', B: 'Bloqueada' };

const comoTarjeta = ({
  tarjetaId,
  nombreProducto,
  numeroTarjeta,
  estado,
  clave,
}: TarjetaCredito) => ({
  tarjetaId,
  nombreProducto,
  numeroTarjeta,
  estadoSolicitud: estados[estado],
  estado,
  snClave: !!clave,
});

/**
 * The balance of each movement is the debt of the list up to and including it, so the order of
 * `movimientos` matters. Callers must filter and reverse after this step, or the balances would
 * leave out earlier movements. With a term of 12 and 3 instalments billed, 9 are pending.
 */
const comoMovimientos = ({ movimientos }: TarjetaCredito, hoy: Date) =>
  movimientos.map((consumo, lugar) => ({
    fecMovimiento: diaIso(consumo.fecha),
    descripcionMvto: consumo.descripcion,
    nroAutorizacion: String(consumo.numero),
    tipoTransaccion: consumo.valor < 0 ? 'Pago' : 'Cargo',
    montoMvto: consumo.valor,
    saldo: deudaDe(movimientos.slice(0, lugar + 1)),
    cuotasPendientes: consumo.plazo - cuotasFacturadas(consumo, hoy),
    plazo: consumo.plazo,
    estadoMvto: 'Aplicado',
  }));
