// What each place of the marsh is known by, outside Fenbridge. Solid things stand apart from each other: creatures
// run straight at whoever they are after.

import { points } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import { beside, each, prop, row, strewn, wild } from '../placing';

/** The caravan was strung out along the road when the prowlers came. */
// biome-ignore format: a table
const causeway = [
  prop('wagon', 4.5, 196, 0.4), prop('stores', -5.5, 195, 1), prop('cart', -8, 207.5, 2.4), prop('wagon', -2.2, 222.5, 3.3),
  prop('crateBarrel', -10.5, 219.5), prop('bones', -2, 226.5, 1, 1.4), prop('wagon', -11.5, 243, -0.3), prop('crate', -2.5, 238, 0.4),
  prop('cart', -1.8, 253, 0.9), prop('bones', -10.5, 255, 2, 1.4), prop('crate', -8.4, 262, 1), prop('wagon', 8, 233, 1.9),
  ...row('pilings', points([0.8, 202], [0.2, 211], [-1.6, 217])), ...row('pilings', points([-10, 224], [-10.2, 232])),
  ...row('pilings', points([-3, 229], [-3, 237])), ...row('pilings', points([-3, 241], [-3, 249])),
  ...row('pilings', points([-10, 248], [-9.6, 256], [-7.5, 260])), ...row('pilings', points([-7, 211], [-9.4, 218])),
];

const reedBeds = [
  { x: -42, z: 230, radius: 24 },
  { x: 36, z: 225, radius: 22 },
];

// biome-ignore format: a table
const prowlerReeds = [
  ...reedBeds.flatMap((bed) => strewn('reedBed', bed, 46, [0.8, 1.02])),
  ...each('prowlerNest', points([-38, 227], [-50, 238], [-31, 240], [35, 224], [44, 232])),
  ...each('bones', points([-35, 230], [-47, 221], [31, 221])), prop('fallenTrunk', -52, 222, 0.8), prop('fallenTrunk', 42, 214, 2),
];

// biome-ignore format: a table
const deepfenShallows = [
  ...each('fishTotem', points([-71, 268], [-79, 277], [-88, 264], [-113, 350], [-127, 349], [-70, 296])),
  prop('dryingNet', -80, 260.5, 0.2), prop('smokingRack', -68.5, 273, 1.4), prop('eelTraps', -75, 264.5), prop('eelTraps', -119, 357),
  prop('dryingNet', -115, 356, 2.6), prop('boat', -77, 299, -0.6), prop('boat', -86, 282, 2), prop('bones', -76, 271.5, 1),
  ...each('mossTree', points([-94, 273], [-73, 320], [-100, 345], [-138, 300], [-116, 272], [-133, 356])),
  ...each('reedBed', points([-74, 287], [-73, 292], [-72, 314], [-77, 326], [-86, 334], [-94, 341], [-104, 271], [-91, 277])),
  ...strewn('lilyPads', { x: -86, z: 294, radius: 11 }, 14), ...strewn('lilyPads', { x: -88, z: 318, radius: 9 }, 8),
  ...strewn('lilyPads', { x: -116, z: 336, radius: 8 }, 8),
];

const thickets = [
  { x: 72, z: 302, radius: 22 },
  { x: 97, z: 332, radius: 14 },
];

// biome-ignore format: a table
const widowThicket = [
  // across the west road
  prop('greatWeb', 68, 342, 1.45, 1.55), prop('greatWeb', 98.5, 361, 0.4, 1.55),
  prop('greatWeb', 80, 319, -2.2, 1.2), prop('greatWeb', 60, 309, 1.9, 1.1), prop('greatWeb', 73, 291, 0.3, 1.3),
  prop('greatWeb', 88, 303, 1.2), prop('greatWeb', 56, 290, 1, 0.95), prop('greatWeb', 104, 334, -0.8, 1.25), prop('greatWeb', 88, 331, 2.6),
  ...each('cocoonTree', points([69, 314], [78, 305], [63, 297], [92, 320], [105, 346], [84, 286], [76, 335])),
  ...thickets.flatMap((wood) => [
    ...strewn('groundWeb', wood, Math.round(0.6 * wood.radius)), ...strewn('eggSacs', wood, Math.round(0.4 * wood.radius), [0.6, 1.2]),
  ]),
  prop('eggSacs', 101.5, 346, 1, 1.35), prop('eggSacs', 77, 316.5, 2, 1.3), ...strewn('cocoons', thickets[0], 4),
];

// biome-ignore format: a table
const drownedChapel = [
  prop('sunkenNave', 99, 453, 3, 1.2), prop('sunkenBelfry', 89.5, 448, 2.7, 1.2),
  prop('lowWall', 90.5, 437, 1.5), prop('lowWall', 109.5, 424.5, 0.8), prop('fallenColumn', 98, 422.5, 0.3), prop('rubble', 106, 446, 1),
  prop('rubble', 93, 442, 2), ...each('coffins', points([85, 431], [112, 456])),
  ...each('graveCross', points([83, 441], [80, 447], [107, 459], [86, 425], [94, 460]), 1.3),
  ...each('headstone', points([85, 438], [81, 436.5], [109, 451], [104, 421], [83, 454], [116, 441]), 1.3),
  ...each('witchStake', points([94.5, 425.5], [104, 446])), ...strewn('lilyPads', { x: 90, z: 454, radius: 8 }, 5),
];

// biome-ignore format: a table
const trollMounds = [
  prop('trollMound', -93, 432, 2.3, 1.1), prop('trollMound', -78, 434, 3), prop('trollMound', -95, 413, 1.3, 0.9),
  prop('trollMound', -113, 447, 1.9, 1.2), prop('trollMound', -96, 463, 3.3), prop('trollMound', -127, 487, 2.4, 1.35),
  ...each('boneTotem', points([-72, 418], [-81, 411], [-85, 440], [-102, 442], [-108, 467], [-116, 474], [-58, 398])),
  prop('giantRibs', -92, 447, 0.9), prop('cauldron', -84, 425, 0, 0.8),
  ...strewn('bones', { x: -84, z: 424, radius: 14 }, 6, [1, 1.5]), ...strewn('bones', { x: -108, z: 462, radius: 18 }, 6, [1, 1.5]),
];

// biome-ignore format: a table
const gravecallerEncampment = [
  prop('callingAltar', -10, 492, 2.3, 1.15), prop('callingAltar', -7, 514, 2.6),
  ...each('graveBanner', points([5.5, 459], [22.5, 458], [2, 479], [13, 484], [-17, 483], [-31, 488], [-3, 497], [9.5, 505], [31, 486])),
  ...each('coffins', points([-4, 483], [-16, 498], [26, 469], [2, 470], [-32, 499], [14, 497])),
  prop('tent', -15, 505, 2.2, 1.1), prop('tent', -1, 465, 1.4), prop('tent', 15.5, 489.5, -1.4),
  ...each('graveBed', points([-7, 486.5], [-9.5, 485], [-12, 486], [-20, 494])), ...strewn('bones', { x: -12, z: 492, radius: 14 }, 4),
];

const bastion = { position: { x: 48.5, z: 524 }, rotation: Math.PI + 0.35 };

// biome-ignore format: a table
const sunkenBastion = [
  beside(bastion, 'bastionGate', 0, 0), beside(bastion, 'bastionWall', 11.5, -0.5, 0.15), beside(bastion, 'bastionWall', -11.5, -0.5, 3),
  beside(bastion, 'bastionTower', 18, -2, 3, 0.9), beside(bastion, 'bastionTower', -18, -1, 0.3), beside(bastion, 'bastionTower', 0, -10, 1, 1.6),
  beside(bastion, 'rubble', 7, 7), beside(bastion, 'rubble', -7, 6, 2), beside(bastion, 'fallenColumn', -8, 11, 1),
];

/** Between the camps, and along the roads where they are seen most. */
// biome-ignore format: a table
const openMire = [
  ...each('mossTree', points(
    [-14, 203], [12, 209], [-17, 252], [12, 255], [-66, 214], [-62, 252], [62, 238], [84, 226], [-96, 232], [104, 262], [44, 266],
    [-52, 292], [-50, 338], [-28, 372], [-52, 368], [-68, 388], [-44, 398], [-90, 372], [-118, 388], [-8, 378], [-4, 412], [-18, 424],
    [16, 392], [24, 436], [44, 424], [50, 452], [-2, 444], [56, 484], [78, 470], [-62, 482], [-88, 494], [-46, 506], [112, 374],
    [92, 394], [114, 418], [128, 466], [110, 466], [76, 441], [-128, 430], [54, 350], [118, 310],
  )),
  ...each('witchStake', points(
    [-20, 226], [16, 232], [-50, 274], [-58, 304], [48, 322], [-31, 352], [-50, 392], [14, 380], [-1, 398], [20, 444], [60, 420], [108, 386],
    [-66, 440], [-84, 482], [34, 506], [126, 296], [-14, 462],
  )),
  prop('stablesSign', 107.5, 390, -0.75), prop('stablesSign', 8, 344, -0.1), prop('stablesSign', 148, 424, -0.45),
];

export const mirefenScenery: DecorProp[] = wild(
  [
    causeway,
    prowlerReeds,
    deepfenShallows,
    widowThicket,
    drownedChapel,
    trollMounds,
    gravecallerEncampment,
    sunkenBastion,
    openMire,
  ].flat(),
);
