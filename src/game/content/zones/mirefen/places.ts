// The ground, plants and light of the marsh's places. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place, type TreeSpecies } from '../place';
import { IMPACT_SITE } from './impactSite';

const crooked: TreeSpecies = { model: 'twisted', leaves: 0x55634c, bark: 0.85 };
const dead: TreeSpecies = { model: 'dead', bark: 0.6 };
const toadstools = { density: 0.3, kinds: ['mushroom', 'mushroom', 'fern'] } as const;

// biome-ignore format: a table
export const mirefenPlaces: Place[] = [
  // Prowler Reeds
  { x: -42, z: 230, radius: 29, reeds: 0.7, strength: 0.75, undergrowth: NO_UNDERGROWTH },
  { x: 36, z: 225, radius: 27, reeds: 0.7, strength: 0.75, undergrowth: NO_UNDERGROWTH },
  { x: -38, z: 228, radius: 6, ground: 'peat', reeds: 0 },
  { x: 35, z: 224, radius: 6, ground: 'peat', reeds: 0 },

  // Deepfen Shallows
  { x: -110, z: 310, radius: 50, edge: 4, heights: [-1, 0.35], reeds: 0.6 },
  { x: -79, z: 269, radius: 14, ground: 'blackMud', strength: 0.85, reeds: 0, undergrowth: NO_UNDERGROWTH },
  { x: -120, z: 352, radius: 12, ground: 'blackMud', strength: 0.85, reeds: 0, undergrowth: NO_UNDERGROWTH },

  // Widow Thicket
  { x: 72, z: 301, to: { x: 95, z: 336 }, radius: 27, edge: 6, ground: 'leafLitter', strength: 0.8, reeds: 0, unlit: true, undergrowth: toadstools },
  { x: 72, z: 301, to: { x: 95, z: 336 }, radius: 27, edge: 12, gloom: 0.35,
    trees: { spacing: 6.8, scale: [1.3, 1.8], species: [crooked, crooked, dead] } },

  // the Drowned Chapel
  { x: 98, z: 440, radius: 32, edge: 14, gloom: 0.35, unlit: true, undergrowth: NO_UNDERGROWTH,
    trees: { spacing: 15, scale: [1, 1.4], species: [dead] } },
  { x: 96, z: 440, radius: 20, ground: 'blackMud', strength: 0.6, reeds: 0.05, trees: NO_TREES },
  { x: 100, z: 435, radius: 10, edge: 4, ground: 'flagstones', reeds: 0 },

  // Troll Mounds
  { x: -82, z: 422, to: { x: -118, z: 478 }, radius: 22, ground: 'peat', strength: 0.75, reeds: 0, unlit: true, undergrowth: toadstools, trees: NO_TREES },
  { x: -84, z: 425, radius: 4, ground: 'scorched' },

  // the Gravecallers
  { x: 12, z: 470, to: { x: -20, z: 496 }, radius: 24, ground: 'deadGrass', strength: 0.6, reeds: 0, unlit: true, undergrowth: NO_UNDERGROWTH,
    trees: { spacing: 13, scale: [1.1, 1.5], species: [dead] } },
  { x: 14, z: 470, to: { x: -22, z: 490 }, radius: 11, ground: 'ash', strength: 0.8 },
  { x: -3, z: 505, radius: 12, ground: 'ash' },
  { x: -4, z: 488, radius: 34, edge: 16, gloom: 0.3 },

  // the Sunken Bastion
  { x: 47, z: 520, radius: 25, trees: NO_TREES, undergrowth: NO_UNDERGROWTH },
  { x: 42, z: 508, to: { x: 48, z: 522 }, radius: 6.5, edge: 2.5, ground: 'flagstones', reeds: 0 },

  { x: IMPACT_SITE.x, z: IMPACT_SITE.z, radius: 25, reeds: 0, undergrowth: NO_UNDERGROWTH, trees: { spacing: 8, scale: [0.8, 1.2], species: [{ model: 'dead', bark: 0.25 }] } },
  { x: IMPACT_SITE.x, z: IMPACT_SITE.z, radius: 17, edge: 5, ground: 'scorched', trees: NO_TREES },
];
