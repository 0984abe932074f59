// The ground, plants and light of the places of the Frostveil Reach. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';
import { icemantlePlaces } from './icemantle';

const firs = { spacing: 8, scale: [1.1, 1.7], species: [{ model: 'pine', leaves: 0xb9d3cf }] } as const;

// biome-ignore format: a table
export const frostveilPlaces: Place[] = [
  ...icemantlePlaces,
  // the Snowline
  { x: -6, z: 1484, radius: 24, ground: 'needles', strength: 0.5, trees: firs },
  { x: -11, z: 1500, radius: 9, ground: 'packedSnow', trees: NO_TREES },
  // Glacier Tarn
  { x: 58, z: 1642, radius: 32, heights: [-2, 4], ground: 'glacier', trees: NO_TREES },
  // the Aurora Steps
  { x: 30, z: 1742, radius: 26, ground: 'blueSnow', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Shiverfen
  { x: -90, z: 1758, radius: 32, ground: 'sedge', strength: 0.4, gloom: 0.15, trees: { spacing: 14, scale: [0.9, 1.3], species: [{ model: 'dead' }] } },
  // the Howling Terraces
  { x: 100, z: 1812, radius: 32, ground: 'scree', strength: 0.4, unlit: true, trees: NO_TREES },
];
