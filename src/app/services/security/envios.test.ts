import { equipoDelNavegador as equipo } from '@app/plataforma/equipo-navegador';
import { comprobarEnvios, idsApp, idsSocia, socia } from '../envio.testing';
import { AutenticarService } from './autenticar.service';
import { SeguridadService } from './seguridad.service';

describe('AutenticarService', () => {
  const consultada = {
    adClientId: 1000000,
    adOrgId: 15,
    username: '3001234567',
    adUserId: 77,
    defaultAdRoleId: 148,
  };
  const preguntas = { id1: 2, question1: '¿Color?', id2: 5, question2: '¿Ciudad?' };
  const respuestas = { selectRespuesta1: 'Azul', selectRespuesta2: 'Cali' };
  const elegidas = { questionVOList: [{ answer: 'Azul', id: 1, question: '¿Color?' }] };
  const celular = {
    celularUuid: '5e1f0a9c3b7d2468',
    celularModel: 'Velora Navegador',
    celularPlatform: 'Android',
    celularSerial: 'unknown',
  };

  beforeEach(() => vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 0, 31, 19, 5, 9) }));
  afterEach(() => vi.useRealTimers());

  comprobarEnvios(AutenticarService, [
    [
      '601 A',
      (autenticar) => autenticar.consultarFrase(' 3001234567'),
      { t2P4BjzN3ubHjDk: '0', jXTHVRKiYIQsElR: '14', hACVL3B7WbgpFcK: ' 3001234567' },
    ],
    [
      '602 A',
      (autenticar) => autenticar.validacionClave({ objetoVO: consultada }, '0123', '10.0.0.7'),
      {
        t2P4BjzN3ubHjDk: 1000000,
        jXTHVRKiYIQsElR: 15,
        pIUDs2YWC9OZSWh: 'INGRESO',
        oN8vzPOAXf1RiKr: '10.0.0.7',
        pUR3VSqhJ5b7LoT: 'http://banco.test',
        hACVL3B7WbgpFcK: '3001234567',
        rfLZJygAbh4p4zK: '0123',
      },
    ],
    [
      '602 A',
      (autenticar) => autenticar.validacionClave({ objetoVO: consultada }, '0123'),
      {
        t2P4BjzN3ubHjDk: 1000000,
        jXTHVRKiYIQsElR: 15,
        pIUDs2YWC9OZSWh: 'INGRESO',
        pUR3VSqhJ5b7LoT: 'http://banco.test',
        hACVL3B7WbgpFcK: '3001234567',
        rfLZJygAbh4p4zK: '0123',
      },
    ],
    ['604 B', (autenticar) => autenticar.consultarPreguntasUsuario(socia), socia],
    [
      '605 B',
      (autenticar) => autenticar.verificarPreguntasUsuario(socia, preguntas, respuestas),
      {
        t2P4BjzN3ubHjDk: 1000000,
        jXTHVRKiYIQsElR: 15,
        pIUDs2YWC9OZSWh: 'INGRESO',
        wdnX2IwKIhjf3hH: 77,
        oN8vzPOAXf1RiKr: '10.0.0.7',
        ioJxM8jok57B4OJ: {
          adUserId: 77,
          registrarEquipo: 'N',
          id1: 2,
          question1: '¿Color?',
          answer1: 'Azul',
          id2: 5,
          question2: '¿Ciudad?',
          answer2: 'Cali',
        },
      },
    ],
    [
      '606 B',
      (autenticar) => autenticar.cargarRegistroPreguntas(socia),
      { usuario: socia, objetoVO: idsSocia },
    ],
    [
      '607 B',
      (autenticar) => autenticar.guardarRegistroPreguntas(socia, elegidas),
      {
        objetoVO: { questionVOList: [{ answer: 'Azul', id: 1, question: '¿Color?' }] },
        usuario: socia,
      },
    ],
    [
      '609 B',
      (autenticar) => autenticar.validacionDispositivo(socia, equipo),
      {
        usuario: socia,
        objetoVO: { ...idsSocia, adUserId: 77, isactive: 'Y', snRegistrado: 'Y', ...celular },
      },
    ],
    [
      '610 B',
      (autenticar) => autenticar.registroDispositivoNuevo(consultada, equipo),
      {
        objetoVO: {
          adUserId: 77,
          adOrgId: 15,
          isactive: 'Y',
          created: '31/01/2026 19:05:09',
          createdby: '0',
          adClientId: 1000000,
          snRegistrado: 'Y',
          ...celular,
          celularNumero: '3001234567',
          ultimoIngreso: '31/01/2026 19:05:09',
          descripcion: 'PRIMER DISPOSITIVO MOVIL REGISTRADO',
        },
      },
    ],
    [
      '611 B',
      (autenticar) => autenticar.registroDispositivo(socia, equipo, 'N'),
      {
        objetoVO: {
          adUserId: 77,
          userId: 77,
          adOrgId: 15,
          isactive: 'Y',
          created: '31/01/2026 19:05:09',
          createdby: '0',
          adClientId: 1000000,
          snRegistrado: 'N',
          ...celular,
          celularNumero: '3001234567',
          ultimoIngreso: '31/01/2026 19:05:09',
          descripcion: 'REGISTRADO DESDE DISPOSITIVO MOVIL',
        },
        usuario: socia,
      },
    ],
  ]);
});

describe('SeguridadService', () => {
  comprobarEnvios(SeguridadService, [
    [
      '6001 B',
      (seguridad) => seguridad.verificarClaveActual(socia, '0123'),
      { ...idsSocia, username: '3001234567', password: '0123' },
    ],
    [
      '6002 B',
      (seguridad) => seguridad.actualizarClave(socia, '0123', '9876'),
      {
        ...idsSocia,
        confirmNewPassword: '9876',
        identificacion: '52123456',
        newPassword: '9876',
        password: '0123',
        tipoIdentificacion: 1,
        token: 'ficha-de-sesion',
        userId: 77,
        username: '3001234567',
      },
    ],
    [
      '6003 B',
      (seguridad) => seguridad.verificarClave(socia, '0123'),
      { objetoVO: { ...idsApp, password: '0123', username: '3001234567' }, usuario: socia },
    ],
  ]);
});
