import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { circle, type ZoneDef } from '../zoneDef';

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
  // biome-ignore format: a table
  lakes: [
    circle(-360, 2132, 26), circle(-332, 2146, 14), circle(-390, 2144, 13), // the Great Mere
    circle(-444, 2002, 10), circle(-264, 2246, 9),
  ],
  welcome: 'Every leaf here burns gold and red, yet none ever fall. The lanterns of Lanternmere are lit for you.',
  southPassX: -350,
  eastPassZ: 1890,
  welcomeQuestId: 'q_af_goldmelt_road',
  riftPortalEligible: true,
  riftTierWeights: { B: 0.15, A: 0.55, S: 0.3 },
  pois: [
    { x: -360, z: 2072, label: 'Lanternmere', id: 'lanternmere' },
    { x: -350, z: 1848, label: 'The Goldmelt', id: 'the_goldmelt' },
    { x: -432, z: 1992, label: 'The Gilded Orchard', id: 'the_gilded_orchard' },
    { x: -290, z: 1960, label: 'Harvest Hollow', id: 'harvest_hollow' },
    { x: -360, z: 2132, label: 'The Great Mere', id: 'the_great_mere' },
    { x: -430, z: 2210, label: 'Cindermaple Rise', id: 'cindermaple_rise' },
    { x: -276, z: 2230, label: 'The Leaning Monolith', id: 'the_leaning_monolith' },
  ],
};

export const amberfallRoads: Point[][] = [
  points([-350, 1822], [-366, 1880], [-374, 2030], [-360, 2072]), // from the Goldmelt
  points([-360, 2072], [-372, 2050], [-410, 2020], [-432, 1994]), // to the Gilded Orchard
  points([-360, 2072], [-348, 2050], [-315, 2000], [-290, 1960]), // to Harvest Hollow
  points([-360, 2072], [-374, 2090], [-418, 2146], [-430, 2210]), // to Cindermaple Rise
  points([-360, 2072], [-344, 2092], [-292, 2156], [-272, 2226]), // to the Leaning Monolith
  points([-360, 2072], [-374, 2090], [-404, 2108], [-412, 2180], [-384, 2250], [-380, 2300]), // past the Mere
];
