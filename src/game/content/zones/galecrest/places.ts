// The ground, plants and light of the places of the Galecrest. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';
import { galecrestLandmarkCircles } from './zone';

const SHELTERED = { density: 1, kinds: ['bushFlowers'] } as const;

// biome-ignore format: a table
export const galecrestPlaces: Place[] = [
  // Wickharbor, and its harbour, where nothing is let grow
  { x: 424, z: 362, radius: 15, ground: 'flagstones', strength: 0.9 },
  { x: 372, z: 361.6, to: { x: 410, z: 360.4 }, radius: 2.6, edge: 1.3, ground: 'creamGravel', strength: 0.7 },
  { x: 405, z: 367.5, to: { x: 407, z: 361 }, radius: 1.3, edge: 0.8, ground: 'creamGravel', strength: 0.7 },
  { x: 390, z: 369, to: { x: 391, z: 362 }, radius: 1.6, edge: 0.9, ground: 'creamGravel', strength: 0.7 },
  { x: 455, z: 358, to: { x: 482, z: 338 }, radius: 16, ground: 'shingle', strength: 0.85, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Windway
  { x: 200, z: 438, to: { x: 240, z: 412 }, radius: 20, ground: 'heather', strength: 0.7, trees: NO_TREES },
  // the Howling Downs
  { x: 280, z: 325, radius: 60, ground: 'heather', strength: 0.55, grassHeight: 1.4, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: 288, z: 328, radius: 8, ground: 'chalk' },
  // the Old Beacon
  { x: 498, z: 304, radius: 16, ground: 'chalk', strength: 0.8, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Shear
  { x: 464, z: 512, to: { x: 466, z: 552 }, radius: 13, ground: 'chalk', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Wreckfields
  { x: 332, z: 648, radius: 32, ground: 'shingle', strength: 0.9, gloom: 0.2, unlit: true, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Mirror Tarn
  { x: 300, z: 560, radius: 20, edge: 3, heights: [-1, 0.7], ground: 'shingle', reeds: 0.2 },
  ...galecrestLandmarkCircles.map((circle) => ({ ...circle, edge: 1, flowers: 5, undergrowth: SHELTERED })),
];
