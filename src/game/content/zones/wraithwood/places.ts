// The ground, plants and light of the places of the Wraithwood. What stands on them is in `scenery.ts`.

import { NO_TREES, NO_UNDERGROWTH, type Place } from '../place';

const dead = { model: 'dead', bark: 0.6 } as const;
const crooked = { model: 'twisted', leaves: 0x5a6a56, bark: 0.7 } as const;
const toadstools = { density: 0.3, kinds: ['mushroom', 'fern'] } as const;
const closeWood = { spacing: 9, scale: [1.4, 2], species: [crooked, dead, crooked] } as const;

// biome-ignore format: a table
export const wraithwoodPlaces: Place[] = [
  // The trunks stand close along the roads into the wood and out of it.
  { x: 386, z: 1316, to: { x: 372, z: 1384 }, radius: 26, trees: closeWood },
  { x: 368, z: 1490, to: { x: 378, z: 1640 }, radius: 22, trees: closeWood },
  { x: 392, z: 1720, to: { x: 404, z: 1790 }, radius: 24, trees: closeWood },
  // Gallowmere, and the gap in the wood through which one sees it from the Crowgate's road
  { x: 366, z: 1399, to: { x: 361, z: 1414 }, radius: 8.5, edge: 1, trees: NO_TREES },
  { x: 360, z: 1430, radius: 16, ground: 'blackMud', strength: 0.75, undergrowth: NO_UNDERGROWTH },
  // the Crowgate
  { x: 388, z: 1288, radius: 14, ground: 'rottenLeaves', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // Widow's Thicket
  { x: 278, z: 1484, radius: 30, ground: 'rottenLeaves', unlit: true, undergrowth: toadstools, trees: { ...closeWood, spacing: 7.5 } },
  // the Hanging Glade
  { x: 438, z: 1528, radius: 26, ground: 'boneDust', strength: 0.5, undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
  // the Mournstone Chapel
  { x: 300, z: 1620, radius: 22, undergrowth: NO_UNDERGROWTH, trees: { spacing: 16, scale: [1, 1.4], species: [dead] } },
  { x: 300, z: 1620, radius: 11, edge: 4, ground: 'oldPaving', trees: NO_TREES },
  // the Huntsman's Clearing
  { x: 380, z: 1680, radius: 34, trees: closeWood },
  { x: 380, z: 1680, radius: 20, ground: 'deadGrass', undergrowth: NO_UNDERGROWTH, trees: NO_TREES },
];
