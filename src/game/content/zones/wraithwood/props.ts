import { points } from '../../towns/plan';
import { emptyTownProps, type TownProps } from '../assembly';
import { builtWith, type OwnVillage } from '../placing';
import { wraithwoodScenery } from './scenery';

const tarredVillage: OwnVillage = {
  house: 'tarredHouse',
  inn: 'tarredInn',
  chapel: 'rooflessChapel',
  well: 'gallowsWell',
  stall: 'candleStall',
  fence: 'coffinFence',
};

// biome-ignore format: a table
export const wraithwoodTownProps: TownProps = builtWith(tarredVillage, {
  ...emptyTownProps(),
  buildings: [
    { kind: 'inn', x: 352, z: 1434, w: 6, d: 7, rot: 0.5 },
    { kind: 'house', x: 368, z: 1426, w: 6, d: 6, rot: -1.2 },
    { kind: 'house', x: 354, z: 1420, w: 5, d: 5, rot: 2.3 },
    { kind: 'chapel', x: 365, z: 1440, w: 5, d: 7, rot: -2.2 },
  ],
  wells: [{ x: 360, z: 1432, r: 1.5 }],
  stalls: [{ x: 356, z: 1426, rot: 0.6, r: 1.6 }],
  crates: [[349, 1430], [369, 1432]],
  campfires: [[360, 1428], [389, 1280]],
  fences: [
    { x1: 346, z1: 1416, x2: 360, z2: 1416 },
    { x1: 365.5, z1: 1416, x2: 374, z2: 1416 },
    { x1: 346, z1: 1446, x2: 352, z2: 1446 },
    { x1: 364.5, z1: 1446, x2: 374, z2: 1446 },
  ],
  ruinRings: [
    { x: 300, z: 1620, ringR: 8, columns: 6 }, // the Mournstone Chapel
    { x: 380, z: 1680, ringR: 9, columns: 5 }, // the Huntsman's Clearing
  ],
  graveyards: points([294, 1612], [386, 1420], [434, 1538]),
  greatTrees: [
    { x: 326, z: 1360, r: 2.6 }, { x: 404, z: 1390, r: 3 }, { x: 308, z: 1522, r: 2.8 }, { x: 394, z: 1530, r: 2.6 },
    { x: 344, z: 1590, r: 3.2 }, { x: 456, z: 1580, r: 2.6 }, { x: 264, z: 1560, r: 2.8 }, { x: 412, z: 1636, r: 3 },
    { x: 330, z: 1706, r: 2.6 }, { x: 250, z: 1440, r: 2.6 },
  ],
  decorProps: wraithwoodScenery,
});
