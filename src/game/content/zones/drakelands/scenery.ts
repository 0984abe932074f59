// What each place of the Drakelands is known by, outside Wyrmwatch.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { each, prop, wild } from '../placing';

// biome-ignore format: a table
export const drakelandsScenery: DecorProp[] = wild([
  // the Gatewood
  prop('ruinWall', 366, 1950, 0.4), prop('ruinColumn', 372, 1947), prop('ruinColumnBroken', 382, 1954), prop('fallenTrunk', 357, 1956, 1), prop('fallenStandard', 376, 1964),

  // Cinder Dunes
  prop('drakeSkeleton', 310, 2132, 0.9), prop('wreckedCatapult', 344, 2104, 2), ...each('brokenArms', points([348, 2080], [320, 2096], [292, 2188])),

  // Trollmoot
  prop('cauldron', 466, 2134), ...each('boneTotem', points([456, 2148], [470, 2144], [455, 2132], [482, 2130])), prop('ogreHut', 484, 2146, -2), prop('ogreHut', 468, 2114, -0.2),
  prop('giantRibs', 446, 2158, 1.1), ...each('bones', points([462, 2138], [474, 2126])),

  // Bloodglass Fields
  ...each('bloodglassShards', points([258, 2270], [278, 2260], [262, 2284], [278, 2244], [256, 2242], [274, 2288]), 8),

  // Drakemaw Caldera
  prop('drakeSkeleton', 404, 2284, 0.3, 1.2), ...each('basaltColumns', points([378, 2286], [368, 2262], [408, 2250]), 9),
  ...each('bones', points([396, 2290], [384, 2250], [424, 2272], [446, 2352]), 1.6),
]);
