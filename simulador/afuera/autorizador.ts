/*
 * Plays the authorizer through which a wallet is topped up from a member’s product. A request’s
 * text is parsed, matched to a service, checked against that service’s schema and then answered
 * through the simulator, where a test can step in. The usual order is to sign in for a token, ask
 * for a quote and withdraw with the quote’s id, with a new token for each transaction. Tokens,
 * quotes and registered wallets live in the bank’s book under autorizador, while balances are
 * those of the bank’s own members.
 */
import { randomUUID } from 'node:crypto';
import { Router, type Request, type RequestHandler } from 'express';
import { z } from 'zod';
import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';
import type { Banco } from '../banco';
import { Rechazo } from '../contrato';
import { asentar, type Cuenta } from '../datos/cuenta';
import { crearSocio } from '../datos/socios';
import { FaltaDeContrato, revisar } from '../entrada';
import type { Simulador } from '../simulador';

/** What the authorizer keeps: `banco.libro(autorizador)`. */
export const autorizador = () => ({
  /** Each is good for one transaction. */
  tokens: new Set<string>(),
  /** The amounts that were quoted and not yet taken, by the quote's id. */
  cotizaciones: new Map<string, number>(),
  /** The mobile numbers of the wallets that have been registered. */
  registradas: new Set<string>(),
});

/** What it costs to take money from a product. */
export const costoDelAutorizador = 500;

/**
 * The body is typed never so that services with different bodies fit in one list. The router casts
 * it back, which holds because revisar has already checked it against the same service’s schema.
 */
interface Servicio {
  /** By which a test gets hold of it: `simulador.en('CPVD')`. */
  nombre: string;
  cuerpo: z.ZodType;
  responder(cuerpo: never, simulador: Simulador, token: string): unknown;
}

/**
 * Ties the handler’s parameter to the output of the schema, a link that the plain Servicio type no
 * longer shows.
 */
const servicio = <E extends z.ZodType>(
  nombre: string,
  cuerpo: E,
  responder: (cuerpo: z.output<E>, simulador: Simulador, token: string) => unknown,
): Servicio => ({ nombre, cuerpo, responder });

/** A service that needs a fresh token of the app's own account. */
const transaccion = <E extends z.ZodType>(
  nombre: string,
  cuerpo: E,
  responder: (cuerpo: z.output<E>, banco: Banco) => unknown,
): Servicio =>
  servicio(nombre, cuerpo, (recibido, { banco }, token) => {
    // Set.delete returns false for a token that isn’t there, so one call both checks the token and
    // uses it up. It is spent even when the handler then declines, and a second use gets 401.
    if (!banco.libro(autorizador).tokens.delete(token)) throw noAutorizado();
    return responder(recibido, banco);
  });

const noAutorizado = () => new Rechazo(401, { mensajeError: 'No autorizado' });
/**
 * Unlike noAutorizado, which is thrown, this is returned as an ordinary answer whose body tells of
 * the refusal.
 */
const negada = (mensaje: string) => ({ codigo: '400', mensaje });

const documento = {
  tipoIdentificacion: z.enum(['CC', 'CE', 'NIT', 'TI', 'PA']),
  identificacion: z.string(),
};
const celular = z.string().regex(/^\d{10}$/);
/**
 * As text, "30000" passes while "0", "030000" and "10.5" don’t; a number only has to be positive.
 * Handlers therefore convert with Number before they compare or add.
 */
const monto = z.union([z.string().regex(/^[1-9]\d*$/), z.number().positive()]);
const deRetiro = {
  codEntidad: z.string(),
  codTransaccion: z.literal('RETI'),
  codMedioPago: z.literal('KEMA'),
  codCanal: z.literal('APP'),
};

const esALaVista = ({ tipoLinea, tipoproducto }: Cuenta) =>
  tipoLinea === 'DV' && tipoproducto === 'AV';

/**
 * Gives undefined both for an unknown member and for an account that is absent or of another kind,
 * so callers have one case to decline.
 */
const cuentaDe = (banco: Banco, numeroMedioPago: string, cuenta: string) =>
  banco
    .socio(numeroMedioPago)
    ?.cuentas.find((una) => esALaVista(una) && una.numeroProducto === cuenta);

const ingreso = servicio(
  'autenticarCognito',
  z.strictObject({ username: z.string(), password: z.string(), codEntidad: z.string() }),
  ({ password }, { ajustes, banco }) => {
    if (password !== ajustes.passFerrox) {
      return { resultado: 'ERROR', mensajeError: 'Credenciales incorrectas.' };
    }
    const token = randomUUID();
    banco.libro(autorizador).tokens.add(token);
    return { resultado: 'OK', usuario: { token } };
  },
);

/** Whoever is registered here can sign in to the wallet's own app. */
const registro = servicio(
  'registrarUsuario',
  z.strictObject({
    username: celular,
    ...documento,
    password: z.string(),
    correoElectronico: z.string(),
    genero: z.string(),
    estado: z.literal('ACTIVO'),
  }),
  ({ username, identificacion, password, correoElectronico: email }, { banco }) => {
    if (banco.socio(username)) return { resultado: 'ERROR', mensaje: 'El usuario ya existe.' };
    const socio = { clave: password, telefonos: [equipoDelNavegador.uuid] };
    // Counted before the newcomer is added: with 4 members already there, the id is 1004.
    const userId = 1000 + banco.socios.length;
    banco.socios.push(
      crearSocio(userId, username, 'Cliente', 'Billetera', socio, { identificacion, email }),
    );
    return { resultado: 'OK' };
  },
);

const transacciones = [
  servicio(
    'ENAS',
    z.strictObject({
      ...documento,
      ipOrigen: z.string(),
      codTransaccion: z.literal('ENAS'),
      codEntidad: z.string(),
    }),
    ({ codEntidad: codigo }, { ajustes, banco }, token) => {
      // This one takes the member’s session token instead of the authorizer’s own and doesn’t use
      // it up, which is why it is built with servicio and not with transaccion.
      if (!banco.sesiones.has(token)) throw noAutorizado();
      const cuentaCompensatoria = ajustes.cuentaCompensatoriaSorel;
      const entidad = { codigo, nombre: 'Cooperativa Velora', cuentaCompensatoria };
      return { codigo: '200', entidadesAsociado: [entidad] };
    },
  ),
  transaccion(
    'CPVD',
    z.strictObject({
      ...documento,
      ipOrigen: z.string(),
      codEntidad: z.string(),
      codTransaccion: z.literal('CPVD'),
    }),
    ({ identificacion }, banco) => {
      const socio = banco.socios.find(({ usuario }) => usuario.identificacion === identificacion);
      if (!socio) return negada('El asociado no existe en la entidad.');
      const productosVista = socio.cuentas.filter(esALaVista).map(({ numeroProducto, saldo }) => ({
        tipoProducto: 'AHOR',
        numeroProducto,
        saldoDisponible: saldo,
      }));
      return { codigo: '200', productosVista };
    },
  ),
  transaccion(
    'RETI cotizar',
    z.strictObject({
      numeroMedioPago: celular,
      cuenta: z.string(),
      monto,
      ...deRetiro,
      cotizar: z.literal(true),
    }),
    ({ numeroMedioPago, cuenta, monto }, banco) => {
      if (!cuentaDe(banco, numeroMedioPago, cuenta)) return negada('El producto no existe.');
      const idCotizacion = randomUUID();
      // Only remembers the amount; no money moves yet. It is stored as a number, so a quote for
      // "30000" matches a withdrawal of 30000.
      banco.libro(autorizador).cotizaciones.set(idCotizacion, Number(monto));
      return { codigo: '200', idCotizacion, costoTransaccion: costoDelAutorizador };
    },
  ),
  transaccion(
    'RETI',
    z.strictObject({
      numeroMedioPago: celular,
      tipoProducto: z.string(),
      cuenta: z.string(),
      monto,
      ipOrigen: z.string(),
      idCotizacion: z.string(),
      fecha: z.iso.date(),
      ...deRetiro,
    }),
    (pedido, banco) => {
      const { cotizaciones } = banco.libro(autorizador);
      // An unknown or used id gives undefined, which equals no number, so this covers both a wrong
      // quote and a changed amount.
      if (cotizaciones.get(pedido.idCotizacion) !== Number(pedido.monto)) {
        return negada('La cotización no es válida.');
      }
      // The quote is gone before the balance is looked at, so a withdrawal declined for lack of
      // funds needs a new quote. For 30,000 the account must hold 30,500, because the cost is
      // taken as well.
      cotizaciones.delete(pedido.idCotizacion);
      const cuenta = cuentaDe(banco, pedido.numeroMedioPago, pedido.cuenta);
      const total = Number(pedido.monto) + costoDelAutorizador;
      if (!cuenta || cuenta.saldo < total) return negada('El producto no tiene saldo suficiente.');
      asentar(cuenta, { fecha: banco.ahora(), valor: -total, descripcion: 'Recarga de billetera' });
      return { codigo: '200' };
    },
  ),
  transaccion(
    'RBIL',
    z.strictObject({
      numeroMedioPago: celular,
      ...documento,
      codTransaccion: z.literal('RBIL'),
      codEntidad: z.string(),
    }),
    ({ numeroMedioPago }, banco) => {
      // A set, so registering the same number again changes nothing and gets the same answer.
      banco.libro(autorizador).registradas.add(numeroMedioPago);
      return { codigo: '200' };
    },
  ),
];

function buscarTransaccion(recibido: unknown): Servicio {
  const { codTransaccion, cotizar } = recibido as { codTransaccion?: string; cotizar?: boolean };
  // A quote and a withdrawal both arrive as RETI; the cotizar flag tells them apart. The body is
  // still unchecked here, and the schema of the chosen service checks it next.
  const nombre = cotizar ? `${codTransaccion} cotizar` : codTransaccion;
  const encontrada = transacciones.find((una) => una.nombre === nombre);
  if (!encontrada) throw new FaltaDeContrato(`The authorizer has no transaction ${nombre}.`);
  return encontrada;
}

/** The transaction authorizer, through which a wallet is topped up from a member's product. */
export function rutasDelAutorizador(simulador: Simulador): Router {
  const atender =
    (buscar: (recibido: unknown) => Servicio): RequestHandler =>
    async (request: Request, response) => {
      try {
        // Parsed inside the try, so text that isn’t JSON is also answered through rechazar.
        const recibido: unknown = JSON.parse(request.body as string);
        const pedido = buscar(recibido);
        const cuerpo = revisar(pedido.nombre, pedido.cuerpo, recibido);
        await simulador.atender(pedido.nombre, cuerpo, response, () =>
          pedido.responder(cuerpo as never, simulador, request.get('Authorization') ?? ''),
        );
      } catch (error) {
        simulador.rechazar(response, error);
      }
    };
  return Router()
    .post(
      '/seguridad/autenticarCognito',
      atender(() => ingreso),
    )
    .post(
      '/seguridad/registrarUsuario',
      atender(() => registro),
    )
    .post('/procesarTransaccion/procesar', atender(buscarTransaccion));
}
