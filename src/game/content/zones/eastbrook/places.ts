// The ground, plants and light of the vale's places. What stands on them is in `landmarks.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place, type TreeSpecies } from '../place';

const oak: TreeSpecies = { model: 'oak', leaves: 0x6f9442 };
const pine: TreeSpecies = { model: 'pine', leaves: 0x5d8560 };
const darkOak: TreeSpecies = { model: 'oak', leaves: 0x55704c, bark: 0.7 };
const crooked: TreeSpecies = { model: 'twisted', leaves: 0x5a6c52, bark: 0.7 };
const dead: TreeSpecies = { model: 'dead', bark: 0.6 };
const willow: TreeSpecies = { model: 'twisted', leaves: 0x93b55e };

/** A handful of trees on their own needles. */
const copse = (x: number, z: number, radius: number): Place => ({
  x,
  z,
  radius,
  edge: 2,
  ground: 'needles',
  trees: { spacing: 4.6, scale: [1.05, 1.6], species: [pine, pine, oak] },
  undergrowth: { density: 0.6, kinds: ['fern', 'fern', 'bush', 'mushroom'] },
});

// biome-ignore format: a table
export const eastbrookPlaces: Place[] = [
  // the Copper Dig
  { x: -82, z: -62, radius: 38, ground: 'deadGrass', flowers: 0, unlit: true },
  { x: -82, z: -61, radius: 29, edge: 6, ground: 'bareEarth', undergrowth: NO_UNDERGROWTH },
  { x: -80, z: -60, radius: 24, ground: 'gravel', strength: 0.3 },
  { x: -98, z: -60, to: { x: -79, z: -78 }, radius: 6.5, ground: 'gravel' },

  // Sableweb
  { x: -69, z: 2, radius: 33, edge: 7, ground: 'moss', flowers: 0, unlit: true,
    trees: { spacing: 6.4, scale: [1.3, 1.8], species: [darkOak, crooked, crooked, dead, dead] },
    undergrowth: { density: 0.45, kinds: ['fern', 'fern', 'mushroom'] } },
  { x: -69, z: 2, radius: 28, edge: 5, ground: 'leafLitter', strength: 0.8 },
  { x: -69, z: 2, radius: 33, edge: 16, gloom: 0.8 },

  // the Fallen Chapel
  { x: 81, z: 82, radius: 33, edge: 9, ground: 'deadGrass', flowers: 0, grassHeight: 0.85, unlit: true,
    trees: { spacing: 12, scale: [1, 1.4], species: [dead] }, undergrowth: NO_UNDERGROWTH },
  { x: 81, z: 82, radius: 32, edge: 16, gloom: 0.4 },
  { x: 80, z: 76, to: { x: 80, z: 89 }, radius: 10.5, edge: 4, ground: 'flagstones', trees: { spacing: 12, scale: [1, 1], species: [] } },

  // the bandits
  { x: 64, z: -66, to: { x: 89, z: -89 }, radius: 23, ground: 'deadGrass', strength: 0.75, flowers: 0, unlit: true },
  { x: 65, z: -66, radius: 16, edge: 4, ground: 'trodden', undergrowth: NO_UNDERGROWTH },
  { x: 90, z: -90, radius: 15, edge: 4, ground: 'trodden', undergrowth: NO_UNDERGROWTH },
  { x: 72, z: -73, to: { x: 84, z: -84 }, radius: 4, ground: 'trodden' },
  { x: 65, z: -65, radius: 3, ground: 'scorched' },
  { x: 90, z: -90, radius: 3, ground: 'scorched' },

  // Wolf Run: open on the side of the town, where a beginner must see what he is pulling
  { x: -22, z: 80, to: { x: 20, z: 80 }, radius: 30, ground: 'lush', strength: 0.7, grassHeight: 1.7, flowers: 0.2, unlit: true,
    undergrowth: { density: 0.14, kinds: ['bush', 'fern'] } },
  copse(15, 83, 8), copse(-14, 81, 7.5), copse(-12, 100, 7), copse(13, 102, 7),
  { x: 6, z: 72, radius: 5.5, edge: 2.5, ground: 'trodden', undergrowth: NO_UNDERGROWTH },

  // Reliquary Hill
  { x: -5, z: -60, radius: 18, ground: 'lush', flowers: 2, unlit: true },
  { x: -5, z: -60, radius: 11.5, edge: 4, ground: 'flagstones', undergrowth: NO_UNDERGROWTH },
  { x: -4, z: -42, to: { x: -5, z: -52 }, radius: 3.2, edge: 2, ground: 'flagstones' },
  { x: -16, z: -72, to: { x: 3, z: -75 }, radius: 4, edge: 1, trees: { spacing: 5, scale: [1.2, 1.6], species: [pine] } },

  // Mirror Lake: meadow down to the water, but for the mudfins' mud, a bank of shingle and the sand that is left
  { x: -92, z: 88, radius: 48, edge: 4, heights: [0, 2.4], ground: 'lush', strength: 0.7, reeds: 0 },
  { x: -76, z: 58, radius: 14, ground: 'mud', strength: 0.8, flowers: 0 },
  { x: -63, z: 71, radius: 5.5, edge: 2, heights: [-2, 1.2], ground: 'gravel' },
  { x: -64, z: 103, to: { x: -78, z: 112 }, radius: 7, heights: [-2, 1.5], ground: 'gravel' },
  { x: -61, z: 79, to: { x: -61, z: 92 }, radius: 5, edge: 2, heights: [-1, 0.8], ground: 'mud', reeds: 0.8 },
  { x: -84, z: 58, to: { x: -110, z: 67 }, radius: 7, heights: [-1, 0.9], ground: 'mud', reeds: 0.8 },
  { x: -56, z: 106, radius: 9, trees: { spacing: 6, scale: [1.1, 1.5], species: [willow] } },
  { x: -104, z: 57, radius: 9, trees: { spacing: 6, scale: [1.1, 1.5], species: [willow] } },

  // the Sowfield: mown short, and the ways that lead to its gate
  { x: -29, z: -112, to: { x: 7, z: -112 }, radius: 33, edge: 4, ground: 'lawn', grassHeight: 0.22, flowers: 0, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  { x: 44, z: -53, to: { x: 22, z: -76 }, radius: 2.8, ground: 'trodden', strength: 0.85, undergrowth: NO_UNDERGROWTH },
  { x: 22, z: -76, to: { x: -4, z: -84 }, radius: 2.8, ground: 'trodden', strength: 0.85, undergrowth: NO_UNDERGROWTH },
  { x: -4, z: -74, to: { x: -6, z: -91 }, radius: 2.8, ground: 'trodden', strength: 0.85, undergrowth: NO_UNDERGROWTH },

  // the graveyard in town
  { x: -12.5, z: -14.5, radius: 6, edge: 2, ground: 'moss', flowers: 0, unlit: true },
];
