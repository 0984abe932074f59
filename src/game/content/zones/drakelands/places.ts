// The ground, plants and light of the places of the Drakelands. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';
import { wyrmwatchPlaces } from './wyrmwatch';
import { drakelandsLandmarkCircles } from './zone';

const grove = {
  spacing: 6,
  scale: [1.1, 1.6],
  species: [
    { model: 'oak', leaves: 0x6f9440 },
    { model: 'pine', leaves: 0x4f7a45 },
  ],
} as const;

// biome-ignore format: a table
export const drakelandsPlaces: Place[] = [
  ...wyrmwatchPlaces,
  // the Gatewood
  { x: 360, z: 1945, radius: 30, ground: 'needles', strength: 0.6, trees: { ...grove, spacing: 9 } },
  ...drakelandsLandmarkCircles.map((circle) => ({ ...circle, edge: 2, ground: 'moss' as const, trees: grove })),
  // Cinder Dunes
  { x: 332, z: 2112, radius: 30, ground: 'cinders', strength: 0.45, trees: NO_TREES },
  // Trollmoot
  { x: 466, z: 2138, radius: 26, ground: 'redDust', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: 466, z: 2134, radius: 5, ground: 'scorched' },
  // Bloodglass Fields
  { x: 270, z: 2266, radius: 34, ground: 'redDust', strength: 0.8, unlit: true, trees: NO_TREES },
  // Drakemaw Caldera
  { x: 400, z: 2320, radius: 60, unlit: true, trees: NO_TREES },
];
