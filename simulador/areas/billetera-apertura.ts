/*
 * Answers the requests that open a wallet and tie it to another phone, with zod schemas that fix
 * what each body may hold. A one-time code is first exchanged for a token, and both are kept per
 * phone number in a ledger got from `banco.libro`; the opening request must then show the same
 * code, and the token too where its form carries one. One handler serves both forms of that
 * request. A change of phone does without this ledger and checks its code on the spot. Refusals
 * are thrown as `Negativa`, which `servicioLumira` turns into an answer.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Banco } from '../banco';
import { billeteras, sinIndicativo } from '../datos/billeteras';
import { idsSocio, puntoDeVenta } from '../esquemas';
import {
  celularLumira,
  exigirBilletera,
  exigirCodigo,
  Negativa,
  servicioLumira,
} from './billetera-comun';

/** The numbers that applicants have proved, each with its code and the token that was given for it. */
const probados = () => new Map<string, { otp: string; tokenTransaccional: string }>();

/** "31-12-2026" */
export const diaLumira = z.string().regex(/^\d\d-\d\d-\d{4}$/);

const si = z.literal(true);
const uno = z.literal('1');

/**
 * Builds the fields that both opening requests share. The consents differ, so they come in as
 * `permisos`. The result is a plain object of schemas, not a schema, so that each caller can
 * spread it in its own `strictObject`, where an unlisted key is refused.
 */
const deposito = <Permisos extends z.ZodRawShape>(permisos: Permisos) => ({
  celular: celularLumira,
  tipoDocumento: z.literal('C'),
  numeroDocumento: z.string().min(5).max(10),
  alias: z.literal('lumira'),
  ...permisos,
  checkBiometria: z.literal(false),
  correoElectronico: z.string(),
  excentaImpuesto: si,
  fechaExpedicion: diaLumira,
  fechaNacimiento: diaLumira.optional(),
  tipoTransaccion: uno,
  tipoValidacion: uno,
  huellaDispositivo: z.string(),
  IP: z.string().optional(),
  nombreProducto: z.literal('lumira'),
  sexo: z.enum(['M', 'F']),
  SO: z.string(),
  tipoProducto: z.literal('AHORROS'),
  otp: z.string(),
});

/**
 * Requires `tokenTransaccional`, which the strict `conFotos` does not admit. `crearDeposito` tells
 * the two forms apart by that key.
 */
const conToken = z.strictObject({
  tipo: z.literal('NIT'),
  identificador: z.string().optional(),
  ...deposito({ checkDatos: si, checkHabbeasData: si, checkProducto: si, checkInformacionTr: si }),
  tokenTransaccional: z.string(),
  model: z.string(),
  serial: z.string(),
  nombreDispositivo: z.string(),
});

const conFotos = z.strictObject({
  ...deposito({
    checkCompartirInfo: si,
    checkDatos: si,
    checkDatosSensibles: si,
    checkHabbeasData: si,
    checkProducto: si,
    checkInformacionTr: si,
  }),
  nombreDispositivo: z.string(),
});

function crearDeposito(pedido: z.output<typeof conToken | typeof conFotos>, banco: Banco): void {
  const { celular, numeroDocumento, huellaDispositivo } = pedido;
  const prueba = banco.libro(probados).get(celular);
  // With no proof stored, `prueba?.` gives undefined, which differs from any token, so the check
  // fails then as well.
  const otroToken =
    'tokenTransaccional' in pedido && pedido.tokenTransaccional !== prueba?.tokenTransaccional;
  // The code is compared with the one stored by `DAXGTT` and not put through `exigirCodigo` again.
  // A number that was never proved also ends here, since undefined is not equal to the text in
  // `otp`.
  if (prueba?.otp !== pedido.otp || otroToken)
    throw new Negativa(401, 'El celular no fue verificado.');

  const libro = banco.libro(billeteras);
  // The answer then carries `DAXCDE_201` outside and `CDE_201` inside its data, and no wallet is
  // opened.
  if (libro.deCelular(celular)) throw new Negativa(201, 'El cliente ya tiene un depósito.');
  // A member with this document lends the wallet a name; anyone else still gets one, under the
  // fixed name.
  const socio = banco.socios.find(({ usuario }) => usuario.identificacion === numeroDocumento);
  libro.abrir(
    sinIndicativo(celular),
    socio?.usuario.nombre ?? 'Cliente Billetera',
    huellaDispositivo,
  );
}

/**
 * Empty text passes too, so a picture left blank reaches the service and gives `false` there
 * instead of failing the schema.
 */
const foto = z.string().regex(/^(data:image\/jpeg;base64,.+)?$/);

/** How a wallet is opened, and tied to another phone. */
export const aperturaBilletera = [
  servicioLumira(
    'DAXGTT',
    z.strictObject({
      celular: celularLumira,
      tipoValidacion: uno,
      tipoTransaccion: uno,
      otp: z.string(),
    }),
    ({ celular, otp }, banco) => {
      // Throws on a wrong code, so a number enters the ledger only once its code was accepted.
      exigirCodigo(banco, celular, otp);
      const tokenTransaccional = randomUUID();
      // A second proof of the same number replaces the first, and the earlier token no longer
      // opens a wallet.
      banco.libro(probados).set(celular, { otp, tokenTransaccional });
      return { tokenTransaccional };
    },
  ),
  servicioLumira('DAXCDE', conToken, crearDeposito),
  servicioLumira('DAXCDE', conFotos, crearDeposito),
  // It knows no faces: any two pictures match.
  servicioLumira(
    'DAXRFA',
    z.strictObject({
      identificacion: z.string(),
      fotoCC: foto,
      foto,
      extFoto: z.literal('JPEG'),
      extCC: z.literal('JPEG'),
    }),
    ({ fotoCC, foto }) => !!fotoCC && !!foto,
  ),
  servicioLumira(
    'DAXAMT',
    z.strictObject({
      persona: z.strictObject({
        tipoIdentificacion: z.number().optional(),
        identificacion: z.string().optional(),
        celular: z.string().regex(/^\d{10}$/),
        tipoPersona: z.literal('01'),
        cuCustomermasterId: z.number().optional(),
      }),
      // A newcomer has none of it.
      usuario: z
        .strictObject({
          ...idsSocio,
          adUserId: z.number(),
          canalServicio: z.literal('APPM'),
          ...puntoDeVenta,
        })
        .partial(),
    }),
    ({ persona }, banco) => {
      const socio = banco.socios.find(
        ({ usuario }) => usuario.identificacion === persona.identificacion,
      );
      if (!socio) throw new Negativa(404, 'La persona no existe.');
      // The member's record in `banco.socios` changes here, not a wallet.
      socio.usuario.mobile = persona.celular;
    },
  ),
  servicioLumira(
    'DAXRHU',
    z.strictObject({
      celular: celularLumira,
      otp: z.string(),
      idCuenta: z.string(),
      tipoTransaccion: z.literal('3'),
      clienteId: z.string(),
      tipoValidacion: uno,
      nuevaHuella: z.string(),
      SO: z.string(),
      model: z.string(),
      nombreDispositivo: z.string(),
      IP: z.string(),
      serial: z.string(),
      ahorroId: z.string().optional(),
    }),
    ({ idCuenta, celular, otp, nuevaHuella }, banco) => {
      // Comes before the code is tried, so an unknown account gives 404 without using it.
      const cuenta = exigirBilletera(banco, idCuenta);
      exigirCodigo(banco, celular, otp);
      // `DAXCSA` compares this value with the device that asks, so from now on it gives the
      // balance to the new phone and refuses the old one with 502.
      cuenta.huella = nuevaHuella;
      cuenta.ahorro.estado = 'Activo';
      const mensaje = 'Tu nuevo dispositivo quedó registrado.';
      return { codigoResultado: 'RHU_200', mensaje, estadoAhorro: cuenta.ahorro.estado };
    },
  ),
];
