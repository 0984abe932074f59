import { points } from '../../towns/plan';
import type { TownProps } from '../assembly';
import { builtWith, type OwnVillage } from '../placing';
import { highwatchScenery } from './highwatch';
import { thornpeakScenery } from './scenery';
import { paddockFences, raceCourse } from './stables';

const watchfulVillage: OwnVillage = {
  house: 'towerHouse',
  inn: 'garrisonInn',
  chapel: 'watchChapel',
  well: 'hornWell',
  stall: 'leeStall',
};

export const thornpeakProps: TownProps = builtWith(watchfulVillage, {
  buildings: [
    { kind: 'house', x: 14, z: 671, w: 7, d: 6, rot: -0.5 },
    { kind: 'house', x: 8, z: 650, w: 6, d: 5, rot: 0.4 },
    { kind: 'house', x: 18, z: 660, w: 6, d: 5, rot: 1.2 },
    { kind: 'inn', x: -15, z: 666, w: 6, d: 7, rot: 0.6 },
    { kind: 'chapel', x: -16, z: 650, w: 5, d: 7, rot: 0.9 },
    { kind: 'inn', model: 'inn', x: 352, z: 598, w: 10, d: 8, rot: 2.7 }, // the stables
  ],
  wells: [
    { x: 0, z: 662, r: 1.5 },
    { model: 'well', x: 375, z: 603, r: 1.5 },
  ],
  stalls: [
    { x: -7.5, z: 667, rot: Math.PI / 2, r: 1.7 },
    { x: -4.5, z: 673.5, rot: -0.6, r: 1.7, smithy: true },
    { model: 'stall', x: 365, z: 603, rot: 1.2, r: 1.6 },
  ],
  mines: [
    { x: 88, z: 612, rot: -2 }, // Deeprock Burrows
    { x: -152, z: 610, rot: Math.PI / 2, moundOffset: 4, moundRadius: 3.3 }, // the abandoned crypt
  ],
  docks: [],
  tents: [
    { x: -120, z: 733, rot: 0.5, scale: 1.3 },
    { x: -128, z: 744, rot: 2, scale: 1.3 },
    { x: -136, z: 752, rot: 1, scale: 1.5 },
    { x: 50, z: 815, rot: 0.8, scale: 1 },
    { x: 58, z: 823, rot: -0.5, scale: 1 },
    { x: 60, z: 812, rot: 2.2, scale: 1 },
    { x: 28, z: 848, rot: 1.5, scale: 1 },
    { x: 375, z: 612, rot: 2.2, scale: 1 },
  ],
  marshReeds: [],
  // biome-ignore format: a table
  crates: [[-118, 728], [-124, 735], [-130, 742], [52, 818], [57, 820]],
  // biome-ignore format: a table
  campfires: [[2, 658], [-122, 736], [-136, 743], [52, 817], [28, 845]],
  mudHuts: [],
  ruinRings: [
    { x: -40, z: 830, ringR: 7, columns: 6 }, // the Revenant Fields
    { x: 141, z: 712, ringR: 7, columns: 6 }, // the three graves of the king's court
    { x: 138, z: 838, ringR: 7, columns: 6 },
    { x: -139, z: 787, ringR: 7, columns: 6 },
    { x: -12, z: 862, ringR: 6, columns: 5 }, // before the sanctum
    { x: 12, z: 858, ringR: 6, columns: 5 },
  ],
  fences: [
    { x1: -14, z1: 649, x2: -4, z2: 647, kind: 'stone', model: 'spearRail' },
    { x1: 4, z1: 647, x2: 14, z2: 649, kind: 'stone', model: 'spearRail' },
    ...paddockFences,
  ],
  graveyards: points([15, 645], [141, 712], [138, 838], [-139, 787]),
  delveMarkers: [{ x: -95, z: 505, delveId: 'drowned_litany' }],
  raceCourse: { arch: { ...raceCourse.arch }, jumps: raceCourse.jumps.map((jump) => ({ ...jump })) },
  decorProps: [...highwatchScenery, ...thornpeakScenery],
});
