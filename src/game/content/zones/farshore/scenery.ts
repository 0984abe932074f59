// What each place of the Farshore is known by.

import type { DecorProp } from '../assembly';

export const farshoreScenery: DecorProp[] = [];
