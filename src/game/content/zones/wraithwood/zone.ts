import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { circle, type ZoneDef } from '../zoneDef';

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
  lakes: [circle(290, 1500, 10), circle(312, 1640, 9), circle(452, 1444, 11)],
  welcome: 'Stay on the road, whoever calls to you. The lanterns of Gallowmere are the ones that hold still.',
  southPassX: 390,
  welcomeQuestId: 'q_ww_bells_of_gallowmere',
  riftPortalEligible: true,
  riftTierWeights: { A: 0.35, S: 0.65 },
  pois: [
    { x: 360, z: 1430, label: 'Gallowmere', id: 'gallowmere' },
    { x: 390, z: 1292, label: 'The Crowgate', id: 'the_crowgate' },
    { x: 280, z: 1484, label: "Widow's Thicket", id: 'widows_thicket' },
    { x: 440, z: 1530, label: 'The Hanging Glade', id: 'the_hanging_glade' },
    { x: 300, z: 1620, label: 'The Mournstone Chapel', id: 'the_mournstone_chapel' },
    { x: 380, z: 1680, label: "The Huntsman's Clearing", id: 'the_huntsmans_clearing' },
  ],
};

export const wraithwoodRoads: Point[][] = [
  points([390, 1268], [384, 1326], [370, 1382], [360, 1430]), // from the Crowgate
  points([360, 1430], [322, 1454], [296, 1472]), // to Widow's Thicket
  points([360, 1430], [396, 1468], [422, 1504]), // to the Hanging Glade
  points([360, 1430], [338, 1500], [318, 1570], [306, 1608]), // the chapel road
  // to the Drakelands
  points([360, 1430], [368, 1510], [374, 1590], [378, 1660], [390, 1706], [398, 1748], [404, 1794]),
  points([360, 1430], [332, 1520], [327, 1620], [326, 1660], [306, 1744]), // past the black tarn
  points([296, 1472], [262, 1496], [244, 1512]), // through the thicket
];
