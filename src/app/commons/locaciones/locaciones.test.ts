/*
 * Draws marks on a simulated map and reads the outcome back from the DOM. Each test takes a fresh
 * map from `preparar`, lets `LocacionesProvider` mark on it, taps marks by clicking their
 * elements, and then compares window texts and zoom.
 */
import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import '../../../../simulador/afuera/guion-mapas.js';
import { Mapa } from '@app/plataforma/mapas';
import { LocacionesProvider, type Cajero } from './locaciones';

const cajero = (title: string): Cajero => ({
  latitude: 6.24,
  longitude: -75.58,
  title,
  descripcion: '24 horas',
  direccion: 'Calle 44',
});

/** A map of the simulated maps server. */
function preparar() {
  // The provider injects `HttpClient` as it is created, so it is needed here although no test
  // loads the list.
  TestBed.configureTestingModule({ providers: [provideHttpClient()] });
  const area = document.createElement('div');
  const center = { lat: 6.24, lng: -75.58 };
  return {
    area,
    locaciones: TestBed.inject(LocacionesProvider),
    mapa: new Mapa(area, center, 15),
    // Queried anew at each call, so marks drawn after `preparar` are found too.
    marcadores: () => [...area.querySelectorAll<HTMLElement>('.marcador')],
    ventanas: () => [...area.querySelectorAll('.contenido')].map((una) => una.textContent),
  };
}

describe('places on a map', () => {
  it('stacks cash machines in order, and shows each from near in a window of its own, as text', () => {
    const { area, locaciones, mapa, marcadores, ventanas } = preparar();
    locaciones.crearMarcas([cajero('Centro'), cajero('<i>Estadio</i>')], mapa);
    expect(marcadores().map(({ style }) => style.zIndex)).toEqual(['0', '1']);
    expect(ventanas()).toEqual([]);

    for (const marcador of marcadores()) marcador.click();
    // `textContent` joins heading, description and address without a gap. Were the title parsed as
    // markup, its `<i>` would be missing here.
    expect(ventanas()).toEqual(['Centro24 horasCalle 44', '<i>Estadio</i>24 horasCalle 44']);
    expect(area.dataset['zoom']).toBe('18');
  });

  it('marks what a search finds, and nothing after one that fails', async () => {
    const { locaciones, mapa, marcadores, ventanas } = preparar();
    await locaciones.crearMarcadoresCercanos('Panadería', mapa);
    // `crearMarcadoresCercanos` does not look at the status; it draws nothing because the list of
    // places is empty.
    await locaciones.crearMarcadoresCercanos('', mapa);
    expect(marcadores()).toHaveLength(0);

    await locaciones.crearMarcadoresCercanos('Cajeros', mapa);
    expect(marcadores()).toHaveLength(2);
    marcadores()[0]!.click();
    expect(ventanas()).toEqual(['Cajero del parque']);
  });

  it('marks results that it is handed only under a good status, and keeps the zoom at a tap', async () => {
    const { area, locaciones, mapa, marcadores, ventanas } = preparar();
    const { lugares, estado } = await mapa.buscar('Cajeros', 500);
    // The places are real results, so the status alone keeps them off the map.
    locaciones.callback(lugares, 'ERROR', mapa);
    expect(marcadores()).toHaveLength(0);

    locaciones.callback(lugares, estado, mapa);
    marcadores()[1]!.click();
    expect(ventanas()).toEqual(['Cajero de la avenida']);
    // `callback` attaches a window but no zoom, so the starting 15 stays, where `crearMarcas` goes
    // to 18.
    expect(area.dataset['zoom']).toBe('15');
  });
});
