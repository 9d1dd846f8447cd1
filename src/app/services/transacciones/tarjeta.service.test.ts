/*
 * Checks the bodies that lift a card's block, and what blocking and lifting leave in the log.
 */
import { TestBed } from '@angular/core/testing';
import { Consola } from '@app/commons/consola/consola';
import { enviado, proveedoresDeEnvio, socia } from '../envio.testing';
import { TarjetaService } from './tarjeta.service';

it('lifts a block with the member’s ids as numbers, although the sign-in gave texts', () => {
  TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
  const usuario = { ...socia, adClientId: '1', adOrgId: '14', tipoIdentificacion: '2' };
  const bloqueo = { ibktrnBloqueoId: 3, numeroTarjeta: '9170' };
  // `toMatchObject` tells 14 from '14', so this fails if a `Number` conversion is dropped.
  expect(
    enviado(TestBed.inject(TarjetaService).desbloquearTarjeta(usuario, bloqueo)).body,
  ).toMatchObject({
    objetoVO: { adClientId: 1, adOrgId: 14, tipoIdentificacion: 2 },
  });
});

it('hands the log no card number', () => {
  TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
  const registro = vi.spyOn(TestBed.inject(Consola), 'Debug');
  const servicio = TestBed.inject(TarjetaService);
  const tarjeta = { ibktrnBloqueoId: 3, numeroTarjeta: '9170010045821301' };
  const robo = { name: 'ROBO', value: '02', description: 'Robo' };

  enviado(servicio.bloquearTarjeta(socia, tarjeta, robo, { estado: 'R', estadoR: 'Definitivo' }));
  enviado(servicio.desbloquearTarjeta(socia, tarjeta));

  // The count comes first because an empty log would pass the next check without proving anything:
  // both calls must have logged something, one entry each, and the whole number must appear in
  // neither.
  expect(registro).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(registro.mock.calls)).not.toContain(tarjeta.numeroTarjeta);
});
