import type { Coordenadas } from '@app/plataforma/posicion';

/** A place that hands out and takes in cash. Its degrees may come as text. */
export interface PuntoDeServicio {
  latitud: number | string;
  longitud: number | string;
  /** "baloto" or "tivra" */
  tipo: string;
  descripcion?: string;
  direccion?: string;
  ubicacion?: string;
}

/** The partner's service that lists a network's points; for anything else, that of all points. */
export function servicioDePuntos(sitio: string | undefined): string {
  if (sitio === 'Baloto') return 'DAXCPB';
  return sitio === 'Tivra' ? 'DAXCPW' : 'DAXCPT';
}

export const lugarDe = ({ latitud, longitud }: PuntoDeServicio): Coordenadas => ({
  lat: Number(latitud),
  lng: Number(longitud),
});

/** Half the side, in degrees, of the square in which points are drawn. */
const radioProximidad = 0.02;

const estaCerca = (grados: number, centro: number): boolean =>
  grados >= centro - radioProximidad && grados <= centro + radioProximidad;

export const puntosCercanos = (puntos: PuntoDeServicio[], centro: Coordenadas): PuntoDeServicio[] =>
  puntos.filter((punto) => {
    const { lat, lng } = lugarDe(punto);
    return estaCerca(lat, centro.lat) && estaCerca(lng, centro.lng);
  });

export const imagenes = 'assets/img/base_app/Iconos/lumira';

export const imagenDe = ({ tipo }: PuntoDeServicio): string =>
  ['baloto', 'tivra'].includes(tipo) ? `${imagenes}/${tipo}32.png` : 'assets/icon/oficina.png';
