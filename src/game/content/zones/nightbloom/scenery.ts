// What each place of the Nightbloom is known by.

import type { DecorProp } from '../assembly';

export const nightbloomScenery: DecorProp[] = [];
