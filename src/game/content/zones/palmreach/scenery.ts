// What each place of the Palmreach is known by.

import type { DecorProp } from '../assembly';

export const palmreachScenery: DecorProp[] = [];
