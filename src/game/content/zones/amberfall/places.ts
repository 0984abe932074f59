// The ground, plants and light of the places of the Amberfall. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';

const maples = [0xb8321e, 0xd0481e, 0x9c2424].map((leaves) => ({ model: 'oak' as const, leaves }));

// biome-ignore format: a table
export const amberfallPlaces: Place[] = [
  // Lanternmere
  { x: -360, z: 2073, radius: 15, ground: 'flagstones', strength: 0.85 },
  // the Goldmelt, where the last snow lies
  { x: -350, z: 1850, radius: 28, ground: 'snow', strength: 0.45, trees: NO_TREES },
  // the Gilded Orchard
  { x: -424, z: 1978, radius: 36, ground: 'goldGrass', grassHeight: 0.6, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // Harvest Hollow
  { x: -288, z: 1958, radius: 30, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: -276, z: 1964, radius: 12, ground: 'bareEarth' },
  // the Great Mere
  { x: -360, z: 2136, radius: 56, edge: 4, heights: [-1, 0.6], ground: 'shingle', reeds: 0.2 },
  // Cindermaple Rise
  { x: -432, z: 2212, radius: 38, ground: 'redLeaves', gloom: 0.12, trees: { spacing: 10, scale: [1.5, 2.1], species: maples } },
  // the Leaning Monolith
  { x: -274, z: 2234, radius: 24, ground: 'scorched', strength: 0.4, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
];
