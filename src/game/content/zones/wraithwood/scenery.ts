// What each place of the Wraithwood is known by.

import type { DecorProp } from '../assembly';

export const wraithwoodScenery: DecorProp[] = [];
