// Icemantle: what stands between its halls, and what feet, sledges and fires have done to the snow there.

import { PALM_FACES } from '../../models/decor/icemantle';
import type { BuildingPlot, DecorProp } from '../assembly';
import type { Place } from '../place';
import { banked, beside, type OwnVillage, prop, wild } from '../placing';

export const winterVillage: OwnVillage = {
  house: 'beastHall',
  inn: 'hearthLodge',
  chapel: 'clawChapel',
  well: 'winterWell',
  stall: 'hideStall',
  fence: 'iceWall',
};

// biome-ignore format: a table
export const icemantleBuildings: BuildingPlot[] = [
  { kind: 'inn', x: -42, z: 1554, w: 6, d: 7, rot: 0.9 },
  { kind: 'house', x: -20, z: 1550, w: 6, d: 6, rot: -0.5 },
  { kind: 'house', x: -40, z: 1572, w: 6, d: 6, rot: 2.2 },
  { kind: 'chapel', x: -18, z: 1570, w: 5, d: 7, rot: -2 },
  { kind: 'house', x: -30, z: 1544, w: 5, d: 5, rot: 0.1 },
  { kind: 'house', x: -44, z: 1563, w: 5, d: 5, rot: 1.4 },
  { kind: 'inn', x: -22, z: 1578, w: 5, d: 6, rot: -2.6 },
];

const WELL = { x: -30, z: 1562 };
const HEARTH = { x: -30, z: 1560 };

// biome-ignore format: a table
export const icemantleScenery: DecorProp[] = wild([
  beside({ position: WELL, rotation: PALM_FACES }, 'winterHand', 1.26, 0.97, 0, 1.2), prop('bootRing', HEARTH.x, HEARTH.z),
  prop('sledge', -13, 1546, 0.6), prop('sledge', -49, 1570, 2), prop('woodpile', -36, 1545, 1.5), prop('woodpile', -48.5, 1557, 1.2), prop('smokingRack', -12, 1562, 1.3),
  ...icemantleBuildings.flatMap((plot) => banked('hallDrift', plot, 0.45)),
]);

/** From the hearth to each door, in yesterday's ashes, so that nobody slips. */
const ashPaths = icemantleBuildings.map(({ x, z, rot, d }): Place => {
  const out = d / 2 + 0.6;
  const door = { x: x + out * Math.sin(rot), z: z + out * Math.cos(rot) };
  return { ...HEARTH, to: door, radius: 1.15, edge: 0.8, ground: 'ash', strength: 0.8 };
});

// biome-ignore format: a table
export const icemantlePlaces: Place[] = [
  { ...HEARTH, radius: 27, edge: 9, ground: 'snow', flowers: 0 },
  { ...HEARTH, radius: 12, edge: 5, ground: 'packedSnow', strength: 0.45 },
  ...ashPaths,
  { ...WELL, radius: 4.6, edge: 1.6, ground: 'glacier' },
  { ...HEARTH, radius: 3.3, edge: 1.2, ground: 'cinders' },
  { x: -28, z: 1564, radius: 1.8, edge: 0.8, ground: 'cinders' },
];
