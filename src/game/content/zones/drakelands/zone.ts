import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { type Circle, circle, type ZoneDef } from '../zoneDef';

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
  lakes: [circle(340, 1925, 14), circle(326, 1936, 8), circle(456, 1988, 11), circle(300, 2110, 10)],
  welcome: 'The ground is warm underfoot, and at Wyrmwatch they keep one eye on the sky.',
  southPassX: 404,
  westPassZ: 1890,
  welcomeQuestId: 'q_dk_ash_on_the_wind',
  riftPortalEligible: true,
  riftTierWeights: { B: 0.45, A: 0.4, S: 0.15 },
  pois: [
    { x: 404, z: 1900, label: 'Wyrmwatch', id: 'wyrmwatch' },
    { x: 360, z: 1940, label: 'The Gatewood', id: 'the_gatewood' },
    { x: 330, z: 2100, label: 'Cinder Dunes', id: 'cinder_dunes' },
    { x: 460, z: 2140, label: 'Trollmoot', id: 'trollmoot' },
    { x: 406, z: 2032, label: 'The Last Keep', id: 'the_last_keep' },
    { x: 270, z: 2270, label: 'Bloodglass Fields', id: 'bloodglass_fields' },
    { x: 390, z: 2320, label: 'Drakemaw Caldera', id: 'drakemaw_caldera' },
  ],
};

export const drakelandsRoads: Point[][] = [
  points([404, 1804], [404, 1850], [404, 1900]), // from the Wraithwood
  // through the Gatewood
  points([404, 1900], [372, 1958], [352, 1974], [334, 1998], [330, 2030], [332, 2064], [330, 2100]),
  points([330, 2030], [342, 2029.9]), // to the Last Keep
  points([330, 2100], [380, 2180], [390, 2280], [390, 2298]), // to the caldera
  points([380, 2180], [460, 2140]), // to Trollmoot
  points([330, 2100], [270, 2210], [270, 2270]), // to Bloodglass Fields
  points([380, 2180], [352, 2280], [350, 2355]), // past the caldera
  points([330, 2100], [276, 2044], [230, 1964], [186, 1892]), // to the Frostveil
];

/** The last green groves, round Wyrmwatch and in the Gatewood. */
// biome-ignore format: a table
export const drakelandsLandmarkCircles: Circle[] = [
  circle(384, 1858, 9), circle(426, 1866, 8), circle(440, 1908, 11), circle(432, 1934, 7), circle(368, 1884, 9),
  circle(352, 1914, 7), circle(382, 1946, 10), circle(356, 1986, 12), circle(390, 1992, 8), circle(404, 1826, 7),
  circle(418, 1842, 8), circle(344, 1866, 8), circle(330, 1940, 10), circle(416, 1966, 9),
];
