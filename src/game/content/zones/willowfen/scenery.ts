// What each place of the Willowfen is known by.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { each, prop, row, standing, strewn, wild } from '../placing';

// biome-ignore format: a table
export const willowfenScenery: DecorProp[] = wild([
  // Bridgemere
  ...row('fenwayBoards', points([-360, 322], [-360, 350])), prop('tollHut', -360, 325.5),
  ...standing({ key: 'fenwayMast' }, [-364.3, 325.5], [-355.7, 325.5]), ...standing({ key: 'fenwayMast', scale: 0.78 }, [-364.3, 337], [-355.7, 337]),
  ...row('fenwayRopes', points([-364.3, 325.5], [-364.3, 337])), ...row('fenwayRopes', points([-355.7, 325.5], [-355.7, 337])),
  ...row('willowRope', points([-355.7, 337], [-367.5, 366.5])),
  prop('innWillow', -370, 369, 0.7), prop('eelWalk', -358, 357.3),
  ...row('gangway', points([-369, 346.9], [-362, 349.6])), ...row('gangway', points([-367.5, 372], [-361, 366])), ...row('gangway', points([-354, 368.2], [-356.3, 365])),
  prop('stiltPool', -350, 354), prop('stiltPool', -360, 375, 2, 0.9), prop('stiltPool', -370, 369, 4, 1.08), prop('stiltPool', -351, 370, 1),
  ...each('fenPuddle', points([-366.4, 353.2], [-363.6, 363.8], [-355.6, 351.6], [-371, 359.6])),
  prop('eelTraps', -367.4, 355.4, 0.7), prop('eelRack', -348.8, 362.4, 1.57), prop('eelRack', -376, 358, 1.5),
  prop('dryingNet', -345, 362, 1.5), prop('eelTraps', -345.5, 365.5, 0.4),
  prop('reedSheaves', -364.4, 345), prop('reedSheaves', -354, 344, 2), prop('washingLine', -365.5, 379.5, 0.5),
  prop('boat', -343.5, 341.5, 0.9), prop('boat', -387, 357, 0.2), prop('boat', -362, 391, 1.7), prop('boat', -330, 366, 2.9),
  ...each('giantLily', points([-384, 337], [-398, 364], [-385, 389], [-333, 388], [-335, 334])),

  // the Amberfen Steps
  ...row('amberSteps', points([-381, 219], [-381.5, 225], [-382, 236], [-374, 256])),
  ...each('amberPillar', points([-385.5, 222], [-385.6, 238], [-377.5, 234], [-382, 249], [-371.5, 247])),
  prop('wagon', -384, 202, 0.9), prop('stores', -383.5, 207, 2),

  // the Lilymoors
  ...strewn('giantLily', { x: -436, z: 286, radius: 9 }, 7, [0.9, 1.5]), ...strewn('giantLily', { x: -468, z: 304, radius: 7 }, 5),
  ...strewn('giantLily', { x: -442, z: 330, radius: 7 }, 5, [1, 1.6]), ...strewn('giantLily', { x: -417, z: 309, radius: 4 }, 3),
  ...strewn('irisClump', { x: -445, z: 308, radius: 10 }, 22, [1, 1.6]), prop('stiltHut', -451, 308, 1.6),

  // Bogshine Pools
  ...strewn('bogshineBulbs', { x: -286, z: 298, radius: 8 }, 14, [1.2, 2.4]), ...each('fallenTrunk', points([-280, 308], [-311, 272])),
  ...each('mirelightPost', points([-308, 291], [-288, 296], [-274, 284])),

  // Willowweep
  prop('stiltHut', -421, 482, 2.4), prop('eelTraps', -407, 452, 1), prop('dryingNet', -406.5, 457, 1.3), prop('boat', -421, 455, 2.2),
  prop('pilings', -428, 452, 0.4),

  // the Drowsy Flats
  ...strewn('giantLily', { x: -336, z: 474, radius: 8 }, 4, [1.4, 2]), ...strewn('giantLily', { x: -302, z: 500, radius: 7 }, 3, [1.4, 2]),
  ...strewn('giantLily', { x: -332, z: 516, radius: 6 }, 3, [1.4, 2]), ...strewn('fenMushrooms', { x: -320, z: 496, radius: 8 }, 7, [4, 8]),
  ...each('reedBed', points([-318, 480], [-314, 514], [-346, 497], [-340, 494])), ...each('bones', points([-325, 494], [-319, 500])),

  // by the roads
  prop('signpost', -366.5, 315, 0.3), prop('signpost', -303, 403, -1), prop('stiltHut', -232, 444, 3), prop('stiltHut', -408, 640, 1.5),
]);
