// What each place of the Amberfall is known by.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { each, prop, strewn, wild } from '../placing';

/** In rows, with an aisle for the road and for the keeper. */
const orchard = [-446, -438, -430, -422, -414, -406].flatMap((x) =>
  [1958, 1966, 1974, 1982, 1990, 1998]
    .filter((z) => z < 1982 || x > -424 || (z === 1982 && x !== -438))
    .filter((z) => z < 1998 || x > -418)
    .map((z) => prop('orchardTree', x, z, 0.3 * (x + z), 1.15)),
);

// biome-ignore format: a table
export const amberfallScenery: DecorProp[] = wild([
  // the Goldmelt
  ...strewn('snowDrift', { x: -336, z: 1836, radius: 9 }, 7, [1.2, 2.4]), ...each('iceCrystals', points([-368, 1850], [-342, 1862], [-372, 1830]), 1.6),
  prop('sledge', -346, 1840, 0.3),

  // the Gilded Orchard
  ...orchard, prop('sapKettle', -427, 1989, 2.4), prop('cart', -416, 2005, 0.9),

  // Harvest Hollow
  ...strewn('wheat', { x: -306, z: 1952, radius: 9 }, 28), ...strewn('pumpkins', { x: -276, z: 1964, radius: 9 }, 14, [1, 1.5]),
  ...each('haystack', points([-282, 1948], [-297, 1943], [-277, 1978])), prop('scarecrow', -285, 1962, -0.6), prop('scarecrow', -300, 1958, 0.4),
  prop('farmhouse', -287, 1940, -0.2), prop('wagon', -294, 1950, 1.2),

  // the Great Mere
  prop('lanternFerry', -352, 2114, 1.2), prop('lanternFerry', -371, 2126, 0.4), prop('lanternFerry', -344, 2140, 2.2), prop('lanternFerry', -388, 2145, 1),
  prop('quay', -360, 2109, 1.57),

  // Cindermaple Rise
  ...strewn('leafDrift', { x: -434, z: 2214, radius: 18 }, 16, [1.4, 2.6]), prop('shrine', -434, 2226, 2.9, 0.8),

  // the Leaning Monolith
  prop('leaningMonolith', -279, 2238, 3), ...each('menhir', points([-289, 2233], [-287, 2245], [-265, 2228])),
]);
