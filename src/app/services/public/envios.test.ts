/*
 * Checks what PublicosService sends for each of its calls, mostly by a table: a row holds the
 * destination, the call and the body expected of it. Three tests after the table cover what a row
 * doesn't state: an HTTP method, an answer in plain text, and a call that outlives the session.
 * The records at the top are shared, so a change to one of them moves the expectations of several
 * rows. The clock is fixed because one of the bodies holds the current time.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { equipoDelNavegador as equipo } from '@app/plataforma/equipo-navegador';
import {
  comprobarEnvios,
  enviado,
  idsApp,
  idsSocia,
  proveedoresDeEnvio,
  socia,
} from '../envio.testing';
import { PublicosService } from './publicos.service';

describe('PublicosService', () => {
  // A registration as the form gives it, used by the full, the plain and the simplified
  // registration. The names of its keys are the form's own, such as `primernombre` and
  // `fecha_expedicion`. The password and the codes are texts: "0123" would lose its zero as a
  // number. The second name is empty, so that the rows show it sent as an empty text and not
  // dropped.
  const registro = {
    identificacionTipo: 1000012,
    identificacion: '52123456',
    telefono: '3001112233',
    correo: 'ana@correo.test',
    primernombre: 'Ana',
    segundonombre: '',
    apellidos: 'Ríos',
    fecha_expedicion: '2010-05-03',
    ciudad_expedicion: '11001',
    genero: 'F',
    clave: '0123',
    resultadosList: { resultado: [{ obligatorio: 'SI', checked: true }] },
  };
  // The customer that the full registration must make of `registro` and the device. One value
  // fills several keys: the mobile number is also the `username` and `celularNumero`, the mail
  // address stands twice, and "Ana" is both `primerNombre` and `firstname`. The issue date turns
  // from "2010-05-03" into "03/05/2010"; since its day and month differ, a swap of the two would
  // show. `ultimoIngreso` is the fixed clock, written with the day first and a 24-hour time.
  const cliente = {
    tipoPersona: '01',
    tipoIdentificacion: 1000012,
    identificacion: '52123456',
    numeroCelular: '3001112233',
    username: '3001112233',
    celularNumero: '3001112233',
    correoElectronico: 'ana@correo.test',
    email: 'ana@correo.test',
    primerNombre: 'Ana',
    segundoNombre: '',
    primerApellido: 'Ríos',
    firstname: 'Ana',
    lastname: 'Ríos',
    fechaExpedicion: '03/05/2010',
    genero: 'F',
    codigoCiudadExpedicion: '11001',
    password: '0123',
    isactive: 'Y',
    created: '03/05/2010',
    snRegistrado: 'Y',
    celularModel: 'Velora Navegador',
    celularPlatform: 'Android',
    celularSerial: 'unknown',
    celularUuid: '5e1f0a9c3b7d2468',
    ultimoIngreso: '31/01/2026 19:05:09',
    descripcion: 'PRIMER DISPOSITIVO MOVIL REGISTRADO',
    origenOperacion: 'APPS',
    esCoreExterno: 'N',
    resultadosList: { resultado: [{ obligatorio: 'SI', checked: true }] },
  };
  // The user named in the body when nobody has signed in, as for the one-time code of a
  // registration. The calls made for a member send `socia` in its place.
  const visitante = { ...idsApp, origenOperacion: 'OPERACION' };
  // The type is the text "1". Most calls that take it send it on as text, but `validarAutTercero`
  // must turn it into the number 1.
  const documento = { tipoIdentificacion: '1', identificacion: '52123456' };

  // Only Date is replaced, so timers and whatever waits on them run as usual. Months count from 0,
  // which makes this 31 January 2026, 19:05:09. It is built from local parts, so a body that
  // writes local time reads the same in any time zone. The month, minute and second have one digit
  // each, which shows whether zeros are put in front.
  beforeEach(() => vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 0, 31, 19, 5, 9) }));
  // Gives the real clock back, so that the fixed one doesn't reach later tests.
  afterEach(() => vi.useRealTimers());

  // Several rows share a destination and differ in the body. Generating a one-time code sends
  // operation 8 as a number, checking it sends "9" as text, and the member's variants add her ids,
  // document and own mobile number. The third-party check has two rows because of the type: "1"
  // becomes 1, while "PEP", which is no number, becomes null. The simplified registration gets the
  // gender and city as chosen options, `{ value: 'F' }` and `{ locode: '11001' }`, and must send
  // the bare codes. Signing out sends the member's record itself, with no `objetoVO` around it.
  comprobarEnvios(PublicosService, [
    [
      'publicocd/lav-service tipo',
      (servicio) => servicio.verificarVersion(equipo),
      {
        objetoVO: {
          ...idsApp,
          isactive: 'Y',
          origenOperacion: 'OPERACION',
          plataforma: 'Android',
          version: '4.0',
          estado: 'PD',
        },
      },
    ],
    [
      'cs-core/op-admcoddesc-service tipo',
      (servicio) => servicio.listarAdmCoddesc(200, 'LISTAR'),
      { objetoVO: { ...idsApp, code: 200 }, tipoOperacion: 'LISTAR', usuario: { userId: '0' } },
    ],
    [
      'publico/lti-service tipo',
      (servicio) => servicio.listarTipoDocumentos_SinLogin(),
      { objetoVO: idsApp },
    ],
    [
      'publico/validar-username-service tipo',
      (servicio) => servicio.validarUsername('3001112233'),
      { objetoVO: { adOrgId: '14', username: '3001112233' } },
    ],
    [
      'cli-sedpe/op-sedpe-pservice tipo',
      (servicio) => servicio.registroGenerarOTP('3001112233'),
      {
        esCoreExterno: 'N',
        tipoOperacion: 8,
        sedpeGenerarOTPDTO: {
          userId: '',
          ...idsApp,
          tipoIdentif: '',
          identificacion: '',
          numeroProducto: '',
          numeroCelular: '3001112233',
          tipoTransaccion: 'LG',
          canalServicio: 'OPERACION',
        },
        usuario: visitante,
      },
    ],
    [
      'cli-sedpe/op-sedpe-pservice tipo',
      (servicio) => servicio.validarOTP('3001112233', '01234'),
      {
        tipoOperacion: '9',
        sedpeGenerarOTPDTO: {
          ...idsApp,
          numeroCelular: '3001112233',
          tipoTransaccion: 'LG',
          canalServicio: 'OPERACION',
          codigoOtp: '01234',
        },
        usuario: visitante,
      },
    ],
    [
      'cli-sedpe/op-sedpe-pservice tipo',
      (servicio) => servicio.validarOTPLembo(socia, '01234'),
      {
        tipoOperacion: '9',
        sedpeGenerarOTPDTO: {
          userId: 77,
          ...idsSocia,
          tipoIdentif: 1,
          identificacion: '52123456',
          numeroCelular: '3007654321',
          tipoTransaccion: 'TR',
          canalServicio: 'OPERACION',
          codigoOtp: '01234',
        },
        usuario: socia,
      },
    ],
    [
      'cli-sedpe/op-sedpe-pservice tipo',
      (servicio) =>
        servicio.registroGenerarOTPLembo(socia, { numeroProducto: '4010', montoTrn: 20000 }),
      {
        tipoOperacion: 8,
        sedpeGenerarOTPDTO: {
          userId: 77,
          ...idsSocia,
          tipoIdentif: 1,
          identificacion: '52123456',
          numeroProducto: '4010',
          numeroCelular: '3007654321',
          tipoTransaccion: 'TR',
          canalServicio: 'OPERACION',
          montoTrn: 20000,
        },
        usuario: socia,
      },
    ],
    [
      'publico/cid-service tipo',
      (servicio) => servicio.consultarDocumento(documento),
      {
        objetoVO: {
          ...idsApp,
          origenOperacion: 'OPERACION',
          identificationType: '1',
          identification: '52123456',
        },
      },
    ],
    [
      'auttercero/buscar-tipoDocumentoFecha tipo',
      (servicio) => servicio.validarAutTercero(documento, '2010-05-03'),
      {
        ...idsApp,
        tipoIdentificacion: 1,
        numeroDocumento: '52123456',
        fechaExpedicion: '2010-05-03',
      },
    ],
    [
      'auttercero/buscar-tipoDocumentoFecha tipo',
      (servicio) =>
        servicio.validarAutTercero({ ...documento, tipoIdentificacion: 'PEP' }, '2010-05-03'),
      {
        ...idsApp,
        tipoIdentificacion: null,
        numeroDocumento: '52123456',
        fechaExpedicion: '2010-05-03',
      },
    ],
    [
      '4011 W',
      (servicio) => servicio.registroCompletoUsuarioSedpe(registro, equipo),
      { tipoOperacion: 1, objetoVO: { ...idsApp, ...cliente } },
    ],
    [
      'publico/reg-usu-sedpe-service tipo',
      (servicio) => servicio.registrarCliente(registro),
      {
        objetoVO: {
          ...idsApp,
          firstname: 'Ana',
          lastname: 'Ríos',
          identificationType: 1000012,
          identification: '52123456',
          email: 'ana@correo.test',
          username: '3001112233',
          password: '0123',
          origenOperacion: 'APPS',
        },
      },
    ],
    [
      'cli-sedpe/cs-sedpe-service tipo',
      (servicio) =>
        servicio.registrarSimplificado({
          ...registro,
          segundoapellido: 'Cardona',
          genero: { value: 'F' },
          ciudad_expedicion: { locode: '11001' },
        }),
      {
        tipoOperacion: 1,
        adUserSedpeVO: {
          ...idsApp,
          tipoPersona: '01',
          tipoIdentificacion: 1000012,
          identificacion: '52123456',
          primerNombre: 'Ana',
          segundoNombre: '',
          primerApellido: 'Ríos',
          segundoApellido: 'Cardona',
          fechaExpedicion: '03/05/2010',
          genero: 'F',
          codigoCiudadExpedicion: '11001',
          correoElectronico: 'ana@correo.test',
          numeroCelular: '3001112233',
        },
      },
    ],
    [
      'transunion/validar-identificacion-pservice tipo',
      (servicio) => servicio.consultaCIFIN(documento),
      {
        objetoVO: {
          ...idsApp,
          tipoIdentificacion: '1',
          numeroIdentificacion: '52123456',
          codigoInformacion: '153',
          motivoConsulta: '22',
        },
      },
    ],
    [
      'publico/osc-un-service tipo',
      (servicio) => servicio.recuperarClave('3001112233'),
      { ...idsApp, username: '3001112233', origen: 'ruvik' },
    ],
    ['segu/cs U', (servicio) => servicio.cerrarSesion({ usuario: socia }), socia],
    [
      '4021 B',
      (servicio) => servicio.validacionRegistraduriaCifin(socia, documento),
      {
        objetoVO: { ...idsApp, numeroIdentificacion: '52123456', tipoIdentificacion: '1' },
        usuario: socia,
      },
    ],
    [
      'amlrisk/consultar-listas-pservice/ -',
      (servicio) =>
        servicio.validarRegistroOFAC({ nombreCompleto: 'Luis Mora', identificacion: '80111222' }),
      {
        token: '0123456789abcdef0123456789abcdef01234567',
        people: [{ name: 'Luis Mora', doc_id: '80111222' }],
      },
    ],
  ]);

  // The same call has a row in the table for its destination and body; here the HTTP method is
  // what counts.
  it('makes a user alone by PUT', () => {
    // Each of these tests gives the providers anew, since TestBed is reset between tests.
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    expect(enviado(TestBed.inject(PublicosService).registrarCliente(registro)).method).toBe('PUT');
  });

  // The subscriber must get the very text that came, with no answer record around it.
  it('gives the plain text with which recovery answers', () => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    const recibir = vi.fn();
    // The subscription comes first: HttpClient sends nothing until somebody subscribes, and
    // `expectOne` looks for the request at once.
    TestBed.inject(PublicosService).recuperarClave('3001112233').subscribe(recibir);
    // The condition accepts any request, so this also fails if the call sends none or more than
    // one.
    TestBed.inject(HttpTestingController)
      .expectOne(() => true)
      .flush('Revisa tu correo.');
    expect(recibir).toHaveBeenCalledWith('Revisa tu correo.');
  });

  // The order of the steps is the point: the call starts, the session ends, and the answer comes
  // only then.
  it('tells the end of the sign-out call, which comes after the sign-out', () => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    // The answer is null, so the test watches for the completion and not for a value.
    const terminar = vi.fn();
    TestBed.inject(PublicosService)
      .cerrarSesion({ usuario: socia })
      .subscribe({ complete: terminar });
    // Ends the session while the request is still open.
    TestBed.inject(SesionEnCurso).terminar();
    // Flushing a cancelled request throws, so a call that the end of the session had cut off would
    // fail here, even if its stream had completed.
    TestBed.inject(HttpTestingController)
      .expectOne(() => true)
      .flush(null);
    expect(terminar).toHaveBeenCalled();
  });
});
