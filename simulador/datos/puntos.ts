/**
 * Places the same five sample shops around each of four cities, so that every city has points at
 * the same offsets from its centre.
 */
export const ciudades = {
  Medellín: { latitude: 6.2442, longitude: -75.5812 },
  Bogotá: { latitude: 4.711, longitude: -74.0721 },
  Cali: { latitude: 3.4516, longitude: -76.532 },
  Barranquilla: { latitude: 10.9639, longitude: -74.7964 },
};

/** By their degrees from a city's centre. */
const locales: [tipo: string, nombre: string, direccion: string, norte: number, este: number][] = [
  ['tivra', 'Tienda La Esquina', 'Calle 44 # 68-12', 0.008, -0.011],
  ['baloto', 'Droguería El Parque', 'Carrera 52 # 48-30', 0.013, 0.009],
  ['tivra', 'Papelería Central', 'Calle 33 # 63-05', -0.012, 0.006],
  ['baloto', 'Supermercado La 70', 'Carrera 70 # 30-41', -0.016, -0.013],
  ['baloto', 'Minimercado Oriente', 'Calle 49 # 28-17', 0.002, 0.034],
];

/**
 * Adds the offsets in degrees, north to latitude and east to longitude. For Medellín, 'Tienda La
 * Esquina' lands at 6.2522, -75.5922; the city's key becomes `ubicacion`.
 */
export const puntosDeServicio = Object.entries(ciudades).flatMap(([ubicacion, centro]) =>
  locales.map(([tipo, descripcion, direccion, norte, este]) => ({
    latitud: centro.latitude + norte,
    longitud: centro.longitude + este,
    tipo,
    descripcion,
    direccion,
    ubicacion,
  })),
);
