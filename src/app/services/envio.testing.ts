import { provideHttpClient, type HttpRequest } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import type { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Usuario } from '@app/models/usuario';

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

/** The two ids in the member's record, and those of the settings. */
export const idsSocia = { adClientId: 1000000, adOrgId: 15 };
export const idsApp = { adClientId: '0', adOrgId: '14' };

/**
 * What a service sends: where to, by which call, and the data, compared as the text that travels,
 * with the order of its members.
 *
 * A central service is named by its code and header letter (`3002 B`), a direct operation by its path
 * and headers: those of a member (`U`), the content type alone (`tipo`) or none of the app's (`-`).
 */
export function comprobarEnvios<Servicio>(
  servicio: Type<Servicio>,
  envios: [destino: string, llamar: (servicio: Servicio) => Observable<unknown>, datos: object][],
): void {
  it.each(envios)('sends to %s what the back end expects', (destino, llamar, datos) => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    Object.assign(TestBed.inject(AppConfig).configuracion, origenes);
    const envio = leerEnvio(enviado(llamar(TestBed.inject(servicio))));
    expect(envio.destino).toBe(destino);
    expect(envio.datos).toBe(JSON.stringify(datos));
  });
}

/** Some of these are alike by default, or like a fixed text: a mix-up would not show. */
const origenes = {
  OrigenOperacion: 'OPERACION',
  OrigenOperacionApps: 'INGRESO',
  OrigenCompra: 'COMPRA',
  OrigenTransferencia: 'TRANSFERENCIA',
  OrigenRecarga: 'RECARGA',
};

function leerEnvio(peticion: HttpRequest<unknown>): { destino: string; datos: string } {
  const { url, headers } = peticion;
  const cuerpo = peticion.serializeBody() as string;
  if (url.endsWith('centralizador/consumir')) {
    const { infoServicioCentralizado, objeto } = JSON.parse(cuerpo) as Record<string, string>;
    const { codigo, header } = JSON.parse(infoServicioCentralizado!) as Record<string, string>;
    return { destino: `${codigo} ${header}`, datos: objeto! };
  }
  const cabeceras = headers.has('Authorization') ? 'U' : headers.has('Content-Type') ? 'tipo' : '-';
  return { destino: `${url.split('/dax/')[1]} ${cabeceras}`, datos: cuerpo };
}
