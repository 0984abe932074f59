import { drakelandsCastleBuildings } from '../../castles/drakelandsCastle';
import { lastKeepBuildings } from '../../castles/lastKeep';
import { points } from '../../towns/plan';
import { emptyTownProps, type TownProps } from '../assembly';
import { builtWith } from '../placing';
import { drakelandsScenery } from './scenery';
import { garrisonVillage, wyrmwatchBuildings, wyrmwatchScenery } from './wyrmwatch';

// biome-ignore format: a table
export const drakelandsTownProps: TownProps = builtWith(garrisonVillage, {
  ...emptyTownProps(),
  buildings: wyrmwatchBuildings,
  wells: [
    { x: 410, z: 1902, r: 1.5 },
    { x: 408, z: 2033, r: 1.5, model: 'well' }, // in the Last Keep
  ],
  stalls: [
    { x: 398, z: 1896, rot: 0.5, r: 1.6 },
    { x: 410, z: 1910, rot: -1.2, r: 1.6 },
    { x: 394, z: 2032, rot: 0.7, r: 1.6, model: 'stall' }, // in the Last Keep
    { x: 403, z: 2045.5, rot: -2.4, r: 1.6, model: 'stall' },
  ],
  crates: [[396, 1912]],
  fences: [
    { x1: 390, z1: 1882, x2: 400, z2: 1882 },
    { x1: 408, z1: 1882, x2: 416, z2: 1882 },
  ],
  tents: [
    { x: 396, z: 1894, rot: 0.8, scale: 1 },
    { x: 412, z: 1906, rot: -1.9, scale: 1 },
    { x: 497, z: 2097, rot: -2.2, scale: 1 }, // the scout's
  ],
  campfires: [[404, 1900], [492, 2103]],
  ruinRings: [
    { x: 330, z: 2114, ringR: 10, columns: 8 },
    { x: 338, z: 2124, ringR: 6, columns: 5 },
    { x: 468, z: 2158, ringR: 7, columns: 6 },
    { x: 268, z: 2256, ringR: 6, columns: 5 },
  ],
  graveyards: points([354, 2092], [300, 2176], [452, 2112]),
  decorProps: [...lastKeepBuildings, ...drakelandsCastleBuildings, ...wyrmwatchScenery, ...drakelandsScenery],
});
