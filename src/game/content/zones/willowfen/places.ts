// The ground, plants and light of the places of the Willowfen. What stands on them is in `scenery.ts`.

import type { Place } from '../place';

export const willowfenPlaces: Place[] = [];
