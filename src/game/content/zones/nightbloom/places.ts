// The ground, plants and light of the places of the Nightbloom. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';

// biome-ignore format: a table
export const nightbloomPlaces: Place[] = [
  // Moonrest
  { x: -370, z: 1420, radius: 14, ground: 'moonPath', strength: 0.4 },
  // the Nightgate
  { x: -390, z: 1290, radius: 26, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: -390, z: 1280, to: { x: -390, z: 1304 }, radius: 5, edge: 2, ground: 'moonPath' },
  { x: -390, z: 1304, to: { x: -348, z: 1314 }, radius: 3.5, edge: 1.5, ground: 'moonPath' },
  // the Moonwell
  { x: -290, z: 1380, radius: 30, edge: 6, heights: [-3, 2], ground: 'lilacSand' },
  { x: -290, z: 1380, radius: 36, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // Gloamfield
  { x: -444, z: 1496, radius: 40, ground: 'violetMoss', strength: 0.6, flowers: 4, unlit: true, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Standing Vigil
  { x: -272, z: 1538, radius: 30, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: -272, z: 1538, radius: 12, edge: 3, ground: 'oldPaving' },
  // the Sleepless Barrow
  { x: -358, z: 1655, radius: 44, ground: 'greyMoss', strength: 0.7, flowers: 0, gloom: 0.15, undergrowth: NO_UNDERGROWTH,
    trees: { spacing: 20, scale: [1, 1.4], species: [{ model: 'dead' }] } },
  { x: -360, z: 1650, radius: 8, ground: 'boneDust' },
];
