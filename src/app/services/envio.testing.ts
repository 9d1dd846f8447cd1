import { provideHttpClient, type HttpRequest } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import type { Observable } from 'rxjs';
import type { Usuario } from '../models/usuario';

/** A member whose every value can be told apart in a request. */
export const socia: Usuario = {
  adClientId: 1000000,
  adOrgId: 15,
  userId: 77,
  username: '3001234567',
  token: 'ficha-de-sesion',
  tipoIdentificacion: 1,
  identificacion: '52123456',
  nombre: 'Ana María Ríos',
  mobile: '3007654321',
  remoteAddress: '10.0.0.7',
  origenOperacion: 'APPM',
};

export const proveedoresDeEnvio = [provideHttpClient(), provideHttpClientTesting()];

/** Starts a call and gives the request that it sends. */
export function enviado(llamada: Observable<unknown>): HttpRequest<unknown> {
  llamada.subscribe({ error: () => undefined });
  return TestBed.inject(HttpTestingController).expectOne(() => true).request;
}

/** The two parts of a request to the central service, each as the text that travels. */
export function enviadoAlCentral(llamada: Observable<unknown>): {
  infoServicioCentralizado: string;
  objeto: string;
} {
  return enviado(llamada).body as { infoServicioCentralizado: string; objeto: string };
}
