// What each place of the Evergarden is known by.

import { pointAtBearing, points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { type Anchor, beside, each, prop, strewn, wild } from '../placing';

/** Clipped things stand straight, and are all of a size. */
const clipped = (key: 'topiaryCone' | 'topiaryBalls' | 'gardenUrn', ...spots: [number, number][]) =>
  spots.map(([x, z]) => prop(key, x, z));

/** Astride the road from the Garden Gate, where it comes into the square. */
const SHEARS: Anchor = { position: { x: 332.4, z: 803.3 }, rotation: 2.17 };

const parterreWalk = [886, 894, 902, 910, 918, 926].flatMap((z, k) =>
  clipped(k % 2 ? 'topiaryBalls' : 'topiaryCone', [355.2, z], [364.8, z]),
);

const roundTheBasin = [0, 3.5, 4.1, 4.7, 5.3, 5.8].map((bearing) => {
  const { x, z } = pointAtBearing({ x: 340, z: 1170 }, bearing, 18);
  return prop('gardenUrn', x, z);
});

// biome-ignore format: a table
export const evergardenScenery: DecorProp[] = wild([
  // Hedgewick
  ...clipped('topiaryBalls', [334, 819], [309, 816], [338, 808]), prop('gardenBench', 331, 817.5, 3.6), prop('planter', 322.5, 801.5, 0.6),
  ...each('roseBush', points([311, 803], [314, 834], [340, 830], [346, 801], [329, 832], [339, 793.5])),

  beside(SHEARS, 'greatShears', 0, 0), beside(SHEARS, 'shearHandles', -0.15, 0.5),
  beside(SHEARS, 'roseCourt', 0, 0), prop('knotBed', 338.4, 818.8, 0.17), prop('knotBed', 303.5, 817, 0.3),
  prop('ropedDaisy', 329.5, 796.8, 0.4), prop('clippingsHeap', 321.5, 796.5, 0.9),
  ...each('petalDrift', points([336.5, 815], [313, 817], [345.5, 794])),

  // the Garden Gate
  ...clipped('topiaryCone', [387.5, 738], [398, 739.5], [389.5, 726], [400.5, 728]), ...clipped('gardenUrn', [383, 754], [393.5, 758]),

  // the Parterre Walk
  ...parterreWalk, ...clipped('gardenUrn', [367, 871], [353, 878]), prop('gardenBench', 368, 878, -1.57), prop('gardenArch', 360, 882, 0, 3.4),

  // the Petal Pond
  prop('gazebo', 459, 858), prop('gardenBench', 440, 869, 3.14), ...strewn('waterLilies', { x: 440, z: 850, radius: 7 }, 6, [3, 5]),

  // the Old Mill
  ...strewn('wheat', { x: 512, z: 772, radius: 8 }, 22), ...strewn('wheat', { x: 483, z: 760, radius: 7 }, 16),
  prop('haystack', 503, 746), prop('cart', 495.5, 764, 0.6), prop('hexSack', 499, 766.5, 1, 5),

  // the North Watch
  prop('hexrTent', 402, 1116, 1, 5), prop('archeryButt', 421, 1114, -1.2), prop('hexFlag', 417, 1109.5, 0, 6),

  // the Lily Basin
  ...roundTheBasin, ...each('giantLily', points([336, 1172], [342, 1166], [343, 1174])), prop('gazebo', 338, 1197),
  prop('gardenBench', 353, 1158, -0.8), prop('hexWheelbarrow', 351, 1155, 2, 4),
]);
