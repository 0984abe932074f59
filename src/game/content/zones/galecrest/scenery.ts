// What each place of the Galecrest is known by.

import type { DecorProp } from '../assembly';

export const galecrestScenery: DecorProp[] = [];
