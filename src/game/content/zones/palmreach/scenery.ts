// What each place of the Palmreach is known by.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { beside, each, prop, standing, strewn, wild } from '../placing';

/** Her jaw stands over the fire, and her ribs along the road from the Willowfen, smaller toward the tail. */
const jaw = { position: { x: -300, z: 818 }, rotation: 1.08 };
const back = { position: { x: -300, z: 820 }, rotation: 1.08 };
const ribs = (behind: number, scale: number): DecorProp[] => [
  beside(back, 'whaleRib', -4.4 * scale, -behind, 0, scale),
  beside(back, 'whaleRib', 4.4 * scale, -behind, Math.PI, scale),
  beside(back, 'ribLights', 0, -behind, 0, scale),
];

// biome-ignore format: a table
export const palmreachScenery: DecorProp[] = wild([
  // Drifthaven
  beside(jaw, 'jawFoot', 5.03, 0), beside(jaw, 'jawFoot', -5.03, 0, Math.PI), beside(jaw, 'jawArch', 0, 0),
  prop('strangersFire', -300, 818), prop('compassRose', -300, 818, 1.08),
  ...ribs(11, 1.05), ...ribs(15, 1), ...ribs(19, 0.9), ...ribs(23, 0.78), ...ribs(27, 0.64),
  ...[10, 14.4, 18.8, 23.2, 27.6, 32].map((behind) => beside(back, 'spineWalk', 0, -behind)),
  ...standing({ key: 'houseDrift' }, [-292, 814, -0.7], [-270, 820, -1.1], [-320, 780, 1.8]), prop('houseDrift', -308, 824, 0.9, 1.25),
  ...standing({ key: 'bottleTree' }, [-305.5, 829.8], [-296.4, 810.6, 2], [-291.2, 826.4, 4], [-289, 836.4, 1], [-313.6, 821.2, 3]),
  ...each('wrack', points([-303.8, 808.8], [-288.6, 818.4], [-313, 829.4], [-292.6, 830.4], [-284.6, 821.4], [-298.8, 807.6])),
  ...each('palm', points([-283, 818], [-302, 806], [-320, 819], [-304, 838], [-279, 828])), prop('dryingNet', -291, 833.5, 0.6),
  prop('hexBoatrack', -281, 823, 0.3, 6), prop('smokingRack', -297, 805, 0.2), prop('rowboat', -274, 842, 0.4),

  // the Tanglemouth
  ...each('vineTangle', points([-410, 736], [-392, 734], [-424, 732], [-410, 752]), 1.3), prop('stores', -421, 724, 0.6), prop('fishTotem', -408, 724, 1.4),

  // the Palmstrand
  prop('pearlwake', -474, 897, 0.25), prop('brokenMast', -458, 902, 1), prop('hexAnchor', -463, 884, 2, 8),
  ...each('palm', points([-446, 868], [-441, 873], [-449, 910], [-455, 918], [-450, 856]), 1.2),
  ...each('farshoreDriftwood', points([-398, 868], [-372, 870], [-430, 876], [-464, 870]), 1.4),

  // the Emerald Tangle and the Vinefall
  ...strewn('vineTangle', { x: -338, z: 986, radius: 12 }, 6, [1.1, 1.6]), ...strewn('vineTangle', { x: -368, z: 962, radius: 9 }, 4, [1.1, 1.6]),
  ...each('vineTangle', points([-410, 1072], [-388, 1084], [-408, 1092], [-394, 1094], [-412, 1062], [-382, 1072]), 1.8),
  prop('stiltHut', -405, 1064, 1.2),

  // the Sapphire Lagoon
  ...each('palm', points([-252, 936], [-248, 958], [-292, 940], [-278, 974], [-262, 926], [-258, 972]), 1.2),
  ...strewn('farshoreCoral', { x: -270, z: 950, radius: 17 }, 16, [1.6, 2.8]),

  // the Sunken Idol
  prop('sunkenIdol', -251, 1105, 3.3, 1.2), ...each('fallenColumn', points([-242, 1088], [-268, 1086])), ...each('brazier', points([-246, 1097], [-258, 1099.5])),
]);
