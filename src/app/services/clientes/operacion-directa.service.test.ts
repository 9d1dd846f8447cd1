import { TestBed } from '@angular/core/testing';
import { enviado, proveedoresDeEnvio, socia } from '../envio.testing';
import { OperacionDirecta } from './operacion-directa.service';

describe('OperacionDirecta', () => {
  let directa: OperacionDirecta;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    directa = TestBed.inject(OperacionDirecta);
  });

  it("carries a member's headers as text, with the bare token", () => {
    const { method, url, headers } = enviado(directa.enviar('segu/cs', {}, { usuario: socia }));
    expect([method, url]).toEqual(['POST', 'http://banco.test/bmovilservices/dax/segu/cs']);
    expect(headers.keys().map((nombre) => [nombre, headers.get(nombre)])).toEqual([
      ['Content-Type', 'application/json;charset=utf-8;'],
      ['X-Http-adClientIdStr', '1000000'],
      ['X-Http-adOrgIdStr', '15'],
      ['X-Http-userNameStr', '3001234567'],
      ['Authorization', 'ficha-de-sesion'],
    ]);
  });

  it('carries the content type alone for a public operation', () => {
    const { headers } = enviado(directa.enviar('publico/lti-service', {}));
    expect(headers.keys()).toEqual(['Content-Type']);
  });
});
