/*
 * Bounds a region and sets down what lies in it: a town, a graveyard, two lakes, named places and
 * roads. It is plain data in one set of world coordinates, the same that the region's scenery is
 * placed by, so whatever moves here has to be moved there too. The roads are exported beside the
 * zone and are not a field of it.
 */
import type { Point } from '../../shared/geometry';
import { points } from '../../towns/plan';
import { circle, type ZoneDef } from '../zoneDef';

/**
 * Some ids don't echo their labels: Dawnhold Castle is `the_rose_wilds` and the Parterre Walk is
 * `the_statuary_walk`, so find a place by its id. The two lakes are written twice, in `lakes` and
 * in `pois`, and the pairs (440, 850) and (340, 1170) must move together.
 */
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
  lakes: [circle(440, 850, 11), circle(340, 1170, 10)],
  welcome: 'Nobody has been seen to tend this garden. The maze has noticed you.',
  southPassX: 400,
  westPassZ: 800,
  welcomeQuestId: 'q_eg_gate_report',
  riftPortalEligible: true,
  riftTierWeights: { A: 0.35, S: 0.65 },
  pois: [
    { x: 320, z: 810, label: 'Hedgewick', id: 'hedgewick' },
    { x: 410, z: 732, label: 'The Garden Gate', id: 'the_garden_gate' },
    { x: 360, z: 875, label: 'The Parterre Walk', id: 'the_statuary_walk' },
    { x: 263, z: 889, label: 'Dawnhold Castle', id: 'the_rose_wilds' },
    { x: 440, z: 850, label: 'The Petal Pond', id: 'the_petal_pond' },
    { x: 360, z: 946, label: 'The Great Maze', id: 'the_great_maze' },
    { x: 360, z: 1016, label: 'The Fountain Court', id: 'the_fountain_court' },
    { x: 504, z: 754, label: 'The Old Mill', id: 'the_old_mill' },
    { x: 412, z: 1112, label: 'The North Watch', id: 'the_north_watch' },
    { x: 340, z: 1170, label: 'The Lily Basin', id: 'the_lily_basin' },
  ],
};

/**
 * Roads join by repeating a point exactly. Five meet at (320, 810), the middle of the hub, and the
 * mill road branches off at (410, 836), a point inside the pond road; shift one copy and a gap
 * opens. The road round the maze stops at (352, 1170), 12 from the middle of a lake of radius 10,
 * so its end is 2 clear of the water.
 */
export const evergardenRoads: Point[][] = [
  points([398, 706], [390, 752], [358, 784], [320, 810]), // through the Garden Gate
  points([320, 810], [344, 844], [360, 875], [360, 936]), // the Parterre Walk
  points([320, 810], [298, 852], [297, 872], [296, 884], [294, 887]), // to Dawnhold
  points([320, 810], [366, 818], [376, 826], [388, 832], [398, 839], [410, 836], [422, 835]), // to the Petal Pond
  points([410, 836], [438, 833], [466, 827], [480, 812], [488, 794], [497, 772]), // to the Old Mill
  points([422, 835], [420, 878], [454, 920], [458, 1020], [440, 1110], [396, 1162], [352, 1170]), // round the maze
  points([352, 1170], [376, 1208], [390, 1256]), // to the Wraithwood
  points([320, 810], [268, 806], [224, 802], [186, 800]), // to the peaks
  points([387, 1098], [400, 1102], [420, 1104], [440, 1110]), // out of the maze
];
