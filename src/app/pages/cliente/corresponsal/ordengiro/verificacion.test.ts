/*
 * Checks that `leerIdentidad` tells a known person, an unknown one and an unreadable answer apart,
 * for both sources.
 */
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Identidad } from '@app/services/public/publicos.service';
import { leerIdentidad } from './verificacion';

const rosa = { nombreTitular: 'ROSA DÍAZ' };
/**
 * Called without records it gives an empty list, which is not the same as no list: the answer
 * still counts as the registry's.
 */
const registro = (...resultado: Identidad[]) => ({ resultadosList: { resultado } });

describe('an answer about who somebody is', () => {
  it.each<[caso: string, respuesta: Respuesta<Identidad, Identidad>, leida: unknown]>([
    ['the registry knows them', registro(rosa), rosa],
    ['the registry has no name', registro({ nombreTitular: '' }), 'no existe'],
    ['the registry has no record', registro(), 'ilegible'],
    ['the bureau knows them', { mensaje: 'Consulta exitosa', objetoVO: rosa }, rosa],
    ['the bureau does not', { mensaje: 'Titular no existe en Cifin' }, 'no existe'],
    ['the bureau says something else', { mensaje: 'Sin servicio', objetoVO: rosa }, 'ilegible'],
    ['it is a refusal', { ...registro(rosa), resultado: 'ERROR' }, 'ilegible'],
  ])('%s', (_caso, respuesta, leida) => {
    // The 'OK' comes first, so a row with its own `resultado` overrides it, as the refusal does.
    expect(leerIdentidad({ resultado: 'OK', ...respuesta })).toEqual(leida);
  });
});
