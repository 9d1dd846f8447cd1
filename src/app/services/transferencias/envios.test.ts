/*
 * Pins what the transfer, enrolled-account and list services send for a given call. Each row holds
 * a label, a call made as the same user, `socia`, and the whole body expected, so a field that is
 * renamed, trimmed or converted shows up as a difference. Labels with "B" carry an operation code,
 * those with "U" a path. The fixtures differ on purpose in documents, ids and blanks, which lets a
 * wrong source for a field be told from the right one. Transfers that carry a date run under a
 * fixed clock.
 */
import { comprobarEnvios, idsSocia, socia } from '../envio.testing';
import { AdmbancoService } from './admbanco.service';
import { AdreflistService } from './adreflist.service';
import type { CuentaOrigen, CuentaPropia, ProductoDeSocio } from './cuentas';
import {
  IbktrninscuentasService,
  type CuentaInscrita,
  type CuentaNueva,
} from './ibktrninscuentas.service';
import { TransferenciaService } from './transferencia.service';

/**
 * The user's own document, written out as literals so that the expected bodies don't depend on
 * reading it from `socia`.
 */
const documento = { tipoIdentificacion: 1, identificacion: '52123456' };
/**
 * Differs from `documento` in both type and number, so a body that mixes up the two people cannot
 * match.
 */
const otro = { tipoIdentificacion: 3, identificacion: '80111222' };

describe('TransferenciaService', () => {
  // Holder fields for the calls that list the user's own accounts. Row 8001 spells its fields out
  // instead, because its body has no `userId`.
  const titular = { ...idsSocia, userId: 77, ...documento };
  // The number ends in a blank that must reach the back end: '0042 ' is expected as it stands in
  // rows 8011, 8007, 8009 and 8010.
  const origen: CuentaOrigen = {
    id: 501,
    prdProductoId: 601,
    descripcion: 'TIVRA AGIL',
    numeroProducto: '0042 ',
    tipoLinea: 'DV',
    nombreCompleto: 'Ana María Ríos',
    identificacion: '52123456',
    tipoIdentificacion: 1,
  };

  // `cuentasOrigen` and `cuentasOrigenLembo` must send the same body, one under a code and the
  // other to a path. In 8004 and 8005 the document passed in takes the place of the user's, while
  // 8006 sends it under the names `identificationType` and `identification`. Row 8008 expects the
  // given object with nothing added, not even the ids. Row 8011 lays `otro` over `origen`, so the
  // number 80111222 in its body can only come from the account, not from the user.
  comprobarEnvios(TransferenciaService, [
    [
      '8001 B',
      (transferencias) => transferencias.listar(socia),
      {
        usuario: socia,
        objetoVO: { ...idsSocia, identificacion: '52123456', tipoIdentificacion: 1 },
      },
    ],
    [
      '8002 B',
      (transferencias) => transferencias.cuentasOrigen(socia),
      { usuario: socia, objetoVO: { ...titular, tipoLinea: 'DV' } },
    ],
    [
      'transferencia/listar-cuentaso-service U',
      (transferencias) => transferencias.cuentasOrigenLembo(socia),
      { usuario: socia, objetoVO: { ...titular, tipoLinea: 'DV' } },
    ],
    [
      '8003 B',
      (transferencias) => transferencias.cuentasDestino(socia),
      { usuario: socia, objetoVO: titular },
    ],
    [
      '8004 B',
      (transferencias) => transferencias.cuentasOrigenRegistrarCuenta(socia, otro),
      { usuario: socia, objetoVO: { ...idsSocia, ...otro } },
    ],
    [
      '8005 B',
      (transferencias) => transferencias.listarTipoProductos(socia, otro, 'DV'),
      { usuario: socia, objetoVO: { ...idsSocia, ...otro, tipoLinea: 'DV' } },
    ],
    [
      '8006 B',
      (transferencias) => transferencias.registrarCuentaBuscarUsuario(socia, otro),
      {
        usuario: socia,
        objetoVO: { ...idsSocia, identificationType: 3, identification: '80111222' },
      },
    ],
    [
      '8008 B',
      (transferencias) =>
        transferencias.guardarTransferenciaLumira(socia, {
          montoTransferir: '5',
          ibktrnTransfLumiraId: 7,
        }),
      { usuario: socia, objetoVO: { montoTransferir: '5', ibktrnTransfLumiraId: 7 } },
    ],
    [
      '8011 B',
      (transferencias) =>
        transferencias.retiroRecarga(socia, { ...origen, ...otro }, { monto: '20000' }),
      {
        objetoVO: {
          ...idsSocia,
          identificacion: '80111222',
          identificacionPDA: '80111222',
          monto: '20000',
          numeroProducto: '0042 ',
          origenOperacion: 'RECARGA',
          tipoIdentificacion: 1,
          tipoIdentificacionPDA: 1,
          tipoLinea: 'DV',
          tipoOperacion: 'RT',
          otp: '0',
          numeroOperacionExt: '0',
        },
        usuario: socia,
      },
    ],
    [
      '8012 B',
      (transferencias) =>
        transferencias.recargaCelular(socia, {
          celular: '3110000000',
          operador: '07',
          monto: '20000',
        }),
      {
        cuerpo: {
          destino: { linea: '3110000000', referenciaExterna: 1506628654817, valor: '20000' },
          servicio: { operador: '07' },
        },
        usuario: socia,
      },
    ],
    [
      'transferencia/listar-service U',
      (transferencias) =>
        transferencias.listarHistorialTransaccion(socia, {
          fechaInicial: '01/01/2026 00:00:00',
          fechaFinal: '31/01/2026 23:59:59',
        }),
      {
        objetoVO: {
          ...idsSocia,
          ...documento,
          fechaInicial: '01/01/2026 00:00:00',
          fechaFinal: '31/01/2026 23:59:59',
        },
        usuario: socia,
      },
    ],
  ]);

  describe('moving money', () => {
    // Its document (2, 52123457) is unlike that of `origen` (1, 52123456), to keep
    // `identificacion` and `identificacionDest` apart. `id` and `prdProductoId` differ too: row
    // 8007 expects 502, the `id`, as `cuentaDestinoId`.
    const propia: CuentaPropia = {
      id: 502,
      prdProductoId: 602,
      descripcion: 'TIVRA MAS',
      numeroProducto: '0077 ',
      tipoLinea: 'AP',
      nombreCompleto: 'Ana María Ríos',
      identificacion: '52123457',
      tipoIdentificacion: 2,
      tipo: 'P',
    };
    // Holds values that are easily normalised by mistake. Row 8009 expects the blanks on both
    // sides of ' 990011 ', the document type as the text '3' and the empty `tipoProductoDest` all
    // unchanged. The picture number is not part of that body.
    const inscrita: CuentaInscrita = {
      ibktrnInsCuentasId: 701,
      numCuentaDestAlias: 'Arriendo',
      numeroCuentaDest: ' 990011 ',
      nombreTitular: 'Luis Mora',
      identificacionDest: '80111222',
      tipoIdentificacionDest: '3',
      tipo: 'O',
      tipoR: 'Otra entidad',
      tipoProductoDest: '',
      bancoIdDest: 7,
      tipoCuentaDest: 'AH',
      imagenContacto: '4',
    };
    // This type has no `id`, so row 8010 expects `prdProductoId`, 801, as `cuentaDestinoId`. The
    // label sent with it is the holder's name, where a member's own account sends its
    // `descripcion`.
    const deSocio: ProductoDeSocio = {
      prdProductoId: 801,
      descripcion: 'TIVRA AGIL',
      numeroProducto: '0088 ',
      tipoLinea: 'DV',
      nombreCompleto: 'Luis Mora',
      ...otro,
    };

    // The transfer bodies contain the current time, so the clock must stand still for them to be
    // comparable. Months count from 0, hence 2 is March and the result is '05/03/2024 09:07:03'.
    // The single digits also prove the zero padding. Only `Date` is faked; timers keep running, so
    // asynchronous code is not held up.
    beforeEach(() => vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 2, 5, 9, 7, 3) }));
    // Gives the real clock back, so the fixed date doesn't leak into later tests.
    afterEach(() => vi.useRealTimers());

    // The three kinds of destination differ in more than their code. Rows 8009 and 8010 expect the
    // holder's name and the origin 'TRANSFERENCIA', row 8007 the origin 'OPERACION' and no name.
    // Only 8009 carries a bank and a type of account. For 8010 the service itself must supply 'E'
    // and 'Entidad', since `deSocio` has neither. Amounts stay text: '1500000.50' keeps its last
    // zero, which a number would lose.
    comprobarEnvios(TransferenciaService, [
      [
        '8007 B',
        (transferencias) =>
          transferencias.guardarTransferencia(socia, { origen, destino: propia, monto: '20000' }),
        {
          usuario: socia,
          objetoVO: {
            ...idsSocia,
            cuentaDestinoId: 502,
            cuentaDestinoIdR: 'TIVRA MAS',
            cuentaOrigenId: 501,
            cuentaOrigenIdR: 'TIVRA AGIL',
            fechaTransferencia: '05/03/2024 09:07:03',
            fechaTransferenciaDate: '05/03/2024',
            identificacion: '52123456',
            identificacionDest: '52123457',
            isactive: 'Y',
            montoTransferir: '20000',
            productoDest: '0077 ',
            productoOrigen: '0042 ',
            tipo: 'P',
            tipoIdentificacion: 1,
            tipoIdentificacionDest: 2,
            tipoProductoDest: 'AP',
            tipoProductoOrigen: 'DV',
            tipoR: 'Propio',
            origenOperacion: 'OPERACION',
          },
        },
      ],
      [
        '8009 B',
        (transferencias) =>
          transferencias.guardarTransferenciaEntidades(socia, {
            origen,
            destino: inscrita,
            monto: '1500000.50',
          }),
        {
          usuario: socia,
          objetoVO: {
            ...idsSocia,
            bancoIdDest: 7,
            cuentaDestinoId: 701,
            cuentaDestinoIdR: 'Arriendo',
            cuentaOrigenId: 501,
            cuentaOrigenIdR: 'TIVRA AGIL',
            fechaTransferencia: '05/03/2024 09:07:03',
            fechaTransferenciaDate: '05/03/2024',
            identificacion: '52123456',
            identificacionDest: '80111222',
            isactive: 'Y',
            montoTransferir: '1500000.50',
            nombreTitularDest: 'Luis Mora',
            productoDest: ' 990011 ',
            productoOrigen: '0042 ',
            tipo: 'O',
            tipoCuentaDest: 'AH',
            tipoIdentificacion: 1,
            tipoIdentificacionDest: '3',
            tipoProductoDest: '',
            tipoProductoOrigen: 'DV',
            tipoR: 'Otra entidad',
            origenOperacion: 'TRANSFERENCIA',
          },
        },
      ],
      [
        '8010 B',
        (transferencias) =>
          transferencias.guardarTransferenciaNoRegistro(socia, {
            origen,
            destino: deSocio,
            monto: '20000',
          }),
        {
          usuario: socia,
          objetoVO: {
            ...idsSocia,
            cuentaDestinoId: 801,
            cuentaDestinoIdR: 'Luis Mora',
            cuentaOrigenId: 501,
            cuentaOrigenIdR: 'TIVRA AGIL',
            fechaTransferencia: '05/03/2024 09:07:03',
            fechaTransferenciaDate: '05/03/2024',
            identificacion: '52123456',
            identificacionDest: '80111222',
            isactive: 'Y',
            montoTransferir: '20000',
            nombreTitularDest: 'Luis Mora',
            productoDest: '0088 ',
            productoOrigen: '0042 ',
            tipo: 'E',
            tipoIdentificacion: 1,
            tipoIdentificacionDest: 3,
            tipoProductoDest: 'DV',
            tipoProductoOrigen: 'DV',
            tipoR: 'Entidad',
            origenOperacion: 'TRANSFERENCIA',
          },
        },
      ],
    ]);
  });
});

describe('IbktrninscuentasService', () => {
  const titular = { ...idsSocia, identificacion: '52123456' };
  // An account in the cooperative, with its three bank fields empty. `guardarCuentaInternaImagen`
  // sets those to undefined, so row 2007 lists none of them, not even as empty text.
  const nueva: CuentaNueva = {
    cuentaOrigenId: '0088 ',
    identificacionDest: '80111222',
    nombreTitular: 'Luis Mora',
    numCuentaDestAlias: 'Luis',
    numeroCuentaDest: '0088 ',
    tipo: 'E',
    tipoR: 'Entidad',
    tipoIdentificacionDest: 3,
    tipoProductoDest: 'DV',
    tipoCuentaDest: '',
    tipoCuentaDestR: '',
    bancoIdDest: '',
  };
  // The opposite case: the bank fields are filled, and `cuentaOrigenId` and `tipoProductoDest` are
  // the ones that row 2008 must not contain.
  const enOtroBanco: CuentaNueva = {
    ...nueva,
    cuentaOrigenId: '',
    tipo: 'O',
    tipoR: 'Otra entidad',
    tipoProductoDest: '',
    tipoCuentaDest: 'AH',
    tipoCuentaDestR: 'Ahorros',
    bancoIdDest: 7,
  };
  /** Enrolled by another user of the same member, from elsewhere. */
  const inscrita = {
    adClientId: 2,
    adOrgId: 3,
    created: 1700000000000,
    createdby: 9,
    envioemail: null,
    cuentaOrigenId: '0088 ',
    estado: 'A',
    estadoR: 'Activada',
    ibktrnInsCuentasId: 701,
    identificacion: '1',
    identificacionDest: '80111222',
    imagenContacto: '4',
    isactive: 'Y',
    nombreTitular: 'Luis Mora',
    numCuentaDestAlias: 'Luis',
    numeroCuentaDest: '0088 ',
    origenOperacion: 'WEB',
    tipo: 'E',
    tipoProductoDest: 'DV',
    tipoIdentificacion: 2,
    tipoIdentificacionDest: 3,
    tipoR: 'Entidad',
  } satisfies CuentaInscrita;

  // Enrolling stamps the user's document, state and origin on the account, but updating and
  // removing must not. Rows 2009 and 2010 therefore expect the stored '1', 2 and 'WEB' of
  // `inscrita` to survive; an update changes just the picture, '4' to '7', and a removal drops
  // `tipoProductoDest`. The service sets absent members to undefined, as with `tipo` in 2003, so
  // these rows rely on undefined counting as missing.
  comprobarEnvios(IbktrninscuentasService, [
    [
      '2001 B',
      (inscritas) => inscritas.listarCuentasInternas(socia),
      { usuario: socia, objetoVO: { ...titular, tipo: 'E', tipoIdentificacion: 1 } },
    ],
    [
      '2002 B',
      (inscritas) => inscritas.listarCuentasExternas(socia),
      { usuario: socia, objetoVO: { ...titular, tipo: 'O', tipoIdentificacion: 1 } },
    ],
    [
      '2003 B',
      (inscritas) => inscritas.listarCuentasIns(socia),
      { usuario: socia, objetoVO: { ...titular, tipoIdentificacion: 1 } },
    ],
    [
      '2007 B',
      (inscritas) => inscritas.guardarCuentaInternaImagen(socia, nueva, '7'),
      {
        usuario: socia,
        objetoVO: {
          ...idsSocia,
          cuentaOrigenId: '0088 ',
          estado: 'A',
          estadoR: 'Activada',
          identificacion: '52123456',
          identificacionDest: '80111222',
          imagenContacto: '7',
          isactive: 'Y',
          nombreTitular: 'Luis Mora',
          numCuentaDestAlias: 'Luis',
          numeroCuentaDest: '0088 ',
          origenOperacion: 'OPERACION',
          tipo: 'E',
          tipoProductoDest: 'DV',
          tipoIdentificacion: 1,
          tipoIdentificacionDest: 3,
          tipoR: 'Entidad',
        },
      },
    ],
    [
      '2008 B',
      (inscritas) => inscritas.guardarCuentaExternaImagen(socia, enOtroBanco, '7'),
      {
        usuario: socia,
        objetoVO: {
          ...idsSocia,
          bancoIdDest: 7,
          estado: 'A',
          estadoR: 'Activada',
          identificacion: '52123456',
          identificacionDest: '80111222',
          imagenContacto: '7',
          isactive: 'Y',
          nombreTitular: 'Luis Mora',
          numCuentaDestAlias: 'Luis',
          numeroCuentaDest: '0088 ',
          origenOperacion: 'OPERACION',
          tipo: 'O',
          tipoCuentaDest: 'AH',
          tipoCuentaDestR: 'Ahorros',
          tipoIdentificacion: 1,
          tipoIdentificacionDest: 3,
          tipoR: 'Otra entidad',
        },
      },
    ],
    [
      '2009 B',
      (inscritas) => inscritas.actualizarCuenta(socia, inscrita, '7'),
      { usuario: socia, objetoVO: { ...inscrita, imagenContacto: '7' } },
    ],
    [
      '2010 B',
      (inscritas) => inscritas.eliminarCuentaInterna(socia, inscrita),
      { usuario: socia, objetoVO: { ...inscrita, tipoProductoDest: undefined } },
    ],
  ]);
});

describe('the lists for an account in another bank', () => {
  comprobarEnvios(AdmbancoService, [
    [
      'admbanco/listar-service U',
      (bancos) => bancos.listarEntidades(socia),
      { usuario: socia, objetoVO: idsSocia },
    ],
  ]);
  // The list number must stay the text '800608'; sent as a number it would no longer match.
  comprobarEnvios(AdreflistService, [
    [
      'adreflist/listar-service U',
      (listas) => listas.listarTipoC(socia),
      { usuario: socia, objetoVO: { ...idsSocia, adReferenceId: '800608' } },
    ],
  ]);
});
