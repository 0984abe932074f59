// The ground, plants and light of the places of the Evergarden. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';

const MOWN = { ground: 'mownStripe', edge: 0.6, radius: 2.2 } as const;

/** The mower's tracks, to either side of the Parterre Walk. */
const stripes: Place[] = [-25, -17, -9, 9, 17, 25].map((aside) => ({
  ...MOWN,
  x: 360 + aside,
  z: 888,
  to: { x: 360 + aside, z: 930 },
}));

/** From each door of Hedgewick to the nearest road, which is as far as one may leave it. */
const doorPaths = (
  [
    [347.5, 806.8, 338, 805],
    [340.2, 828.4, 336.5, 830.4],
    [321.4, 825.9, 326, 819],
    [328, 833, 331.5, 826],
    [336.6, 794, 338.2, 797],
    [310, 840.5, 304.5, 837],
    [295.5, 821.3, 303, 809],
    [307.5, 788, 316, 789],
    [316, 789, 327, 799],
  ] as const
).map(([x, z, toX, toZ]): Place => ({ x, z, to: { x: toX, z: toZ }, radius: 1.5, edge: 0.5, ground: 'creamGravel' }));

// biome-ignore format: a table
export const evergardenPlaces: Place[] = [
  // Hedgewick
  { x: 324, z: 812, radius: 15, ground: 'creamGravel' },
  ...doorPaths,
  // the Garden Gate
  { x: 394, z: 730, radius: 12, ground: 'creamGravel', strength: 0.9 },
  // the Parterre Walk
  { x: 360, z: 875, to: { x: 360, z: 925 }, radius: 32, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  ...stripes,
  { x: 360, z: 875, radius: 9, edge: 1, ground: 'creamGravel' },
  // the Petal Pond
  { x: 440, z: 850, radius: 26, flowers: 5, trees: { spacing: 11, scale: [0.9, 1.2], species: [{ model: 'oak', leaves: 0xf2a8c8 }] } },
  // the Old Mill
  { x: 504, z: 754, radius: 30, ground: 'goldGrass', strength: 0.7, grassHeight: 1.6, trees: NO_TREES },
  // the North Watch
  { x: 411, z: 1113, radius: 11, ground: 'trodden', strength: 0.8 },
  // the Lily Basin
  { x: 340, z: 1170, radius: 26, flowers: 4, trees: NO_TREES },
  { x: 340, z: 1170, radius: 19, edge: 1, heights: [-1, 1.2], ground: 'creamGravel' },
];
