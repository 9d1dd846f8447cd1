/*
 * Pins the requests of four services, one table for each. A row holds where the request goes, a
 * call on the service and the body that the call has to give. The first item is either an
 * operation number with its letter, as daxService takes them, or a path. The tables share the
 * member socia and her ids, so a change to either reaches all four. A field renamed in a service,
 * or sent as another type, must change here too.
 */
import { comprobarEnvios, idsApp, idsSocia, socia } from '../envio.testing';
import { AdidentificationtypeService } from './adidentificationtype.service';
import { GirosService } from './giros.service';
import { ProductoService } from './producto.service';
import { UserService } from './user.service';

describe('AdidentificationtypeService', () => {
  // Operation 502 is the odd one: it takes no member, so its body has no usuario, its ids are
  // fixed in the service and its letter is A. In the last two rows the id keeps the type it came
  // with: '3' stays text and 7 stays a number.
  comprobarEnvios(AdidentificationtypeService, [
    [
      '501 B',
      (listas) => listas.listarTipoOperadores(socia),
      { usuario: socia, objetoVO: { ...idsSocia, adReferenceId: '800730' } },
    ],
    [
      '502 A',
      (listas) => listas.listarTipoDocumentos_SinLogin(),
      { objetoVO: { adClientId: 0, adOrgId: 20 } },
    ],
    [
      '503 B',
      (listas) => listas.listarTipoDocumentos(socia),
      { usuario: socia, objetoVO: idsSocia },
    ],
    [
      '504 B',
      (listas) => listas.listarTipoDocumentosEdicion(socia, '3'),
      { usuario: socia, objetoVO: { ...idsSocia, adIdentificationtypeId: '3' } },
    ],
    [
      '505 B',
      (listas) => listas.listarBancoEdicion(socia, 7),
      { usuario: socia, objetoVO: { ...idsSocia, admBancoId: 7 } },
    ],
  ]);
});

describe('UserService', () => {
  // The null member is there on purpose: saving must pass it on as null rather than drop it.
  const cuenta = { adUserId: 77, mobile: '3110000000', otro: null };

  // The first call gets nothing but the member, so the 77 in adUserId has to come from her own
  // user id. Saving sends the account as it stands, without the member's ids around it. The last
  // query renames the document's fields and turns its type into text: 1 goes out as '1'.
  comprobarEnvios(UserService, [
    [
      'aduser/consultar-service U',
      (cuentas) => cuentas.getInformacionUsuario(socia),
      { objetoVO: { ...idsSocia, adUserId: 77 }, usuario: socia },
    ],
    [
      'aduser/actualizar-service U',
      (cuentas) => cuentas.guardarUsuario(socia, cuenta),
      { objetoVO: { adUserId: 77, mobile: '3110000000', otro: null }, usuario: socia },
    ],
    [
      'aduser/consultar-nu-service U',
      (cuentas) =>
        cuentas.consultarDatosUsuario({ tipoIdentificacion: 1, identificacion: '80111222' }, socia),
      {
        objetoVO: { ...idsSocia, identificationType: '1', identification: '80111222' },
        usuario: socia,
      },
    ],
  ]);
});

describe('ProductoService', () => {
  // Both ends carry a time, so the range takes in the whole of the last day. The service passes
  // the two texts on unchanged.
  const fechas = { fechaInicial: '01/01/2026 00:00:00', fechaFinal: '31/01/2026 23:59:59' };
  // The document of socia herself. The calls below never receive it, so the service must read it
  // from the member.
  const documento = { identificacion: '52123456', tipoIdentificacion: 1 };

  // Without a third argument listarTipoProductos sends esComercio as 'N'. The account number '0042
  // ' keeps its leading zeros and its trailing space, which a conversion to a number or a trim
  // would lose. Copying a merchant's products goes under idsApp, not under the ids of the member
  // who is passed in.
  comprobarEnvios(ProductoService, [
    [
      '3002 B',
      (productos) => productos.listarTipoProductos(socia, ''),
      { usuario: socia, objetoVO: { ...idsSocia, ...documento, tipoLinea: ' ', esComercio: 'N' } },
    ],
    [
      '3002 B',
      (productos) => productos.listarTipoProductos(socia, 'DV', 'Y'),
      { usuario: socia, objetoVO: { ...idsSocia, ...documento, tipoLinea: 'DV', esComercio: 'Y' } },
    ],
    [
      '3003 B',
      (productos) =>
        productos.productoDetalle(socia, { numeroProducto: '0042 ', tipoLinea: 'DV' }, fechas),
      {
        usuario: socia,
        objetoVO: {
          ...idsSocia,
          identificacion: '52123456',
          numeroProducto: '0042 ',
          tipoIdentificacion: 1,
          tipoLineaProducto: 'DV',
          fechaFinal: '31/01/2026 23:59:59',
          fechaInicial: '01/01/2026 00:00:00',
        },
      },
    ],
    [
      'producto/consultar-service U',
      (productos) => productos.consultarProducto(socia, '3001112233'),
      { usuario: socia, objetoVO: { ...idsSocia, numeroProducto: '3001112233' } },
    ],
    [
      'producto/copiarProductosCoreAlAutorizador U',
      (productos) => productos.copiarProductosComercio({ usuario: socia }),
      { usuario: socia, objetoVO: { ...idsApp, esComercio: 'Y' } },
    ],
  ]);
});

describe('GirosService', () => {
  // It has no nombre2, so ordenarGiro sets segundoNombre to undefined. JSON leaves such a key out,
  // and the expected order leaves it out too.
  const ordenante = {
    id_documento_ordenante: '1',
    numero_documento_ordenante: '80111222',
    fecha_expedicion_ordenante: '2010-05-03',
    nombre1: 'Luis',
    apellido1: 'Mora',
    apellido2: 'Paz',
    numero_celular_ordenante: '3110000000',
  };
  const beneficiario = {
    numero_documento_beneficiario: '41999888',
    primer_nombre_beneficiario: 'Rosa',
    primer_apellido_beneficiario: 'Gil',
  };
  // The total is the sum of the other amounts: 150000.50 + 4500 + 855 = 155355.5. The service only
  // copies the figures, so valor_giro stays text while the others stay numbers.
  const cotizacion = {
    codigo_comision: 12,
    valor_giro: '150000.50',
    valor_comision: 4500,
    valor_IVA: 855,
    valor_total: 155355.5,
  };
  // Differs from socia in both number and type, so a quote that took the agent for the payer would
  // fail.
  const socio = { tipoIdentificacion: 2, identificacion: '80111222' };

  // The envelope that the private method cotizar puts around every quote. The user id and the ids
  // are those of whoever is logged in, even when the operation names another payer. The operation
  // is spread last, as in the service, so its fields would win over equal names.
  const cotizada = (operacion: object) => ({
    tipoOperacion: 5,
    sedpeComisionesDTO: { userId: 77, ...idsSocia, ...operacion },
    usuario: socia,
  });
  // The names are the sender's, and the beneficiary appears by document alone, always with type
  // '1'. The issue date is turned round from year-month-day to day/month/year, so 05-03 ends up as
  // 03/05.
  const orden = {
    canalServicio: 'OPERACION',
    codigoComision: 12,
    fechaExpedicion: '03/05/2010',
    identificacionBene: '41999888',
    identificacionCorresp: '52123456',
    identificacionOrde: '80111222',
    montoComision: 4500,
    montoGiro: '150000.50',
    montoIva: 855,
    montoTotalGiro: 155355.5,
    primerApellido: 'Mora',
    primerNombre: 'Luis',
    segundoApellido: 'Paz',
    tipoIdentifBene: '1',
    tipoIdentifCorresp: 1,
    tipoIdentifOrdenane: '1',
    numeroCelularOrde: '3110000000',
    userId: 77,
  };
  // The history record, unlike the order, names the beneficiary and has no userId. Its codigoGiro
  // is the codigoOtp of the placed order, so guardarGiro can run only after ordenarGiro has
  // answered.
  const registro = {
    estado: 'C',
    tipoDocumentoOrdenante: '1',
    documentoOrdenante: '80111222',
    tipoDocumentoBeneficiario: '',
    documentoBeneficiario: '41999888',
    numeroCelularOrdenante: '3110000000',
    numeroCelularBeneficiario: '',
    valorGiro: '150000.50',
    codigoGiro: '48151',
    primerNombreBeneficiario: 'Rosa',
    primerApellidoBeneficiario: 'Gil',
  };

  // Operation 1006 serves both consultar_ComisionCliente and consultar_TarfiaACliente;
  // tipoTransaccion and the payer tell them apart. Only the quote for a money order, 1003, names
  // the agent in the Corresp fields; the others name a payer in the Orde fields. Where no account
  // is given, numeroProducto is undefined and the expected body omits it. Paying out uses
  // sedpeGiroDTO as ordering does, but there primerNombre is the beneficiary's, and the issue date
  // goes out as it came, without the turn that ordenarGiro gives it.
  comprobarEnvios(GirosService, [
    [
      '1001 B',
      (giros) => giros.consultar_OTP({ codigo_OTP: '48151' }, socia),
      {
        tipoOperacion: 9,
        sedpeGenerarOTPDTO: {
          userId: 77,
          ...idsSocia,
          tipoTransaccion: 'GR',
          canalServicio: 'OPERACION',
          codigoOtp: '48151',
        },
        usuario: socia,
      },
    ],
    [
      '1002 B',
      (giros) => giros.consultar_CupoCorresponsal(socia),
      {
        tipoOperacion: 6,
        sedpeCupoCorrespDTO: {
          ...idsSocia,
          isactive: 'Y',
          identificacionCorresp: '52123456',
          tipoIdentifCorresp: 1,
          cupoTotal: 0,
          cupoDisponible: 0,
          cupoUtilizado: 0,
        },
        usuario: socia,
      },
    ],
    [
      '1003 B',
      (giros) => giros.consultar_ComisionCorresponsal('20000', socia),
      cotizada({
        identificacionCorresp: '52123456',
        tipoIdentifCorresp: 1,
        canalServicio: 'OPERACION',
        tipoTransaccion: 'GR',
        montoGiro: '20000',
      }),
    ],
    [
      '1004 B',
      (giros) => giros.consultar_ComisionCorresponsalGenerarCompra({ montoGiro: '20000' }, socia),
      cotizada({
        canalServicio: 'COMPRA',
        identificacionOrde: '52123456',
        tipoIdentifOrdenane: 1,
        tipoTransaccion: 'CM',
        montoGiro: '20000',
        esComercio: 'N',
      }),
    ],
    [
      '1004 B',
      (giros) =>
        giros.consultar_ComisionCorresponsalGenerarCompra(
          { montoGiro: '20000', numeroProducto: '0042 ' },
          socia,
          'Y',
        ),
      cotizada({
        canalServicio: 'COMPRA',
        identificacionOrde: '52123456',
        tipoIdentifOrdenane: 1,
        tipoTransaccion: 'CM',
        montoGiro: '20000',
        esComercio: 'Y',
        numeroProducto: '0042 ',
      }),
    ],
    [
      '1005 B',
      (giros) => giros.consultar_ComisionClienteRecargaCelular('20000', socia),
      cotizada({
        canalServicio: 'RECARGA',
        identificacionOrde: '52123456',
        tipoIdentifOrdenane: 1,
        tipoTransaccion: 'RC',
        montoGiro: '20000',
      }),
    ],
    [
      '1006 B',
      (giros) =>
        giros.consultar_ComisionCliente(
          { tipoTransaccion: 'RT', montoGiro: 20000, numeroProducto: '0042 ' },
          socia,
        ),
      cotizada({
        canalServicio: 'TRANSFERENCIA',
        identificacionOrde: '52123456',
        tipoIdentifOrdenane: 1,
        tipoTransaccion: 'RT',
        montoGiro: 20000,
        numeroProducto: '0042 ',
      }),
    ],
    [
      '1006 B',
      (giros) =>
        giros.consultar_ComisionCliente({ tipoTransaccion: 'TR', montoGiro: '20000.50' }, socia),
      cotizada({
        canalServicio: 'TRANSFERENCIA',
        identificacionOrde: '52123456',
        tipoIdentifOrdenane: 1,
        tipoTransaccion: 'TR',
        montoGiro: '20000.50',
      }),
    ],
    [
      '1006 B',
      (giros) => giros.consultar_TarfiaACliente('20000', socio, socia),
      cotizada({
        canalServicio: 'TRANSFERENCIA',
        identificacionOrde: '80111222',
        tipoIdentifOrdenane: 2,
        tipoTransaccion: 'CN',
        montoGiro: '20000',
      }),
    ],
    [
      '1007 B',
      (giros) => giros.historialGiros(ordenante, socia),
      {
        objetoVO: { ...idsSocia, tipoDocumentoOrdenante: '1', documentoOrdenante: '80111222' },
        usuario: socia,
      },
    ],
    [
      '1008 B',
      (giros) => giros.ordenarGiro(ordenante, beneficiario, cotizacion, socia),
      { tipoOperacion: 2, sedpeGiroDTO: { ...idsSocia, ...orden }, usuario: socia },
    ],
    [
      '1009 B',
      (giros) =>
        giros.guardarGiro(ordenante, beneficiario, cotizacion, socia, { codigoOtp: '48151' }),
      { objetoVO: { ...idsSocia, ...registro }, usuario: socia },
    ],
    [
      '1010 B',
      (giros) =>
        giros.retirarGiro(
          { id_documento: '3', numero_documento: '41999888', fecha_expedicion: '2010-05-03' },
          {
            primerNombre_beneficiario: 'Rosa',
            segundoNombre_beneficiario: 'Inés',
            primerApellido_beneficiario: 'Gil',
            segundoApellido_beneficiario: 'Paz',
            telefono_beneficiario: '3110000000',
            codigo_OTP: '48151',
          },
          socia,
        ),
      {
        tipoOperacion: 3,
        sedpeGiroDTO: {
          userId: 77,
          ...idsSocia,
          tipoIdentifCorresp: 1,
          identificacionCorresp: '52123456',
          tipoIdentifBene: '3',
          identificacionBene: '41999888',
          primerNombre: 'Rosa',
          segundoNombre: 'Inés',
          primerApellido: 'Gil',
          segundoApellido: 'Paz',
          fechaExpedicion: '2010-05-03',
          numeroCelularBene: '3110000000',
          numeroOperacion: '',
          codigoOtp: '48151',
        },
        usuario: socia,
      },
    ],
  ]);
});
