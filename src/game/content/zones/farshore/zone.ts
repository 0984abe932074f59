/*
 * Bounds the island and sets down its town, graveyard, lakes, named places and roads, all as plain
 * data in world coordinates. The town's centre is written again in the ground, the palisade and
 * the roads, so it can't be moved from here alone.
 */
import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { circle, type ZoneDef } from '../zoneDef';

/**
 * The graveyard at (290, 86) is about 22 from the hub's centre, outside its radius of 15, and is
 * repeated in the town's props.
 */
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
  lakes: [circle(388, 26, 8), circle(350, 118, 10)],
  welcome:
    'The causeway brings you to Gullhaven. Beyond it the sea has broken the land. The redoubt has waited a long time for help.',
  welcomeQuestId: 'q_fs_bell_at_the_landing',
  riftPortalEligible: true,
  riftTierWeights: { C: 0.7, B: 0.3 },
  pois: [
    { x: 305, z: 70, label: 'Gullhaven', id: 'gullhaven' },
    { x: 250, z: 14, label: 'The Landing', id: 'the_landing' },
    { x: 375, z: -5, label: 'The Watch Meadow', id: 'the_watch_meadow' },
    { x: 402, z: -72, label: 'The Sundered Cliffs', id: 'the_sundered_cliffs' },
    { x: 434, z: 58, label: 'The Riftfields', id: 'the_riftfields' },
  ],
};

/**
 * The causeway starts at x 150, outside the zone's `xMin` of 180, and its first two points lie
 * beyond that edge. Ends here meet only roughly: the causeway stops at (252, 15) and the shore
 * road starts at (250, 14). In a straight line the Riftfields road passes about 10.8 from the lake
 * at (388, 26), whose radius is 8.
 */
export const farshoreRoads: Point[][] = [
  points([150, -46], [173, -30], [195, -14], [217, 1], [238, 12], [252, 15]), // the causeway
  points([250, 14], [276, 42], [305, 68]), // the shore road
  points([308, 66], [340, 32], [372, 0]), // to the Watch Meadow
  points([374, -4], [392, -40], [402, -68]), // to the Sundered Cliffs
  points([376, 0], [408, 30], [432, 54]), // to the Riftfields
];
