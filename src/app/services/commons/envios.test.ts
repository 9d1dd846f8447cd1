import { TestBed } from '@angular/core/testing';
import { Consola } from '@app/commons/consola/consola';
import {
  comprobarEnvios,
  enviado,
  idsApp,
  idsSocia,
  proveedoresDeEnvio,
  socia,
} from '../envio.testing';
import { CodigoOTPService } from './codigo-otp.service';
import { CommonsService } from './commons.service';

describe('CommonsService', () => {
  const texto = { pantalla: '/contactanos', llave: 'CONTACTANOS' };

  comprobarEnvios(CommonsService, [
    [
      'admtextodet/listarAdmTextoDetPublico-service tipo',
      (commons) => commons.ListarAdmTextoDetPublico(texto),
      { objetoVO: { adClienteId: 0, adOrgId: 14, pantalla: '/contactanos', llave: 'CONTACTANOS' } },
    ],
    [
      'admtextodet/listarAdmTextoDetPublico-service tipo',
      (commons) => commons.ListarAdmTextoDetPublico(texto, socia),
      {
        objetoVO: {
          adClienteId: 1000000,
          adOrgId: 15,
          pantalla: '/contactanos',
          llave: 'CONTACTANOS',
        },
      },
    ],
    [
      'publico/getSystemVariable-service tipo',
      (commons) => commons.systemVariable('SN_SOREL_ACTIVE'),
      { objetoVO: { ...idsApp, variable: 'SN_SOREL_ACTIVE' } },
    ],
    [
      'publico/getSystemVariable-service tipo',
      (commons) => commons.systemVariable('OTP_COUNTDOWN_VAL_IDENTIDAD', socia),
      { objetoVO: { ...idsSocia, variable: 'OTP_COUNTDOWN_VAL_IDENTIDAD' } },
    ],
    [
      'util/getSystemVariable-service U',
      (commons) => commons.systemVariableAnunciosActivo(socia),
      { objetoVO: { ...idsSocia, variable: 'SN_ANUNCIOS_ACTIVE' }, usuario: socia },
    ],
    [
      'util/getSystemVariable-service U',
      (commons) => commons.systemVariableMarketplaceActivo(socia),
      { objetoVO: { ...idsSocia, variable: 'SN_MARKETPLACE_ACTIVE' }, usuario: socia },
    ],
    [
      'anuncios/listar-service U',
      (commons) => commons.listAnuncios(socia),
      {
        objetoVO: { titular: { tipoIdentificacionId: 1, identificacion: '52123456' } },
        usuario: socia,
      },
    ],
    [
      'anuncios/bloquear-service U',
      (commons) => commons.boquearAnuncio(socia, { anuncioId: 8, entidadId: 9 }, 'C'),
      { objetoVO: { entidadId: 8, estado: 'C' }, usuario: socia },
    ],
  ]);
});

describe('CodigoOTPService', () => {
  const codigo = {
    destino: '3007654321',
    longitudOTP: 5,
    mensaje: 'Tu código de confirmación es: ',
    canalServicio: 'APPM',
    socioNegocio: '01',
    puntoVenta: '1',
    enviaMail: 'Y',
    enviaSMS: 'Y',
  };
  const aviso = { asunto: 'VELORA punto', mensaje: 'codigo cobro 48151', destino: '3001112233' };

  comprobarEnvios(CodigoOTPService, [
    [
      'publico/enviar-sms-otp-service tipo',
      (codigos) => codigos.generarOTP(socia),
      { usuario: socia, ...idsSocia, ...codigo },
    ],
    [
      'publico/enviar-sms-otp-service tipo',
      (codigos) => codigos.generarOTP(socia, 'SC'),
      { usuario: socia, ...idsSocia, ...codigo, codMotivo: 'SC' },
    ],
    [
      'envios-sms/mensajes-service U',
      (codigos) => codigos.enviarSMS(aviso, socia),
      {
        destino: '3001112233',
        asunto: 'VELORA punto',
        mensaje: 'codigo cobro 48151',
        usuario: socia,
      },
    ],
  ]);

  it('keeps the claim code in a notice out of the log', () => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    const codigos = TestBed.inject(CodigoOTPService);
    TestBed.inject(Consola).validar = true;
    const registrado = vi.spyOn(console, 'debug').mockReturnValue();
    enviado(codigos.enviarSMS(aviso, socia));
    expect(registrado).toHaveBeenCalled();
    expect(JSON.stringify(registrado.mock.calls)).not.toContain('48151');
    registrado.mockRestore();
  });
});
