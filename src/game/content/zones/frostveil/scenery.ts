// What each place of the Frostveil Reach is known by.

import type { DecorProp } from '../assembly';

export const frostveilScenery: DecorProp[] = [];
