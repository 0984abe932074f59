// The eleven zones beyond the first three. So far they are land, weather and a name: each moves to a folder of its own
// when it gets its people and creatures.

import type { Point } from '../shared/geometry';
import { points } from '../towns/plan';
import type { Circle, ZoneDef } from './zoneDef';

const lake = (x: number, z: number, radius: number): Circle => ({ x, z, radius });

export const veiledHollowZone: ZoneDef = {
  id: 'veiled_hollow',
  name: 'The Veiled Hollow',
  zMin: 900,
  zMax: 1440,
  levelRange: [15, 20],
  biome: 'dusk',
  hub: { x: -40, z: 1030, radius: 30, name: 'Eldergleam' },
  graveyard: { x: -60, z: 1004 },
  lakes: [],
  pois: [],
  welcome: 'Keeper Saelwyn waits beneath the great tree of Eldergleam, where it is always evening.',
  sealedSouthBorder: true,
};

export const drakelandsZone: ZoneDef = {
  id: 'drakelands',
  name: 'The Drakelands',
  zMin: 1820,
  zMax: 2420,
  xMin: 180,
  xMax: 540,
  levelRange: [16, 20],
  biome: 'ember',
  hub: { x: 404, z: 1900, radius: 24, name: 'Wyrmwatch' },
  graveyard: { x: 422, z: 1885 },
  lakes: [],
  pois: [],
  welcome: 'The ground is warm underfoot, and at Wyrmwatch they keep one eye on the sky.',
  southPassX: 404,
  westPassZ: 1890,
};

export const frostveilZone: ZoneDef = {
  id: 'frostveil',
  name: 'The Frostveil Reach',
  zMin: 1440,
  zMax: 1960,
  levelRange: [17, 20],
  biome: 'frost',
  hub: { x: -30, z: 1560, radius: 22, name: 'Icemantle' },
  graveyard: { x: -34, z: 1576 },
  lakes: [],
  pois: [],
  welcome: 'The snow keeps every sound. Under the lights, the cold is waking.',
  southPassX: 44,
};

export const amberfallZone: ZoneDef = {
  id: 'amberfall',
  name: 'The Amberfall',
  zMin: 1820,
  zMax: 2380,
  xMin: -540,
  xMax: -180,
  levelRange: [18, 20],
  biome: 'amber',
  hub: { x: -360, z: 2072, radius: 24, name: 'Lanternmere' },
  graveyard: { x: -336, z: 2050 },
  lakes: [],
  pois: [],
  welcome: 'Every leaf here burns gold and red, yet none ever fall. The lanterns of Lanternmere are lit for you.',
  southPassX: -350,
  eastPassZ: 1890,
};

export const willowfenZone: ZoneDef = {
  id: 'willowfen',
  name: 'The Willowfen',
  zMin: 180,
  zMax: 700,
  xMin: -540,
  xMax: -180,
  levelRange: [19, 20],
  biome: 'fen',
  hub: { x: -360, z: 362, radius: 20, name: 'Bridgemere' },
  graveyard: { x: -344, z: 306 },
  lakes: [],
  pois: [],
  welcome: 'Keep to the boards and cross the bridge: Bridgemere is the only dry bed in the fen.',
  eastPassZ: 440,
};

export const nightbloomZone: ZoneDef = {
  id: 'nightbloom',
  name: 'The Nightbloom',
  zMin: 1260,
  zMax: 1820,
  xMin: -540,
  xMax: -180,
  levelRange: [20, 20],
  biome: 'night',
  hub: { x: -370, z: 1420, radius: 18, name: 'Moonrest' },
  graveyard: { x: -388, z: 1402 },
  lakes: [],
  pois: [],
  welcome: 'Beyond the Nightgate the sun has never been invited, so follow the open flowers to Moonrest.',
  southPassX: -330,
};

export const wraithwoodZone: ZoneDef = {
  id: 'wraithwood',
  name: 'The Wraithwood',
  zMin: 1260,
  zMax: 1820,
  xMin: 180,
  xMax: 540,
  levelRange: [20, 20],
  biome: 'haunt',
  hub: { x: 360, z: 1430, radius: 17, name: 'Gallowmere' },
  graveyard: { x: 378, z: 1412 },
  lakes: [],
  pois: [],
  welcome: 'Stay on the road, whoever calls to you. The lanterns of Gallowmere are the ones that hold still.',
  southPassX: 390,
};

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
  lakes: [],
  pois: [],
  welcome:
    'The wind has not dropped in living memory, nor the Old Beacon gone out. Wickharbor will find you a seat out of the draught.',
  westPassZ: 440,
};

/** They bring the land that joins the stables to the marsh. */
export const galecrestRoads: Point[][] = [
  points([186, 440], [240, 412], [300, 378], [360, 362], [420, 360]), // from the pass to Wickharbor
  points([420, 360], [458, 332], [492, 312]), // to the Old Beacon
  points([420, 360], [432, 440], [446, 512], [438, 552], [434, 610], [390, 634], [352, 636]), // the cliff road
  points([420, 360], [352, 342], [296, 324]), // to the Howling Downs
  points([432, 440], [372, 488], [316, 538]), // to the Mirror Tarn
  points([352, 636], [376, 666], [396, 698]), // on to the Evergarden
];

export const palmreachZone: ZoneDef = {
  id: 'palmreach',
  name: 'The Palmreach',
  zMin: 700,
  zMax: 1260,
  xMin: -540,
  xMax: -180,
  levelRange: [20, 20],
  biome: 'jungle',
  hub: { x: -300, z: 820, radius: 16, name: 'Drifthaven' },
  graveyard: { x: -318, z: 802 },
  lakes: [],
  pois: [],
  welcome: 'The sand is white, the jungle is loud, and Drifthaven keeps a fire on the beach for strangers.',
  southPassX: -400,
  eastPassZ: 820,
};

export const evergardenZone: ZoneDef = {
  id: 'evergarden',
  name: 'The Evergarden',
  zMin: 700,
  zMax: 1260,
  xMin: 180,
  xMax: 540,
  levelRange: [20, 20],
  biome: 'garden',
  hub: { x: 320, z: 810, radius: 16, name: 'Hedgewick' },
  graveyard: { x: 309, z: 793 },
  lakes: [],
  pois: [],
  welcome: 'Nobody has been seen to tend this garden. The maze has noticed you.',
  southPassX: 400,
  westPassZ: 800,
};

export const farshoreZone: ZoneDef = {
  id: 'farshore_isle',
  name: 'The Farshore',
  zMin: -180,
  zMax: 180,
  xMin: 180,
  xMax: 540,
  levelRange: [3, 7],
  biome: 'vale',
  hub: { x: 305, z: 70, radius: 15, name: 'Gullhaven' },
  graveyard: { x: 290, z: 86 },
  lakes: [lake(388, 26, 8), lake(350, 118, 10)],
  pois: [],
  welcome:
    'The causeway brings you to Gullhaven. Beyond it the sea has broken the land. The redoubt has waited a long time for help.',
};
