/*
 * Sets a credit line, empties the signed-in user and expects the line to be gone with it.
 */
import { TestBed } from '@angular/core/testing';
import { UsuarioModel } from './usuario.model';

it('does not keep a member’s chosen line for whoever signs in next', () => {
  const sesion = TestBed.inject(UsuarioModel);
  sesion.setTrjCreditoDax({ numeroProducto: '60200047719', tipoLinea: 'CP' });
  sesion.vaciarObjUsu();
  expect(sesion.getTrjCreditoDax()).toBeUndefined();
});
