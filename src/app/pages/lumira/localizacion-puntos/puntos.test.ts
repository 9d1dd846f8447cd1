import { puntosCercanos, servicioDePuntos } from './puntos';

describe('the service points', () => {
  it.each<[latitud: number | string, longitud: number | string, dibujado: boolean]>([
    [6.015, -75.015, true],
    [6 + 0.02, -75 - 0.02, true],
    ['5.99', '-74.99', true],
    [6.025, -75, false],
    [6, -74.975, false],
    ['sin dato', -75, false],
  ])('one at %j, %j is drawn around 6, -75: %s', (latitud, longitud, dibujado) => {
    const cercanos = puntosCercanos([{ latitud, longitud, tipo: 'tivra' }], { lat: 6, lng: -75 });
    expect(cercanos).toHaveLength(dibujado ? 1 : 0);
  });

  it.each([
    ['Baloto', 'DAXCPB'],
    ['Tivra', 'DAXCPW'],
    ['Todos', 'DAXCPT'],
    [undefined, 'DAXCPT'],
  ])('those of %s are listed by %s', (sitio, servicio) => {
    expect(servicioDePuntos(sitio)).toBe(servicio);
  });
});
