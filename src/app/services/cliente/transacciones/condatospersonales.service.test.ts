import { TestBed } from '@angular/core/testing';
import { AppConfig } from '@app/commons/config/app-config';
import { comprobarEnvios, enviado, idsSocia, proveedoresDeEnvio, socia } from '../../envio.testing';
import { CondatospersonalesService } from './condatospersonales.service';

describe('CondatospersonalesService', () => {
  comprobarEnvios(CondatospersonalesService, [
    [
      'condaper/cdp-service U',
      (datos) => datos.consultarDatos(socia),
      { usuario: socia, objetoVO: { ...idsSocia, identificacion: '52123456', userId: 77 } },
    ],
  ]);

  it('asks the server of the personal data', () => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    Object.assign(TestBed.inject(AppConfig).configuracion, {
      UrlDatosPersonales: 'https://datos.test:8443',
    });
    const { url } = enviado(TestBed.inject(CondatospersonalesService).consultarDatos(socia));
    expect(url).toBe('https://datos.test:8443/bmovilservices/dax/condaper/cdp-service');
  });
});
