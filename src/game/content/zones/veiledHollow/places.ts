// The ground, plants and light of the places of the Veiled Hollow. What stands on them is in `scenery.ts`.

import type { Place } from '../place';

export const veiledHollowPlaces: Place[] = [];
