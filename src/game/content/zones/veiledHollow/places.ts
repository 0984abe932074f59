// The ground, plants and light of the places of the Veiled Hollow. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';
import { veiledHollowCircles } from './zone';

const blossoming = [0xe8a0d0, 0xc890e0].map((leaves) => ({ model: 'oak' as const, leaves }));
const toadstools = { density: 0.35, kinds: ['mushroom', 'mushroom', 'fern'] } as const;

// biome-ignore format: a table
export const veiledHollowPlaces: Place[] = [
  // Eldergleam
  { x: -40, z: 1026, radius: 19, ground: 'roseGravel', strength: 0.8 },
  // Duskfall Cave and the Overlook
  { x: -134, z: 954, radius: 17, ground: 'amethystRock', strength: 0.8, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: -118, z: 988, radius: 16, flowers: 5, trees: NO_TREES },
  { x: -118, z: 988, radius: 6, ground: 'oldPaving' },
  // Elder Grove, and the groves from there to the basin
  { x: 28, z: 952, radius: 28, gloom: 0.15, undergrowth: toadstools,
    trees: { spacing: 11, scale: [2, 2.8], species: [{ model: 'twisted', leaves: 0x58b0a8 }] } },
  ...veiledHollowCircles.map((circle) => ({ ...circle, trees: { spacing: 9, scale: [1.1, 1.6] as const, species: blossoming } })),
  // Starfall Basin
  { x: 110, z: 985, radius: 40, edge: 4, heights: [-2, 1], ground: 'lilacSand' },
  // the Sunken Court
  { x: 127, z: 1083, radius: 24, ground: 'oldPaving', strength: 0.85, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Crystalline Shallows
  { x: 76, z: 1164, radius: 42, ground: 'lilacSand', strength: 0.9, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Gleaming Deep
  { x: -76, z: 1158, to: { x: -96, z: 1190 }, radius: 32, ground: 'violetMoss', gloom: 0.2, unlit: true, undergrowth: toadstools, trees: NO_TREES },
];
