import { emptyTownProps, type TownProps } from '../assembly';
import { builtWith, type OwnVillage, standing } from '../placing';
import { willowfenScenery } from './scenery';

/** They stand alone along the roads. */
// biome-ignore format: a table
const steadings = [
  ...standing({ key: 'hexbHomeA', scale: 7.5, r: 4.5, h: 8 },
    [-448, 452, 0.6], [-268, 434, -1.2], [-392, 266, 1.7], [-258, 473, 0.9]),
  ...standing({ key: 'hexbHomeB', scale: 7.5, r: 5, h: 10 },
    [-392, 232, 2.4], [-390, 560, 0.3], [-428, 417, -0.5], [-383, 587, -2]),
  ...standing({ key: 'hexbTowerBase', scale: 5, r: 2.8, h: 8 }, [-382, 296, 0.4], [-388, 608, 1.2]),
];

/** At the Amberfen Steps, each tent facing the fire. */
// biome-ignore format: a table
const waycamp = [
  ...standing({ key: 'hexrTent', scale: 7, r: 4.5, h: 5 },
    [-372.3, 222, -2.55], [-374.4, 200.9, -0.39], [-390.8, 214.3, 1.76]),
];

const sleepyVillage: OwnVillage = {
  house: 'nightcapHouse',
  inn: 'willowInn',
  chapel: 'eelTrapChapel',
  well: 'heronWell',
  stall: 'lilyStall',
  fence: 'ropeRail',
};

// biome-ignore format: a table
export const willowfenTownProps: TownProps = builtWith(sleepyVillage, {
  ...emptyTownProps(),
  buildings: [
    { kind: 'inn', x: -370, z: 369, w: 6, d: 7, rot: 0.7 },
    { kind: 'house', x: -350, z: 354, w: 6, d: 6, rot: -0.9 },
    { kind: 'house', x: -371, z: 349, w: 5, d: 5, rot: 2.4 },
    { kind: 'chapel', x: -351, z: 370, w: 5, d: 7, rot: -2.1 },
    { kind: 'house', x: -360, z: 375, w: 5, d: 5, rot: 0.1 },
  ],
  wells: [{ x: -356, z: 361, r: 1.5 }],
  stalls: [
    { x: -365, z: 359, rot: 0.5, r: 1.6 },
    { x: -352, z: 314, rot: -1.3, r: 1.6 },
  ],
  crates: [[-368, 365], [-352, 358]],
  campfires: [[-358, 366], [-379, 212], [-416, 449]],
  tents: [{ x: -411, z: 449, rot: 2, scale: 1 }],
  fences: [
    { x1: -364, z1: 325, x2: -364, z2: 336 }, // the rails of the Fenway
    { x1: -356, z1: 325, x2: -356, z2: 336 },
  ],
  decorProps: [...steadings, ...waycamp, ...willowfenScenery],
});
