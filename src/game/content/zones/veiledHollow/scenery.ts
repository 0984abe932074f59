// What each place of the Veiled Hollow is known by.

import { bearingTo, points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { each, prop, strewn, wild } from '../placing';
import { veiledHollowPassages } from './zone';

const [{ a: outer, b: inner }] = veiledHollowPassages;

// biome-ignore format: a table
export const veiledHollowScenery: DecorProp[] = wild([
  // The two ends of the passage. Each looks to where a traveller is set down.
  prop('gateCrystal', outer.x, outer.z, bearingTo(outer, outer.landing)), ...strewn('flowerGlow', { ...outer, radius: 10 }, 40, [1.4, 2.4]),
  prop('gateTree', inner.x, inner.z, bearingTo(inner, inner.landing)),

  // Eldergleam
  ...each('blossomTree', points([-63, 1024], [-40, 1050], [-15, 1036], [-14, 1020], [-38, 1002]), 1.4),
  ...each('mushroomGlowCluster', points([-46, 1023], [-34.5, 1022.5], [-57, 1038], [-28, 1042], [-51, 1006], [-24, 1016]), 3),

  // Duskfall Cave and the Overlook
  ...each('crystalAmethystCluster', points([-147, 952], [-132, 947]), 0.6), prop('gardenBench', -114, 995, 1), prop('moonPillar', -123, 993),

  // Elder Grove
  ...each('menhir', points([18, 958], [42, 958], [20, 940], [38, 942]), 1.3), ...strewn('mushroomGlowCluster', { x: 29, z: 950, radius: 15 }, 10, [2, 4]),

  // the Sunken Court
  prop('ruinWall', 139, 1090, -1.9), prop('ruinWall', 130, 1100, 3.5), prop('chapelWindow', 142, 1082, -1.5), ...each('fallenColumn', points([124, 1071], [118, 1093])),
  ...each('rubble', points([133, 1092], [131, 1077])),

  // the Gleaming Deep
  ...each('mushroomGiantPurple', points([-80, 1146], [-58, 1146], [-88, 1170], [-66, 1170], [-118, 1176], [-104, 1198], [-76, 1182]), 7),
  ...each('mushroomGiantPurple', points([-74, 1140], [-84, 1154], [-60, 1163], [-100, 1162], [-88, 1204], [-30, 1212], [-52, 1222]), 3.5),
  ...strewn('mushroomGlowCluster', { x: -88, z: 1176, radius: 26 }, 30, [2, 4.5]),
]);
