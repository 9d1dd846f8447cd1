import type { Configuracion } from '@app/commons/config/configuracion';
import type { Datos } from '@app/commons/datos';
import type { DatosEquipo } from '@app/plataforma/equipo';

/** A build in the state "PB" says that it is one for trials. */
export function datosDeLaApp(
  { Version, Estado }: Pick<Configuracion, 'Version' | 'Estado'>,
  { platform }: DatosEquipo,
): Datos {
  const dePruebas = Estado === 'PB';
  return [
    ['Versión:', dePruebas ? `${Version} PB - b1` : Version],
    ['Plataforma:', dePruebas ? `${platform} PB` : platform],
  ];
}

export const datosDelEquipo = (equipo: DatosEquipo): Datos => [
  ['Plataforma:', equipo.platform],
  // By the whole of it the back end recognises a trusted phone.
  ['uuid:', `XXX-${equipo.uuid.slice(-6)}`],
  ['Modelo:', equipo.model],
  ['Marca:', equipo.manufacturer],
  ['Versión OS:', equipo.version],
];
