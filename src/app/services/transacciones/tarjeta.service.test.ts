import { TestBed } from '@angular/core/testing';
import { enviado, proveedoresDeEnvio, socia } from '../envio.testing';
import { TarjetaService } from './tarjeta.service';

it('lifts a block with the member’s ids as numbers, although the sign-in gave texts', () => {
  TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
  const usuario = { ...socia, adClientId: '1', adOrgId: '14', tipoIdentificacion: '2' };
  const bloqueo = { ibktrnBloqueoId: 3, numeroTarjeta: '9170' };
  expect(
    enviado(TestBed.inject(TarjetaService).desbloquearTarjeta(usuario, bloqueo)).body,
  ).toMatchObject({
    objetoVO: { adClientId: 1, adOrgId: 14, tipoIdentificacion: 2 },
  });
});
