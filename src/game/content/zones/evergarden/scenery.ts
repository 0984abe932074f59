// What each place of the Evergarden is known by.

import type { DecorProp } from '../assembly';

export const evergardenScenery: DecorProp[] = [];
