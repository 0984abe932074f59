// What each place of the Amberfall is known by.

import type { DecorProp } from '../assembly';

export const amberfallScenery: DecorProp[] = [];
