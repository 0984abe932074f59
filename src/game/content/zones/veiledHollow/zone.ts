import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import type { TravelPortal } from '../assembly';
import { type Circle, circle, type ZoneDef } from '../zoneDef';

export const veiledHollowZone: ZoneDef = {
  id: 'veiled_hollow',
  name: 'The Veiled Hollow',
  zMin: 900,
  zMax: 1440,
  levelRange: [15, 20],
  biome: 'dusk',
  hub: { x: -40, z: 1030, radius: 30, name: 'Eldergleam' },
  graveyard: { x: -60, z: 1004 },
  // biome-ignore format: a table
  lakes: [
    circle(110, 985, 22), circle(94, 1000, 10), circle(126, 972, 9), // Starfall Basin
    circle(75, 1165, 18), circle(60, 1178, 9), circle(92, 1154, 8), // the Crystalline Shallows
    circle(-120, 1105, 12), circle(-15, 1062, 7), circle(148, 1124, 13), circle(142, 1142, 8),
  ],
  welcome: 'Keeper Saelwyn waits beneath the great tree of Eldergleam, where it is always evening.',
  sealedSouthBorder: true,
  welcomeQuestId: 'q_veil_thinned',
  riftPortalEligible: true,
  riftTierWeights: { B: 0.55, A: 0.35, S: 0.1 },
  pois: [
    { x: -40, z: 1030, label: 'Eldergleam', id: 'eldergleam' },
    { x: -140, z: 952, label: 'Duskfall Cave', id: 'duskfall_cave' },
    { x: -118, z: 988, label: 'Duskfall Overlook', id: 'duskfall_overlook' },
    { x: 30, z: 955, label: 'Elder Grove', id: 'elder_grove' },
    { x: 110, z: 985, label: 'Starfall Basin', id: 'starfall_basin' },
    { x: 125, z: 1085, label: 'The Sunken Court', id: 'the_sunken_court' },
    { x: 75, z: 1165, label: 'Crystalline Shallows', id: 'crystalline_shallows' },
    { x: -70, z: 1155, label: 'The Gleaming Deep', id: 'the_gleaming_deep' },
  ],
};

// biome-ignore format: a table
export const veiledHollowRoads: Point[][] = [
  // round the great tree
  points(
    [-40, 1040], [-33, 1038.1], [-27.9, 1033], [-26, 1026], [-27.9, 1019], [-33, 1013.9], [-40, 1012], [-47, 1013.9],
    [-52.1, 1019], [-54, 1026], [-52.1, 1033], [-47, 1038.1], [-40, 1040],
  ),
  points([-140, 955], [-125, 980], [-95, 1005], [-53, 1022]), // from Duskfall Cave
  points([-45, 1039], [-45, 1052], [-60, 1105], [-70, 1150]), // to the Gleaming Deep
  points([-26, 1030], [-18, 1030], [30, 1042], [80, 1062], [120, 1085]), // to the Sunken Court
  points([-33, 1014], [-30, 1010], [15, 982], [70, 975], [88, 982], [100, 984]), // to Starfall Basin
  points([-62, 1155], [-10, 1172], [38, 1170]), // to the Crystalline Shallows
];

/** The only way in: the ridge between the Hollow and the peaks is sealed. */
export const veiledHollowPassages: TravelPortal[] = [
  {
    id: 'duskfall_passage',
    a: { x: 10, z: 770, landing: { x: 6.5, z: 773.5, facing: -0.79 } },
    b: { x: -122, z: 959, landing: { x: -126.9, z: 957.9, facing: -1.79 } },
    radius: 2,
    enterText: 'A veil of dusk parts before you, and the Hollow opens ahead.',
    leaveText: 'The veil closes behind you, and the mountain air bites again.',
  },
];

/** Groves, between the Elder Grove and Starfall Basin. */
export const veiledHollowCircles: Circle[] = [circle(60, 972, 26), circle(92, 966, 20), circle(80, 1002, 18)];
