import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { ajustes } from '../../../ajustes/ajustes';
import { AppConfig } from '@app/commons/config/app-config';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { UsuarioModel } from '@app/models/usuario.model';
import { enviadoAlCentral, proveedoresDeEnvio, socia } from '../envio.testing';
import { DaxClientService } from './dax-client.service';

describe('DaxClientService', () => {
  let cliente: DaxClientService;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    cliente = TestBed.inject(DaxClientService);
  });

  it('sends a public call without user, and keeps the key string', () => {
    const envio = enviadoAlCentral(cliente.daxService({ b: 1, a: undefined, c: null }, 601, 'A'));
    expect(envio.infoServicioCentralizado).toBe(
      `{"header":"A","codigo":601,"serial":"${ajustes.serialServicio}","adClientId":"0","adOrgId":"14"}`,
    );
    expect(envio.objeto).toBe('{"b":1,"c":null}');
    expect(TestBed.inject(AppConfig).getllaveActiva()).toBe(ajustes.llaveServicio);
  });

  it('sends user name and token of the member given, with the ids of the settings', () => {
    const envio = enviadoAlCentral(cliente.daxService({}, 3002, 'B', socia));
    expect(envio.infoServicioCentralizado).toBe(
      `{"header":"B","codigo":3002,"username":"3001234567","serial":"${ajustes.serialServicio}","token":"ficha-de-sesion","adClientId":"0","adOrgId":"14"}`,
    );
    expect(TestBed.inject(AppConfig).getllaveActiva()).toBeUndefined();
  });

  it('sends nothing that needs a session without one', async () => {
    await expect(firstValueFrom(cliente.daxService({}, 3002, 'B'))).rejects.toMatchObject({
      status: 406,
    });
    TestBed.inject(HttpTestingController).expectNone(() => true);
  });

  it('sends once for all subscribers, at the first, and goes on when one leaves', () => {
    const http = TestBed.inject(HttpTestingController);
    const llamada = cliente.daxService<string>({}, 8007, 'B', socia);
    http.expectNone(() => true);
    const recibidas: string[] = [];
    llamada.subscribe((respuesta) => recibidas.push(respuesta)).unsubscribe();
    llamada.subscribe((respuesta) => recibidas.push(respuesta));
    http.expectOne(() => true).flush('hecho');
    llamada.subscribe((respuesta) => recibidas.push(respuesta));
    expect(recibidas).toEqual(['hecho', 'hecho']);
  });

  it('does not send again after a failure', () => {
    const llamada = cliente.daxService({}, 8007, 'B', socia);
    const fallar = vi.fn();
    llamada.subscribe({ error: fallar });
    const http = TestBed.inject(HttpTestingController);
    http.expectOne(() => true).error(new ProgressEvent('error'));
    llamada.subscribe({ error: fallar });
    http.expectNone(() => true);
    expect(fallar).toHaveBeenCalledTimes(2);
  });

  it('tells nobody what was asked for a member who has signed out since', () => {
    const oyente = { next: vi.fn(), error: vi.fn(), complete: vi.fn() };
    TestBed.inject(UsuarioModel).setObjUsu({ usuario: socia });
    cliente.daxService({}, 3002, 'B', socia).subscribe(oyente);
    TestBed.inject(SesionEnCurso).terminar();
    TestBed.inject(HttpTestingController)
      .expectOne(() => true)
      .flush('de la socia anterior');
    expect(oyente.next).not.toHaveBeenCalled();
    expect(oyente.complete).not.toHaveBeenCalled();
  });
});
