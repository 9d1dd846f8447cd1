import type { MaskitoOptions } from '@maskito/core';

/**
 * The mask of a number that is sent as it stands. Members write theirs with points, or paste it with a blank.
 * The letters of a passport belong to it.
 */
export const mascaraNumero: MaskitoOptions = { mask: /^[^.\s]*$/ };
