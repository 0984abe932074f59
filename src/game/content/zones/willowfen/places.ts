// The ground, plants and light of the places of the Willowfen. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';

const flowering = { density: 0.35, kinds: ['bushFlowers', 'fern', 'fern'] } as const;

// biome-ignore format: a table
export const willowfenPlaces: Place[] = [
  // Bridgemere in its moat
  { x: -360, z: 362, radius: 52, edge: 4, heights: [-1, 0.5], ground: 'duckweed', reeds: 0.35, trees: NO_TREES },
  { x: -360, z: 362, radius: 18, edge: 4, ground: 'mud', strength: 0.9 },
  // the Amberfen Steps
  { x: -380, z: 210, to: { x: -374, z: 250 }, radius: 17, ground: 'goldGrass', strength: 0.75, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Lilymoors
  { x: -444, z: 308, radius: 44, flowers: 3, undergrowth: flowering, trees: NO_TREES },
  // Bogshine Pools
  { x: -286, z: 292, radius: 32, ground: 'tealMoss', strength: 0.7, gloom: 0.2, undergrowth: { density: 0.3, kinds: ['mushroom'] } },
  // Willowweep
  { x: -430, z: 466, radius: 38, ground: 'moss', strength: 0.8, gloom: 0.15, grassHeight: 1.4, trees: NO_TREES },
  // the Drowsy Flats
  { x: -322, z: 496, radius: 42, ground: 'sedge', strength: 0.7, reeds: 0.3, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: -322, z: 496, radius: 9, ground: 'mud', reeds: 0 },
];
