// What each place of the Willowfen is known by.

import type { DecorProp } from '../assembly';

export const willowfenScenery: DecorProp[] = [];
