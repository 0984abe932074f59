// What each place of the Galecrest is known by.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { each, prop, row, standing, wild } from '../placing';

/** What points or streams does so toward +x of its own. */
const DOWNWIND = Math.PI;

// biome-ignore format: a table
const wickharbor: DecorProp[] = [
  prop('wickKite', 410.93, 360.35, DOWNWIND),
  ...standing({ key: 'hatNet' }, [394, 339, DOWNWIND], [394, 345, DOWNWIND]),
  ...standing({ key: 'galeWashing' }, [398, 381, DOWNWIND], [436, 347, DOWNWIND], [418.5, 393, DOWNWIND]),
  ...standing({ key: 'windrow' }, [416, 357, DOWNWIND], [422, 368, DOWNWIND], [410, 363, DOWNWIND], [434, 358, DOWNWIND], [402, 358, DOWNWIND], [424, 350, DOWNWIND]),
  prop('spareLine', 419, 364.5, 0.15),
];

// biome-ignore format: a table
export const galecrestScenery: DecorProp[] = wild([
  // Wickharbor
  ...wickharbor,
  ...row('quay', points([470.7, 360], [484.7, 360])), ...row('quay', points([481.2, 361.5], [481.2, 375.5])),
  prop('dryingNet', 457, 352, 0.5), prop('dryingNet', 461, 349.5, 0.7), prop('eelTraps', 451, 375), prop('smokingRack', 424, 380, 1.6),
  prop('hexBarrel', 459.5, 364.5, 0, 5), prop('shoreMark', 467, 356),

  // the Windway
  ...row('fenceStone', points([216, 434], [244, 419.5], [272, 403])), ...row('fenceStone', points([226, 410], [250, 397])),
  ...each('menhir', points([203, 438.5], [198, 427.5]), 1.6), prop('signpost', 192, 443, 0.4), prop('stores', 190.5, 431, 1),

  // the Howling Downs
  ...each('menhir', points([268, 314], [274, 337], [262, 328], [280, 305]), 1.8), prop('tor', 250, 312, 0.6), prop('cairn', 300, 333),
  ...row('fenceStone', points([312, 318], [316, 298], [298, 288])), ...row('fenceStone', points([246, 350], [248, 372], [264, 376])),
  ...row('fenceStone', points([326, 362], [354, 354])),

  // the Old Beacon
  prop('woodpile', 507, 299.5, 1.2),

  // the Shear
  ...row('fenceStone', points([457, 508], [459, 522])), ...row('fenceStone', points([458, 530], [455, 546])),
  prop('rockTeeth', 465, 516, 1.4), prop('rockTeeth', 465, 541, 1.8, 1.3), prop('shoreMark', 462, 526, 1.5), prop('cairn', 452, 527),

  // the Wreckfields
  prop('wreckRibs', 320, 645, 0.9, 1.2), prop('wreckRibs', 334, 658, -0.5), prop('wreckRibs', 303, 634, 2.4, 0.8), prop('wreckRibs', 332, 678, 1.9, 1.3),
  prop('brokenMast', 338, 643, 0.5), prop('brokenMast', 314, 657, 2), prop('brokenMast', 321, 628, 4, 0.8), prop('hexAnchor', 341, 634, 1, 9),
  prop('rowboat', 326, 652, 2), ...each('farshoreDriftwood', points([333, 648], [312, 640], [344, 641], [326, 634]), 1.5),

  // the Mirror Tarn
  prop('rowboat', 303, 556, 0.8), ...each('menhir', points([277, 566], [324, 562]), 1.2),

  // along the cliff road
  ...row('fenceStone', points([443, 470], [448, 496])), ...row('fenceStone', points([404, 456], [380, 474])),
]);
