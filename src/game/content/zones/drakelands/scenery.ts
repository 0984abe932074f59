// What each place of the Drakelands is known by.

import type { DecorProp } from '../assembly';

export const drakelandsScenery: DecorProp[] = [];
