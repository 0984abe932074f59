// The ground, plants and light of the places of the Wraithwood. What stands on them is in `scenery.ts`.

import type { Place } from '../place';

export const wraithwoodPlaces: Place[] = [];
