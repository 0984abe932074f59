// Wyrmwatch: what stands between its houses.

import { pointAtBearing, points } from '../../towns/plan';
import type { BuildingPlot, DecorProp } from '../assembly';
import type { Place } from '../place';
import { banked, beside, each, type OwnVillage, prop, row, wild } from '../placing';

export const garrisonVillage: OwnVillage = {
  house: 'hedgehogHouse',
  inn: 'boltInn',
  well: 'bowWell',
  stall: 'shieldStall',
  fence: 'shodFence',
  tent: 'hideTent',
};

// biome-ignore format: a table
export const wyrmwatchBuildings: BuildingPlot[] = [
  { kind: 'inn', x: 390, z: 1904, w: 6, d: 7, rot: 0.6 },
  { kind: 'house', x: 414, z: 1892, w: 5, d: 5, rot: -1.1 },
  { kind: 'house', x: 393, z: 1888, w: 5, d: 5, rot: 2 },
  { kind: 'house', x: 416, z: 1912, w: 5, d: 6, rot: 2.6 },
];

/** The one that there is. */
const WELL = { x: 410, z: 1902 };
const FIRE = { x: 404, z: 1900 };
/** Over the Gatewood, which is where they come from. */
const BOW_AIMS = -0.52;

/** What goes up. */
const spentBolts = points([399, 1871], [412.5, 1868], [386, 1886], [427, 1903], [394, 1924]);

// biome-ignore format: a table
export const wyrmwatchScenery: DecorProp[] = wild([
  beside({ position: WELL, rotation: BOW_AIMS }, 'greatBow', 0, 2.4),
  prop('skyTower', 419, 1877, 3), prop('skyTower', 384, 1921, 0.4),
  ...row('shodFence', points([396, 1927], [420, 1928])),
  prop('wetHides', 419, 1901, -1.5), prop('wetHides', 386, 1895, 1.4), prop('hatStand', 400.1, 1876.6),
  prop('lastCow', 406, 1891.6, 2.4), prop('longList', 399.6, 1904.9, 2.65),
  ...each('spentBolt', spentBolts),
  ...wyrmwatchBuildings.flatMap((plot) => banked('ashBank', plot, 0.35)),
]);

/** From the fire to each door, as often as somebody has been woken by a bolt through the roof. */
const paths = wyrmwatchBuildings.map(({ x, z, rot, d }): Place => {
  const door = pointAtBearing({ x, z }, rot, d / 2 + 0.6);
  return { ...FIRE, to: door, radius: 1.2, edge: 0.8, ground: 'redDust', strength: 0.9 };
});

// biome-ignore format: a table
export const wyrmwatchPlaces: Place[] = [
  { ...FIRE, radius: 18, edge: 5, ground: 'ash', strength: 0.75 },
  { ...FIRE, radius: 15, edge: 4, ground: 'bareEarth' },
  ...paths,
  // where hides are wetted
  { ...WELL, radius: 3.6, edge: 1.4, ground: 'mud' },
  { ...FIRE, radius: 1.5, edge: 0.6, ground: 'cinders' },
  ...spentBolts.map((bolt): Place => ({ ...bolt, radius: 1.9, edge: 0.9, ground: 'scorched' })),
];
