// The ground, plants and light of the places of the Farshore. What stands on them is in `scenery.ts`.

import type { Place } from '../place';

export const farshorePlaces: Place[] = [];
