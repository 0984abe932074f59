import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { circle, type ZoneDef } from '../zoneDef';

export const frostveilZone: ZoneDef = {
  id: 'frostveil',
  name: 'The Frostveil Reach',
  zMin: 1440,
  zMax: 1960,
  levelRange: [17, 20],
  biome: 'frost',
  hub: { x: -30, z: 1560, radius: 22, name: 'Icemantle' },
  graveyard: { x: -34, z: 1576 },
  lakes: [circle(60, 1640, 16), circle(48, 1652, 9), circle(-90, 1760, 12)],
  welcome: 'The snow keeps every sound. Under the lights, the cold is waking.',
  southPassX: 44,
  welcomeQuestId: 'q_fv_snowline_report',
  riftPortalEligible: true,
  riftTierWeights: { B: 0.45, A: 0.4, S: 0.15 },
  pois: [
    { x: -30, z: 1560, label: 'Icemantle', id: 'icemantle' },
    { x: -10, z: 1495, label: 'The Snowline', id: 'the_snowline' },
    { x: 60, z: 1640, label: 'Glacier Tarn', id: 'glacier_tarn' },
    { x: 30, z: 1740, label: 'The Aurora Steps', id: 'the_aurora_steps' },
    { x: -90, z: 1760, label: 'The Shiverfen', id: 'the_shiverfen' },
    { x: 100, z: 1810, label: 'The Howling Terraces', id: 'the_howling_terraces' },
  ],
};

// biome-ignore format: a table
export const frostveilRoads: Point[][] = [
  points([-30, 1560], [-20, 1570], [-10, 1580], [0, 1590], [10, 1600], [42, 1626]), // to Glacier Tarn
  // on to the Aurora Steps
  points(
    [42, 1626], [34, 1640], [32, 1641.6], [28, 1644.8], [24, 1648], [24, 1652], [28, 1662], [40, 1700], [30, 1740],
  ),
  points([34, 1640], [45, 1640.5]), // down to the water
  points([-30, 1560], [-70, 1660], [-78, 1746]), // to the Shiverfen
  points([30, 1740], [70, 1790], [90, 1830]), // to the Howling Terraces
  points([90, 1830], [108, 1836], [120, 1840], [132, 1855], [150, 1873], [168, 1880], [176, 1888]), // to the Drakelands
  points([30, 1740], [-40, 1800], [-120, 1860], [-176, 1888]), // to the Amberfall
  // the long way to the Drakelands
  points(
    [-30, 1560], [-20, 1570], [-10, 1580], [0, 1590], [10, 1600], [20, 1612], [30, 1666], [80, 1694], [130, 1760],
    [132, 1792], [168, 1880], [176, 1888],
  ),
  points([-30, 1560], [-10, 1520], [20, 1480], [44, 1448]), // past the Snowline
];
