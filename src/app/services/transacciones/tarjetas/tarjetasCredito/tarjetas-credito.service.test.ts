/*
 * Checks how a change of PIN is encoded and that the log gets the route alone.
 */
import { TestBed } from '@angular/core/testing';
import { Consola } from '@app/commons/consola/consola';
import { enviado, proveedoresDeEnvio, socia } from '../../../envio.testing';
import { TarjetasCreditoService } from './tarjetas-credito.service';

it('sends PINs in Base64, and hands the log neither form of them', () => {
  TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
  const registro = vi.spyOn(TestBed.inject(Consola), 'Debug');
  const servicio = TestBed.inject(TarjetasCreditoService);

  const { body } = enviado(
    servicio.cambiarClaveTarjetaCredito(socia, { tarjetaId: 5 }, { nueva: '9051', actual: '2468' }),
  );

  // '9051' is the bytes 57, 48, 53 and 49, which Base64 writes as 'OTA1MQ=='.
  expect(body).toMatchObject({
    objetoVO: { claveTarjeta: 'OTA1MQ==', claveTarjetaOld: 'MjQ2OA==' },
  });
  // Comparing all the calls, not searching for the PINs, also catches any other member that slips
  // into the log.
  expect(registro.mock.calls).toEqual([
    ['Operacion directa', { ruta: 'tarjetacredito/cambiarClave-service' }],
  ]);
});
