// The ground, plants and light of the places of the Palmreach. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';

const undergrowth = { density: 0.7, kinds: ['fern', 'fern', 'bush'] } as const;
const tangle = {
  spacing: 7.5,
  scale: [1.5, 2.2],
  species: [
    { model: 'twisted', leaves: 0x3f8f44 },
    { model: 'oak', leaves: 0x2f7f45 },
  ],
} as const;

// biome-ignore format: a table
export const palmreachPlaces: Place[] = [
  // Drifthaven
  { x: -298, z: 822, radius: 28, ground: 'whiteSand', undergrowth: NO_UNDERGROWTH, trees: NO_TREES, unlit: true },
  { x: -324, z: 807, radius: 10, unlit: true },
  { x: -300, z: 818, radius: 9.5, edge: 5, ground: 'sand' },
  { x: -331, z: 803.4, to: { x: -306, z: 816.8 }, radius: 2.6, edge: 1.4, ground: 'shellPath' },
  { x: -299, z: 824, to: { x: -286, z: 837 }, radius: 1.9, edge: 1.4, ground: 'shellPath', strength: 0.8 },
  { x: -300, z: 818, radius: 2.7, edge: 1.2, ground: 'scorched', strength: 0.8 },
  // the Tanglemouth
  { x: -420, z: 745, radius: 24, undergrowth, trees: tangle },
  { x: -417, z: 722, radius: 8, ground: 'trodden', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Palmstrand, and the way that the wreck was strewn along
  { x: -462, z: 858, to: { x: -462, z: 918 }, radius: 34, ground: 'whiteSand', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: -330, z: 842, to: { x: -440, z: 885 }, radius: 16, ground: 'whiteSand', strength: 0.7, trees: NO_TREES },
  // the Emerald Tangle
  { x: -356, z: 965, to: { x: -372, z: 1015 }, radius: 34, gloom: 0.2, ground: 'moss', strength: 0.6, undergrowth, trees: tangle },
  // the Vinefall
  { x: -400, z: 1080, radius: 30, gloom: 0.25, ground: 'leafLitter', strength: 0.7, undergrowth, trees: NO_TREES },
  // the Sapphire Lagoon
  { x: -270, z: 950, radius: 32, ground: 'whiteSand', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Sunken Idol
  { x: -254, z: 1094, radius: 24, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: -255, z: 1092, radius: 14, edge: 5, ground: 'oldPaving' },
];
