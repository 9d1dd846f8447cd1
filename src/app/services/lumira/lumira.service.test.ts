/*
 * Pins down the exact text and signature of the requests to the partner wallet. The first group
 * calls the signing functions directly, with made-up credentials and a fixed moment, and compares
 * them with values computed elsewhere. The second sends through `LumiraService` to Angular's HTTP
 * testing backend and compares the body as text, since a parsed object would hide the order of
 * members and the blanks.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import type { Observable } from 'rxjs';
import { proveedoresDeEnvio } from '../envio.testing';
import { firmar, getSignatureKey } from './firma';
import { LumiraService } from './lumira.service';

describe('the signature', () => {
  const datos = {
    host: 'billetera.test',
    uri: '/lumira',
    region: 'us-east-1',
    accessKey: 'CLAVEDEPRUEBA0000000',
    secretKey: 'secreta/de/prueba/00000000000000000000000',
  };

  // Expected values computed with Python's hmac and hashlib.
  it('covers the bytes of the text, on one UTC date whatever the zone', async () => {
    // 19:30 at five hours behind UTC is 00:30 on the next day, here also in the next month, so a
    // local date would give another scope. The "ñ" takes two bytes in UTF-8, and the milliseconds
    // must disappear.
    const cabeceras = await firmar(
      '{"nombre":"Peña","canal":null}',
      datos,
      new Date('2026-01-31T19:30:00.999-05:00'),
    );
    expect(cabeceras).toEqual({
      'Content-Type': 'application/x-amz-json-1.0',
      'X-Amz-Date': '20260201T003000Z',
      Authorization:
        'AWS4-HMAC-SHA256 Credential=CLAVEDEPRUEBA0000000/20260201/us-east-1/execute-api/aws4_request, ' +
        'SignedHeaders=host;x-amz-date, ' +
        'Signature=cc2a0c19cda038bfa086be0b922ac50bc4af0cc0d1824b62dc60fdff89ded2f3',
    });
  });

  it('derives its key from secret, day, region and service', async () => {
    const llave = await getSignatureKey(datos.secretKey, '20260201', datos.region, 'execute-api');
    expect(Buffer.from(llave).toString('hex')).toBe(
      'ccbbb8dfaeb9968863e415b56641589b0fc7c530eb6aa30427d47248fc91155f',
    );
  });
});

describe('LumiraService', () => {
  let lumira: LumiraService;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    lumira = TestBed.inject(LumiraService);
  });

  // Subscribes, because an `HttpClient` request isn't sent before that, and returns the body.
  // `expectOne` throws while there is no request, so `waitFor` tries again until it has gone out.
  async function texto(llamada: Observable<unknown>): Promise<unknown> {
    llamada.subscribe();
    const http = TestBed.inject(HttpTestingController);
    return vi.waitFor(() => http.expectOne(() => true).request.body as unknown);
  }

  it('looks a customer up with the blank after the comma that the partner knows', async () => {
    // `data` is JSON inside JSON, hence the doubled escapes. The blank stands before
    // "identificador" in the inner text only.
    expect(await texto(lumira.daxConnServiceLumira('Ana "La Mona"', '3001234567'))).toBe(
      '{"codigoApp":"LUMIRA","codigoServicio":"DAXCCL","usuario":"Ana \\"La Mona\\"","tenant":"LUMIRA",' +
        '"data":"{\\"tipo\\":\\"CELULAR\\", \\"identificador\\":\\"(+57)3001234567\\"}"}',
    );
  });

  it('sends null for what no caller knows', async () => {
    // The members must be present as null: JSON would leave them out if they were undefined.
    expect(await texto(lumira.daxConnService('{"a":1}', 'DAXCSA', '3001234567'))).toBe(
      '{"codigoApp":"LUMIRA","codigoServicio":"DAXCSA","canal":"APP","sucursal":null,' +
        '"usuario":"3001234567","tenant":"LUMIRA","tokenConvenio":null,"tokenTransaccional":null,"data":"{\\"a\\":1}"}',
    );
  });
});
