import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { type Circle, circle, type ZoneDef } from '../zoneDef';

export const galecrestZone: ZoneDef = {
  id: 'galecrest',
  name: 'The Galecrest',
  zMin: 180,
  zMax: 700,
  xMin: 180,
  xMax: 540,
  levelRange: [20, 20],
  biome: 'gale',
  hub: { x: 420, z: 360, radius: 16, name: 'Wickharbor' },
  graveyard: { x: 404, z: 344 },
  lakes: [circle(300, 560, 10)],
  welcome:
    'The wind has not dropped in living memory, nor the Old Beacon gone out. Wickharbor will find you a seat out of the draught.',
  westPassZ: 440,
  welcomeQuestId: 'q_gc_down_the_windway',
  riftPortalEligible: true,
  riftTierWeights: { A: 0.4, S: 0.6 },
  pois: [
    { x: 420, z: 360, label: 'Wickharbor', id: 'wickharbor' },
    { x: 200, z: 440, label: 'The Windway', id: 'the_windway' },
    { x: 280, z: 320, label: 'The Howling Downs', id: 'the_howling_downs' },
    { x: 498, z: 308, label: 'The Old Beacon', id: 'the_old_beacon' },
    { x: 455, z: 535, label: 'The Shear', id: 'the_shear' },
    { x: 340, z: 645, label: 'The Wreckfields', id: 'the_wreckfields' },
    { x: 300, z: 560, label: 'The Mirror Tarn', id: 'the_mirror_tarn' },
    { x: 378, z: 598, label: 'The Galecrest Stables', id: 'the_galecrest_stables' },
  ],
};

export const galecrestRoads: Point[][] = [
  points([186, 440], [240, 412], [300, 378], [360, 362], [420, 360]), // the Windway
  points([420, 360], [458, 332], [492, 312]), // to the Old Beacon
  points([420, 360], [432, 440], [446, 512], [438, 552], [434, 610], [390, 634], [352, 636]), // the cliff road
  points([420, 360], [352, 342], [296, 324]), // to the Howling Downs
  points([432, 440], [372, 488], [316, 538]), // to the Mirror Tarn
  points([352, 636], [376, 666], [396, 698]), // on to the Evergarden
];

/** Where flowers find shelter from the wind: behind houses, and round the tarn. */
// biome-ignore format: a table
export const galecrestLandmarkCircles: Circle[] = [
  circle(428.5, 340, 2.2), circle(444, 354, 2.2), circle(439, 331, 2), circle(471, 308, 2.2), circle(286, 556, 7),
  circle(292, 541, 5), circle(458, 606, 6), circle(462, 613, 5), circle(447, 595, 4), circle(440, 634, 4),
  circle(474, 630, 4), circle(306, 540, 5), circle(310, 548, 7), circle(306, 572, 7), circle(290, 572, 7),
];
