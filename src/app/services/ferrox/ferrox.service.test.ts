import { TestBed } from '@angular/core/testing';
import type { Observable } from 'rxjs';
import { enviado, proveedoresDeEnvio } from '../envio.testing';
import { FerroxService } from './ferrox.service';

const transacciones = '/procesarTransaccion/procesar';
const medio = { codMedioPago: 'KEMA', codCanal: 'APP' };

beforeEach(() => TestBed.configureTestingModule({ providers: proveedoresDeEnvio }));

it.each<[string, (ferrox: FerroxService) => Observable<unknown>, string, object]>([
  [
    'a sign-in',
    (ferrox) => ferrox.autenticar(),
    '/seguridad/autenticarCognito',
    { username: 'sorel', password: 'simulada1', codEntidad: 'VELORA' },
  ],
  [
    'a new user',
    (ferrox) => ferrox.crearUsuario({ tipoIdentificacion: 'C', username: '3' }),
    '/seguridad/registrarUsuario',
    { tipoIdentificacion: 'CC', username: '3' },
  ],
  [
    'the entities of a company',
    (ferrox) => ferrox.consultaEntidades({ tipoIdentificacion: 3 }, {}),
    transacciones,
    { tipoIdentificacion: 'NIT', codTransaccion: 'ENAS', codEntidad: 'VELORA' },
  ],
  [
    'products, with a kind of document that is not ours',
    (ferrox) => ferrox.consultaProductos({ tipoIdentificacion: 'C', codEntidad: 'OTRA' }, {}),
    transacciones,
    { tipoIdentificacion: 'C', codEntidad: 'OTRA', codTransaccion: 'CPVD' },
  ],
  [
    'a quote',
    (ferrox) => ferrox.cotizarRetiro({ codEntidad: 'OTRA' }, {}),
    transacciones,
    { codEntidad: 'OTRA', codTransaccion: 'RETI', ...medio, cotizar: true },
  ],
  [
    'a debit',
    (ferrox) => ferrox.retiroDeposito({ monto: '5' }, {}),
    transacciones,
    { monto: '5', codTransaccion: 'RETI', codEntidad: 'VELORA', ...medio },
  ],
  [
    'a new wallet, always at our own entity',
    (ferrox) => ferrox.registrarBilletera({ tipoIdentificacion: 'C', codEntidad: 'OTRA' }, {}),
    transacciones,
    { tipoIdentificacion: 'CC', codEntidad: 'VELORA', codTransaccion: 'RBIL' },
  ],
])('asks for %s as the authorizer expects', (_, llamar, ruta, cuerpo) => {
  const peticion = enviado(llamar(TestBed.inject(FerroxService)));
  expect(peticion.url).toBe(`http://afuera.test/autorizador${ruta}`);
  expect(peticion.serializeBody()).toBe(JSON.stringify(cuerpo));
});

it.each([
  [{ usuario: { token: 'ficha' } }, 'ficha'],
  [{}, null],
])('after the sign-in %j sends the authority %s', (ingreso, autoridad) => {
  const ferrox = TestBed.inject(FerroxService);
  const { headers } = enviado(ferrox.retiroDeposito({}, ferrox.definirHeader(ingreso)));
  expect(headers.get('Authorization')).toBe(autoridad);
});
