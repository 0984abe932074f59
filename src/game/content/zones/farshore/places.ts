// The ground, plants and light of the places of the Farshore. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';

// biome-ignore format: a table
export const farshorePlaces: Place[] = [
  // Gullhaven
  { x: 305, z: 70, radius: 17, ground: 'shellPath', strength: 0.8 },
  { x: 302.7, z: 70.3, radius: 2, unlit: true },
  // the Landing
  { x: 248, z: 12, radius: 24, ground: 'paleSand', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: 246, z: 6, radius: 22, edge: 3, heights: [-1, 0.8], ground: 'shingle' },
  // the Watch Meadow
  { x: 375, z: -5, radius: 28, ground: 'downland', flowers: 4, grassHeight: 1.2, trees: NO_TREES },
  // the Sundered Cliffs
  { x: 402, z: -72, radius: 34, ground: 'chalk', strength: 0.9, unlit: true, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: 402, z: -78, radius: 9, ground: 'amethystRock', strength: 0.8 },
  // the Riftfields
  { x: 430, z: 48, to: { x: 450, z: 64 }, radius: 28, ground: 'violetMoss', strength: 0.6, gloom: 0.2, unlit: true, undergrowth: NO_UNDERGROWTH,
    trees: { spacing: 18, scale: [0.8, 1.2], species: [{ model: 'dead', bark: 0.7 }] } },
  { x: 400, z: 96, radius: 13, ground: 'violetMoss', strength: 0.5 },
  { x: 462, z: 20, radius: 13, ground: 'violetMoss', strength: 0.5 },
];
